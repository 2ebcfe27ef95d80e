/*
 * Checks `ZANDWebView`, and once the platform's `WebView` directly, through the props that reach
 * the native view. `react-native-webview` is replaced by a component that records its props and
 * counts mounts and reloads. The tests read the latest props with `getShown`, call the handlers in
 * them as the device would, and look at what follows. They cover passwords by host, addresses that
 * leave the app, the request that is loaded, and recovery after the page's process has ended.
 */
import { act } from '@testing-library/react-native';
import { createRef, type Ref, Suspense, use, useImperativeHandle, useState } from 'react';
import { Linking, Platform } from 'react-native';

import * as browserSheet from '@/platform/browserSheet/browserSheet';
import type { WebViewHandle } from '@/platform/webView/types';
import { WebView } from '@/platform/webView/WebView';
import { setEnvironment } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { makeLoadRequest, type System } from '../../../jest/makeLoadRequest';
import { renderComponent } from '../../../jest/renderComponent';
import { ZANDWebView } from './ZANDWebView';

const mockWebView = jest.fn<null, [Record<string, unknown>]>(() => null);
const mockDevice = { openView: jest.fn(), reload: jest.fn() };
/**
 * The name must begin with `mock`, in either case: Jest hoists `jest.mock` above the imports and
 * lets its factory use only such outside names.
 */
function MockPhoneWebView(props: { ref?: Ref<unknown> }) {
  useImperativeHandle(props.ref, () => mockDevice);
  // React runs a state initializer on mount and not on later renders, so `openView` counts views,
  // not renders.
  useState(mockDevice.openView);
  return mockWebView(props);
}
jest.mock('react-native-webview', () => ({ WebView: MockPhoneWebView }));
/**
 * Props of the latest render. Read them again after each step, since a render can bring new
 * handlers.
 */
const getShown = () => mockWebView.mock.lastCall?.[0] ?? {};

const stage = 'https://stage.zandoro.example/rooms';
const prod1 = 'https://prod1.zandoro.example/rooms';
const cards = 'https://apply.cards.example/form';

// Both the environment and the host decide. The card issuer's page gets a password in `rqa`, which
// isn't in the list of environments without the test site, and none in `prod`, `prod1` or `stage`.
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

// When the page itself moves to another host, the password is withdrawn. A frame inside the page
// that asks for another host leaves it in place.
test.each<[System, boolean, string | undefined]>([
  ['Android', true, undefined],
  ['iPhone', true, undefined],
  ['iPhone', false, 'Zandoro'],
])('another host, asked for on %s by the page itself: %s, leaves the password of %s', async (...row) => {
  const [system, isTopFrame, username] = row;
  store.dispatch(setEnvironment('stage'));
  await renderComponent(<ZANDWebView source={{ uri: stage }} />);
  const follow = getShown().onShouldStartLoadWithRequest as (request: object) => boolean;
  await act(async () => follow(makeLoadRequest(system, 'https://elsewhere.example/', isTopFrame)));
  expect((getShown().basicAuthCredential as { username: string } | undefined)?.username).toBe(username);
});

test.each<[string, System, boolean, string | undefined]>([
  ['tel:+12135550100', 'Android', true, 'tel:+12135550100'],
  ['tel:+12135550100', 'iPhone', true, 'tel:+12135550100'],
  ['tel:+12135550100', 'iPhone', false, undefined],
  ['http://museum.example/', 'Android', true, 'http://museum.example/'],
  ['https://ads.example/', 'iPhone', false, undefined],
])('%s, asked for on %s by the page itself: %s, opens %s outside', async (url, system, isTopFrame, opened) => {
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  // Refuses whatever it is asked, so `follow` gives false in every row, and the count of its calls
  // tells which addresses got as far as the screen's own handler.
  const mayLoad = jest.fn(() => false);
  await renderComponent(<ZANDWebView onShouldStartLoadWithRequest={mayLoad} source={{ uri: stage }} />);
  const follow = getShown().onShouldStartLoadWithRequest as (request: object) => boolean;
  expect(follow(makeLoadRequest(system, url, isTopFrame))).toBe(false);
  // Lets pending promises settle before the opened addresses are counted.
  await act(async () => {});
  expect(open.mock.calls.flat()).toEqual(opened ? [opened] : []);
  // Of these addresses only the https one is put to the screen. The others are decided before
  // that, even `tel:` inside a frame, which is neither loaded nor opened.
  expect(mayLoad).toHaveBeenCalledTimes(url.startsWith('https') ? 1 : 0);
  expect(getShown().originWhitelist).toEqual(['*']); // else the view opens it by itself
});

// An https link opens in the browser sheet and a mail link through the system. The rows with
// `undefined` open nowhere.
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

/**
 * Has a body and headers but no method, so it counts as a GET and loses both. The same source with
 * `POST` keeps them.
 */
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

// `views` includes the first mount: 4 is one view and three replacements. On iOS an address is
// reloaded in the same view, while bare HTML gets a new view each time.
test.each([
  ['android', form, { views: 4, reloads: 0 }],
  ['ios', form, { views: 1, reloads: 3 }],
  ['ios', { html: '<p>Hi</p>' }, { views: 4, reloads: 0 }],
] as const)('on %s %j comes again when its process has ended, but no more than three times', async (...row) => {
  const [system, source, { views, reloads }] = row;
  jest.replaceProperty(Platform, 'OS', system);
  // Clears the counts of earlier tests but keeps the mocks' implementations, unlike a reset.
  jest.clearAllMocks();
  const [fail, tellPlace] = [jest.fn(), jest.fn()];
  await renderComponent(<ZANDWebView onError={fail} onNavigationStateChange={tellPlace} source={source} />);
  const notice = system === 'android' ? 'onRenderProcessGone' : 'onContentProcessDidTerminate';
  // The numbers are the `onError` calls expected after each ending: three recoveries stay silent,
  // and the fourth ending is reported.
  for (const failures of [0, 0, 0, 1]) {
    // oxlint-disable-next-line no-await-in-loop -- one after the other
    await act(async () => (getShown()[notice] as () => void)());
    expect(fail).toHaveBeenCalledTimes(failures);
  }
  expect(mockDevice.openView).toHaveBeenCalledTimes(views);
  expect(mockDevice.reload).toHaveBeenCalledTimes(reloads);
  expect(tellPlace).toHaveBeenCalledTimes(views); // else Android's Back key would ask the new view to go back
});

// A reload keeps the guest's page, whereas a new view starts again from `source`. Only Android
// after a lost process needs the new view, hence its two mounts and no reload.
test.each([
  ['android', false, { views: 1, reloads: 1 }],
  ['android', true, { views: 2, reloads: 0 }],
  ['ios', true, { views: 1, reloads: 1 }],
] as const)(
  'on %s a screen that asks again gets the page on which the guest was, unless its process has gone (%s)',
  async (system, hasEnded, { views, reloads }) => {
    jest.replaceProperty(Platform, 'OS', system);
    jest.clearAllMocks();
    const view = createRef<WebViewHandle>();
    await renderComponent(<WebView onContentProcessDidTerminate={jest.fn()} ref={view} source={form} />);
    const notice = system === 'android' ? 'onRenderProcessGone' : 'onContentProcessDidTerminate';
    if (hasEnded) await act(async () => (getShown()[notice] as () => void)());
    await act(async () => view.current?.reload());
    expect(mockDevice.openView).toHaveBeenCalledTimes(views);
    expect(mockDevice.reload).toHaveBeenCalledTimes(reloads);
  },
);

/**
 * Never settles, so `use` suspends for as long as `Freeze` is rendered. It is made once out here,
 * since a promise made during render would be a new one on each try.
 */
const never = new Promise<null>(() => undefined);
const Freeze = () => use(never);
/**
 * When `Freeze` suspends, React hides the web view beside it but keeps its state. Layout effects
 * are undone meanwhile, so the handle that the mock sets is gone until the page is uncovered.
 */
const Page = ({ isCovered }: { isCovered: boolean }) => (
  <Suspense>
    {isCovered && <Freeze />}
    <ZANDWebView source={form} />
  </Suspense>
);

test('on iPhones a page whose process has ended under other screens comes again when they go', async () => {
  const { rerenderAsync } = await renderComponent(<Page isCovered={false} />);
  await rerenderAsync(<Page isCovered />);
  await act(async () => (getShown()['onContentProcessDidTerminate'] as () => void)());
  // Forgets the mounts so far, so that the one counted below comes from uncovering the page.
  mockDevice.openView.mockClear();
  await rerenderAsync(<Page isCovered={false} />);
  expect(mockDevice.openView).toHaveBeenCalledTimes(1);
});
