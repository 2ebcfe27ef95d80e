/*
 * Tests the way from the press on Book Now to the confirmation, the hold page or the reason for a
 * failure. A small screen joins useBookNow with BookingConfirmation, and the tests read the
 * outcome from the screen, the routes, the toast and the open orders. Before each test the clock
 * is stopped, the mock data reset, and a room chosen and rendered; tests that need another room,
 * rate or member unmount that screen first and set up their own. Alerts are mocked, so their texts
 * and buttons are read from the recorded arguments.
 */
import { act, cleanupAsync, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { focusManager } from '@tanstack/react-query';
import { Button, View } from 'react-native';

import * as events from '@/analytics/events/bookingConfirmationEvents';
import { logout } from '@/auth/session/session';
import { chooseRoom } from '@/booking/confirming/testing/chooseRoom';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { bookingService } from '@/services/bookingService';
import { confirmReservation } from '@/services/reservations/confirmReservation';
import type { ConfirmedRoom } from '@/services/reservations/types';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import { selectOpenOrders } from '@/store/slices/ordersSlice';
import { clearToast } from '@/store/slices/toastSlice';
import {
  setHotelAmenities,
  setSelectedProperty,
  setSelectedRate,
  updateGuestInformation,
} from '@/store/slices/bookingSlice';
import { store } from '@/store/store';
import type { SelectedRate } from '@/store/types/selection';

import { connectToCompany } from '../../../../../jest/connectToCompany';
import { makeTrouble } from '../../../../../jest/makeTrouble';
import { renderScreen } from '../../../../../jest/renderScreen';
import { signInAs } from '../../../../../jest/signInAs';
import { stopClock } from '../../../../../jest/stopClock';
import { BookingIds } from '../../shared/BookingIds';
import { useIsInstantHoldSelected } from '../bookNow/useInstantHold';
import { BookingConfirmation } from './BookingConfirmation';
import { useBookNow } from './useBookNow';

jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));

const company = connectToCompany();
/**
 * Trouble made with this hits one confirmation request. The next goes through, which the repeated
 * presses in the tests below rely on.
 */
const order = { path: '/TQRServices/services/booking/confirmReservation', times: 1 };

/**
 * The selected rate decides between booking and holding. The confirmation stands last, as it has
 * to cover what is before it.
 */
function Booking() {
  const bookNow = useBookNow(useIsInstantHoldSelected());
  return (
    <View>
      <Button onPress={() => bookNow.bookNow()} title="Book Now" />
      <BookingConfirmation bookNow={bookNow} />
    </View>
  );
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const getRoutes = () => rootNavigationRef.getRootState()?.routes.map(({ name }) => name);
const getMessage = () => store.getState().toast.toast?.message;

// The order matters: the reset comes before the room is chosen, and the room before the render, so
// that the form finds its choice in the store.
beforeEach(async () => {
  jest.mocked(showAlert).mockClear();
  jest.spyOn(console, 'error').mockImplementation();
  stopClock('2026-05-04T12:00');
  await company.request('/mock/reset', { method: 'POST' });
  await chooseRoom(company);
  await renderScreen(Booking, Screens.Rooms, undefined, [
    Screens.HoldConfirmation,
    Screens.RateDetails,
    Screens.RoomDetails,
    Screens.Tabs,
  ]);
});
// The screen is unmounted first, so that it doesn't react to the logout. The toast lives in the
// store and would otherwise be found by getMessage in the next test.
afterEach(async () => {
  await cleanupAsync();
  await logout();
  store.dispatch(clearToast());
});

test('the confirmation shows what was booked, whatever is chosen afterwards, and keeps its guest until it is closed', async () => {
  const hotelAmenities = [{ name: 'Pool', nameEn: 'Pool' }];
  store.dispatch(setHotelAmenities(hotelAmenities));
  // Rooms is the current route here. A booking keeps the first route and those from the current
  // one on, so of these three Tabs and Rooms remain and RateDetails goes.
  const wayHere = [Screens.Tabs, Screens.RateDetails, Screens.Rooms].map((name) => ({ name }));
  await act(async () => rootNavigationRef.reset({ index: 2, routes: wayHere }));
  press('Book Now');
  // Changed while the order is under way: the confirmation has to show the hotel that was ordered,
  // not the one selected now.
  store.dispatch(setSelectedProperty({ hotelCode: '1', hotelName: 'Elsewhere' }));
  await screen.findByText('Zandoro Pier');
  screen.getByText('Jun 5');
  // The hook now runs with isInstantHold true, but the confirmed stay carries the value from its
  // own confirmation. Without that the page would vanish, since a hold yields no stay to show.
  act(() => void store.dispatch(setSelectedRate({ ratePlanCode: 'SMO1' } as SelectedRate))); // another room, to be held
  press(/Total/);
  expect(rootNavigationRef.getCurrentRoute()).toMatchObject({
    name: Screens.RateDetails,
    params: { readOnly: true, property: { hotelName: 'Zandoro Pier' } },
  });
  rootNavigationRef.goBack();
  // Going back from the details lands on the confirmation, and the RateDetails of the way here is
  // still gone.
  await waitFor(() => expect(getRoutes()).toEqual([Screens.Tabs, Screens.Rooms]));
  press('Room Details');
  expect(rootNavigationRef.getCurrentRoute()?.params).toMatchObject({ roomName: 'King', hotelAmenities });
  rootNavigationRef.goBack();
  await waitFor(() => expect(getRoutes()).toEqual([Screens.Tabs, Screens.Rooms]));
  screen.getByText('Zandoro Pier');
  press('Close');
  await waitFor(() => expect(getRoutes()).toEqual([Screens.Tabs]));
  expect(store.getState().booking).toMatchObject({ guestInformation: null, paymentMethodDisplay: null });
});

test('who has booked two rooms can’t cancel both at once, and each one’s page learns that there is another', async () => {
  // The setup has already rendered a form for one room, so it is unmounted before two rooms are
  // chosen.
  await cleanupAsync();
  await chooseRoom(company, 2);
  await renderScreen(Booking, Screens.Rooms, undefined, [Screens.Tabs, Screens.UpcomingStayDetails]);
  press('Book Now');
  await screen.findByText('Zandoro Pier');
  press('Cancel Reservation');
  // The arguments of showAlert are the title, the message and the buttons, so index 1 is the
  // message.
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toMatch('Online cancellation is only available for a single room');
  press('View Reservation Details');
  await waitFor(() => expect(getRoutes()).toEqual([Screens.Tabs, Screens.UpcomingStayDetails]));
  expect(rootNavigationRef.getCurrentRoute()?.params).toMatchObject({ reservation: { isOneOfSeveral: true } });
});

test.each([
  [2, 'Only room #'],
  [1, 'Online cancellation is only available for a single room'],
])('who has booked two rooms under %i numbers reads before a change: %s', async (count, message) => {
  // The room is really booked, and just the list of rooms in the answer is cut: with a count of 1,
  // two booked rooms come back under one number. The directly imported function isn't the spied
  // property, so the call inside doesn't end in the mock again.
  jest.spyOn(bookingService, 'confirmReservation').mockImplementationOnce(async (request) => {
    const { roomDetails, ...booked } = await confirmReservation(request);
    return { ...booked, roomDetails: roomDetails.slice(0, count) };
  });
  await cleanupAsync();
  await chooseRoom(company, 2);
  await renderScreen(Booking, Screens.Rooms, undefined);
  press('Book Now');
  await screen.findByText('Zandoro Pier');
  press('Modify Reservation');
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toMatch(message);
  press('Cancel Reservation');
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toMatch('Online cancellation is only available for a single room');
});

test.each(['no', 'N', 'false'])('a stay of which the hotel says "%s" can’t be changed or canceled', async (flag) => {
  // The booking itself succeeds; both flags are then overwritten in every room, so that each
  // spelling of a no is tried on changing and canceling alike.
  jest.spyOn(bookingService, 'confirmReservation').mockImplementationOnce(async (request) => {
    const answer = await confirmReservation(request);
    const flags = { isModifiable: flag, isCancellable: flag } as Pick<ConfirmedRoom, 'isModifiable' | 'isCancellable'>;
    return { ...answer, roomDetails: answer.roomDetails.map((room) => ({ ...room, ...flags })) };
  });
  press('Book Now');
  await screen.findByText('Zandoro Pier');
  expect(screen.queryByRole('button', { name: /^(Modify|Cancel) Reservation/ })).toBeNull();
});

test('a subscriber reads on the confirmation too what the subscription saves', async () => {
  await cleanupAsync();
  await signInAs(company, 'pavel@guests.example');
  await chooseRoom(company, 1, 'SZR1C');
  await renderScreen(Booking, Screens.Rooms, undefined);
  const ownRates = [QueryKeys.GET_DETAIL_RETRIEVE, expect.objectContaining({ includeCorviaRate: true })];
  // The savings are stored with the stay when it is confirmed, so the test waits for the member's
  // own rates before it presses. A query still loading has undefined as its data, which
  // expect.anything() doesn't accept.
  await waitFor(() => expect(queryClient.getQueriesData({})).toContainEqual([ownRates, expect.anything()]));
  press('Book Now');
  await screen.findByText('Zandoro Pier');
  const line = screen.getByTestId(BookingIds.corviaSummaryCardSavingsLine);
  expect(line).toHaveTextContent(/saving \$\d+\.\d\d USD on this stay/);
});

test('a held room takes the place of the form, also when it can’t be reported, so that nobody holds a second one', async () => {
  await cleanupAsync();
  await chooseRoom(company, 1, 'SMO1');
  await renderScreen(Booking, Screens.Rooms, undefined, [Screens.HoldConfirmation]);
  // The report is the last step after a confirmation, so this error is thrown when the hold page
  // has already been asked for and can't keep the guest from it.
  jest.spyOn(events, 'createBookingConfirmationEventParams').mockImplementationOnce(() => {
    throw new Error('No analytics');
  });
  press('Book Now');
  await waitFor(() => expect(getRoutes()).toEqual([Screens.HoldConfirmation]));
  expect(rootNavigationRef.getCurrentRoute()?.params).toMatchObject({ propertyName: 'Zandoro Pier' });
  // Leaving for the hold page also ends the choice, so no room is left selected that could be held
  // again.
  expect(store.getState().booking.choice).toBeNull();
});

test('until the guest can read that a room is booked, its order is kept with its number, but not the choice', async () => {
  press('Book Now');
  // The order has its number before the guest sees anything of it. If the app ended at this point,
  // the open order would still tell of the booking.
  await waitFor(() => expect(selectOpenOrders(store.getState())[0]?.numbers).toHaveLength(1));
  expect(screen.queryByText('You are Booked!')).toBeNull();
  // The choice ends once the stay is confirmed and the overlay covers the form, which is still
  // before the heading can be read.
  await waitFor(() => expect(store.getState().booking.choice).toBeNull());
  expect(screen.queryByText('You are Booked!')).toBeNull();
  // Without focus the heading may be drawn, but it doesn't count as read, so the order stays open.
  // Focus coming back closes it.
  act(() => focusManager.setFocused(false)); // the guest looks at something else
  await screen.findByText('You are Booked!');
  expect(selectOpenOrders(store.getState())).toHaveLength(1);
  act(() => focusManager.setFocused(true));
  expect(selectOpenOrders(store.getState())).toEqual([]);
});

test('a hold that failed says why, and one whose answer was lost that it may be there', async () => {
  await cleanupAsync();
  await chooseRoom(company, 1, 'SMO1');
  await renderScreen(Booking, Screens.Rooms, undefined, [Screens.HoldConfirmation]);
  const reason = 'The price of this room has changed. Please choose it again.';
  // The reason in the body of a 400 reaches the guest word for word. The next trouble has no body,
  // so the general text for holds takes its place.
  await makeTrouble(company, { ...order, kind: 'httpError', status: 400, body: { errmsg: reason } });
  press('Book Now');
  // The message comes half a second after the failure, hence the wait. Each press clears the one
  // before, so a later check can't be met by an old text.
  await waitFor(() => expect(getMessage()).toBe(reason));
  await makeTrouble(company, { ...order, kind: 'httpError' });
  press('Book Now');
  await waitFor(() => expect(getMessage()).toMatch(/^We couldn't place your hold/));
  // A lost answer leaves open whether the room is held, so the text must not say that the hold
  // failed.
  await makeTrouble(company, { ...order, kind: 'lost' });
  press('Book Now');
  await waitFor(() => expect(getMessage()).toMatch(/^We got no answer, so your room may be held/));
  press('Book Now');
  await waitFor(() => expect(getRoutes()).toEqual([Screens.HoldConfirmation]));
});

test.each([
  ['SPD4', 'comes', false],
  ['RROD', 'comes', true],
  ['RROD', 'is lost', true], // the member's list then tells of the stay, but nothing of what may be done with it
])('a stay at rate %s, whose answer %s, can be changed and canceled: %p', async (plan, fate, isExpected) => {
  await cleanupAsync();
  // Without an answer the stay can be found just in the member's list, so this case needs somebody
  // signed in.
  if (fate === 'is lost') {
    await signInAs(company, 'greta@guests.example');
    await makeTrouble(company, { ...order, kind: 'lost' });
  }
  await chooseRoom(company, 1, plan);
  await renderScreen(Booking, Screens.Rooms, undefined);
  press('Book Now');
  await screen.findByText('Zandoro Pier');
  // Both buttons follow the same expectation: SPD4 shows neither of them, RROD shows both, even
  // when the answer was lost.
  for (const name of ['Modify Reservation', 'Cancel Reservation']) {
    expect(screen.queryByRole('button', { name }) !== null).toBe(isExpected);
  }
});

test('a refusal brings the form back with the reason; a lost answer is asked about before the next try', async () => {
  // An empty entry for the hotel's rooms, put into the cache so that its invalidation by the
  // refusal can be seen.
  const rooms = [QueryKeys.GET_DETAIL_RETRIEVE, { hotelCode: '59234' }] as const;
  queryClient.setQueryData(rooms, []);
  await makeTrouble(company, { ...order, kind: 'httpError' });
  press('Book Now');
  await waitFor(() => expect(getMessage()).toBe('An unknown error has occurred'));
  expect(queryClient.getQueryState(rooms)).toMatchObject({ isInvalidated: true }); // the price may have changed
  await makeTrouble(company, { ...order, kind: 'lost' });
  press('Book Now');
  await waitFor(() => expect(getMessage()).toMatch(/^We got no answer/));
  // The lost answer itself brings just the toast. The question about the earlier order waits for
  // the next press, and the changed last name doesn't prevent it.
  expect(showAlert).not.toHaveBeenCalled();
  act(() => void store.dispatch(updateGuestInformation({ lastName: 'Winter' }))); // it may be booked all the same
  press('Book Now');
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  // The mock shows no buttons, so the test calls the handler of the second one itself. The
  // optional calls would pass over a missing button, but then the confirmation below wouldn't
  // appear.
  jest.mocked(showAlert).mock.lastCall?.[2]?.[1]?.onPress?.();
  await screen.findByText('Zandoro Pier');
});

test('a form that stood open overnight orders no night that is over', async () => {
  // Moves the clock from May 4 to the early morning of June 3, while the form rendered in the
  // setup stays open.
  stopClock('2026-06-03T04:00');
  press('Book Now');
  // No earlier order has to be asked about, so the night is checked within the press itself and
  // nothing needs to be awaited. The refusal comes before anything is sent.
  expect(jest.mocked(showAlert).mock.lastCall?.[0]).toBe('This Night Is Over');
  expect(screen.queryByText('Zandoro Pier')).toBeNull();
});
