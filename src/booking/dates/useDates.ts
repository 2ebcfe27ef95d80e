import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';

import { isDayFirstLocale } from '@/content/dates/dateFormats';
import { DateUtils } from '@/content/dates/DateUtils';
import type { DateValue } from '@/content/dates/parseDate';
import { getDayAfter } from '@/store/slices/bookingDates';

import { useToday } from './useCalendarDay';

/** "Wed, Dec 17", or "Mi, 17 Dez" where the day comes first. */
export function formatStayDay(date: DateValue, locale: string): string {
  const text = DateUtils.formatDate(date, isDayFirstLocale(locale) ? 'eee, d LLL' : 'eee, LLL d', locale);
  return text.replace(/^[a-z]/, (letter) => letter.toUpperCase());
}

/** The nights between two days, whichever comes first. */
export const getDaysBetween = (first: DateValue, second: DateValue): number =>
  Math.abs(differenceInCalendarDays(DateUtils.parseDate(first), DateUtils.parseDate(second)));

/** How the search form writes and counts days. */
export function useDates(locale = 'en-US') {
  const today = useToday();
  const tomorrow = getDayAfter(today);
  return {
    today,
    tomorrow,
    formattedToday: formatStayDay(today, locale),
    formattedTomorrow: formatStayDay(tomorrow, locale),
    getFormattedDate: (date: DateValue) => formatStayDay(date, locale),
    getDaysBetween,
  };
}
