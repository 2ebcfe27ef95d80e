import { useAppSelector } from '@/store/hooks';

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
  // As they are stored: what a selector has once read as today stays the same until the store changes.
  const startDate = useAppSelector(({ booking }) => booking.startDate);
  const endDate = useAppSelector(({ booking }) => booking.endDate);
  return resolveStayDates({ startDate, endDate }, { today, firstDay });
}
