import { useAppSelector } from '@/store/hooks';
import { selectEndDate, selectStartDate } from '@/store/slices/bookingSlice';

import { resolveStayDates, type StayDates } from './stayDates';
import { useToday } from './useCalendarDay';
import { useFirstDay } from './useSameDayBookingConfig';

/**
 * The dates of the search, for screens on which no room has been chosen yet. Days that have passed meanwhile are
 * replaced; `useStayDatesRenewal` does the same in the store.
 */
export function useStayDates(): StayDates {
  const today = useToday();
  const firstDay = useFirstDay();
  const startDate = useAppSelector(selectStartDate);
  const endDate = useAppSelector(selectEndDate);
  return resolveStayDates({ startDate, endDate }, { today, firstDay });
}
