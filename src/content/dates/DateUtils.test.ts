/*
 * Checks the date helpers through the `DateUtils` object, together with the pattern lookup that
 * callers combine with it. The clock is frozen for each test, so expectations that depend on the
 * present can be exact. Most results are compared as written local text rather than as `Date`
 * objects, which keeps them the same in whatever time zone the tests run; only texts that carry
 * their own zone are compared as instants.
 */
import { DateUtils } from './DateUtils';
import { getDateFormatForLocale, isDayFirstLocale, upperFirstDateString } from './dateFormats';

// The date is built from local fields and months count from 0, so the clock stands at 15:30 on 1
// May, device time. Cases below sit one second to either side of it.
beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 4, 1, 15, 30) }));
afterEach(() => jest.useRealTimers());

/**
 * Goes down to milliseconds, so that a leftover time of day shows up. An invalid date makes it
 * throw instead of giving a text to compare.
 */
const write = (date: Date) => DateUtils.formatDate(date, 'yyyy-MM-dd HH:mm:ss.SSS');

// The rows take different routes through the lookup: "en-ca" gets month first through its root,
// "fr-ca" and "es-xl" use the rows of their roots, the last three fall back to day first. The full
// stop in "1 may. 2025" comes from the Spanish pattern, since the month names have theirs removed.
test.each([
  ['en-us', '05/01/25', 'May 1, 2025', 'Thu, May 1', 'May 2025'],
  ['en-ca', '05/01/25', 'May 1, 2025', 'Thu, May 1', 'May 2025'],
  ['fr-ca', '01/05/25', '1 mai 2025', 'Jeu, 1 mai', 'Mai 2025'],
  ['es-xl', '01/05/25', '1 may. 2025', 'Jue, 1 may', 'Mayo 2025'],
  ['de-de', '01/05/25', '1 Mai, 2025', 'Do, 1 Mai', 'Mai 2025'],
  ['tr-tr', '01/05/25', '1 May, 2025', 'Per, 1 May', 'Mayıs 2025'],
  ['zh-cn', '01/05/25', '1 5月, 2025', '周四, 1 5月', '五月 2025'],
])('%s writes a day as %s, %s, %s and %s', (language, simple, written, weekday, month) => {
  // "5/1/2025" is read month first whatever the language, so each row writes 1 May. Only listed
  // kinds get a capital: "Jeu, 1 mai" does, "1 mai 2025" begins with its day.
  const format = (kind: Parameters<typeof getDateFormatForLocale>[1]) =>
    upperFirstDateString(DateUtils.formatDate('5/1/2025', getDateFormatForLocale(language, kind), language), kind);
  expect([format('simple'), format('written'), format('weekdayMonthDay'), format('monthYearLong')]).toEqual([
    simple,
    written,
    weekday,
    month,
  ]);
});

test('only English puts the month first', () => {
  expect(['en-ca', undefined, 'pt-br', 'de-de'].map((locale) => isDayFirstLocale(locale))).toEqual([
    false,
    false,
    true,
    true,
  ]);
});

// A bare day must become local midnight, not midnight in UTC as `new Date` would read it.
test.each([
  ['2025-05-01', '2025-05-01 00:00:00.000'],
  ['2025-05-01T10:20:30', '2025-05-01 10:20:30.000'],
  ['2025-05-01 10:20:30', '2025-05-01 10:20:30.000'],
  ['2025-05-01 10:20:30.456', '2025-05-01 10:20:30.456'],
  ['12/5/2025', '2025-12-05 00:00:00.000'],
])('%s is read as %s', (text, expected) => {
  expect(write(DateUtils.parseDate(text))).toBe(expected);
});

test('a text with a zone is that instant, whatever its spelling', () => {
  const instants = ['2025-05-01T10:00:00Z', '2025-05-01T12:00:00.000+02:00', '2025-05-01T12:00:00+0200'];
  expect(instants.map(DateUtils.getTime)).toEqual(Array(3).fill(Date.UTC(2025, 4, 1, 10)));
});

// "13/45/2025" has the shape of a slash date and fails on its numbers, while "2025-02-30" fails as
// an ISO text; both end as the same invalid date.
test.each(['', 'soon', '13/45/2025', '2025-02-30'])(
  'reading %j gives an invalid date, and writing it throws',
  (text) => {
    const date = DateUtils.parseDate(text);
    expect(DateUtils.getTime(date)).toBeNaN();
    expect(() => DateUtils.formatDate(date)).toThrow(RangeError);
  },
);

// "13/01/2025" can't be month first, so a later day-first pattern reads it. A text already shaped
// like the result is trimmed and returned without a look at the calendar.
test.each([
  ['13/01/2025', '2025-01-13'],
  ['01/02/2025', '2025-01-02'],
  ['2025.01.02', '2025-01-02'],
  [' 2025-13-45 ', '2025-13-45'],
  ['', ''],
])('%j is normalised to %j', (text, expected) => {
  expect(DateUtils.normalizeDateFormat(text)).toBe(expected);
});

// The untrimmed text is returned, hence the two spaces in the warning: one from the message, one
// from the text.
test('a date text that nobody can read comes back as it is', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  expect(DateUtils.normalizeDateFormat(' next week')).toBe(' next week');
  expect(warn).toHaveBeenCalledWith('Could not parse date format:  next week');
});

test('hotel times get their seconds', () => {
  expect(['0930', '09:30', '9:30', '24:00'].map(DateUtils.normalizeTimeFormat)).toEqual([
    '09:30:00',
    '09:30:00',
    '9:30',
    '24:00',
  ]);
});

test.each([
  ['2025-05-01', true],
  ['2025-02-30', false],
  ['2025-05-01T10:00:00Z', false],
  ['05/01/2025', false],
  ['', false],
  [undefined, false],
  [new Date(Number.NaN), false],
  [new Date(0), true],
  [0, true],
])('%s is valid: %s', (value, expected) => {
  expect(DateUtils.isValid(value)).toBe(expected);
});

// The span is 2 days and 1 hour. Days are cut down to 2, weeks are rounded up from 2/7 to 1, and
// 49 hours make 2940 minutes.
test('a span counts whole days and started hours, in either order', () => {
  const [start, end] = ['2025-01-01T00:00:00', '2025-01-03T01:00:00'];
  const span = { years: 0, months: 0, weeks: 1, days: 2, hours: 49, minutes: 2940, seconds: 176_400 };
  expect(DateUtils.diff(start, end)).toEqual({ ...span, milliseconds: 176_400_000 });
  expect(DateUtils.diff(end, start)).toEqual(DateUtils.diff(start, end));
});

test('months end where the calendar ends them', () => {
  expect(write(DateUtils.add('2025-01-31', { months: 1 }))).toBe('2025-02-28 00:00:00.000');
  expect(write(DateUtils.getLastDayOfMonth('2024-02-15T18:00:00'))).toBe('2024-02-29 00:00:00.000');
  expect(write(DateUtils.getLastDayOfMonth('2025-12-31'))).toBe('2025-12-31 00:00:00.000');
  expect(write(DateUtils.getFirstDayOfMonth('2025-12-31T18:00:00'))).toBe('2025-12-01 00:00:00.000');
});

test('now, earlier today and later are told apart', () => {
  expect(DateUtils.isBeforeToday('2025-05-01T15:29:59')).toBe(true);
  expect(DateUtils.isInFuture('2025-05-01T15:30:01')).toBe(true);
  expect(DateUtils.isValidAndInFuture('2025-05-02')).toBe(true);
  expect(DateUtils.isValidAndInFuture(null)).toBe(false);
  expect(DateUtils.startOfDay(DateUtils.now)).toBe('2025-05-01T00:00:00');
  // `as const` makes this the pair that `isWithinRange` takes; a plain array has no fixed length
  // and would not compile.
  const officeHours = [
    { hours: 9, minutes: 0 },
    { hours: 17, minutes: 0 },
  ] as const;
  expect(DateUtils.isWithinRange(DateUtils.now, officeHours)).toBe(true);
  expect(DateUtils.isWithinRange('2025-05-01T17:01', officeHours)).toBe(false);
});

const stay = (from: string, to: string) => ({ from, to });

test('records are sorted by several dates; one that can’t be read makes a pair equal', () => {
  // The pattern is given because the default one expects a time behind the day.
  const compare = DateUtils.multiSortByDates(['from', 'to'], 'asc', 'yyyy-MM-dd');
  const long = stay('2025-05-01', '2025-05-09');
  const short = stay('2025-05-01', '2025-05-03');
  expect([long, short, stay('2025-04-01', '2025-04-02')].sort(compare).map(({ to }) => to)).toEqual([
    '2025-04-02',
    '2025-05-03',
    '2025-05-09',
  ]);
  // The unreadable `from` gives not-a-number, which differs from 0 and is returned before `to` is
  // looked at. Sorting treats it as equal.
  expect(compare(stay('?', '2025-05-09'), stay('?', '2025-05-03'))).toBeNaN();
  expect([...DateUtils.groupByDate([long, short], 'from').keys()]).toEqual(['2025-05-01']);
});

test('calendars begin on Sunday and name months without full stops', () => {
  expect(DateUtils.getLocalizedNames('fr-ca')).toMatchObject({
    monthNamesShort: ['Janv', 'Févr', 'Mars', 'Avr', 'Mai', 'Juin', 'Juil', 'Août', 'Sept', 'Oct', 'Nov', 'Déc'],
    dayNames: ['Dimanche', 'Lundi', 'Mardi', 'Mercredi', 'Jeudi', 'Vendredi', 'Samedi'],
    dayNamesShort: ['Di', 'Lu', 'Ma', 'Me', 'Je', 'Ve', 'Sa'],
    today: 'Today',
  });
});

test('screen readers hear a long date in the language', () => {
  expect(DateUtils.formatForAccessibility()).toBe('May 1, 2025');
  // The full stop after 24 stays, as this text comes from the platform's formatter and not from
  // the month names stripped of theirs.
  expect(DateUtils.formatForAccessibility('2025-12-24', 'de-de')).toBe('24. Dezember 2025');
  expect([DateUtils.isDeviceDayFirstOrder('en-us'), DateUtils.isDeviceDayFirstOrder('de-de')]).toEqual([false, true]);
});
