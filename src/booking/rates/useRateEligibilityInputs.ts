import { useMemberData } from '@/auth/member/useMemberData';
import { useAuthState } from '@/auth/useAuthState';
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { useAppSelector } from '@/store/hooks';
import * as booking from '@/store/slices/bookingSlice';

import type { StayDates } from '../dates/stayDates';
import type { RateEligibilityInputs } from './rateEligibility';

/** Everything that decides which rates a guest is offered for the given dates. */
export function useRateEligibilityInputs({ startDate, endDate }: StayDates): RateEligibilityInputs {
  return {
    appConfig: useAppConfig(),
    isAuthenticated: useAuthState().isAuthenticated,
    memberProfile: useMemberData().memberProfile,
    booking: {
      startDate,
      endDate,
      propertyDates: useAppSelector(booking.selectPropertyDates),
      adults: useAppSelector(booking.selectAdults),
      children: useAppSelector(booking.selectChildren),
      childrenAges: useAppSelector(booking.selectChildrenAges),
      roomCount: useAppSelector(booking.selectRoomCount),
      specialRate: useAppSelector(booking.selectSpecialRate),
      specialRateType: useAppSelector(booking.selectSpecialRateType),
      coupon: useAppSelector(booking.selectCoupon),
      bookWithPoints: useAppSelector(booking.selectBookWithPoints),
    },
  };
}
