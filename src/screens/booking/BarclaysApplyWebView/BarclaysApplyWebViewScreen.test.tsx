/*
 * Drives the card application screen through a fake web view, whose props the tests call as the
 * real one would, and runs the hand-off script against a small imitation of a page. The screen
 * tests look at the store and the routes, while the others check the script's use of storage and
 * the address rule directly.
 */
import { act, cleanupAsync, fireEventAsync, screen } from '@testing-library/react-native';

import type { BarclaysApplyWebViewParams, BarclaysBridgeHandoff } from '@/navigation/bookingParams';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { setEnvironment } from '@/store/slices/appSlice';
import { clearAppliedCardCpcCodes } from '@/store/slices/barclaysSlice';
import { store } from '@/store/store';

import { webPage } from '../../../../jest/FakeWebView';
import { makeLoadRequest } from '../../../../jest/makeLoadRequest';
import { renderScreen } from '../../../../jest/renderScreen';
import { BarclaysApplyWebViewScreen } from './BarclaysApplyWebViewScreen';
import { BarclaysApplyWebViewScreenIds } from './BarclaysApplyWebViewScreenIds';
import { writeHandoffScript } from './handoffScript';
import { isApplicationAddress } from './isApplicationAddress';

jest.mock('@/platform/webView/WebView', () => ({
  WebView:
    jest.requireActual<typeof import('../../../../jest/FakeWebView')>('../../../../jest/FakeWebView').FakeWebView,
}));

const bridgeUrl = 'https://www.zandoro.example/tv/reservation/barclays-apply.html?stateId=s1';
/**
 * The code is in small letters, and the store is expected to hold "ZRC". The offer's id contains a
 * closing script tag, so the test also shows that such text reaches the page unchanged.
 */
const handoff = { stateId: 's1', appliedCardCpcCode: 'zrc', offerId: '</script>' } as BarclaysBridgeHandoff;
const params: BarclaysApplyWebViewParams = { bridgeUrl, stateId: 's1', handoff };

/**
 * Sends the message as JSON text, the way a page posts it, so a plain string arrives as a JSON
 * string and not as an object.
 */
const say = (message: unknown) =>
  act(async () => webPage.props.onMessage?.({ nativeEvent: { url: bridgeUrl, data: JSON.stringify(message) } }));
const getApplied = () => store.getState().barclays.appliedCardCpcCodes;

afterEach(async () => {
  // The screen is unmounted first, so clearing the codes can't make it render again.
  await cleanupAsync();
  store.dispatch(clearAppliedCardCpcCodes());
});

test('the page stays with the company and the bank; only the word of this very application counts, and it leads back one screen however often it is said', async () => {
  await renderScreen(BarclaysApplyWebViewScreen, Screens.BarclaysApplyWebView, params, [Screens.Booking]);
  // Two booking screens lie beneath, so going back twice would show: one of them would be missing
  // at the end.
  await act(async () => rootNavigationRef.reset({ routes: [{ name: Screens.Booking }, { name: Screens.Booking }] }));
  await act(async () => rootNavigationRef.navigate(Screens.BarclaysApplyWebView, params));
  // The first message is bare text and the second names another application, s0; neither may apply
  // a card.
  await say('creditCardOfferApplication:return');
  await say({ type: 'creditCardOfferApplication:return', stateId: 's0' });
  expect(getApplied()).toEqual([]);
  // Keeps the handlers of this render, because the message is sent twice further down and the
  // first one already closes the screen.
  const { onMessage, onShouldStartLoadWithRequest: mayLoad } = webPage.props;
  const requests = [
    makeLoadRequest('iPhone', 'https://captcha.example/', false),
    makeLoadRequest('iPhone', 'https://captcha.example/'),
    makeLoadRequest('Android', 'https://captcha.example/'),
  ];
  // The foreign address is the same in all three. It may load only in the iPhone request made with
  // `false`.
  expect(requests.map((request) => mayLoad?.(request))).toEqual([true, false, false]);
  const data = JSON.stringify({ type: 'creditCardOfferApplication:return', stateId: 's1' });
  // Both messages arrive within one `act`, before the screen has rendered again, so the second
  // must be ignored without the help of a new render.
  await act(async () => {
    onMessage?.({ nativeEvent: { url: bridgeUrl, data } });
    onMessage?.({ nativeEvent: { url: bridgeUrl, data } });
  });
  expect(getApplied()).toEqual(['ZRC']);
  // The stored hand-off of this application is removed from the page as well.
  expect(webPage.injectJavaScript).toHaveBeenCalledWith(expect.stringMatching(/removeItem\(".*:s1"\)/));
  expect(rootNavigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([Screens.Booking, Screens.Booking]);
});

test('without a network the guest reads so, and can try again', async () => {
  await renderScreen(BarclaysApplyWebViewScreen, Screens.BarclaysApplyWebView, params);
  const { onError, onLoadEnd } = webPage.props;
  // The load also ends after an error, and that end must not hide the failure.
  await act(async () => {
    onError?.({ nativeEvent: { url: bridgeUrl, description: '' } });
    onLoadEnd?.();
  });
  expect(screen.queryByTestId(BarclaysApplyWebViewScreenIds.webView)).toBeNull();
  await fireEventAsync.press(screen.getByRole('button', { name: 'Retry' }));
  expect(screen.getByTestId(BarclaysApplyWebViewScreenIds.webView)).toBeVisible();
  // Retry starts over, so the loading sign is back together with the web view.
  expect(screen.getByTestId(BarclaysApplyWebViewScreenIds.loading)).toBeVisible();
});

/** A page of a site that keeps its storage from one page to the next. */
function openPage(address: string, items: Map<string, string>) {
  // The script is given the class beside the instance, so it can reach the methods through the
  // prototype as in a browser.
  class Storage {
    getItem(name: string) {
      return items.get(name) ?? null;
    }
    setItem(name: string, value: string) {
      items.set(name, value);
    }
    removeItem(name: string) {
      items.delete(name);
    }
  }
  const localStorage = new Storage();
  const leave: (() => void)[] = [];
  // Takes listeners for any event without looking at its name, so `leave` runs them all.
  const window = { addEventListener: (_event: string, listener: () => void) => leave.push(listener) };
  // oxlint-disable-next-line no-implied-eval, no-new-func -- this is how a page gets it
  const run = new Function('location', 'localStorage', 'Storage', 'window', writeHandoffScript(params));
  run(new URL(address), localStorage, Storage, window);
  return {
    read: () => localStorage.getItem('creditCardOfferApplication:s1'),
    leave: () => leave.forEach((end) => end()),
  };
}

test('the page reads the hand-off once each time it loads; other sites never see it, and nothing of it stays', () => {
  const items = new Map<string, string>();
  const first = openPage(bridgeUrl, items);
  // The first read hands the text over, and the second already finds nothing.
  expect([first.read(), first.read()]).toEqual([JSON.stringify(handoff), null]);
  // This page loads but doesn't read, so it is the leaving that has to remove the hand-off.
  openPage(bridgeUrl, items).leave();
  expect(items.size).toBe(0);
  // The same page under a language prefix gets the hand-off too.
  expect(openPage(bridgeUrl.replace('/tv/', '/en-us/tv/'), items).read()).toBe(JSON.stringify(handoff));
  // The path is the same but the host is another, so nothing is there to read, although
  // applications may lead to that host.
  expect(openPage(bridgeUrl.replace('www.zandoro', 'apply.cards'), items).read()).toBeNull();
});

// Both https and the host count. A host that merely ends in the same letters, without a dot before
// them, is another site, and text that is no address gives false instead of throwing.
test.each([
  ['http://10.0.2.2:8080/tv/reservation/barclays-apply.html', false], // the local company's, in its own flavour only
  ['https://zandoro.example/a', true],
  ['https://www.zandoro.example/a', true],
  ['https://apply.cards.example/a', true],
  ['http://www.zandoro.example/a', false],
  ['https://evilzandoro.example/a', false],
  ['https://elsewhere.example/a', false],
  ['about:blank', false],
  ['no address', false],
])('the application may lead to %s: %s', (address, isAllowed) => {
  // Fixes the environment, so the answers don't hang on what the store held before.
  store.dispatch(setEnvironment('prod'));
  expect(isApplicationAddress(address)).toBe(isAllowed);
});
