import { isValid } from './compareDates';
import { type DateFormatKind, getDateFormatForLocale } from './dateFormats';
import { parseDate } from './parseDate';
import { formatDate } from './writeDates';

/** The day that the text names. A time and a zone behind it would make it another day elsewhere. */
const parseDay = (text: string | null | undefined) => parseDate((text ?? '').slice(0, 'yyyy-MM-dd'.length));

/** A day of a service's answer as "yyyy-MM-dd"; an empty text for what is no date. */
export function readDay(text: string | null | undefined): string {
  const date = parseDay(text);
  return isValid(date) ? formatDate(date) : '';
}

/** A day of a service's answer as the language writes it; an empty text for what is no date. */
export function writeDay(text: string | null | undefined, kind: DateFormatKind, language: string): string {
  const date = parseDay(text);
  return isValid(date) ? formatDate(date, getDateFormatForLocale(language, kind), language) : '';
}
