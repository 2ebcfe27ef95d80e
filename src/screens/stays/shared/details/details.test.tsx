/*
 * Covers the helpers behind a stay's page as plain functions, and two of its parts as rendered
 * text. The tables of times and points pin down which source or payment type wins. The rate tests
 * pass partial rooms through the real builder, and the summary tests compare the whole text of the
 * card, so a line too many or out of order fails them too.
 */
import { screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { makeReservation } from '@/booking/stays/testing/makeReservation';
import type { CanaryHotelTimes } from '@/screens/inStay/shared/canary/useCanaryHotelTimes';
import type { ReservationProperty, RetrievedRoom } from '@/services/reservations/types';
import type { HotelPolicies, PropertySearchResult } from '@/services/search/types';

import { readTexts } from '../../../../../jest/readTexts';
import { renderComponent } from '../../../../../jest/renderComponent';
import { StaysIds } from '../StaysIds';
import { buildRateDetailsFromReservation } from './buildRateDetailsFromReservation';
import { buildSelectedPropertyFromReservation } from './buildSelectedPropertyFromReservation';
import { resolveHotelTime } from './resolveHotelTime';
import { StayDetails } from './StayDetails';

/**
 * One field for each place a check-in time may come from, listed in the order in which they are
 * tried.
 */
interface Times {
  vendor?: string;
  policy?: string;
  property?: string;
  found?: string;
}

// The rows also fix which spelling each source may use. A policy of "15:00:00" is passed over,
// because a short time has four digits with or without a colon, and so the property's "16:00:00"
// counts. In the next row "930" lacks a digit and the property's "1500" lacks its seconds, which
// leaves "0930" from the search. Hour 25 matches the pattern but is no valid time.
test.each<[Times, string]>([
  [{}, ''],
  [{ vendor: '1500' }, '3:00 PM'],
  [{ vendor: '15:00:00', policy: '1600' }, '3:00 PM'],
  [{ vendor: '3:00 PM', policy: '1600' }, '3:00 PM'],
  [{ vendor: '25:00', policy: '16:00', property: '15:00:00' }, '4:00 PM'],
  [{ policy: '15:00:00', property: '16:00:00' }, '4:00 PM'],
  [{ policy: '930', property: '1500', found: '0930' }, '9:30 AM'],
  [{ property: 'noon', found: '2500' }, ''],
])('the first readable time of %j is %j', (times, expected) => {
  const vendor: CanaryHotelTimes = { checkInTime: times.vendor, isSettled: true };
  const hotelPolicies = { checkInTime: times.policy } as HotelPolicies;
  const found: Partial<PropertySearchResult> = { checkInTime: times.found, hotelPolicies };
  const property = { checkInTime: times.property } as ReservationProperty;
  expect(resolveHotelTime('checkInTime', { vendor, found, property })).toBe(expected);
  // The same sources with a vendor that hasn't settled: even a readable policy time is held back.
  expect(resolveHotelTime('checkInTime', { vendor: { isSettled: false }, found, property })).toBe('');
});

/**
 * The cast lets a test name only the fields it is about. Without a room this gives undefined, as
 * the builder's null has no rate.
 */
const buildRate = (room: Partial<RetrievedRoom>) =>
  buildRateDetailsFromReservation({ status: 'OK', retrieve: { rooms: [room] } } as never)?.rate;

test('a booked rate tells its nights, its taxes and what was paid', () => {
  const days = { effectiveDate: '2026-07-01', expireDate: '2026-07-02' };
  // The days stand in reverse and mix texts with numbers, to show that they are sorted and read.
  // The first tax lacks its last day and must vanish.
  const rate = buildRate({
    dateRateMap: { '07/02/2026': '110.00', '07/01/2026': 90 },
    dateTaxAmountMap: { '07/01/2026': '9.5' },
    taxList: [
      { taxType: 'City Tax', taxPercent: '10', effectiveDate: '2026-07-01' },
      { taxPercent: '$12.50', ...days },
    ],
    TotalBeforeTax: '200.00',
    TotalAfterTax: '225.00',
    CurrencyCode: 'EUR',
    cancelPolicyDesc: 'Cancel by noon',
    depositPolicy: 'Pay one night now',
  });
  // `toMatchObject` passes over further keys of an object but compares the length of an array, so
  // the single tax proves that the other was dropped. Its code ends in 1, its place before the
  // dropping. The second night has no tax entry and gets a fee of 0.
  expect(rate).toMatchObject({
    cancelPenaltyDescription: 'Cancel by noon',
    guaranteePolicyDescription: 'Pay one night now',
    nightlyRate: [
      { date: '2026-07-01', price: 90, fee: 9.5 },
      { date: '2026-07-02', price: 110, fee: 0 },
    ],
    taxes: [{ code: 'charge-1', name: '', amount: '12.5', chargeFrequency: '1', ...days }],
    totalAmountBeforeTax: 200,
    totalTaxAmount: 25,
    totalAmountAfterTax: 225,
    currencyCode: 'EUR',
  });
  // Needs a check of its own, since the match above wouldn't notice an additional key.
  expect(rate).not.toHaveProperty('redemptionType');
  expect(buildRateDetailsFromReservation({ status: 'Error' })).toBeNull();
});

/**
 * Only the number of days matters for the points, so the prices are 0.
 */
const threeNights = { '2026-07-01': 0, '2026-07-02': 0, '2026-07-03': 0 };

// The last row has no days at all, and its 30,000 points count as one night's.
test.each([
  [{ points: 30_000, dateRateMap: threeNights, TotalAfterTax: '0.00' }, '30', 10_000],
  [{ points: '30000', dateRateMap: threeNights, TotalAfterTax: '45.10' }, '29', 10_000],
  [{ points: 30_000 }, '30', 30_000],
])('a stay paid with %j', (room, redemptionType, redemptionQuantity) => {
  expect(buildRate(room)).toMatchObject({ redemptionType, redemptionQuantity, totalRedemptionQuantity: 30_000 });
});

test('a hotel without codes of its own has those of the stay', () => {
  const stay = makeReservation('1', { rooms: { propertyCode: ' 06929', brandId: 'TV ' } });
  // Blank and empty codes both have to fall back to the stay's, which are trimmed as well.
  const hotel = { propertyCode: ' ', brandId: '', propertyName: 'Zandoro Pier' };
  const expected = { hotelCode: '06929', hotelId: '06929', brand: 'TV', hotelName: 'Zandoro Pier', hotelImage: null };
  expect(buildSelectedPropertyFromReservation(stay, hotel)).toMatchObject(expected);
});

test.each<[string, Partial<ComponentProps<typeof StayDetails.Summary>>, string]>([
  ['one night', { numberOfNights: 1 }, 'Confirmation #7, 1 Night, Pier, Jul 1, Jul 2'],
  ['no night', { numberOfNights: 0 }, 'Confirmation #7, Pier, Jul 1, Jul 2'],
  ['a held room', { numberOfNights: 2, holdMessage: 'Held' }, 'Confirmation #7, Held, Pier, Jul 1, Jul 2'],
  [
    'a hotel with one time',
    { checkInTimeFormatted: '3:00 PM', checkOutTimeFormatted: '' },
    'Confirmation #7, Pier, Jul 1, Jul 2',
  ],
  [
    'a hotel with both times',
    { checkInTimeFormatted: '3:00 PM', checkOutTimeFormatted: '11:00 AM' },
    'Confirmation #7, Pier, Check-In: 3:00 PM, Jul 1, Checkout: 11:00 AM, Jul 2',
  ],
  [
    'a canceled stay',
    { stayType: 'cancellation', cancellationDate: 'Jun 3' },
    'Cancellation #7, Canceled on Jun 3, Pier, Jul 1, Jul 2',
  ],
])('the summary of %s', async (_name, props, expected) => {
  const stay = { orderNumber: '7', propertyName: 'Pier', checkInFormatted: 'Jul 1', checkOutFormatted: 'Jul 2' };
  await renderComponent(<StayDetails.Summary {...stay} {...props} />);
  const card = screen.getByTestId(StaysIds.stayDetailsSummaryCard);
  // The commas only make the table readable; the card's texts follow each other with nothing
  // between. The matcher treats the no-break space within a time as a plain one.
  expect(card).toHaveTextContent(expected.replaceAll(', ', ''));
});

test('a rate without a name hides its price, never the total', async () => {
  const amounts = { roomRate: '$100', estimatedFees: '', totalForStay: '$225' };
  await renderComponent(<StayDetails.RoomDetails {...amounts} rateDescription="" roomDescription="" />);
  expect(screen.queryByText('$100')).toBeNull();
  // The label of the fees stays although their amount is an empty text.
  expect(readTexts()).toEqual(['Room & Rate Details', 'Estimated fees', 'Total for Stay', '$225']);
});
