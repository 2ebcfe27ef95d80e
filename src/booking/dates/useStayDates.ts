import { useEffect } from 'react';

import { useSafeIsFocused } from '@/app/navigation/useSafeIsFocused';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectEndDate, selectStartDate, setEndDate, setStartDate } from '@/store/slices/bookingSlice';

import { getMinSelectableDate } from './sameDayBooking';
import { resolveStayDates, type StayDates } from './stayDates';
import { useCalendarDay, useToday } from './useCalendarDay';
import { useSameDayBookingConfig } from './useSameDayBookingConfig';

/**
 * The dates of the search, for screens on which no room has been chosen yet. Days that have passed meanwhile are
 * replaced, also in the store, so that what is shown is what is searched for and booked. Only the screen in front does
 * that: a booking on top of it keeps the dates that it was begun with.
 */
export function useStayDates(): StayDates {
  const dispatch = useAppDispatch();
  const isFocused = useSafeIsFocused();
  const config = useSameDayBookingConfig();
  const today = useToday();
  const firstDay = useCalendarDay(() => getMinSelectableDate(config));
  const storedStart = useAppSelector(selectStartDate);
  const storedEnd = useAppSelector(selectEndDate);
  const { startDate, endDate } = resolveStayDates({ startDate: storedStart, endDate: storedEnd }, { today, firstDay });

  useEffect(() => {
    if (isFocused && startDate !== storedStart) dispatch(setStartDate(startDate));
    if (isFocused && endDate !== storedEnd) dispatch(setEndDate(endDate));
  }, [dispatch, isFocused, startDate, endDate, storedStart, storedEnd]);

  return { startDate, endDate };
}
