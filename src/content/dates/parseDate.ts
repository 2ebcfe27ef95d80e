import { parse } from 'date-fns/parse';
import { parseISO } from 'date-fns/parseISO';

import { getLocaleByLanguage } from './nameLanguages';

/** A date, milliseconds since 1970, or a text that `parseDate` reads. Times without a zone are the device's own. */
export type DateValue = Date | number | string;

/** Texts of the booking and loyalty services, which are no ISO texts. Slashes mean month first in every language. */
const serviceFormats: readonly (readonly [RegExp, string])[] = [
  [/^\d{4}-\d{2}-\d{2} \d{2}:\d{2}:\d{2}\.\d{3}$/, 'yyyy-MM-dd HH:mm:ss.SSS'],
  [/^\d{4}-\d{2}-\d{2} \d{2}:\d{2}:\d{2}$/, 'yyyy-MM-dd HH:mm:ss'],
  [/^\d{1,2}\/\d{1,2}\/\d{4}$/, 'MM/dd/yyyy'],
];

export const fromISO = (text: string): Date => parseISO(text);

export const fromFormat = (text: string, pattern: string, language?: string | null): Date =>
  parse(text, pattern, new Date(), { locale: getLocaleByLanguage(language) });

/** Reads a text; anything else passes through. Never throws: what can't be read is an invalid date. */
export const parseDate = <T>(value: T): Date | Exclude<T, string> => {
  if (typeof value !== 'string') return value as Exclude<T, string>;
  const format = serviceFormats.find(([shape]) => shape.test(value));
  return format ? fromFormat(value, format[1]) : fromISO(value);
};

/** Milliseconds since 1970, or not-a-number where there is no date. */
export const getTime = (value: DateValue | null | undefined): number => {
  const date = parseDate(value);
  return date === null || date === undefined ? Number.NaN : new Date(date).getTime();
};
