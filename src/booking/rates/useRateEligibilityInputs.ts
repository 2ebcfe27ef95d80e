/*
 * Gathers the app configuration, the sign-in state, the member profile and the search choices into
 * one object for judging rates. The dates come from the caller, so they may differ from those
 * searched for.
 */
import { useMemberData } from '@/auth/member/useMemberData';
import { useAuthState } from '@/auth/useAuthState';
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { useAppSelector } from '@/store/hooks';
import { selectPropertyDates } from '@/store/slices/bookingSlice';

import { useSearchChoices } from '../criteria/useSearchCriteria';
import type { StayDates } from '../dates/stayDates';
import type { RateEligibilityInputs } from './rateEligibility';

/** Everything that decides which rates a guest is offered for the given dates. */
export function useRateEligibilityInputs({ startDate, endDate }: StayDates): RateEligibilityInputs {
  // The hooks run inside this literal, so no early return or condition may come before them.
  return {
    appConfig: useAppConfig(),
    isAuthenticated: useAuthState().isAuthenticated,
    memberProfile: useMemberData().memberProfile,
    booking: {
      ...useSearchChoices(),
      startDate,
      endDate,
      propertyDates: useAppSelector(selectPropertyDates),
    },
  };
}
