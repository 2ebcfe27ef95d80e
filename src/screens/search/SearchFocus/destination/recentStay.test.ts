/*
 * Pins down which dates an earlier search is taken up with, and how its stay is worded in two
 * languages. The clock is fixed, because the fallback to tonight depends on the current day.
 */
import { describeStay, getStayToSearch } from './recentStay';

/**
 * Strips only the prefix, so the expected text shows which key was chosen.
 */
const t = (key: string) => key.replace('book.search.', '');

// Months count from zero: this is 4 May 2026, 15:00 local time.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 4, 15) }));
afterEach(() => jest.useRealTimers());

const tonight = ['2026-05-04', '2026-05-05'];

test.each([
  ['2026-05-05', '2026-05-08', ['2026-05-05', '2026-05-08']],
  ['05/09/2026', '05/11/2026', ['2026-05-09', '2026-05-11']],
  ['2026-06-01', undefined, ['2026-06-01', '2026-06-02']],
  ['2026-06-01', '2026-05-30', ['2026-06-01', '2026-06-02']],
  ['2026-05-04', '2026-05-20', ['2026-05-04', '2026-05-20']],
  ['2026-05-03', '2026-05-20', tonight],
  ['2025-05-04', '2025-05-20', tonight],
  ['soon', '2026-06-01', tonight],
  [undefined, undefined, tonight],
])('a search from %s to %s is taken up again for %j', (CheckInDate, CheckOutDate, expected) => {
  jest.spyOn(console, 'warn').mockImplementation();
  // Object.values relies on startDate being set before endDate.
  expect(Object.values(getStayToSearch({ CheckInDate, CheckOutDate }, '2026-05-04'))).toEqual(expected);
});

test.each([
  ['en-us', '2026-05-08', '(Wed, May 6 - Fri, May 8 | 2 nightsLabel)'],
  ['de-de', '2026-05-07', '(Mi, 6 Mai - Do, 7 Mai | 1 nightLabel)'],
])('in %s a stay reads %s', (language, CheckOutDate, expected) => {
  expect(describeStay({ CheckInDate: '2026-05-06', CheckOutDate }, language, t)).toBe(expected);
});
