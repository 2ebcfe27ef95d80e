/*
 * Chooses the date-fns pattern for a locale and a kind of date; no date is handled here, only
 * patterns and finished texts. Two full tables, month first and day first, are the base, and a few
 * languages override single entries. Callers format with the pattern found, then pass the text and
 * the same kind to `upperFirstDateString`.
 */
import { aemLocaleKey, DEFAULT_AEM_LOCALE, getLocaleRoot } from '../localeCodes';

const monthFirst = {
  simple: 'MM/dd/yy',
  simpleLong: 'MM/dd/yyyy',
  dayMonth: 'MMM d',
  dayMonthLong: 'MMMM d',
  dayMonthComma: 'MMM, d',
  dayMonthCommaLong: 'MMMM, d',
  monthYear: 'MMM yyyy',
  monthYearLong: 'MMMM yyyy',
  monthYearComma: 'MMM, yyyy',
  monthYearCommaLong: 'MMMM, yyyy',
  written: 'MMM d, yyyy',
  writtenLong: 'MMMM d, yyyy',
  writtenWithWeekDay: 'E, MM/dd/yy',
  writtenWithWeekDayLong: 'EEEE, MM/dd/yyyy',
  weekdayMonthDay: 'EEE, MMM d',
} as const;

/**
 * Taken from the month-first table, so a kind added there won't compile until `dayFirst` has it
 * too.
 */
export type DateFormatKind = keyof typeof monthFirst;
type DateFormats = Readonly<Record<DateFormatKind, string>>;

const dayFirst: DateFormats = {
  simple: 'dd/MM/yy',
  simpleLong: 'dd/MM/yyyy',
  dayMonth: 'd MMM',
  dayMonthLong: 'd MMMM',
  dayMonthComma: 'd, MMM',
  dayMonthCommaLong: 'd, MMMM',
  monthYear: 'MMM yyyy',
  monthYearLong: 'MMMM yyyy',
  monthYearComma: 'MMM, yyyy',
  monthYearCommaLong: 'MMMM, yyyy',
  written: 'd MMM, yyyy',
  writtenLong: 'd MMMM, yyyy',
  writtenWithWeekDay: 'E, dd/MM/yy',
  writtenWithWeekDayLong: 'EEEE, dd/MM/yyyy',
  weekdayMonthDay: 'EEE, d MMM',
};

/**
 * The quoted full stop is literal text: it puts back the one that the month names lose, as in "1
 * may. 2025".
 */
export const dateFormatByLocaleMapping: Readonly<Record<'en-us' | 'other' | 'fr' | 'es', DateFormats>> = {
  'en-us': monthFirst,
  other: dayFirst,
  fr: { ...dayFirst, written: 'd MMM yyyy' },
  es: { ...dayFirst, written: "d MMM'.' yyyy" },
};

/** Many languages write names of months and days small, also where our texts begin with them. */
export const FORMATS_TO_UPPERCASE_FIRST_LETTER: readonly DateFormatKind[] = [
  'dayMonth',
  'monthYear',
  'monthYearLong',
  'monthYearComma',
  'weekdayMonthDay',
  'monthYearCommaLong',
  'writtenWithWeekDay',
  'writtenWithWeekDayLong',
];

/**
 * The locale's own row wins, then English of any region gets month first, then the root's row
 * counts, and day first is left for the rest, such as "de-de".
 */
const findFormats = (locale: string): DateFormats => {
  const rows: Readonly<Record<string, DateFormats | undefined>> = dateFormatByLocaleMapping;
  const root = getLocaleRoot(locale);
  return rows[aemLocaleKey(locale)] ?? (root === 'en' ? monthFirst : rows[root]) ?? dayFirst;
};

/** The pattern in which a language writes this kind of date, for `DateUtils.formatDate`. */
export const getDateFormatForLocale = (locale?: string | null, kind: DateFormatKind = 'simple'): string =>
  findFormats(locale ?? DEFAULT_AEM_LOCALE)[kind];

/**
 * The simple pattern tells the order, as it begins with either "dd" or "MM".
 */
export const isDayFirstLocale = (locale?: string | null): boolean => getDateFormatForLocale(locale).startsWith('dd');

/**
 * An empty text stays empty.
 */
export const upperFirst = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

export const upperFirstDateString = (text: string, kind: DateFormatKind = 'simple'): string =>
  FORMATS_TO_UPPERCASE_FIRST_LETTER.includes(kind) ? upperFirst(text) : text;
