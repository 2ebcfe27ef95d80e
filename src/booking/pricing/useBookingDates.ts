import { useAppSelector } from '@/store/hooks';
import { selectEndDate, selectStartDate } from '@/store/slices/bookingSlice';

import { useStayRangeDateDisplay } from './useStayRangeDateDisplay';

/**
 * The dates that are being booked, which the store keeps valid. What guests read are these very dates, also when the app
 * was left open over night: a booking never shows another day than it asks for.
 */
export function useBookingDates() {
  const startDate = useAppSelector(selectStartDate);
  const endDate = useAppSelector(selectEndDate);
  return { startDate, endDate, ...useStayRangeDateDisplay({ startDate, endDate }) };
}
