/*
 * Tables of cases for the date helpers: which stay remains of the chosen days, until when last
 * night can be booked, and how days are written and counted. Clock and calendar are passed in, so
 * the results don't depend on when the tests run.
 */
import { isWithinSameDayBookingWindow } from './sameDayBooking';
import { resolveStayDates } from './stayDates';
import { formatStayDay, getDaysBetween } from './useDates';

const midday = { today: '2027-03-10', firstDay: '2027-03-10' };
const justAfterMidnight = { today: '2027-03-10', firstDay: '2027-03-09' };

// A start before firstDay becomes today, not firstDay. In 'last night without an end' the start of
// 9 March stays, but the missing end is counted from today, the 10th, and becomes the 11th: two
// nights.
test.each([
  ['a stay to come', midday, '2027-04-01', '2027-04-03', '2027-04-01', '2027-04-03'],
  ['tonight', midday, '2027-03-10', '2027-03-11', '2027-03-10', '2027-03-11'],
  ['a stay that began yesterday', midday, '2027-03-09', '2027-03-12', '2027-03-10', '2027-03-12'],
  ['last night', midday, '2027-03-09', '2027-03-10', '2027-03-10', '2027-03-11'],
  ['last week', midday, '2027-03-01', '2027-03-05', '2027-03-10', '2027-03-11'],
  ['last night, still bookable', justAfterMidnight, '2027-03-09', '2027-03-10', '2027-03-09', '2027-03-10'],
  ['last night without an end', justAfterMidnight, '2027-03-09', '2027-03-09', '2027-03-09', '2027-03-11'],
  ['last week', justAfterMidnight, '2027-03-01', '2027-03-05', '2027-03-10', '2027-03-11'],
  ['an end before the start', midday, '2027-04-01', '2027-03-20', '2027-04-01', '2027-04-02'],
  ['no night', midday, '2027-12-31', '2027-12-31', '2027-12-31', '2028-01-01'],
])('%s: %j makes of %s to %s a stay from %s to %s', (_, calendar, startDate, endDate, checkIn, checkOut) => {
  expect(resolveStayDates({ startDate, endDate }, calendar)).toEqual({ startDate: checkIn, endDate: checkOut });
});

// The cutoff itself is excluded: 3:59 is minute 239, below 240, and 4:00 is not. '4' has no
// minutes, which makes the limit NaN and the comparison false.
test.each([
  [true, '04:00', 3, 59, true],
  [true, '04:00', 4, 0, false],
  [false, '04:00', 1, 0, false],
  [true, '4', 1, 0, false],
  [true, '00:30', 0, 29, true],
])('enabled %p until %s: at %i:%i last night is bookable: %p', (enabled, cutoffTime, hours, minutes, expected) => {
  // Months count from zero, so 2 is March.
  expect(isWithinSameDayBookingWindow({ enabled, cutoffTime }, new Date(2027, 2, 10, hours, minutes))).toBe(expected);
});

test.each([
  ['en-us', '2027-03-10', 'Wed, Mar 10'],
  ['de-de', '2027-03-10', 'Mi, 10 Mär'],
  ['fr-ca', '2027-03-10', 'Mer, 10 mars'],
])('in %s %s is %s', (locale, day, text) => {
  expect(formatStayDay(day, locale)).toBe(text);
});

test.each([
  ['2027-03-10', '2027-03-13', 3],
  ['2027-03-13', '2027-03-10', 3],
  ['2027-03-10', '2027-03-10', 0],
  ['2027-12-31', '2028-01-01', 1],
])('from %s to %s it is %i nights', (first, second, nights) => {
  expect(getDaysBetween(first, second)).toBe(nights);
});
