/*
 * Runs computePhase through a table of stays and checks phase and button preset together, as one
 * string such as "CHECKOUT null"; countDaysUntil is then checked by itself. The stays are spread
 * from three bases, each row changing only what it is about. Today is passed in throughout, so the
 * results don't depend on the real date.
 */
import { computePhase, countDaysUntil, type StayProgress } from './computePhase';

const today = '2026-05-04';
const [yesterday, tomorrow, dayAfter] = ['2026-05-03', '2026-05-05', '2026-05-06'];

/**
 * Has no dates of its own, so a row that leaves one out tests a missing day, which reads as NaN.
 */
const arriving: StayProgress = {
  today,
  isCheckedIn: false,
  hasCheckedOut: false,
  key: 'none',
  canCheckInByPhone: true,
};
const inHouse: StayProgress = { ...arriving, checkInDate: yesterday, checkOutDate: tomorrow, isCheckedIn: true };
/**
 * Arrival gives -1 and departure 0. The rule that puts check-in first needs an arrival of exactly
 * 0, so even a guest who never checked in gets CHECKOUT.
 */
const leaving: StayProgress = { ...inHouse, checkOutDate: today };

test.each<[string, StayProgress, string]>([
  ['in two days', { ...arriving, checkInDate: dayAfter, checkOutDate: '2026-05-09' }, 'PRE_STAY_LOCKED LOCKED'],
  ['no day of arrival', { ...arriving, checkOutDate: dayAfter }, 'PRE_STAY_LOCKED LOCKED'],
  ['tomorrow', { ...arriving, checkInDate: tomorrow, checkOutDate: dayAfter }, 'CHECK_IN_AVAILABLE CHECK_IN_NOW'],
  ['late arrival', { ...inHouse, isCheckedIn: false }, 'CHECK_IN_AVAILABLE CHECK_IN_NOW'],
  ['one day only', { ...arriving, checkInDate: today, checkOutDate: today }, 'CHECK_IN_AVAILABLE CHECK_IN_NOW'],
  [
    'no check-in by phone',
    { ...arriving, checkInDate: today, checkOutDate: tomorrow, canCheckInByPhone: false },
    'CHECK_IN_AVAILABLE null',
  ],
  [
    'no check-in by phone, ever',
    { ...arriving, checkInDate: dayAfter, checkOutDate: '2026-05-09', canCheckInByPhone: false },
    'PRE_STAY_LOCKED null',
  ],
  ['in the house', { ...inHouse, canCheckInByPhone: false }, 'CHECKED_IN CHECKED_IN'],
  ['key waits', { ...inHouse, key: 'inactive' }, 'DIGITAL_KEY_INACTIVE DIGITAL_KEY_INACTIVE'],
  ['key opens', { ...inHouse, key: 'active' }, 'DIGITAL_KEY_ACTIVE DIGITAL_KEY_ACTIVE'],
  ['last day', leaving, 'CHECKOUT null'],
  ['last day, never checked in', { ...leaving, isCheckedIn: false }, 'CHECKOUT null'],
  ['last day with a key', { ...leaving, key: 'active' }, 'CHECKOUT DIGITAL_KEY_ACTIVE'],
  ['gone', { ...leaving, hasCheckedOut: true }, 'CHECKOUT_COMPLETE null'],
  ['departure that can’t be read', { ...inHouse, checkOutDate: 'soon' }, 'CHECKED_IN CHECKED_IN'],
])('%s', (_name, stay, expected) => {
  const { phase, presetKey } = computePhase(stay);
  expect(`${phase} ${presetKey}`).toBe(expected);
});

// The last two rows can be compared because toBe uses Object.is, for which NaN equals NaN; month
// 00 gives it, as a part that is zero counts as unreadable.
test.each([
  ['2026-03-28', '2026-03-30', 2], // the clocks change between them
  ['2026-03-30', '2026-03-28', -2],
  ['2026-03-30', '', Number.NaN],
  ['2026-03-30', '2026-00-02', Number.NaN],
])('from %s to %p it is %p days', (from, date, days) => expect(countDaysUntil(date, from)).toBe(days));
