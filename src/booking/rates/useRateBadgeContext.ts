import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { useAppSelector } from '@/store/hooks';
import {
  selectCoupon,
  selectEndDate,
  selectSpecialRate,
  selectSpecialRateType,
  selectStartDate,
} from '@/store/slices/bookingSlice';
import type { PropertyDates } from '@/store/types/search';

import { getEffectivePropertySpecialRate } from './effectiveStay';
import { buildRateBadgeContext, type RateBadgeMatchContext } from './rateBadges';

/**
 * What marks the rates of the special rate that was searched for. The page of one hotel gives the dates of its pricing
 * calendar: a special rate that was applied there counts instead.
 */
export function useRateBadgeContext(propertyDates: PropertyDates | null = null): RateBadgeMatchContext | undefined {
  const appConfig = useAppConfig();
  const { specialRateType, coupon } = getEffectivePropertySpecialRate({
    propertyDates,
    startDate: useAppSelector(selectStartDate),
    endDate: useAppSelector(selectEndDate),
    specialRate: useAppSelector(selectSpecialRate),
    specialRateType: useAppSelector(selectSpecialRateType),
    coupon: useAppSelector(selectCoupon),
  });
  return buildRateBadgeContext(specialRateType, coupon, appConfig);
}
