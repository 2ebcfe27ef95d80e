/*
 * Tests the pricing calendar inside the rendered app: openCalendar navigates to it, presses find
 * days and buttons by their accessible names, and results are read from the screen, the store and
 * the current route. Each test starts at noon on May 4, 2026, with hotel 52452 selected. Store and
 * query cache are module objects that the tests share, so the setup is dispatched before
 * rendering. Nights come from bookingService, which some tests wrap or replace to close nights or
 * to fail.
 */
import { renderApp } from '../../../../jest/renderApp';
import { stopClock } from '../../../../jest/stopClock';

import { act, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import type { RouteParams } from '@/navigation/routeParams';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import type { CalendarRetrieveData } from '@/services/availability/types';
import { bookingService } from '@/services/bookingService';
import { queryClient } from '@/store/queryClient';
import * as booking from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

/**
 * getByRole throws when no button or more than one has the name, so each press also checks that
 * there is exactly one.
 */
const press = (name: string | RegExp) => fireEventAsync.press(screen.getByRole('button', { name }));
const readBooking = () => store.getState().booking;
/**
 * Runs all the dispatches in one async act, so that React has handled the updates before the test
 * goes on.
 */
const dispatch = (...actions: Parameters<typeof store.dispatch>[0][]) =>
  act(async () => actions.forEach((action) => store.dispatch(action)));
/**
 * Sets name, type and coupon together, as a picked rate consists of all three; a rate without a
 * code gets an empty coupon.
 */
const pickRate = (name: string, type: 'senior' | 'corporate-code', coupon: string) =>
  dispatch(
    booking.setPricingCalendarSpecialRate(name),
    booking.setPricingCalendarSpecialRateType(type),
    booking.setCoupon(coupon),
  );
/**
 * In this order: the calendar's rate, the search's rate, and the one coupon that both share.
 */
const readRate = () => {
  const { pricingCalendarSpecialRate, specialRate, coupon } = readBooking();
  return [pricingCalendarSpecialRate, specialRate, coupon];
};

/**
 * Finding the calendar isn't enough: the blur overlay has to be gone too, or the checks that
 * follow could run before the days are ready.
 */
async function openCalendar(params?: RouteParams[typeof Screens.PricingCalendar]) {
  await act(async () => rootNavigationRef.navigate(Screens.PricingCalendar, params));
  await screen.findByTestId('pricing-calendar');
  await waitFor(() => expect(screen.queryByTestId('calendar-blur-overlay')).not.toBeOnTheScreen());
}

// The clock stops before the app is drawn, because the tests count on the one-night stay from May
// 4 that the calendar opens with.
beforeEach(async () => {
  stopClock('2026-05-04T12:00:00');
  store.dispatch(booking.discardBookingModificationState());
  store.dispatch(booking.setSelectedProperty({ hotelCode: '52452', hotelName: 'Roamstead' }));
  await renderApp();
});

// Gives bookingService its own methods back, so a spied answer doesn't reach the next test.
afterEach(() => jest.restoreAllMocks());

test('a guest chooses nights by their price and their minimum stay', async () => {
  await openCalendar();
  await press(/^May 4, 2026/); // takes today's stay back
  // This check-in requires two nights, which brings up the hint and locks May 9.
  await press('May 8, 2026, Minimum stay requirement in effect.');
  expect(await screen.findByText('2-night', { includeHiddenElements: true })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: /^May 9, 2026/ })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'May 7, 2026, unavailable' })).toBeDisabled();
  // The nights are those of May 8, 9 and 10. The 79 in this name is the price of the night that
  // begins on May 11, the day of check-out, so it isn't part of the total.
  await press('May 11, 2026, 79');
  expect(screen.getByText('271.29 EUR')).toBeOnTheScreen(); // 96.06 twice and 79.17

  await press('Apply 3 Nights Button');
  expect(readBooking().propertyDates).toEqual({
    startDate: '2026-05-08',
    endDate: '2026-05-11',
    specialRate: 'Standard',
    specialRateType: 'standard',
  });
  expect(rootNavigationRef.getCurrentRoute()).toMatchObject({
    name: Screens.PropertyOverview,
    params: { isAvailable: true, fromPricingCalendar: true, propertyId: '52452' },
  });
});

/**
 * Adds a closed night to the usual answer. It copies the first entry to have all its fields, then
 * replaces dates and status. The entry goes to the end of the list, and the tests count on it
 * deciding over an earlier one for the same night. The night is written as month/day/year, unlike
 * the dates in the store.
 */
function closeNight(night: string) {
  // Taken before the spy is in place; looked up inside the mock, it would be the mock calling
  // itself without end.
  const { getCalendarRetrieve } = bookingService;
  jest.spyOn(bookingService, 'getCalendarRetrieve').mockImplementation(async (request) => {
    const answer = await getCalendarRetrieve(request);
    const closed = { ...answer.hotelStayAvailability[0]!, startDate: night, endDate: night, status: 'Close' as const };
    return { ...answer, hotelStayAvailability: [...answer.hotelStayAvailability, closed] };
  });
}

// May 15 to 16 is one night where two are required. May 15 stays as check-in, May 16 is locked,
// and May 17 completes the two nights.
test('a search for fewer nights than the hotel sells begins with its check-in, and the check-out is still to come', async () => {
  await dispatch(booking.setStartDate('2026-05-15'), booking.setEndDate('2026-05-16'));
  await openCalendar();
  expect(await screen.findByText('2-night', { includeHiddenElements: true })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: /^May 16, 2026/ })).toBeDisabled();
  await press(/^May 17, 2026/);
  expect(screen.getByRole('button', { name: 'Apply 2 Nights Button' })).toBeEnabled();
});

// Two nights from May 22 would include the closed May 23, so no stay can begin there. With May 21
// as check-in, the same day serves as check-out.
test('a day whose minimum stay reaches a closed night is no check-in, but a night or a check-out', async () => {
  closeNight('05/23/2026');
  await dispatch(booking.setStartDate('2026-05-22'), booking.setEndDate('2026-05-23'));
  await openCalendar();
  expect(screen.getByRole('button', { name: 'May 22, 2026, unavailable' })).toBeDisabled();
  await press(/^May 21, 2026/);
  await press(/^May 22, 2026/);
  expect(screen.getByRole('button', { name: 'Apply 1 Night Button' })).toBeEnabled();
  // Pressing the check-out again must not turn it into a new check-in, so the stay still has one
  // night.
  await press(/^May 22, 2026/);
  expect(screen.getByRole('button', { name: 'Apply 1 Night Button' })).toBeEnabled();
});

test('a stay may end on the morning before a closed night, which is then no forbidden day', async () => {
  closeNight('05/07/2026');
  await openCalendar();
  // The digit in the pattern stands for a price, so this finds no button if May 6 is unavailable
  // or has a minimum stay.
  await press(/^May 6, 2026, \d/);
  // An exact name: once May 6 is the check-in, the closed day can be pressed as check-out and is
  // read by its date alone, without "unavailable".
  await press('May 7, 2026');
  const checkOut = screen.getByRole('button', { name: 'May 7, 2026', selected: true });
  expect(checkOut).toBeEnabled();
  await fireEventAsync.press(checkOut); // no stay can begin there
  expect(screen.getByRole('button', { name: 'Apply 1 Night Button' })).toBeEnabled();
});

test('prices of the hotel that are known elsewhere are asked for again after Apply, and no others', async () => {
  // Three forms of hotelCode with two families each make six keys. The first four contain 52452,
  // in a list or alone, and the last two only the other hotel.
  const keys = [['06929', '52452'], '52452', ['06929']].flatMap((hotelCode) =>
    (['GET_SUMMARY_RETRIEVE', 'GET_DETAIL_RETRIEVE'] as const).map((family) => [family, { hotelCode }] as const),
  );
  // Empty data is enough to put a key into the cache, where it starts out as not invalidated.
  for (const key of keys) queryClient.setQueryData(key, {});
  await openCalendar();
  await press('Apply 1 Night Button');
  // Filtering keeps the order of the keys, so the first four can be compared directly.
  const renewed = keys.filter((key) => queryClient.getQueryState(key)?.isInvalidated);
  expect(renewed).toEqual(keys.slice(0, 4));
});

test('a stay with a full night cannot be applied', async () => {
  const ask = bookingService.getCalendarRetrieve;
  const asked = jest.spyOn(bookingService, 'getCalendarRetrieve').mockImplementation(async (criteria) => {
    const answer = await ask(criteria);
    return {
      ...answer,
      hotelStayAvailability: answer.hotelStayAvailability?.map((night) => ({ ...night, status: 'Close' })),
    };
  });
  // The closed nights don't need this party; it is there to check that adults and rooms reach the
  // request.
  await dispatch(booking.setAdults(3), booking.setRoomCount(2));
  await openCalendar();
  expect(asked).toHaveBeenCalledWith(expect.objectContaining({ adultCount: 3, roomTypeNumberOfUnits: 2 }));
  expect(screen.getByRole('button', { name: 'Apply Button' })).toBeDisabled();
});

test('a hotel without the special rate of the search is no full hotel: it shows its standard prices', async () => {
  await dispatch(
    booking.setSpecialRate('Corporate Code'),
    booking.setSpecialRateType('corporate-code'),
    booking.setCoupon('1999999999'),
  );
  await openCalendar();
  // Needs no expect, as getByText throws when the text is missing.
  screen.getByText('This hotel has no rate for Corporate Code (1999999999). These are its standard prices.');
  expect(screen.getByRole('button', { name: 'May 11, 2026, 79' })).toBeEnabled();
  // A change to another rate has to take the notice away again.
  await pickRate('Senior', 'senior', '');
  await waitFor(() => expect(screen.queryByText(/^This hotel has no rate/)).not.toBeOnTheScreen());
});

test.each([
  ['there is no connection', () => Promise.reject(new Error('No connection'))],
  ['the answer has no list of nights', async () => ({ hotelCode: '52452' }) as CalendarRetrieveData],
])('months without prices are no full months when %s: the guest can try again', async (_, answer) => {
  // Replaces only the first request, so the one after Retry gets the usual answer.
  jest.spyOn(bookingService, 'getCalendarRetrieve').mockImplementationOnce(answer);
  await openCalendar();
  // The name is the bare date, without "unavailable": the day can't be chosen, but it isn't
  // presented as sold out.
  expect(screen.getByRole('button', { name: 'May 8, 2026' })).toBeDisabled();
  await press('Retry');
  await waitFor(() => expect(screen.getByRole('button', { name: /^May 8, 2026, Minimum/ })).toBeEnabled());
  expect(screen.queryByText('Retry')).toBeNull();
});

test('months that a hotel doesn’t sell yet are no failure', async () => {
  // An empty list is a valid answer, unlike the missing list in the test before: the days are
  // disabled, but there is nothing to retry.
  const answer = { hotelCode: '52452', hotelStayAvailability: [] as CalendarRetrieveData['hotelStayAvailability'] };
  jest.spyOn(bookingService, 'getCalendarRetrieve').mockImplementationOnce(async () => answer as CalendarRetrieveData);
  await openCalendar();
  expect(screen.getByRole('button', { name: /^May 8, 2026/ })).toBeDisabled();
  expect(screen.queryByText('Retry')).toBeNull();
});

test('a special rate prices the nights anew, and ends with the calendar when nothing was applied', async () => {
  await dispatch(
    booking.setSpecialRate('Corporate Code'),
    booking.setSpecialRateType('corporate-code'),
    booking.setCoupon('1000037915'),
  );
  await openCalendar();
  // Opening the calendar has copied the rate of the search into its own.
  expect(readRate()).toEqual(['Corporate Code', 'Corporate Code', '1000037915']);
  await pickRate('Corporate Code', 'corporate-code', '1999999999');
  expect(await screen.findByText('The Corporate Code (1999999999) rate is unavailable.')).toBeOnTheScreen();
  await pickRate('Senior', 'senior', '');
  expect(await screen.findByText('Special Rate Applied!')).toBeOnTheScreen();
  // Picking Senior has emptied the shared coupon, so leaving has to bring back the search's code
  // as well as its rate.
  await press('Back Button');
  await waitFor(() => expect(readRate()).toEqual(['Corporate Code', 'Corporate Code', '1000037915']));
});

// The last column is the coupon expected in propertyDates: undefined for a rate without a code,
// not an empty text.
test.each([
  ['Senior', 'senior', '', undefined],
  ['Corporate Code', 'corporate-code', '1000200300', '1000200300'],
] as const)(
  'the search keeps its code when %s is applied for one hotel, whose calendar opens at that rate again',
  async (name, type, code, coupon) => {
    await dispatch(
      booking.setSpecialRate('Corporate Code'),
      booking.setSpecialRateType('corporate-code'),
      booking.setCoupon('1000037915'),
    );
    await openCalendar();
    await pickRate(name, type, code);
    await press('Apply 1 Night Button');
    // The applied rate lives on in propertyDates only, while the calendar's rate and the coupon
    // return to those of the search.
    await waitFor(() => expect(readRate()).toEqual(['Corporate Code', 'Corporate Code', '1000037915']));
    expect(readBooking().propertyDates).toMatchObject({ specialRateType: type, coupon });

    await openCalendar();
    // Senior brings no code of its own, so the coupon stays that of the search; the other row
    // expects 1000200300.
    expect(readRate()).toEqual([name, 'Corporate Code', code || '1000037915']);
    await press('Back Button');
    await waitFor(() => expect(readRate()).toEqual(['Corporate Code', 'Corporate Code', '1000037915']));
  },
);

test('a stay that is being changed keeps the special rate that was picked for it', async () => {
  await pickRate('Senior', 'senior', '');
  await openCalendar({ fromModifyReservation: true });
  // With this parameter, opening doesn't copy the search's rate: Senior stays although the search
  // holds Standard.
  expect(readRate()).toEqual(['Senior', 'Standard', '']);
  await press('Apply 1 Night Button');
  // Apply doesn't reset the rate here either, unlike in the tests without the parameter.
  expect(readRate()).toEqual(['Senior', 'Standard', '']);
  expect(readBooking().propertyDates?.specialRateType).toBe('senior');
  expect(rootNavigationRef.getCurrentRoute()?.name).not.toBe(Screens.PricingCalendar);
});
