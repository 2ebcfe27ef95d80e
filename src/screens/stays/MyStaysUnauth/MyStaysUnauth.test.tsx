/*
 * Tests the lookup of a single stay by somebody who isn't signed in, from the filled form to the
 * page that opens. The retrieve call is replaced by prepared answers and the clock is stopped, so
 * that the dates alone settle whether a stay is over, current or to come. A further test covers a
 * lost change, where the store has to be prepared before the search.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { bookingService } from '@/services/bookingService';
import type { RetrieveReservationResponse } from '@/services/reservations/types';
import { StaysIds } from '@/screens/stays/shared/StaysIds';
import { setOpenChanges } from '@/store/slices/ordersSlice';
import { store } from '@/store/store';

import { renderScreen } from '../../../../jest/renderScreen';
import { stopClock } from '../../../../jest/stopClock';
import { MyStaysUnauth } from './MyStaysUnauth';

// The guard against double presses takes half a second.
jest.mock('@/components/ZANDButton/useSafePressHandler', () => ({
  useSafePressHandler: () => ({ handleSafePress: (handler: () => unknown) => handler() }),
}));

// The dates in the table below are relative to this noon: 3 May is past, 4 May is today.
beforeEach(() => stopClock('2026-05-04T12:00'));
afterEach(() => jest.useRealTimers());

/**
 * Puts one text into all three fields, since the button stays disabled while any of them is blank.
 */
function search(text: string) {
  for (const field of ['firstName', 'lastName', 'confirmationNumber'] as const) {
    // Takes the last element that carries the id, as there may be more than one.
    fireEvent.changeText(screen.getAllByTestId(StaysIds[field]).at(-1)!, text);
  }
  fireEvent.press(screen.getByTestId(StaysIds.searchButton));
}

// The last case has the same dates as the first, so its cancellation number alone makes the
// difference. A stay that ends today still counts as current.
test.each([
  ['is over', '2026-05-01', '2026-05-03', '', Screens.PastStayDetails],
  ['ends today', '2026-05-01', '2026-05-04', '', Screens.InStays],
  ['is to come', '2026-06-01', '2026-06-03', '', Screens.UpcomingStayDetails],
  ['was canceled and would be over', '2026-05-01', '2026-05-03', 'X1', Screens.CanceledStayDetails],
])('a stay that %s opens as such', async (_name, CheckInDate, CheckOutDate, cancellation, route) => {
  // The route's name doubles as the confirmation number, so the cases search for different
  // numbers.
  const retrieve = { confirmation: route, cancellation, rooms: [{ CheckInDate, CheckOutDate }] };
  // The first answer holds no stay and leads to the message with Try Again; later ones hold the
  // stay.
  jest
    .spyOn(bookingService, 'retrieveReservation')
    .mockResolvedValueOnce({ status: 'Error' })
    .mockResolvedValue({ status: 'OK', retrieve } as RetrieveReservationResponse);
  await renderScreen(MyStaysUnauth, Screens.MyStaysUnauth, undefined, [
    Screens.PastStayDetails,
    Screens.InStays,
    Screens.UpcomingStayDetails,
    Screens.CanceledStayDetails,
  ]);
  search(route);
  fireEvent.press(await screen.findByText('Try Again'));
  // Nothing is typed again: the form comes back with the entries of the first search, so the
  // button can be pressed at once.
  fireEvent.press(await screen.findByTestId(StaysIds.searchButton));
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe(route));
});

test('a guest whose change got no answer reads that the stay may have a new number, not that it is canceled', async () => {
  // The answer carries a cancellation number and would open the canceled page, were it not for the
  // lost change put into the store below.
  const retrieve = { confirmation: 'N1', cancellation: 'X1' };
  jest
    .spyOn(bookingService, 'retrieveReservation')
    .mockResolvedValue({ status: 'OK', retrieve } as RetrieveReservationResponse);
  store.dispatch(setOpenChanges([{ wish: 'N1 longer', id: 'change-1', isLost: true, sentOn: '2026-05-04' }]));
  await renderScreen(MyStaysUnauth, Screens.MyStaysUnauth, undefined, [Screens.CanceledStayDetails]);
  search('N1');
  const message = await screen.findByText(/it may have a new confirmation number/, {}, { timeout: 3000 });
  expect(message).toBeOnTheScreen();
});
