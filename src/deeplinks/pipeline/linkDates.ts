/*
 * Turns a link's two date texts into a stay that starts today or later and ends at least a day
 * after it starts. An unreadable or past date gives way to the nearest one that fits.
 */
import { DateUtils } from '@/content/dates/DateUtils';
import { getDayAfter, getToday, getTomorrow } from '@/store/slices/bookingDates';

const LINK_FORMAT = 'MM/dd/yyyy';

/** As "yyyy-MM-dd", so that texts compare as their days do. */
function readDay(text = ''): string | undefined {
  const dates = ['yyyy-MM-dd', LINK_FORMAT].map((format) => DateUtils.fromFormat(text.trim(), format));
  const date = dates.find(DateUtils.isValid);
  return date && DateUtils.formatDate(date);
}

const writeDay = (day: string): string => DateUtils.formatDate(day, LINK_FORMAT);

export function parseCheckInDate(text?: string): string {
  const [day, today] = [readDay(text), getToday()];
  return writeDay(day && day >= today ? day : today);
}

export function parseCheckOutDate(text?: string, checkInDate?: string): string {
  const [day, checkIn] = [readDay(text), readDay(checkInDate)];
  const checkOut = day && day > getToday() ? day : getTomorrow();
  // With check-in 2030-03-10, a check-out of 2030-03-08 becomes 03/11/2030.
  return writeDay(checkIn && checkOut <= checkIn ? getDayAfter(checkIn) : checkOut);
}

/** Both dates of the stay as soon as a link tells one of them. */
export function parseStayDates(checkIn?: string, checkOut?: string): { checkInDate?: string; checkOutDate?: string } {
  // Without this, a link with no readable date would get today and tomorrow from the parsers
  // below.
  if (!readDay(checkIn) && !readDay(checkOut)) return {};
  const checkInDate = parseCheckInDate(checkIn);
  return { checkInDate, checkOutDate: parseCheckOutDate(checkOut, checkInDate) };
}
