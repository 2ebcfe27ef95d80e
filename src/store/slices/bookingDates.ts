import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

const DAY = 'yyyy-MM-dd';

/** The text when it is a real day written "yyyy-MM-dd", else "": no day chosen. */
export function toDay(text: string | null | undefined): string {
  return text && /^\d{4}-\d{2}-\d{2}$/.test(text) && isValid(parseISO(text)) ? text : '';
}

/** The day that the device's calendar shows now. Always ask anew: the app may run for days. */
export const getToday = (): string => format(new Date(), DAY);

export const getDayAfter = (day: string): string => format(addDays(parseISO(day), 1), DAY);

export const getTomorrow = (): string => getDayAfter(getToday());

export const getInitialDates = () => ({ startDate: getToday(), endDate: getTomorrow() });
