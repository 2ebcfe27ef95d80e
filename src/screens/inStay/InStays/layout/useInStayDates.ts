import { useToday } from '@/booking/dates/useCalendarDay';
import { useHotelRecord } from '@/booking/property/useHotelRecord';
import { getDateFormatForLocale, isDayFirstLocale } from '@/content/dates/dateFormats';
import { DateUtils } from '@/content/dates/DateUtils';
import type { DateValue } from '@/content/dates/parseDate';
import { useLocale } from '@/content/useLocale';
import type { Reservation } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { useCanaryHotelTimes } from '../../shared/canary/useCanaryHotelTimes';

/** "15:00:00", "1500", "15:00" or "3:00 PM". */
const readTime = (text = ''): Date | undefined =>
  [DateUtils.fromFormat(DateUtils.normalizeTimeFormat(text), 'HH:mm:ss'), DateUtils.fromFormat(text, 'h:mm a')].find(
    DateUtils.isValid,
  );

const writeTime = (time: Date, language: string): string =>
  DateUtils.formatDate(time, isDayFirstLocale(language) ? 'HH:mm' : 'h:mm a', language);

/** "Jun 3", or "Jun 3, 3:00 PM" where the hour is known. */
export function writeMoment(day: DateValue, time: string | undefined, language: string, dayName?: string): string {
  if (!DateUtils.isValid(day)) return '';
  const hour = readTime(time);
  const date = dayName ?? DateUtils.formatDate(day, getDateFormatForLocale(language, 'dayMonth'), language);
  return hour ? `${date}, ${writeTime(hour, language)}` : date;
}

/** The hours of the hotel. A time that the vendor corrects a moment later would mislead whoever has read it. */
function useHotelHours(propertyCode: string) {
  const policies = useHotelRecord(propertyCode).hotel?.hotelPolicies;
  const vendor = useCanaryHotelTimes(propertyCode);
  if (!vendor.isSettled) return {};
  return {
    checkInTime: vendor.checkInTime || policies?.checkInTime,
    checkOutTime: vendor.checkOutTime || policies?.checkOutTime,
  };
}

/** When the stay begins and ends, written for the guest. */
export function useInStayDates({ rooms }: Reservation) {
  const { t } = useLocale();
  const language = useAppSelector(selectLanguage);
  const { checkInTime, checkOutTime } = useHotelHours(rooms.propertyCode);
  const { checkInDate, checkOutDate } = rooms;
  const todayName = checkOutDate === useToday() ? t('stays.inStays.checkoutCard.today') : undefined;
  return {
    checkInFormatted: writeMoment(checkInDate, checkInTime, language),
    checkOutFormatted: writeMoment(checkOutDate, checkOutTime, language),
    /** The day from which guests can check in by phone. */
    checkInDayLabel: writeMoment(DateUtils.add(checkInDate, { days: -1 }), undefined, language),
    checkoutDayLabel: writeMoment(checkOutDate, checkOutTime, language, todayName),
  };
}
