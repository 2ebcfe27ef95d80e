/*
 * Checks that a link which waited for a sign-in opens once new tokens are stored. The hook runs in
 * an empty component inside the real navigation container, and the tests read the result from the
 * shared navigation ref or from the mocked alert and dialler. A test first puts a link into the
 * shared queue and then stores credentials, the order in which a guest gets there.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderAsync, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { QueryClientProvider } from '@tanstack/react-query';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { openUrl } from '@/platform/links/links';
import { queryClient } from '@/store/queryClient';
import { store } from '@/store/store';

import { logout, persistLoyaltyCredentials } from '../session/session';
import { makeTokens, storeSession } from '../testing/tokens';
import { pendingActionQueue } from './pendingActionQueue';
import { usePendingSSOAction } from './usePendingSSOAction';

jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));
// Returns a promise like the real one, since callers chain on it.
jest.mock('@/platform/links/links', () => ({ openUrl: jest.fn(async () => undefined) }));

const Stack = createNativeStackNavigator<RouteParams>();
const Nothing = () => null;

/**
 * Sits beside the navigator and not in a screen, so it stays mounted whichever route is shown.
 */
function Handler() {
  usePendingSSOAction();
  return null;
}

beforeEach(async () => {
  // Comes before rendering, so that the hook mounts without the session of the test before.
  await logout();
  await renderAsync(
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <NavigationContainer ref={rootNavigationRef}>
          <Handler />
          <Stack.Navigator>
            <Stack.Screen component={Nothing} name={Screens.Tabs} />
            <Stack.Screen component={Nothing} name={Screens.WebView} />
          </Stack.Navigator>
        </NavigationContainer>
      </QueryClientProvider>
    </Provider>,
  );
});
// Drops cached queries along with their clean-up timers, which could keep the test run from
// ending.
afterAll(() => queryClient.clear());

test('a waiting link opens with the new tokens, also when the member was never signed out', async () => {
  // The same member is signed in before and after, so there is no change from guest to member to
  // react to; the hook has to notice the new tokens themselves.
  await act(async () => storeSession(makeTokens('A', 40)));
  pendingActionQueue.enqueue({ url: 'https://apply.plenorcard.example/' });
  await act(async () => persistLoyaltyCredentials(makeTokens('A', 90)));
  await waitFor(() =>
    expect(rootNavigationRef.getCurrentRoute()).toMatchObject({
      name: Screens.WebView,
      params: { url: 'https://apply.plenorcard.example/' },
    }),
  );
});

const openAfterSignIn = async (url: string) => {
  pendingActionQueue.enqueue({ url });
  await act(async () => persistLoyaltyCredentials(makeTokens('A')));
};

// A bare path is completed with the main site, and http is raised to https. Without these steps
// both links would fail the check for a full https address.
test.each([
  ['/deals', 'https://www.zandoro.example/deals'],
  ['http://apply.plenorcard.example/', 'https://apply.plenorcard.example/'],
])('the link %s, as editors write it, opens %s', async (link, url) => {
  await openAfterSignIn(link);
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.params).toEqual({ url }));
});

// A telephone link must be handed to the system before the https check, which would refuse it.
test('a telephone number is dialled', async () => {
  await openAfterSignIn('tel:+12125550100');
  await waitFor(() => expect(openUrl).toHaveBeenCalledWith('tel:+12125550100'));
});

test('a waiting link that must not open says so', async () => {
  // The address is https and so passes the first check, but its host splits into four numeric
  // parts, 192, 168, 0 and 1, which marks it as an IP literal. The refusal must reach the guest as
  // an alert, as nobody else is waiting for the result.
  await openAfterSignIn('https://192.168.0.1/');
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith(
      'Something went wrong',
      "We couldn't continue to your destination. Please try again.",
    ),
  );
});
