/*
 * Checks how availability entries become a map of days, what is read from that map, and how a year
 * is split into requests. Three of the tests read one map that is built when the module loads, so
 * a change to one of its entries can shift the expected values of all three.
 */
import type { CalendarAvailability } from '@/services/availability/types';
import type { MarkedDates } from '@/screens/search/shared/calendar/markedDates';

import { buildDateAvailabilityMap, findFirstClosedDate, summarisePrices } from './dateAvailability';
import { getCalendarChunks } from './calendarChunks';

const entry = (
  startDate: string,
  endDate: string,
  amountToDisplay: string,
  status: CalendarAvailability['status'] = 'Open',
  quantity = '',
) => ({ startDate, endDate, amountToDisplay, status, quantity }) as CalendarAvailability;

/**
 * The closed night of the 12th is listed first but still wins over the range from the 9th, as it
 * begins later. The entry without an end is left out, so its 1.00 never shows up. The 14th is both
 * unknown and loaded, and the loaded entry counts.
 */
const availability = buildDateAvailabilityMap(
  [
    entry('03/12/2027', '03/12/2027', '95.00', 'Close'),
    entry('3/9/2027', '03/12/2027', '129.40'),
    entry('03/11/2027', '03/11/2027', '99.50', 'MinStay', '2'),
    entry('03/13/2027', '03/14/2027', ''),
    { ...entry('03/09/2027', '', '1.00'), endDate: undefined } as unknown as CalendarAvailability,
  ],
  [{ startDate: '2027-03-14', endDate: '2027-03-15' }],
);

test('each night has its price; of two entries that which begins later counts', () => {
  expect(availability).toEqual({
    '2027-03-09': { status: 'Open', price: 129.4 },
    '2027-03-10': { status: 'Open', price: 129.4 },
    '2027-03-11': { status: 'MinStay', price: 99.5, minLOS: 2 },
    '2027-03-12': { status: 'Close', price: 0 },
    '2027-03-13': { status: 'Open', price: 0 },
    '2027-03-14': { status: 'Open', price: 0 },
    '2027-03-15': { status: 'Unknown', price: 0 },
  });
});

// The search starts on the day after check-in, so from the closed 12th it runs on to the unknown
// 15th. After the 15th the map has no days, and a missing day doesn't end the search.
test.each([
  ['2027-03-09', '2027-03-12'],
  ['2027-03-12', '2027-03-15'],
  ['2027-03-15', undefined],
])('a stay from %s can end on %s at the latest', (checkIn, expected) => {
  expect(findFirstClosedDate(checkIn, availability)).toBe(expected);
});

// The last day is the check-out and costs nothing: 129.4 + 99.5 = 228.9, though the 12th is
// closed. In the third row the 12th is a night without a price, so there is no total. A single day
// has no nights at all.
test.each([
  [['2027-03-09', '2027-03-10', '2027-03-11'], 129.4, 258.8],
  [['2027-03-10', '2027-03-11', '2027-03-12'], 99.5, 228.9],
  [['2027-03-11', '2027-03-12', '2027-03-13'], 99.5, 0],
  [['2027-03-09'], 0, 0],
])('the nights of %j cost %d at least and %d together', (days, lowestPrice, totalForStay) => {
  const marked: MarkedDates = Object.fromEntries(days.map((day) => [day, { selected: true }]));
  expect(summarisePrices(marked, availability)).toEqual({ lowestPrice, totalForStay });
});

// Each part is counted from the first day and not from the end of the part before. So 30 November
// gives 29 February and then 30 May, not 29 May. In the second row only the last end is counted
// from today.
test.each([
  ['2027-03-10', '2027-03-10', ['2027-03-10', '2027-06-10', '2027-09-10', '2027-12-10', '2028-03-10']],
  ['2027-03-09', '2027-03-10', ['2027-03-09', '2027-06-09', '2027-09-09', '2027-12-09', '2028-03-10']],
  ['2027-11-30', '2027-11-30', ['2027-11-30', '2028-02-29', '2028-05-30', '2028-08-30', '2028-11-30']],
])('from %s, when today is %s, the year is asked for in four parts without a gap', (firstDay, today, ends) => {
  const chunks = getCalendarChunks(firstDay, today);
  expect(chunks.map(({ startDate }) => startDate)).toEqual(ends.slice(0, -1));
  expect(chunks.map(({ endDate }) => endDate)).toEqual(ends.slice(1));
});
