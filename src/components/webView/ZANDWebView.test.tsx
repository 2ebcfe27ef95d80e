import { act } from '@testing-library/react-native';
import { Linking } from 'react-native';

import * as browserSheet from '@/platform/browserSheet/browserSheet';
import { setEnvironment } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { renderComponent } from '../../../jest/renderComponent';
import { ZANDWebView } from './ZANDWebView';

const mockWebView = jest.fn<null, [Record<string, unknown>]>(() => null);
jest.mock('react-native-webview', () => ({ WebView: (props: Record<string, unknown>) => mockWebView(props) }));
const getShown = () => mockWebView.mock.lastCall?.[0] ?? {};

const stage = 'https://stage.zandoro.example/rooms';
const prod1 = 'https://prod1.zandoro.example/rooms';
const cards = 'https://apply.cards.example/form';

test.each([
  ['prod', prod1, undefined],
  ['prod', cards, undefined],
  ['prod1', prod1, 'Zandoro'],
  ['prod1', cards, undefined],
  ['stage', stage, 'Zandoro'],
  ['stage', prod1, undefined],
  ['rqa', cards, 'zand'],
  ['rqa', 'https://rqa.zandoro.example/', undefined],
])('in %s, %s is given the password of %s', async (environment, uri, username) => {
  store.dispatch(setEnvironment(environment));
  await renderComponent(<ZANDWebView source={{ uri }} />);
  expect((getShown().basicAuthCredential as { username: string } | undefined)?.username).toBe(username);
});

test('a password stays behind when the page leads to another host', async () => {
  store.dispatch(setEnvironment('stage'));
  await renderComponent(<ZANDWebView source={{ uri: stage }} />);
  const follow = getShown().onShouldStartLoadWithRequest as (request: object) => boolean;
  await act(async () => follow({ url: 'https://elsewhere.example/', isTopFrame: true }));
  expect(getShown().basicAuthCredential).toBeUndefined();
});

test.each([
  ['tel:+12135550100', true, 'tel:+12135550100'],
  ['tel:+12135550100', false, undefined],
  ['https://ads.example/', false, undefined],
])('%s, asked for by the page itself: %s, opens %s outside', async (url, isTopFrame, opened) => {
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const mayLoad = jest.fn(() => false);
  await renderComponent(<ZANDWebView onShouldStartLoadWithRequest={mayLoad} source={{ uri: stage }} />);
  const follow = getShown().onShouldStartLoadWithRequest as (request: object) => boolean;
  expect(follow({ url, isTopFrame })).toBe(false);
  await act(async () => {});
  expect(open.mock.calls.flat()).toEqual(opened ? [opened] : []);
  expect(mayLoad).toHaveBeenCalledTimes(url.startsWith('https') ? 1 : 0);
  expect(getShown().originWhitelist).toEqual(['*']); // else the view opens it by itself
});

test.each([
  ['https://www.zandoro.example/terms', 'over the app'],
  ['mailto:help@zandoro.example', 'outside'],
  ['http://zandoro.example/', undefined],
  ['about:blank', undefined],
  ['intent://pay', undefined],
])('a link to %s that wants a window of its own opens %s, and the page stays', async (targetUrl, place) => {
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  const openSheet = jest.spyOn(browserSheet, 'openBrowserSheet').mockReset().mockResolvedValue();
  await renderComponent(<ZANDWebView source={{ uri: stage }} />);
  (getShown().onOpenWindow as (event: object) => void)({ nativeEvent: { targetUrl } });
  expect(openSheet.mock.calls).toEqual(place === 'over the app' ? [[targetUrl]] : []);
  expect(open.mock.calls).toEqual(place === 'outside' ? [[targetUrl]] : []);
});

const form = { uri: stage, headers: { a: 'b' }, body: 'c=d' };

test.each([
  [form, { uri: stage, method: 'GET' }],
  [
    { ...form, method: 'POST' as const },
    { ...form, method: 'POST' },
  ],
  [{ html: '<p>Hi</p>' }, { html: '<p>Hi</p>' }],
  [{ uri: 'http://stage.zandoro.example/' }, { html: '' }],
])('%j is loaded as %j', async (source, loaded) => {
  await renderComponent(<ZANDWebView source={source} />);
  expect(getShown()).toMatchObject({ applicationNameForUserAgent: 'ZandoroApp', source: loaded });
});
