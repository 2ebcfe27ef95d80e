import { act, fireEventAsync, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { selectFluentAdSuppressedByRoute } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { renderScreen } from '../../jest/renderScreen';
import { releaseHeldScreen, waitForOrders } from './heldScreens';
import { APP_HOME_ROOT_STATE, resetRootNavigator } from './resets';
import { rootNavigationRef } from './rootNavigationRef';
import { Screens } from './screens';
import { useLeavingGuard } from './useLeavingGuard';

/** Sends an order until it is pressed, then shows what came of it. */
function Order() {
  const [isSending, setIsSending] = useState(true);
  useLeavingGuard(true, { isSending });
  return <Text onPress={() => setIsSending(false)}>Answer</Text>;
}

const getRoute = () => rootNavigationRef.getCurrentRoute()?.name;

test('a link waits for the answer to an order, and then takes the place of the confirmation', async () => {
  await renderScreen(Order, Screens.Booking, undefined, [Screens.Tabs]);
  const goOn = jest.fn();
  const pressedAt = Date.now();
  const waiting = waitForOrders().then(goOn);
  await act(async () => void resetRootNavigator(APP_HOME_ROOT_STATE));
  expect(getRoute()).toBe(Screens.Booking);
  expect(goOn).not.toHaveBeenCalled();

  await fireEventAsync.press(screen.getByText('Answer'));
  const slowLink = waitForOrders(pressedAt).then(goOn);
  await waitForOrders(); // whoever follows a link now has seen the answer
  expect(goOn).not.toHaveBeenCalled();
  expect(selectFluentAdSuppressedByRoute(store.getState())).toBe(true);
  await act(() => Promise.all([waiting, slowLink]));
  // The screen lets go with its next render, for which a single `act` would wait in vain.
  const released = jest.fn();
  await act(async () => void releaseHeldScreen().then(released));
  await waitFor(() => expect(released).toHaveBeenCalled());
  await act(async () => void resetRootNavigator(APP_HOME_ROOT_STATE));
  await waitFor(() => expect(getRoute()).toBe(Screens.Tabs));
});
