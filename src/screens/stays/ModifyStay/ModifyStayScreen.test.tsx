/*
 * Follows the change of a stay through the app's store and navigator, from the stay as booked to
 * the calendar and the rooms. The tests share one store, which starts each time with a foreign
 * search in it, so they can tell what the page writes over and what it gives back. Further cases
 * leave the page by going back, after signing in or out, and by a reset of the navigator, or let
 * the lookup answer late.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { StackActions } from '@react-navigation/native';
import { act, cleanupAsync, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { clearSession, persistLoyaltyCredentials } from '@/auth/session/session';
import { makeTokens } from '@/auth/testing/tokens';
import { makeReservation } from '@/booking/stays/testing/makeReservation';
import { SpecialRateType } from '@/content/constants';
import { resetRootNavigator } from '@/navigation/resets';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { bookingService } from '@/services/bookingService';
import type { Reservation, RetrieveReservationResponse } from '@/services/reservations/types';
import * as booking from '@/store/slices/bookingSlice';
import { store } from '@/store/store';
import type { CurrentStay } from '@/store/types/currentStay';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { renderScreen } from '../../../../jest/renderScreen';
import { ModifyStayScreen } from './ModifyStayScreen';

connectToCompany();

/**
 * 200 for the room and 30 in tax make the 230 that the page shows; 200 over two nights gives 100 a
 * night.
 */
const money = { roomRate: '100', roomRevenue: '200', totalTaxAmount: '30' };
const room = {
  ...money,
  roomTitle: 'King',
  rateDesc: 'Flexible',
  rateCode: 'RROD',
  noOfRooms: '2', // of the order; the other room has a number of its own
  noOfAdults: '2',
  noOfChildren: '1',
};
const stay = makeReservation('81234567', { rooms: { ...room, propertyCode: '59234', brandId: 'SH' } });

/**
 * The special rates open in a bottom sheet, whose modal needs this provider above it.
 */
const ModifyStay = () => (
  <BottomSheetModalProvider>
    <ModifyStayScreen />
  </BottomSheetModalProvider>
);
const open = (reservation: Reservation = stay) =>
  renderScreen(ModifyStay, Screens.ModifyStay, { confirmationNumber: '81234567', reservation }, [
    Screens.PricingCalendar,
    Screens.RoomRateDetails,
    Screens.Rooms,
    Screens.Tabs,
  ]);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const getBooking = () => store.getState().booking;

// These values differ from the stay's in hotel, start date, adults and rooms, so one that isn't
// overwritten shows up in a comparison.
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  // Whatever was searched for before.
  store.dispatch(booking.setSelectedProperty({ hotelCode: '87041', hotelName: 'Elsewhere' }));
  store.dispatch(booking.setStartDate('2026-12-01'));
  store.dispatch(booking.setAdults(4));
  store.dispatch(booking.setRoomCount(3));
});
// The page is unmounted first, so it can't react to the cleared session or write to the booking
// after the reset.
afterEach(async () => {
  await cleanupAsync();
  await clearSession();
  store.dispatch(booking.discardBookingModificationState());
});

test('the calendar prices the hotel, the party and the rate of the stay', async () => {
  await open();
  press('Edit Dates');
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.PricingCalendar);
  // The party is the stay's and not the earlier search's: 2 adults instead of 4. roomCount is 1,
  // although noOfRooms says 2 and the search had 3.
  expect(getBooking()).toMatchObject({
    selectedProperty: { hotelCode: '59234' },
    startDate: '2026-07-01',
    endDate: '2026-07-03',
    adults: 2,
    children: 1,
    roomCount: 1,
    pricingCalendarRatePlanCode: 'RROD',
  });
});

test('the rooms open with the new dates and the special rate, beside the stay as it was booked', async () => {
  await open();
  screen.getByText('$230.00 USD');
  // The button wakes only when the lookup of the stay is done.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Change reservation button' })).toBeEnabled());
  await act(async () => {
    store.dispatch(booking.setStartDate('2026-07-10'));
    store.dispatch(booking.setEndDate('2026-07-12'));
    store.dispatch(booking.setPricingCalendarSpecialRateType(SpecialRateType.CORPORATE_CODE));
    store.dispatch(booking.setCoupon('1000037915'));
  });
  screen.getByText('Fri, Jul 10 - Sun, Jul 12');
  screen.getByText(/\(1000037915\)$/);
  press('Change reservation button');
  expect(rootNavigationRef.getCurrentRoute()).toMatchObject({
    name: Screens.Rooms,
    params: { fromModifyStay: true, confirmationNumber: '81234567' },
  });
  const specialRate = { specialRateType: SpecialRateType.CORPORATE_CODE, coupon: '1000037915' };
  // The new dates and rate stand in the booking, while currentStay keeps what was booked: from 1
  // July, two nights, 200 + 30 = 230.
  expect(getBooking()).toMatchObject({
    ...specialRate,
    propertyDates: { startDate: '2026-07-10', endDate: '2026-07-12', ...specialRate },
    currentStay: {
      partyAndRoomSummary: '2 Adults, 1 Child, 1 Room, 2 Nights',
      nightlyRate: '$100.00 USD',
      totalRoomRate: 200,
      totalRevenue: 230,
      checkInDate: '2026-07-01',
    },
  });
});

test('what a stay with points has cost stands in points, here and beside the rooms', async () => {
  // 30,000 points over two nights give 15,000 a night, and with all amounts of money at zero the
  // rate is told in points.
  const award = { pointsUsed: '30000', roomRate: '0', roomRevenue: '0', totalTaxAmount: '0' };
  await open({ ...stay, rooms: { ...stay.rooms, ...award } });
  for (const text of ['15,000 Points/Night', '30,000 Points']) screen.getByText(text);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Change reservation button' })).toBeEnabled());
  press('Change reservation button');
  expect(getBooking().currentStay?.nightlyRate).toBe('15,000 Points');
});

test('whoever goes back has given the change up, and finds the earlier search again', async () => {
  await open();
  await act(async () => store.dispatch(booking.setAdults(4)));
  // Taken before the second page is pushed, because opening it writes the stay over the search.
  const earlier = getBooking();
  const params = { confirmationNumber: '81234567', reservation: stay };
  await act(async () => rootNavigationRef.dispatch(StackActions.push(Screens.ModifyStay, params)));
  expect(getBooking().adults).toBe(2);
  await act(async () => store.dispatch(booking.setCurrentStay({ roomName: 'King' } as CurrentStay)));
  await act(async () => persistLoyaltyCredentials(makeTokens('A'))); // signing in is no reason to lose it
  await act(async () => rootNavigationRef.goBack());
  // The whole search returns, with its 4 adults, save two fields that belong to the change and
  // come back empty.
  expect(getBooking()).toEqual({ ...earlier, currentStay: null, retrievedRoomName: '' });
});

test('what a member had entered is given back to nobody else', async () => {
  await open();
  persistLoyaltyCredentials(makeTokens('A'));
  store.dispatch(booking.setPaymentMethodDisplay({ paymentMethodType: 'creditCard', ccToken: 'A' }));
  const params = { confirmationNumber: '81234567', reservation: stay };
  // Opening the page again sets aside a booking with the card in it. The member signs out before
  // going back, and the card must not return with the rest.
  await act(async () => rootNavigationRef.dispatch(StackActions.push(Screens.ModifyStay, params)));
  await act(clearSession);
  await act(async () => rootNavigationRef.goBack());
  expect(getBooking().paymentMethodDisplay).toBeNull();
});

test('where another screen takes its place, as after a completed change, that one’s choice stays', async () => {
  await open();
  await act(async () => {
    // The earlier search had 4 adults, so putting it back would show here.
    store.dispatch(booking.setAdults(3));
    resetRootNavigator({ index: 0, routes: [{ name: Screens.Tabs }] });
  });
  expect(getBooking().adults).toBe(3);
});

const chooseDates = () => {
  store.dispatch(booking.setStartDate('2026-07-10'));
  store.dispatch(booking.setEndDate('2026-07-12'));
};

// Each choice is made while the lookup is still open. Without one the hotel's dates, 2 to 5 July,
// replace those the page began with; dates already chosen, 10 to 12 July, are kept.
test.each([
  ['begins with the days that the hotel tells', () => undefined, ['2026-07-02', '2026-07-05']],
  ['keeps the days that were chosen before the hotel told its own', chooseDates, ['2026-07-10', '2026-07-12']],
])('a change %s', async (_name, choose, expected) => {
  let answer!: (value: RetrieveReservationResponse) => void;
  // Holds the first lookup open until the test calls answer. A promise runs its executor at once,
  // so answer is set as soon as the lookup begins.
  jest.spyOn(bookingService, 'retrieveReservation').mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await open();
  expect(getBooking().startDate).toBe('2026-07-01');
  expect(screen.getByRole('button', { name: 'Change reservation button' })).toBeDisabled();
  const rooms = [
    { CheckInDate: '2026-07-02', CheckOutDate: '2026-07-05', TotalBeforeTax: '300', TotalAfterTax: '345' },
  ];
  await act(async () => {
    choose();
    answer({ status: 'OK', retrieve: { confirmation: '81234567', rooms, property: {} } } as never);
  });
  // The price after tax shows that the answer has arrived, so the dates are compared only then.
  await screen.findByText('$345.00 USD');
  expect([getBooking().startDate, getBooking().endDate]).toEqual(expected);
});
