import { generateRangeForDate, getInitialMarkedDates, type MarkedDates, readSelection } from './markedDates';

/** "10s 11 12e": check-in, night, check-out; "h" for the nights of a minimum stay. */
const write = (marked: MarkedDates): string =>
  Object.entries(marked)
    .map(([day, { startingDay, endingDay, isMinLOSHighlight }]) =>
      [day.slice(5), startingDay && 's', endingDay && 'e', isMinLOSHighlight && 'h'].filter(Boolean).join(''),
    )
    .join(' ');

const tap = (days: string[], getMinLOS?: (day: string) => number | undefined): MarkedDates =>
  days.reduce<MarkedDates>((marked, day) => generateRangeForDate(marked, day, getMinLOS), {});

test.each([
  [['2027-03-10'], '03-10se'],
  [['2027-03-10', '2027-03-13'], '03-10s 03-11 03-12 03-13e'],
  [['2027-03-10', '2027-03-07'], '03-07s 03-08 03-09 03-10e'],
  [['2027-03-10', '2027-03-10'], '03-10se'],
  [['2027-03-10', '2027-03-12', '2027-03-11'], '03-11se'],
  [['2026-12-30', '2027-01-02'], '12-30s 12-31 01-01 01-02e'],
  // The clocks change on 28 March in Europe and on 14 March in America.
  [['2027-03-27', '2027-03-29'], '03-27s 03-28 03-29e'],
  [['2027-03-13', '2027-03-15'], '03-13s 03-14 03-15e'],
])('taps on %j choose %s', (days, expected) => {
  expect(write(tap(days))).toBe(expected);
});

test.each([
  [['2027-03-10'], '03-10sh 03-11h 03-12h'],
  [['2027-03-10', '2027-03-10'], ''],
  [['2027-03-10', '2027-03-11'], '03-10sh 03-11h 03-12h'],
  [['2027-03-10', '2027-03-09'], '03-10sh 03-11h 03-12h'],
  [['2027-03-10', '2027-03-13'], '03-10s 03-11 03-12 03-13e'],
  [['2027-03-20', '2027-03-21'], '03-20s 03-21e'],
  [['2027-03-25'], '03-25se'],
])('where 10 March asks for three nights and 20 March for one, taps on %j choose %j', (days, expected) => {
  const nights: Record<string, number> = { '2027-03-10': 3, '2027-03-20': 1 };
  expect(write(tap(days, (day) => nights[day]))).toBe(expected);
});

test.each([
  [[], { checkIn: '', checkOut: '', nights: 0, minimumStay: 0 }],
  [['2027-03-25'], { checkIn: '2027-03-25', checkOut: '', nights: 0, minimumStay: 0 }],
  [['2027-03-10'], { checkIn: '2027-03-10', checkOut: '', nights: 0, minimumStay: 3 }],
  [['2027-03-10', '2027-03-14'], { checkIn: '2027-03-10', checkOut: '2027-03-14', nights: 4, minimumStay: 0 }],
])('after taps on %j the selection is %j', (days, expected) => {
  expect(readSelection(tap(days, (day) => (day === '2027-03-10' ? 3 : undefined)))).toEqual(expected);
});

test.each([
  ['01:30', true, '03-09s 03-10e'],
  ['01:30', false, '03-10s 03-11e'],
  ['04:00', true, '03-10s 03-11e'],
])(
  'at %s on 10 March, with last night for sale until 4: %p, a stay of last night opens as %s',
  (time, enabled, expected) => {
    jest.useFakeTimers({ now: new Date(`2027-03-10T${time}:00`) });
    const lastNight = { startDate: '2027-03-09', endDate: '2027-03-10' };
    expect(write(getInitialMarkedDates(lastNight, { enabled, cutoffTime: '04:00' }))).toBe(expected);
    jest.useRealTimers();
  },
);
