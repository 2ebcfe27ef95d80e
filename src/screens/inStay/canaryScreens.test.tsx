import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Suspense } from 'react';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import type { CheckInViewProps, CheckOutViewProps, MobileKeyViewProps } from '@/platform/guestMessaging/types';

import { renderComponent } from '../../../jest/renderComponent';
import { inStayRoutes } from './routes';
import { onCheckInRefresh } from './shared/checkInRefresh';

/**
 * All view props in one type, so that each test can call the callbacks it needs without narrowing
 * first.
 */
type ViewProps = CheckInViewProps & MobileKeyViewProps & CheckOutViewProps;

/** The one view that is open, and what the app gave it. */
const mockOpen = { name: '', props: {} as ViewProps };

const mockMakeView = (name: string) =>
  function View(props: ViewProps) {
    // The object is changed in place because the tests hold a reference to it. It is not reset
    // between tests, so a test must wait for its own screen before reading the props.
    Object.assign(mockOpen, { name, props });
    return null;
  };

// Jest lifts this call above the imports and lets the factory use outer names only when they begin
// with mock. The factory calls mockMakeView at once, so guestMessaging must not be loaded before
// that constant has its value. The routes import their screens lazily, which keeps it so.
jest.mock('@/platform/guestMessaging/guestMessaging', () => {
  const names = ['CheckInFlowView', 'MobileKeyView', 'ChatView', 'TippingView', 'UpsellsView', 'CheckOutFlowView'];
  return { guestMessaging: Object.fromEntries(names.map((name) => [name, mockMakeView(name)])) };
});

const Stack = createNativeStackNavigator();
const Empty = () => null;
const stay = { hotelSlug: 'zandoro-06929', confirmationNumber: '7', lastName: 'Oduya', propertyCode: '06929' };

async function openView(name: string, params: object = stay) {
  // The tested screen lies third, at index 2, above MyStaysMain and InStays. One step back
  // therefore ends on InStays, and one step too many on MyStaysMain.
  const routes = [Screens.MyStaysMain, Screens.InStays, name].map((one) => ({ name: one, params }));
  await renderComponent(
    <Suspense>
      <NavigationContainer initialState={{ index: 2, routes }} ref={rootNavigationRef}>
        <Stack.Navigator>
          <Stack.Screen component={Empty} name={Screens.MyStaysMain} />
          <Stack.Screen component={Empty} name={Screens.InStays} />
          {inStayRoutes.map((route) => (
            <Stack.Screen component={route.component} key={route.name} name={route.name} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Suspense>,
  );
}

const getPlace = () => rootNavigationRef.getCurrentRoute()?.name;

test.each([
  [Screens.CanaryCheckIn, 'canary-check-in-screen', 'CheckInFlowView'],
  [Screens.CanaryMobileKey, 'canary-mobile-key-screen', 'MobileKeyView'],
  [Screens.CanaryChat, 'canary-chat-screen', 'ChatView'],
  [Screens.CanaryTipping, 'canary-tipping-screen', 'TippingView'],
  [Screens.CanaryUpsells, 'canary-upsells-screen', 'UpsellsView'],
])('%s shows the stay’s own view, until the guest closes it', async (name, testID, view) => {
  await openView(name);
  await screen.findByTestId(testID);
  const { hotelSlug, confirmationNumber, reservationIdentifier, onDismiss } = mockOpen.props;
  expect([mockOpen.name, hotelSlug, confirmationNumber]).toEqual([view, 'zandoro-06929', '7']);
  // The route carries a plain lastName; the view must get it as an identifier with type and value.
  expect(reservationIdentifier).toEqual({ type: 'lastName', value: 'Oduya' });
  // The vendor may report closing twice. If the second call also went back, the guest would land
  // on MyStaysMain.
  await act(async () => {
    onDismiss();
    onDismiss();
  });
  expect(getPlace()).toBe(Screens.InStays);
});

test('after check-out the guest is back, also when the view then says that it was closed', async () => {
  await openView(Screens.CanaryCheckOut, { hotelSlug: 'zandoro-06929', checkOutSlug: 'bye' });
  await screen.findByTestId('canary-check-out-screen');
  expect(mockOpen.props).toMatchObject({ hotelSlug: 'zandoro-06929', checkOutSlug: 'bye' });
  // Two separate acts let the step back after onComplete finish first, so the late onDismiss meets
  // a screen that has already been left.
  await act(async () => mockOpen.props.onComplete());
  await act(async () => mockOpen.props.onDismiss());
  expect(getPlace()).toBe(Screens.InStays);
});

test('each step of the check-in that counts reaches the hub, and the last page stays open', async () => {
  const refresh = jest.fn();
  const stop = onCheckInRefresh(refresh);
  await openView(Screens.CanaryCheckIn);
  await screen.findByTestId('canary-check-in-screen');
  const { onEvent, onComplete } = mockOpen.props;
  // Three events and onComplete make four signals, but three refreshes are expected, as
  // cameraOpened is not a step that counts. Unlike after check-out, onComplete must not lead back
  // here.
  for (const name of ['cameraOpened', 'registrationSucceeded', 'idUploadSucceeded']) onEvent(name, {});
  onComplete();
  stop();
  expect(refresh).toHaveBeenCalledTimes(3);
  expect(getPlace()).toBe(Screens.CanaryCheckIn);
});

test('what comes of a key is reported once a visit, and each failure once', async () => {
  jest.spyOn(console, 'info').mockImplementation();
  const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
  await openView(Screens.CanaryMobileKey);
  await screen.findByTestId('canary-mobile-key-screen');
  const { onEvent, onKeyProvisioned } = mockOpen.props;
  // The first failure is reported with its message, and the second brings the same message and
  // adds nothing. A failure without details is reported under its event name, provisioningFailed.
  // The event doorOpened is not reported at all. Of the two successes only the first counts, with
  // its status ready, which makes four reports in all.
  onEvent('provisioningFailed', { message: 'No signal' });
  onEvent('errorOccurred', { message: 'No signal' });
  onEvent('keyCreationFailed', { message: '', error: 'Full' });
  onEvent('provisioningFailed', {});
  onEvent('doorOpened', { message: 'Welcome' });
  onKeyProvisioned({ keyType: '', status: 'ready' });
  onEvent('provisioningSucceeded', { keyType: 'nfc' });
  // The reports need not have gone out when the callbacks return, so the test waits for the count
  // before it compares them.
  await waitFor(() => expect(sendEvent).toHaveBeenCalledTimes(4));
  // These values come from the route's parameters: siteId equals the propertyCode of the stay.
  const place = { siteId: '06929', confirmationNumber: '7' };
  expect(sendEvent.mock.calls.map(([event]) => event.digitalRoomKeys)).toEqual([
    { error: 'No signal', ...place },
    { error: '', ...place },
    { error: 'provisioningFailed', ...place },
    { received: 'ready', ...place },
  ]);

  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Go back' })));
  expect(getPlace()).toBe(Screens.InStays);
});
