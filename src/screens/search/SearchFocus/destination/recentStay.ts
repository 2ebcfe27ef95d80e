import type { RecentSearch } from '@/booking/criteria/recentSearch';
import { getDaysBetween } from '@/booking/dates/useDates';
import type { StayDates } from '@/booking/dates/stayDates';
import { getDateFormatForLocale, upperFirstDateString } from '@/content/dates/dateFormats';
import { DateUtils } from '@/content/dates/DateUtils';
import type { Translate } from '@/content/useLocale';
import { getDayAfter, getInitialDates, toDay } from '@/store/slices/bookingDates';

type Dates = Pick<Partial<RecentSearch>, 'CheckInDate' | 'CheckOutDate'>;

const readDay = (text = ''): string => toDay(DateUtils.normalizeDateFormat(text));

/** The dates of an earlier search. Without a check-out after it, a check-in stands for one night. */
export function readStay({ CheckInDate, CheckOutDate }: Dates): StayDates {
  const startDate = readDay(CheckInDate);
  const endDate = readDay(CheckOutDate);
  if (!startDate) return getInitialDates();
  return { startDate, endDate: endDate > startDate ? endDate : getDayAfter(startDate) };
}

/** The dates with which a search is taken up again: its own as long as their first can be booked, else tonight. */
export function getStayToSearch(search: Dates, firstDay: string): StayDates {
  const stay = readStay(search);
  return stay.startDate >= firstDay ? stay : getInitialDates();
}

/** "(Wed, May 6 - Fri, May 8 | 2 Nights)". */
export function describeStay(search: Dates, language: string, t: Translate): string {
  const { startDate, endDate } = readStay(search);
  const pattern = getDateFormatForLocale(language, 'weekdayMonthDay');
  const write = (day: string) => upperFirstDateString(DateUtils.formatDate(day, pattern, language), 'weekdayMonthDay');
  const nights = getDaysBetween(startDate, endDate);
  const label = t(nights === 1 ? 'book.search.nightLabel' : 'book.search.nightsLabel');
  return `(${write(startDate)} - ${write(endDate)} | ${nights} ${label})`;
}
