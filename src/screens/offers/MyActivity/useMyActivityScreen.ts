/*
 * Gathers what the activity screen shows: the filtered list, the points total and the handlers for
 * the filters. The chosen type and date live here as state and are applied by listActivity, as the
 * request itself carries nothing but the member identifier. List and balance come from separate
 * sources, so either can load or fail without the other.
 */
import { useEffect, useState } from 'react';

import { useAnalytics } from '@/analytics/useAnalytics';
import { reloadPointsBalance } from '@/auth/member/reloadPointsBalance';
import { useMemberData } from '@/auth/member/useMemberData';
import { useToday } from '@/booking/dates/useCalendarDay';
import { useLocale } from '@/content/useLocale';
import type { ActivityTransaction } from '@/services/member/types';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/authSlice';

import { ActivityDateFilter, ActivityTypeFilter } from './activityFilters';
import { listActivity } from './listActivity';
import { createMyActivityDropdownOpenDataEvent, createMyActivityDropdownSelectDataEvent } from './myActivityEvents';
import { useGetMemberActivity } from './useGetMemberActivity';

/**
 * One shared array, so a missing answer hands listActivity the same reference on every render.
 */
const noActivity: ActivityTransaction[] = [];

export function useMyActivityScreen() {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const [activityType, setActivityType] = useState<ActivityTypeFilter>(ActivityTypeFilter.ALL);
  const [activityDate, setActivityDate] = useState<ActivityDateFilter>(ActivityDateFilter.DAYS_90);
  const memberIdentifier = useAppSelector(selectUser)?.membership_number ?? '';
  const { data, isLoading, hasFailed, retry } = useGetMemberActivity({ memberIdentifier });
  const { memberProfile, isError, isPending } = useMemberData();
  const today = useToday();

  // The activity is always new. An older balance would lack what has come since.
  useEffect(() => {
    // Nothing waits for this, so the list may appear before the new balance does. It runs again
    // when the membership number changes.
    if (memberIdentifier) void reloadPointsBalance();
  }, [memberIdentifier]);

  // isEmpty is taken from this filtered result, so it can also be true while loading or after a
  // failure. Look at isLoading and hasFailed first.
  const listItems = listActivity(data?.data ?? noActivity, { type: activityType, date: activityDate, today }, t);
  return {
    listItems,
    isLoading,
    isEmpty: listItems.length === 0,
    hasFailed,
    retry,
    filters: {
      // No balance is 0 points, but one that couldn't be asked for isn't.
      totalPoints: memberProfile.pointsInfo?.available ?? (isError || isPending ? undefined : 0),
      activityType,
      activityDate,
      onActivityTypeChange: setActivityType,
      onActivityDateChange: setActivityDate,
      onDropdownOpen: (headerText: string) => dispatchEvent(createMyActivityDropdownOpenDataEvent({ headerText })),
      onDropdownSelect: (headerText: string, selectedValue: string) =>
        dispatchEvent(createMyActivityDropdownSelectDataEvent({ headerText, selectedValue })),
    },
  };
}
