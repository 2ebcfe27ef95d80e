import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderAsync, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { QueryClientProvider } from '@tanstack/react-query';

import { rootNavigationRef } from '@/app/navigation/rootNavigationRef';
import type { RouteParams } from '@/app/navigation/routeParams';
import { Screens } from '@/app/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { queryClient } from '@/store/queryClient';
import { store } from '@/store/store';

import { logout, persistLoyaltyCredentials } from '../session/session';
import { makeTokens, storeSession } from '../testing/tokens';
import { pendingActionQueue } from './pendingActionQueue';
import { usePendingSSOAction } from './usePendingSSOAction';

jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));

const Stack = createNativeStackNavigator<RouteParams>();
const Nothing = () => null;

function Handler() {
  usePendingSSOAction();
  return null;
}

beforeEach(async () => {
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
afterAll(() => queryClient.clear());

test('a waiting link opens with the new tokens, also when the member was never signed out', async () => {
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

test('a waiting link that must not open says so', async () => {
  pendingActionQueue.enqueue({ url: 'http://apply.plenorcard.example/' });
  await act(async () => persistLoyaltyCredentials(makeTokens('A')));
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith(
      'Something went wrong',
      "We couldn't continue to your destination. Please try again.",
    ),
  );
});
