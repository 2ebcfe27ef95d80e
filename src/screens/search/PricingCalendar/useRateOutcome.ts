import { useEffect, useEffectEvent, useRef } from 'react';

import { getSuccessToastMessage } from '@/booking/rates/specialRateCodes';
import { useToast } from '@/components/toast/useToast';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectCoupon, selectPricingCalendarSpecialRateType } from '@/store/slices/bookingSlice';
import { ToastScope } from '@/store/slices/toastSlice';

import { getSpecialRateErrorToast } from './specialRateErrors';

interface Outcome {
  isLoading: boolean;
  error: unknown;
  isRateMissing: boolean;
}

/**
 * Says once for each special rate whether its prices came. Of the first one the calendar itself tells: its prices go
 * without saying, and a notice names a rate that the hotel doesn't have.
 */
export function useRateOutcome({ isLoading, error, isRateMissing }: Outcome) {
  const { t } = useLocale();
  const { showErrorToast, showSuccessToast } = useToast();
  const type = useAppSelector(selectPricingCalendarSpecialRateType);
  const coupon = useAppSelector(selectCoupon) ?? '';
  const lastTold = useRef('');

  const chosen = `${type} ${coupon}`;

  const tell = useEffectEvent((rate: string) => {
    const isFirst = lastTold.current === '';
    if (lastTold.current === rate) return;
    lastTold.current = rate;
    if (isFirst && isRateMissing) return;
    const problem = error ? getSpecialRateErrorToast(error, type, coupon) : undefined;
    if (problem) showErrorToast(t(problem.key, problem.values), ToastScope.SCREEN);
    else if (!error && !isFirst) showSuccessToast(t(getSuccessToastMessage(type)), ToastScope.SCREEN);
  });
  useEffect(() => {
    if (!isLoading) tell(chosen);
  }, [isLoading, chosen]);
}
