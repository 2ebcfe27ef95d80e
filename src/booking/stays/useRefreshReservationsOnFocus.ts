import { useFocusEffect } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';

import { getMemberReservationsQuery } from '@/auth/member/memberReservationsQuery';
import { DateUtils } from '@/content/dates/DateUtils';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/authSlice';

import { useToday } from '../dates/useCalendarDay';
import { mayStaysChange } from './answerLost';

export const RESERVATIONS_FOCUS_REFRESH_MIN_AGE_MS = 60_000;

/** How often a guest who waits for a stay to appear sees the list anew. */
export const WATCH_INTERVAL_MS = 15_000;

/**
 * Whoever comes back to the stays after a minute may have changed one elsewhere. At midnight stays begin and end. After a
 * lost answer the list is watched: the company may be late, and the guest was told to look here.
 */
export function useRefreshReservationsOnFocus(): void {
  const queryClient = useQueryClient();
  const memberNumber = useAppSelector(selectUser)?.membership_number;
  const today = useToday();
  useFocusEffect(
    useCallback(() => {
      if (!memberNumber) return undefined;
      const { queryKey } = getMemberReservationsQuery(memberNumber);
      const refresh = () => {
        const state = queryClient.getQueryState(queryKey);
        if (state?.data === undefined || state.fetchStatus !== 'idle') return; // the screen asks by itself
        const isOld =
          mayStaysChange() ||
          Date.now() - state.dataUpdatedAt >= RESERVATIONS_FOCUS_REFRESH_MIN_AGE_MS ||
          !DateUtils.isSameDay(state.dataUpdatedAt, today);
        if (isOld) void queryClient.invalidateQueries({ queryKey, exact: true });
      };
      refresh();
      const watch = setInterval(() => mayStaysChange() && refresh(), WATCH_INTERVAL_MS);
      return () => clearInterval(watch);
    }, [queryClient, memberNumber, today]),
  );
}
