import { DateUtils } from '@/content/dates/DateUtils';

interface HoursMinutes {
  hours: number;
  minutes: number;
}

/** Hotels write "1500", "15:00", "15:00:00" or "3:00 PM". Nothing for what is no time. */
export function parseHotelTimeToHoursMinutes(text = ''): HoursMinutes | undefined {
  const parts = /^(\d{1,2}(?=:)|\d{2}):?([0-5]\d)(?::[0-5]\d)?\s*(?:([ap])m)?$/i.exec(text.trim());
  if (!parts) return undefined;
  const [hour, minutes, half] = [Number(parts[1]), Number(parts[2]), parts[3]?.toLowerCase()];
  if (!half) return hour < 24 ? { hours: hour, minutes } : undefined;
  const isHour = hour >= 1 && hour <= 12;
  return isHour ? { hours: (hour % 12) + (half === 'p' ? 12 : 0), minutes } : undefined;
}

/** The day's beginning where no time is known; an invalid date for what is no day. */
export const combineStayDateWithHotelTime = (day: string, time?: string): Date =>
  DateUtils.set(day, { ...parseHotelTimeToHoursMinutes(time), seconds: 0, milliseconds: 0 });
