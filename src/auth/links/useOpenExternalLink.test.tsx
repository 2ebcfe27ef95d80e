/*
 * Checks when the hook may still open a page for a link that took long. Only openExternalLink is
 * replaced, so the test decides when a link is ready, while the navigator, the store and the toast
 * are real. Each case leaves the first link waiting, lets the guest do something or nothing, then
 * releases the link and looks at the current route.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { renderComponent } from '../../../jest/renderComponent';

import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { selectToast } from '@/store/slices/toastSlice';
import { store } from '@/store/store';

import { defer } from '../testing/defer';
import { openExternalLink } from './openExternalLink';
import { useOpenExternalLink } from './useOpenExternalLink';

jest.mock('./openExternalLink');

const Stack = createNativeStackNavigator<RouteParams>();
const links = ['https://trips.example/rome', 'https://trips.example/oslo'];

function Links() {
  const { openLink } = useOpenExternalLink();
  return links.map((link) => (
    <Text key={link} onPress={() => void openLink(link)}>
      {link}
    </Text>
  ));
}

/** The first link waits until the session is renewed, the other one opens at once. */
async function pressFirst() {
  const renewal = defer();
  // The page opens through the callback that the hook passes in, so the hook's own check still
  // decides whether a late link gets through.
  jest.mocked(openExternalLink).mockImplementation(async (url, _metadata, { navigateToWebView } = {}) => {
    if (url === links[0]) await renewal.promise;
    navigateToWebView?.({ url });
  });
  const navigation = createNavigationContainerRef<RouteParams>();
  await renderComponent(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen component={Links} name={Screens.Tabs} />
        <Stack.Screen name={Screens.OurBrands}>{() => null}</Stack.Screen>
        <Stack.Screen name={Screens.WebView}>{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await press(0);
  // The hook stays silent for 500 ms, so the toast is due exactly now.
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(selectToast(store.getState())?.message).toBe('Loading...');
  // Resolved within act, so that the navigation and state updates that follow are done before the
  // test looks.
  return { navigation, renew: () => act(async () => renewal.resolve()) };
}

const press = (index: number) => act(async () => screen.getByText(links[index] ?? '').props.onPress());

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a page that opens late says so until it is there', async () => {
  const { navigation, renew } = await pressFirst();
  await renew();
  expect(navigation.getCurrentRoute()).toMatchObject({ name: Screens.WebView, params: { url: links[0] } });
  expect(selectToast(store.getState())).toBeNull();
});

test('it opens no more once the guest has gone elsewhere, or opened another page', async () => {
  const { navigation, renew } = await pressFirst();
  // The second link opens at once, and going back gives the links screen its focus again. Focus
  // alone would now let the first link through; what stops it is that a newer link was pressed.
  await press(1);
  await act(async () => navigation.goBack());
  await renew();
  expect(navigation.getCurrentRoute()?.name).toBe(Screens.Tabs);

  const other = await pressFirst();
  // Here no other link is pressed, so it is the lost focus that counts. The toast must go as soon
  // as the screen is left, before the renewal ends.
  await act(async () => other.navigation.navigate(Screens.OurBrands));
  expect(selectToast(store.getState())).toBeNull();
  await other.renew();
  expect(other.navigation.getCurrentRoute()?.name).toBe(Screens.OurBrands);
});
