import { useAppSelector } from '@/store/hooks';
import { selectEndDate, selectStartDate } from '@/store/slices/bookingSlice';

import { getMinSelectableDate } from './sameDayBooking';
import { resolveStayDates, type StayDates } from './stayDates';
import { useCalendarDay, useToday } from './useCalendarDay';
import { useSameDayBookingConfig } from './useSameDayBookingConfig';

/**
 * The dates of the search, for screens on which no room has been chosen yet. Days that have passed meanwhile are
 * replaced; `useStayDatesRenewal` does the same in the store.
 */
export function useStayDates(): StayDates {
  const config = useSameDayBookingConfig();
  const today = useToday();
  const firstDay = useCalendarDay(() => getMinSelectableDate(config));
  const startDate = useAppSelector(selectStartDate);
  const endDate = useAppSelector(selectEndDate);
  return resolveStayDates({ startDate, endDate }, { today, firstDay });
}
