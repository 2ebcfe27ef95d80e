import { createContext, runInContext } from 'node:vm';

import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEventAsync, renderAsync, screen } from '@testing-library/react-native';
import { BackHandler, Text } from 'react-native';
import { Provider } from 'react-redux';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import type { WebViewRouteParams } from '@/auth/links/types';
import { store } from '@/store/store';

import { webPage } from '../../../../jest/FakeWebView';
import { WebViewScreen } from './WebViewScreen';

jest.mock('@/platform/webView/WebView', () => ({
  WebView:
    jest.requireActual<typeof import('../../../../jest/FakeWebView')>('../../../../jest/FakeWebView').FakeWebView,
}));

const Stack = createNativeStackNavigator<RouteParams>();

async function openPage(params: WebViewRouteParams) {
  await renderAsync(
    <Provider store={store}>
      <NavigationContainer ref={rootNavigationRef}>
        <Stack.Navigator>
          <Stack.Screen name={Screens.Tabs}>{() => <Text>Tabs</Text>}</Stack.Screen>
          <Stack.Screen component={WebViewScreen} name={Screens.WebView} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => rootNavigationRef.navigate(Screens.WebView, params));
}

const finishLoad = () => act(async () => webPage.props.onLoadEnd?.());

const partner = { url: 'https://shop.plenorcard.example/sso', ssoToken: 'id+1', accessToken: 'access=1' };

test('a partner gets one form, and the page that was asked for follows once', async () => {
  const redirectUrl = 'https://trips.example/rome';
  await openPage({ ...partner, redirectUrl, postStaticParams: { channel: 'the app', id_token: 'forged' } });
  expect(webPage.props.source).toEqual({
    uri: partner.url,
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: 'channel=the+app&id_token=id%2B1&access_token=access%3D1',
  });
  await finishLoad();
  expect(webPage.props.source).toEqual({ uri: redirectUrl, method: 'GET' });
  await finishLoad();
  expect(webPage.props.source).toEqual({ uri: redirectUrl, method: 'GET' });
});

test('the back key leads back within the pages, but not to the sign-in before them, nor from one that failed', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const show = (url: string) =>
    act(async () => {
      webPage.props.onLoadEnd?.();
      webPage.props.onNavigationStateChange?.({ url, title: '', loading: false, canGoBack: url !== partner.url });
    });
  const pressBack = () => listen.mock.lastCall?.[1]({} as never);
  const rome = 'https://trips.example/rome';
  await openPage({ ...partner, redirectUrl: rome });
  expect(screen.getByTestId('page-spinner')).toBeOnTheScreen();
  const answers: unknown[] = [];
  for (const url of [partner.url, rome, `${rome}?from=app`, `${rome}/hotels`, rome]) {
    // oxlint-disable-next-line no-await-in-loop -- one after the other
    await show(url);
    answers.push(pressBack());
  }
  expect(answers).toEqual([false, false, false, true, false]);
  expect(webPage.goBack).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('page-spinner')).toBeNull();

  await show(`${rome}/hotels`);
  await failWith(503);
  expect(pressBack()).toBe(false);
  await fireEventAsync.press(screen.getByText('Retry'));
  expect(pressBack()).toBe(false);
});

const failWith = (statusCode: number) =>
  act(async () =>
    webPage.props.onHttpError?.({ nativeEvent: { url: partner.url, statusCode, description: `HTTP ${statusCode}` } }),
  );

test('a page that does not come is told, and asked for again', async () => {
  await openPage(partner);
  await failWith(403); // the partner's own words
  expect(screen.queryByText('Retry')).toBeNull();
  await failWith(503);
  await finishLoad();
  expect(screen.queryByTestId('web-view-screen')).toBeNull();
  await fireEventAsync.press(screen.getByText('Retry'));
  expect(screen.getByTestId('web-view-screen')).toBeOnTheScreen();
  expect(webPage.props.source).toMatchObject({ uri: partner.url, method: 'POST' });
});

test('a sign-in that fails leads on to the page behind it', async () => {
  const redirectUrl = 'https://trips.example/rome';
  await openPage({ ...partner, redirectUrl });
  await failWith(503);
  await finishLoad();
  expect(webPage.props.source).toEqual({ uri: redirectUrl, method: 'GET' });
  await failWith(503);
  expect(screen.getByText('Retry')).toBeOnTheScreen();
});

test.each<[string, WebViewRouteParams]>([
  ['tokens for a stranger', { ...partner, url: 'https://museum.example/' }],
  ['half a pair of tokens', { ...partner, accessToken: undefined }],
  ['a page without encryption', { url: 'http://www.zandoro.example/' }],
  ['a script', { url: 'javascript:alert(1)' }],
])('%s: nothing is shown, and the guest is back at the tabs', async (_name, params) => {
  await openPage(params);
  expect(rootNavigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([Screens.Tabs]);
  expect(screen.queryByTestId('web-view-screen')).toBeNull();
});

test('a text of the editors never leads the web view away', async () => {
  await openPage({ html: '<a href="https://museum.example/">Museum</a>', redirectUrl: 'https://museum.example/' });
  await finishLoad();
  const { source, originWhitelist, injectedJavaScriptBeforeContentLoaded } = webPage.props;
  expect(source).toEqual({ html: expect.stringMatching(/<a href="https:\/\/museum.example\/">Museum<\/a>$/) });
  expect(originWhitelist).toEqual(['about:blank']);
  expect(injectedJavaScriptBeforeContentLoaded).toBeUndefined();
});

function makeStorage() {
  const items = new Map([['who', 'Anna']]);
  return {
    items,
    getItem: (name: string) => items.get(name) ?? null,
    setItem: (name: string, value: string) => items.set(name, value),
    clear: () => items.clear(),
  };
}

test('each site starts without the storage of an earlier member, once', async () => {
  await openPage({ url: 'https://www.zandoro.example/' });
  const script = webPage.props.injectedJavaScriptBeforeContentLoaded ?? '';
  const storages = { localStorage: makeStorage(), sessionStorage: makeStorage() };
  const page = createContext({ ...storages, window: storages });
  runInContext(script, page);
  expect([storages.localStorage.items.size, storages.sessionStorage.getItem('who')]).toEqual([0, null]);
  storages.localStorage.setItem('who', 'Bert');
  runInContext(script, page);
  expect(storages.localStorage.getItem('who')).toBe('Bert');
});

test('the help centre keeps its storage', async () => {
  await openPage({ url: 'https://help.example/', preserveWebStorage: true });
  expect(webPage.props.injectedJavaScriptBeforeContentLoaded).toBeUndefined();
});
