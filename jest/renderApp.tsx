import { cleanupAsync, renderAsync } from '@testing-library/react-native';
import axios, { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

import './watchMarks';
import { createCompany } from '../mock-server/app';

jest.mock('@/platform/appInfo/buildExtras', () => ({
  ...jest.requireActual<object>('@/platform/appInfo/buildExtras'),
  getBuildExtras: () => ({ appVariant: 'mock' }),
}));
// The splash has tests of its own, and takes longer than all of these.
jest.mock('@/services/environments/launchFlags', () => ({
  ...jest.requireActual<object>('@/services/environments/launchFlags'),
  shouldSkipSplash: () => true,
}));
// So has the home page, through which each look for a button would have to walk.
jest.mock('@/screens/home/Home/HomeRoute', () => ({
  HomeRoute: jest.requireActual<typeof import('./NamedScreen')>('./NamedScreen').NamedScreen,
}));
// Each test file would compile every screen.
jest.mock('@/app/startup/useLoadScreensAhead', () => ({ useLoadScreensAhead: () => undefined }));
// What is native code on phones has a twin for browsers, which runs here too.
jest.mock('@/platform/cookies/cookies', () => jest.requireActual<object>('@/platform/cookies/cookies.web'));
jest.mock('@/platform/push/push', () => jest.requireActual<object>('@/platform/push/push.web'));
jest.mock('@/platform/webView/WebView', () => ({
  WebView: jest.requireActual<typeof import('./FakeWebView')>('./FakeWebView').FakeWebView,
}));
jest.mock('@/platform/tabBar/TabBar', () => jest.requireActual<object>('@/platform/tabBar/TabBar.web'));
jest.mock('@/platform/orientation/orientation', () => ({
  letPhoneTurn: () => () => undefined,
  subscribeToOrientation: () => () => undefined,
}));
jest.mock('@/platform/speech/speech', () => ({ canRecognizeSpeech: () => true }));

export const company = createCompany({ today: '2026-05-04' });

/** Set `isDown` and no request gets through. */
export const network = { isDown: false };

async function ask(...request: Parameters<typeof company.request>): Promise<Response> {
  if (network.isDown) throw new TypeError('Network request failed');
  return company.request(...request);
}

/** The local hotel company answers in the same process: no port, no waiting. */
axios.defaults.adapter = async (config: InternalAxiosRequestConfig): Promise<AxiosResponse> => {
  if (network.isDown) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
  const answer = await ask(new URL(axios.getUri(config)).href, {
    method: config.method?.toUpperCase(),
    headers: Object.entries(config.headers.toJSON()).map(([name, value]) => [name, String(value)]),
    body: config.data as string | undefined,
  });
  const headers = { ...Object.fromEntries(answer.headers.entries()), 'set-cookie': answer.headers.getSetCookie() };
  const { status, statusText } = answer;
  const response = { config, data: await answer.text(), headers, status, statusText };
  if (answer.ok) return response;
  throw new AxiosError(`Request failed with status code ${status}`, AxiosError.ERR_BAD_REQUEST, config, null, response);
};

/** Ends the app. Queries that nobody reads any more would wait minutes for their end, and the test run with them. */
export async function closeApp() {
  await cleanupAsync();
  const { queryClient } = await import('@/store/queryClient');
  queryClient.clear();
}

afterEach(closeApp);
// The first page is reported a moment after it shows, also when the test has ended by then.
afterAll(() => new Promise((resolve) => setTimeout(resolve, 500)));

/** Starts the whole app, with its real store, cache and navigation, against the local hotel company. */
export async function renderApp() {
  const { Root } = await import('@/app/Root');
  // Only now: Expo puts its own in place while it loads.
  globalThis.fetch = (input, init) => ask(input, init);
  return renderAsync(<Root />);
}
