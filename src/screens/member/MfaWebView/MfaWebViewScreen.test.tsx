import { runInNewContext } from 'node:vm';

import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEventAsync, renderAsync, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { logout } from '@/auth/session/session';
import { makeTokens } from '@/auth/testing/tokens';
import { openStack } from '@/deeplinks/navigation/runNavigationExecutionStep';
import { showAlert } from '@/platform/alert/showAlert';
import { queryClient } from '@/store/queryClient';
import { setEnrollmentOrigin } from '@/store/slices/deeplinkSlice';
import { store } from '@/store/store';

import { webPage } from '../../../../jest/FakeWebView';
import { MfaWebViewScreen } from './MfaWebViewScreen';
import { confirmationNavigationScript } from './pageScripts';

jest.mock('@/platform/webView/WebView', () => ({
  WebView:
    jest.requireActual<typeof import('../../../../jest/FakeWebView')>('../../../../jest/FakeWebView').FakeWebView,
}));
jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));

const Stack = createNativeStackNavigator<RouteParams>();
const site = 'https://www.zandoro.example/en-us/zandoro-rewards';

const params = { mfaToken: 'mfa-1', oobCode: 'oob-1', authenticatorId: 'sms|1', phoneLast4: '0142' };
const context = { mfaToken: 'mfa-1', oobToken: 'oob-1', authenticatorId: 'sms|1', phoneLast4: '0142' };

async function openScreen() {
  await renderAsync(
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <NavigationContainer ref={rootNavigationRef}>
          <Stack.Navigator>
            <Stack.Screen name={Screens.Tabs}>{() => <Text>Tabs</Text>}</Stack.Screen>
            <Stack.Screen component={MfaWebViewScreen} name={Screens.MfaWebView} />
          </Stack.Navigator>
        </NavigationContainer>
      </QueryClientProvider>
    </Provider>,
  );
  await act(async () => rootNavigationRef.navigate(Screens.MfaWebView, params));
}

const say = (event: string, payload = {}, url = `${site}/mfa-confirmation`) =>
  act(async () => webPage.props.onMessage?.({ nativeEvent: { url, data: JSON.stringify({ event, payload }) } }));
const load = (page: string) =>
  act(async () => {
    const url = new URL(page, `${site}/`).href;
    webPage.props.onNavigationStateChange?.({ url, title: '', loading: false, canGoBack: false });
    webPage.props.onLoad?.({ nativeEvent: { url } });
  });
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const goBack = () => act(async () => rootNavigationRef.goBack());
const getRoute = () => rootNavigationRef.getCurrentRoute()?.name;
const getMember = () => store.getState().auth.user?.membership_number;

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  await logout();
});
afterAll(() => queryClient.clear());

test('the page gets its context once for each time that it is ready, or unasked after 5 s', async () => {
  await openScreen();
  expect(webPage.props.source).toEqual({ uri: `${site}/mfa-confirmation?locale=en-us&platform=android` });
  await load('mfa-confirmation');
  await wait(5000);
  expect(webPage.postMessage).toHaveBeenCalledTimes(1);
  await say('zan.mfa.context.ready');
  await say('zan.mfa.context.ready');
  await wait(60_000);
  expect(webPage.postMessage).toHaveBeenCalledTimes(3);
  expect(JSON.parse(webPage.postMessage.mock.lastCall?.[0] as string)).toEqual({ payload: context });
});

test('another page never gets the context; the company’s does once it is back', async () => {
  await openScreen();
  await load('mfa-confirmation');
  await load('https://museum.example/');
  const url = `${site}/mfa-confirmation`; // it begins to load while the other still shows
  await act(async () => webPage.props.onNavigationStateChange?.({ url, title: '', loading: true, canGoBack: true }));
  await wait(60_000);
  expect(webPage.postMessage).not.toHaveBeenCalled();
  await load('mfa-confirmation');
  await wait(5000);
  expect(webPage.postMessage).toHaveBeenCalledTimes(1);
});

test('a page that does not come is loaded again three times, and then when the member wants', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await openScreen();
  for (const reloads of [1, 2, 3, 3, 3]) {
    // oxlint-disable-next-line no-await-in-loop -- one after the other
    await wait(15_000);
    expect(webPage.reload).toHaveBeenCalledTimes(reloads);
  }
  await fireEventAsync.press(screen.getByText('Retry'));
  expect(webPage.reload).toHaveBeenCalledTimes(4);
  expect(screen.queryByText('Retry')).toBeNull();
  await load('mfa-confirmation');
  expect(screen.queryByTestId('page-spinner')).toBeNull();
});

test('what a service in trouble answers is covered, and asked for again', async () => {
  await openScreen();
  const failure = { url: site, statusCode: 503, description: 'HTTP 503' };
  await act(async () => webPage.props.onHttpError?.({ nativeEvent: failure }));
  await load('mfa-confirmation');
  await wait(5000);
  expect(webPage.postMessage).not.toHaveBeenCalled();
  await fireEventAsync.press(screen.getByText('Retry'));
  expect(webPage.reload).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('page-spinner')).toBeOnTheScreen();
  await load('mfa-confirmation');
  await wait(5000);
  expect(webPage.postMessage).toHaveBeenCalledTimes(1);
});

test('after a right code nobody is asked for another, though the phone ends the page’s process again and again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await openScreen();
  await load('confirmation-page');
  for (const reloads of [1, 2, 2]) {
    // oxlint-disable-next-line no-await-in-loop -- one after the other
    await act(async () => webPage.endProcess());
    expect(webPage.reload).toHaveBeenCalledTimes(reloads);
  }
  await fireEventAsync.press(screen.getByText('Retry'));
  expect(webPage.props.source).toEqual({ uri: `${site}/confirmation-page` });
  await goBack(); // finishes
  await wait(0);
  expect(showAlert).not.toHaveBeenCalled();
  expect(getRoute()).toBe(Screens.Tabs);
});

test('the new member is signed in and back where the enrollment began', async () => {
  await openScreen();
  await load('mfa-confirmation');
  const { accessToken: authToken, idToken: id_token, refreshToken } = makeTokens('NEW');
  await say('zan.auth.complete', { authToken, id_token, refreshToken }, 'https://museum.example/');
  expect(getMember()).toBeUndefined();

  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'));
  jest.spyOn(console, 'warn').mockImplementation();
  await say('zan.auth.complete', { authToken, id_token, refreshToken });
  await load('confirmation-page');
  await goBack(); // finishes
  await wait(0);
  expect(getRoute()).toBe(Screens.Tabs);
  expect(getMember()).toBe('NEW');
});

test('a link from outside takes the place of the last page, once the member is signed in', async () => {
  await openScreen();
  await say('zan.auth.complete', makeTokens('NEW'));
  await load('confirmation-page');
  const book = { index: 0, routes: [{ name: Screens.Tabs, params: { screen: Screens.Book } }] };
  await act(async () => void openStack(book));
  await wait(0);
  expect(rootNavigationRef.getCurrentRoute()?.params).toEqual({ screen: Screens.Book });
  expect(getMember()).toBe('NEW');
});

test('a session that hangs lets the member go on after 10 s', async () => {
  await openScreen();
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => undefined));
  await say('zan.auth.complete', makeTokens('NEW'));
  await load('confirmation-page');
  await say('zan.account.navigation.requested');
  await goBack();
  expect(getRoute()).toBe(Screens.MfaWebView);
  await wait(10_000);
  await wait(0);
  expect(getRoute()).toBe(Screens.Tabs);
});

test('an enrollment that asked for no sign-in gets none', async () => {
  const navState = { index: 0, routes: [{ name: Screens.Tabs }] };
  store.dispatch(setEnrollmentOrigin({ navState, source: 'inApp', createdAt: 0, autoSignInAfterEnrollment: false }));
  await openScreen();
  await say('zan.auth.complete', makeTokens('NEW'));
  await say('zan.account.navigation.requested');
  await wait(0);
  expect(getRoute()).toBe(Screens.Tabs);
  expect(getMember()).toBeUndefined();
  expect(store.getState().deeplink.enrollmentOrigin).toBeNull();
});

test.each([
  ['mfa-confirmation', 0],
  ['confirmation-page', 1],
])('presses on %s end the enrollment %i times', (page, ends) => {
  class Element {
    closest = () => this;
  }
  const listeners: ((event: object) => void)[] = [];
  const document = {
    baseURI: `${site}/`,
    addEventListener: (_: string, listener: (event: object) => void) => listeners.push(listener),
  };
  const postMessage = jest.fn();
  const window = { ReactNativeWebView: { postMessage } };
  runInNewContext(confirmationNavigationScript, { window, location: { href: `${site}/${page}` }, document, Element });
  for (const listener of [...listeners, ...listeners]) listener({ target: new Element() });
  expect(postMessage).toHaveBeenCalledTimes(ends);
});

test('leaving an unfinished verification is asked about first', async () => {
  await openScreen();
  await load('mfa-confirmation');
  await goBack();
  expect(getRoute()).toBe(Screens.MfaWebView);
  const [title, , buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
  expect(title).toBe('Leave verification?');
  await act(async () => buttons?.find(({ text }) => text === 'Close')?.onPress?.());
  expect(getRoute()).toBe(Screens.Tabs);
  expect(screen.getByText('Tabs')).toBeTruthy();
});
