import { act, cleanupAsync, renderAsync } from '@testing-library/react-native';
import axios, { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

import { createCompany } from '../mock-server/app';

jest.mock('@/platform/appInfo/buildExtras', () => ({
  ...jest.requireActual<object>('@/platform/appInfo/buildExtras'),
  getBuildExtras: () => ({ appVariant: 'mock' }),
}));
// What is native code on phones has a twin for browsers, which runs here too.
jest.mock('@/platform/cookies/cookies', () => jest.requireActual<object>('@/platform/cookies/cookies.web'));
jest.mock('@/platform/webView/WebView', () => ({
  WebView: jest.requireActual<typeof import('./FakeWebView')>('./FakeWebView').FakeWebView,
}));
jest.mock('@/platform/tabBar/TabBar', () => jest.requireActual<object>('@/platform/tabBar/TabBar.web'));

const company = createCompany({ today: '2026-05-04' });

/** The local hotel company answers in the same process: no port, no waiting. */
axios.defaults.adapter = async (config: InternalAxiosRequestConfig): Promise<AxiosResponse> => {
  const answer = await company.request(new URL(axios.getUri(config)).href, {
    method: config.method?.toUpperCase(),
    headers: Object.entries(config.headers.toJSON()).map(([name, value]) => [name, String(value)]),
    body: config.data as string | undefined,
  });
  const response = {
    data: await answer.text(),
    status: answer.status,
    statusText: answer.statusText,
    headers: Object.fromEntries(answer.headers.entries()),
    config,
  };
  if (answer.ok) return response;
  throw new AxiosError(`Request failed with status code ${answer.status}`, 'ERR_BAD_REQUEST', config, null, response);
};

/** Queries that nobody reads any more wait minutes for their end, and the test run with them. */
afterEach(async () => {
  await cleanupAsync();
  const { queryClient } = await import('@/store/queryClient');
  queryClient.clear();
});

/** Starts the whole app, with its real store, cache and navigation, against the local hotel company. */
export async function renderApp() {
  const { Root } = await import('@/app/Root');
  const app = await renderAsync(<Root />);
  await act(async () => undefined);
  return app;
}
