import type { DateValues } from 'date-fns';
import { differenceInDays } from 'date-fns/differenceInDays';
import { differenceInMonths } from 'date-fns/differenceInMonths';
import { differenceInYears } from 'date-fns/differenceInYears';
import { isSameDay as isSameLocalDay } from 'date-fns/isSameDay';
import { isWithinInterval } from 'date-fns/isWithinInterval';
import { set } from 'date-fns/set';

import { type DateValue, fromFormat, getTime, parseDate } from './parseDate';

const HOUR = 3_600_000;

export interface DateDifference {
  years: number;
  months: number;
  weeks: number;
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
  milliseconds: number;
}

/** The whole span in each unit, whichever date comes first. The nights of a stay are its `days`. */
export const diff = (a: DateValue, b: DateValue): DateDifference => {
  const [earlier, later] = getTime(a) <= getTime(b) ? [getTime(a), getTime(b)] : [getTime(b), getTime(a)];
  const days = differenceInDays(later, earlier);
  const milliseconds = later - earlier;
  return {
    years: differenceInYears(later, earlier),
    months: differenceInMonths(later, earlier),
    weeks: Math.ceil(days / 7),
    days,
    hours: Math.ceil(milliseconds / HOUR),
    minutes: Math.ceil(milliseconds / 60_000),
    seconds: Math.ceil(milliseconds / 1000),
    milliseconds,
  };
};

/** A text is valid only as "yyyy-MM-dd" naming a real day; read other texts with `parseDate` first. */
export const isValid = (value: unknown): boolean => {
  if (typeof value === 'string') return !Number.isNaN(fromFormat(value, 'yyyy-MM-dd').getTime());
  return (value instanceof Date || typeof value === 'number') && !Number.isNaN(new Date(value).getTime());
};

export const isInFuture = (value: DateValue): boolean => getTime(value) > Date.now();

/** Offered, not called yet. */
export const isValidAndInFuture = (value?: DateValue | null): boolean =>
  value !== null && value !== undefined && isValid(value) && isInFuture(value);

/** Earlier than this instant, so also this morning. Offered, not called yet. */
export const isBeforeToday = (value: DateValue): boolean => getTime(value) < Date.now();

/** Offered, not called yet. */
export const isBeforeDate = (a: DateValue, b: DateValue): boolean => getTime(a) < getTime(b);

export const isSameDay = (a: DateValue, b: DateValue): boolean => isSameLocalDay(parseDate(a), parseDate(b));

export const isBetweenDates = (value: DateValue, start: DateValue, end: DateValue): boolean =>
  isWithinInterval(parseDate(value), { start: parseDate(start), end: parseDate(end) });

/** Whether a moment lies in a window of its own day, such as from 9:00 to 17:00. Offered, not called yet. */
export const isWithinRange = (value: DateValue, [start, end]: readonly [DateValues, DateValues]): boolean => {
  const date = parseDate(value);
  return isBetweenDates(date, set(date, start), set(date, end));
};

export type SortOrder = 'asc' | 'desc';
type Dated<K extends string> = Readonly<Partial<Record<K, DateValue | null>>>;

export const sortByDate =
  <K extends string>(key: K, order: SortOrder = 'asc') =>
  (x: Dated<K>, y: Dated<K>): number =>
    order === 'asc' ? getTime(x[key]) - getTime(y[key]) : getTime(y[key]) - getTime(x[key]);

/**
 * The first key that tells two records apart decides. A date that can't be read ends the comparison as equal.
 * Offered, not called yet.
 */
export const multiSortByDates =
  <K extends string>(
    keys: readonly K[],
    order: SortOrder = 'asc',
    pattern = "yyyy-MM-dd'T'HH:mm:ss",
    language?: string | null,
  ) =>
  (x: Readonly<Record<K, string>>, y: Readonly<Record<K, string>>): number => {
    const [first, second] = order === 'asc' ? [x, y] : [y, x];
    for (const key of keys) {
      const difference =
        fromFormat(first[key], pattern, language).getTime() - fromFormat(second[key], pattern, language).getTime();
      if (difference !== 0) return difference;
    }
    return 0;
  };
