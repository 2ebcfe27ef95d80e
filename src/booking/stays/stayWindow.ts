import { DateUtils } from '@/content/dates/DateUtils';
import type { DateValue } from '@/content/dates/parseDate';
import { readDay } from '@/content/dates/writeDay';
import type { Reservation, RetrieveReservationResponse } from '@/services/reservations/types';

/** A stay counts as begun this many days before its check-in day. */
const DAYS_AHEAD = 3;

const dayStart = { hours: 0, minutes: 0, seconds: 0, milliseconds: 0 };
const dayEnd = { hours: 23, minutes: 59, seconds: 59, milliseconds: 999 };

/** By whole days of the phone's calendar, both ends included. False for dates that can't be read. */
export function isInStayWindow(checkIn: DateValue, checkOut: DateValue, now: DateValue = DateUtils.now): boolean {
  const today = DateUtils.set(now, dayStart);
  const limit = DateUtils.add(today, { days: DAYS_AHEAD });
  return DateUtils.set(checkIn, dayStart) <= limit && DateUtils.set(checkOut, dayStart) >= today;
}

export function isInStay({ rooms }: Reservation, now?: DateValue): boolean {
  const { checkInDate, checkOutDate } = rooms;
  return Boolean(checkInDate && checkOutDate) && isInStayWindow(checkInDate, checkOutDate, now);
}

/** Whether a stay that was looked up is one to open for guests in the house. */
export function isRetrieveResponseInStay({ retrieve }: RetrieveReservationResponse, now?: DateValue): boolean {
  const { CheckInDate, CheckOutDate } = retrieve?.rooms?.[0] ?? {};
  const [checkIn, checkOut] = [readDay(CheckInDate), readDay(CheckOutDate)];
  return !retrieve?.cancellation && Boolean(checkIn && checkOut && isInStayWindow(checkIn, checkOut, now));
}

/** A time that can't be read leaves the day without one. */
function combineDateWithTime(day: Date, time: string | undefined): Date | undefined {
  const [, hours, minutes] =
    /^([01]?\d|2[0-3]):([0-5]\d):[0-5]\d$/.exec(DateUtils.normalizeTimeFormat(time ?? '')) ?? [];
  if (!hours || !minutes) return undefined;
  return DateUtils.set(day, { hours: Number(hours), minutes: Number(minutes), seconds: 0, milliseconds: 0 });
}

/** Between check-in and check-out, at the hotel's times where they are known, else the whole of both days. */
export function isWithinStayDates(
  { rooms }: Reservation,
  now: Date = DateUtils.now,
  checkInTime?: string,
  checkOutTime?: string,
): boolean {
  const [checkIn, checkOut] = [DateUtils.parseDate(rooms.checkInDate), DateUtils.parseDate(rooms.checkOutDate)];
  const start = combineDateWithTime(checkIn, checkInTime) ?? DateUtils.set(checkIn, dayStart);
  const end = combineDateWithTime(checkOut, checkOutTime) ?? DateUtils.set(checkOut, dayEnd);
  return start <= now && now <= end;
}
