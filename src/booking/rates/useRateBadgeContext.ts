import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { useAppSelector } from '@/store/hooks';
import {
  selectCoupon,
  selectEndDate,
  selectPropertyDates,
  selectSpecialRate,
  selectSpecialRateType,
  selectStartDate,
} from '@/store/slices/bookingSlice';

import { getEffectivePropertySpecialRate } from './effectiveStay';
import { buildRateBadgeContext, type RateBadgeMatchContext } from './rateBadges';

/** What marks the rates of the special rate that counts for the current search or hotel. */
export function useRateBadgeContext(): RateBadgeMatchContext | undefined {
  const appConfig = useAppConfig();
  const coupon = useAppSelector(selectCoupon);
  const { specialRateType } = getEffectivePropertySpecialRate({
    propertyDates: useAppSelector(selectPropertyDates),
    startDate: useAppSelector(selectStartDate),
    endDate: useAppSelector(selectEndDate),
    specialRate: useAppSelector(selectSpecialRate),
    specialRateType: useAppSelector(selectSpecialRateType),
  });
  return buildRateBadgeContext(specialRateType, coupon, appConfig);
}
