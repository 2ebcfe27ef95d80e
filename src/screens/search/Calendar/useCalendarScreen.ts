/*
 * Keeps the marked days in local state and derives check-in, check-out and nights from them at
 * each render, so these can't drift apart. Leaving without Apply simply drops the copy.
 */
import { useState } from 'react';

import { useSameDayBookingConfig } from '@/booking/dates/useSameDayBookingConfig';
import { useGoBack } from '@/components/GlobalHeader/useGoBack';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectEndDate, selectStartDate, setEndDate, setStartDate } from '@/store/slices/bookingSlice';

import {
  generateRangeForDate,
  getInitialMarkedDates,
  readSelection,
} from '@/screens/search/shared/calendar/markedDates';

/** A working copy of the search's dates, written back by Apply only. */
export function useCalendarScreen() {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const config = useSameDayBookingConfig();
  const store = useAppStore();
  // Runs for the first render only: later changes to the stored dates don't overwrite the guest's
  // choice.
  const [markedDates, setMarkedDates] = useState(() => {
    const state = store.getState();
    return getInitialMarkedDates({ startDate: selectStartDate(state), endDate: selectEndDate(state) }, config);
  });
  const { checkIn, checkOut, nights } = readSelection(markedDates);

  const apply = () => {
    // With only a check-in chosen nothing is written and the screen stays open.
    if (nights === 0) return;
    dispatch(setStartDate(checkIn));
    dispatch(setEndDate(checkOut));
    goBack();
  };
  // Builds on the latest marks, even when two presses come before a render.
  const pressDay = (day: string) => setMarkedDates((marked) => generateRangeForDate(marked, day));

  return { markedDates, checkIn, checkOut, nights, apply, pressDay, language: useAppSelector(selectLanguage) };
}
