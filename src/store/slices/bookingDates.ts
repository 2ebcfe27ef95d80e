import { addDays } from 'date-fns/addDays';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

import { noticeTimeZone } from '@/platform/timeZone/noticeTimeZone';

/** As "yyyy-MM-dd". Without dates of its own the search asks for today with every change of the store. */
function writeDay(date: Date): string {
  const [month, day] = [date.getMonth() + 1, date.getDate()].map((number) => String(number).padStart(2, '0'));
  return `${date.getFullYear()}-${month}-${day}`;
}

/** The text when it is a real day written "yyyy-MM-dd", else "": no day chosen. */
export function toDay(text: string | null | undefined): string {
  return text && /^\d{4}-\d{2}-\d{2}$/.test(text) && isValid(parseISO(text)) ? text : '';
}

/** The day that the device's calendar shows now. Always ask anew: the app may run for days. */
export function getToday(): string {
  noticeTimeZone();
  return writeDay(new Date());
}

export const getDayAfter = (day: string): string => writeDay(addDays(parseISO(day), 1));

export const getTomorrow = (): string => getDayAfter(getToday());

export const getInitialDates = () => ({ startDate: getToday(), endDate: getTomorrow() });
