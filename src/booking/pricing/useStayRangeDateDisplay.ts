/*
 * Writes both ends of a stay as day and month for the app's language. One locale format serves
 * both dates, which are translated in a single call, and each text then goes through
 * upperFirstDateString with the same 'dayMonth' kind.
 */
import { getDateFormatForLocale, upperFirstDateString } from '@/content/dates/dateFormats';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import type { StayDates } from '../dates/stayDates';
import { useTranslatedDates } from '../dates/useTranslatedDates';

/** "Jul 9" and "Jul 11"; empty for a date that can't be read. */
export function useStayRangeDateDisplay({ startDate, endDate }: StayDates) {
  const format = getDateFormatForLocale(useAppSelector(selectLanguage), 'dayMonth');
  const { start, end } = useTranslatedDates({ start: { value: startDate, format }, end: { value: endDate, format } });
  return {
    checkInDateFormatted: upperFirstDateString(start, 'dayMonth'),
    checkOutDateFormatted: upperFirstDateString(end, 'dayMonth'),
  };
}
