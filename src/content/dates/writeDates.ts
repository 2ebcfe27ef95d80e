import { format } from 'date-fns/format';

import { upperFirst } from './dateFormats';
import { getDateFormatter } from './intlFormatters';
import { getLocaleByLanguage } from './nameLanguages';
import { type DateValue, parseDate } from './parseDate';

/** Throws for an invalid date: check stored and typed dates first. */
export const formatDate = (value: DateValue, pattern = 'yyyy-MM-dd', language?: string | null): string =>
  format(parseDate(value), pattern, { locale: getLocaleByLanguage(language) });

/** A text of the day's local midnight, which `parseDate` reads back. Offered, not called yet. */
export const startOfDay = (value: DateValue): string => formatDate(value, "yyyy-MM-dd'T'00:00:00");

/** Offered, not called yet. */
export const formatRange = (dates: readonly DateValue[], pattern = 'yyyy-MM-dd'): string[] =>
  dates.map((date) => formatDate(date, pattern));

const weekdayPatterns = { abbreviated: 'eeeeee', short: 'eee', long: 'eeee', numeric: 'e' } as const;

/** Offered, not called yet. */
export const getDayOfTheWeek = (
  value: DateValue,
  style: keyof typeof weekdayPatterns = 'long',
  language?: string | null,
): string => formatDate(value, weekdayPatterns[style], language);

/** Offered, not called yet. */
export const getDay = (value: DateValue, unpadded = false): string => formatDate(value, unpadded ? 'd' : 'dd');
/** Offered, not called yet. */
export const getMonth = (value: DateValue, unpadded = false): string => formatDate(value, unpadded ? 'M' : 'MM');
export const getYear = (value: DateValue, short = false): string => formatDate(value, short ? 'yy' : 'yyyy');

/** Offered, not called yet. */
export const getNameOfMonth = (value: DateValue, short = false, language?: string | null): string =>
  formatDate(value, short ? 'MMM' : 'MMMM', language);

export const formatTime = (value: DateValue): string => formatDate(value, 'h:mm a');

/** Each record's day ("yyyy-MM-dd") with the records of that day, in the order met. */
export const groupByDate = <K extends string, T extends Readonly<Record<K, DateValue>>>(
  records: readonly T[],
  key: K,
): Map<string, T[]> => {
  const days = new Map<string, T[]>();
  for (const record of records) {
    const day = formatDate(record[key]);
    const sameDay = days.get(day);
    if (sameDay) sameDay.push(record);
    else days.set(day, [record]);
  }
  return days;
};

export interface LocalizedDateNames {
  monthNames: string[];
  monthNamesShort: string[];
  dayNames: string[];
  dayNamesShort: string[];
  today: string;
}

/** Captions of a calendar whose weeks begin on Sunday. */
export const getLocalizedNames = (language?: string | null): LocalizedDateNames => {
  const months = Array.from({ length: 12 }, (_, month) => new Date(2023, month, 1));
  const days = Array.from({ length: 7 }, (_, day) => new Date(2023, 0, 1 + day)); // 1 January 2023 was a Sunday
  const write = (dates: Date[], pattern: string) =>
    dates.map((date) => upperFirst(formatDate(date, pattern, language)));
  return {
    monthNames: write(months, 'MMMM'),
    monthNamesShort: write(months, 'MMM'),
    dayNames: write(days, 'eeee'),
    dayNamesShort: write(days, 'eeeeee'),
    today: 'Today',
  };
};

/** The same for all zones: a formatter keeps the one in which it was made, and after a flight would name another day. */
const longDate = { month: 'long', day: 'numeric', year: 'numeric', timeZone: 'UTC' } as const;

/** Screen readers say "May 1, 2025" better than "05/01/25". */
export function formatForAccessibility(value: DateValue = new Date(), language?: string | null): string {
  const date = new Date(parseDate(value));
  const day = Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());
  return getDateFormatter(getLocaleByLanguage(language).code, longDate).format(day);
}

/** Offered, not called yet. */
export const isDeviceDayFirstOrder = (locale: string): boolean => {
  const parts = getDateFormatter(locale, { month: 'numeric', day: 'numeric' }).formatToParts(new Date());
  const order = parts.map((part) => part.type).filter((type) => type === 'day' || type === 'month');
  return order[0] === 'day' && order[1] === 'month';
};
