import { useFocusEffect } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';

import { getMemberReservationsQuery } from '@/auth/member/memberReservationsQuery';
import { DateUtils } from '@/content/dates/DateUtils';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/authSlice';

import { useToday } from '../dates/useCalendarDay';

export const RESERVATIONS_FOCUS_REFRESH_MIN_AGE_MS = 60_000;

/** Whoever comes back to the stays after a minute may have changed one elsewhere. At midnight stays begin and end. */
export function useRefreshReservationsOnFocus(): void {
  const queryClient = useQueryClient();
  const memberNumber = useAppSelector(selectUser)?.membership_number;
  const today = useToday();
  useFocusEffect(
    useCallback(() => {
      if (!memberNumber) return;
      const { queryKey } = getMemberReservationsQuery(memberNumber);
      const state = queryClient.getQueryState(queryKey);
      if (state?.status !== 'success' || state.fetchStatus !== 'idle') return;
      const isOld =
        Date.now() - state.dataUpdatedAt >= RESERVATIONS_FOCUS_REFRESH_MIN_AGE_MS ||
        !DateUtils.isSameDay(state.dataUpdatedAt, today);
      if (isOld) void queryClient.invalidateQueries({ queryKey, exact: true });
    }, [queryClient, memberNumber, today]),
  );
}
