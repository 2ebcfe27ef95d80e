/*
 * Exercises the confirmation screen for a stay named by its number, from a link or after booking.
 * open signs a member in if asked, fakes the member's reservations and renders the screen; the
 * tests then follow the route, the buttons and the booking state. Alerts and analytics are mocked,
 * so a test answers an alert by calling the handler of its button. The reservations are shared by
 * all tests, and one test rewrites the payment of the first.
 */
import { act, cleanupAsync, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { dispatchEvent } from '@/analytics/useAnalytics';
import { logout } from '@/auth/session/session';
import { makeReservation } from '@/booking/stays/testing/makeReservation';
import type { ConfirmationParams } from '@/navigation/bookingParams';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { bookingService } from '@/services/bookingService';
import { loyaltyService } from '@/services/loyaltyService';
import type { ReservationProperty, RetrievedReservation } from '@/services/reservations/types';
import { setSelectedProperty } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { ConfirmationScreen } from './ConfirmationScreen';

jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));
// Both exports share one mock, so an event is seen whether it was sent directly or through the
// hook. The mock is created inside the factory because Jest hoists this call above the file's
// other variables.
jest.mock('@/analytics/useAnalytics', () => {
  const dispatch = jest.fn();
  return { dispatchEvent: dispatch, useAnalytics: () => ({ dispatchEvent: dispatch }) };
});

const company = connectToCompany();
/**
 * The channel set here is expected again as reservationChannel when the stay is canceled.
 */
const stay = makeReservation('7', { rooms: { roomTitle: 'King', roomType: 'NK1', noOfAdults: '2', channel: 'mail' } });
/**
 * Its itinerary number is 7, which makes it a second room beside the stay above; the alerts are
 * expected to speak of room #7 alone.
 */
const bookedWithIt = makeReservation('5', { itineraryNumber: '7' });
const past = makeReservation('6');
/**
 * The name serves as the key in the property map below. The hotel code expected from it is 06929,
 * without the letters.
 */
const TV06929 = {
  propertyName: 'Zandoro Pier',
  propertyAddress: '1 Pier',
  currency: { code: 'USD' },
} as ReservationProperty;

/**
 * Without an email nobody is signed in, and the screen is opened as by a guest.
 */
async function open(params: ConfirmationParams, email = '') {
  if (email) await signInAs(company, email);
  jest.spyOn(loyaltyService, 'getMemberReservations').mockResolvedValue({
    success: true,
    statusCode: 200,
    body: {
      zonRewardsNumber: '',
      channel: '',
      property: { TV06929 },
      reservations: { all: [stay, past], future: [stay, bookedWithIt], past: [past] },
    },
  });
  // A different hotel is selected on purpose, so that a page or booking that took its hotel from
  // the store would show up.
  store.dispatch(setSelectedProperty({ hotelCode: '11111', hotelName: 'Elsewhere' }));
  const others = [Screens.Tabs, Screens.UpcomingStayDetails, Screens.PastStayDetails, Screens.Rooms];
  await renderScreen(ConfirmationScreen, Screens.Confirmation, params, others);
}
const member = 'greta@guests.example';
const getRoute = () => rootNavigationRef.getCurrentRoute();
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

afterEach(async () => {
  // Unmounts first, so that no page still on screen reacts to the member becoming a guest.
  await cleanupAsync();
  await logout();
});

// Links send confirmationId, while the screen finds its own stays by confirmationCode, so all of
// these lead on elsewhere. Number 6 is in the past list and opens the past details; 7 and 8 are in
// neither the past nor the cancelled list and open the upcoming details, which is the fallback.
test.each([
  ['opens a member’s stay', { confirmationId: '7' }, member, Screens.UpcomingStayDetails, { confirmationNumber: '7' }],
  ['opens a stay long ago', { confirmationId: '6' }, member, Screens.PastStayDetails, { confirmationNumber: '6' }],
  [
    'opens a stay that the member’s lists lack',
    { confirmationId: '8' },
    member,
    Screens.UpcomingStayDetails,
    { confirmationNumber: '8' },
  ],
  ['without a number leads to all stays', {}, member, Screens.Tabs, { params: { screen: Screens.MyStaysMain } }],
  [
    'leads a guest to the look-up',
    { confirmationId: '7' },
    '',
    Screens.Tabs,
    { params: { screen: Screens.MyStaysUnauth } },
  ],
])('a link %s', async (_name, sent, email, name, params) => {
  await open(sent, email);
  // The route changes after the lists have loaded, so it has to be waited for.
  await waitFor(() => expect(getRoute()).toMatchObject({ name, params }));
});

test('a changed stay has its own page, whatever hotel is selected', async () => {
  await open({ confirmationCode: '7', isReservationModified: true }, member);
  await screen.findByText('Reservation Updated!');
  for (const text of ['Zandoro Pier', 'Jul 1', 'Jul 3']) screen.getByText(text);
  // The button is missing because the stay was just changed.
  expect(screen.queryByRole('button', { name: 'Modify Reservation' })).toBeNull();
  press('Book Another Room');
  expect(getRoute()?.name).toBe(Screens.Rooms);
  // The hotel is now that of the stay, no longer the 11111 that open selected.
  expect(store.getState().booking).toMatchObject({
    selectedProperty: { hotelCode: '06929' },
    startDate: '2026-07-01',
    adults: 2,
  });
});

// The third column is the hotel's answer on canceling, where undefined counts as a yes. The last
// one holds for both buttons: 30000 points with no revenue gives neither, 15000 points with 80 in
// money gives both.
test.each([
  ['in money', {}, 'true', true],
  ['in money, of which the hotel tells nothing', {}, undefined, true],
  ['in points', { pointsUsed: '30000', roomRevenue: '0' }, 'false', false],
  ['in points and money', { pointsUsed: '15000', roomRevenue: '80' }, 'true', true],
])('a stay paid %s: may it be changed, and canceled?', async (_name, payment, cancellable, expected) => {
  const retrieve = { confirmation: '7', cancellation: '', cancellable } as RetrievedReservation;
  jest.spyOn(bookingService, 'retrieveReservation').mockResolvedValueOnce({ status: 'OK', retrieve });
  // The stay is shared between the rows, so both payment fields are written each time; otherwise
  // the points of one row would remain in the next. This comes before open, which hands out the
  // same object.
  Object.assign(stay.rooms, { pointsUsed: '', roomRevenue: '160' }, payment);
  await open({ confirmationCode: '7' }, member);
  await screen.findByText('You are Booked!');
  await waitFor(() => {
    for (const name of ['Modify Reservation', 'Cancel Reservation'])
      expect(screen.queryByRole('button', { name }) !== null).toBe(expected);
  });
});

test('a stay that is canceled on its page leads on to the cancellation, though it is in no list any more', async () => {
  const cancel = jest
    .spyOn(bookingService, 'cancelReservation')
    .mockResolvedValue({ status: 'OK', cancellation: 'C7' });
  await open({ confirmationCode: '7' }, member);
  await screen.findByText('You are Booked!');
  press('Modify Reservation');
  // The second argument of the alert is its message.
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toMatch('Only room #7 changes.');
  press('Cancel Reservation');
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toMatch('cancel room #7?');
  // The third argument holds the alert's buttons, and the second of these confirms. The async act
  // lets the cancellation and the updates after it finish.
  await act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[1]?.onPress?.());
  await screen.findByText('C7');
  expect(cancel).toHaveBeenCalledWith(expect.objectContaining({ confirmation: '7', reservationChannel: 'mail' }));
  expect(dispatchEvent).toHaveBeenCalledWith(expect.objectContaining({ eventType: 'cancel' }));
  // The route's name stays the same; its parameters now carry the cancellation, which makes the
  // screen show the other page.
  expect(getRoute()).toMatchObject({
    name: Screens.Confirmation,
    params: { cancellationConfirmation: { confirmationCode: '7' } },
  });
});
