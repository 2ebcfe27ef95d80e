/*
 * Shows a toast once the prices for a special rate have come or failed. The rate last spoken of is
 * kept in a ref, so telling causes no render, and each new combination of type and coupon is told
 * when its loading ends.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { getSuccessToastMessage } from '@/booking/rates/specialRateCodes';
import { useToast } from '@/components/toast/useToast';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectCoupon, selectPricingCalendarSpecialRateType } from '@/store/slices/bookingSlice';
import { ToastScope } from '@/store/slices/toastSlice';

import { getSpecialRateErrorToast } from './specialRateErrors';

/** Says once for each special rate whether its prices came. That the first ones came goes without saying. */
export function useRateOutcome(isLoading: boolean, error: unknown) {
  const { t } = useLocale();
  const { showErrorToast, showSuccessToast } = useToast();
  const type = useAppSelector(selectPricingCalendarSpecialRateType);
  const coupon = useAppSelector(selectCoupon) ?? '';
  const lastTold = useRef('');

  const chosen = `${type} ${coupon}`;

  const tell = useEffectEvent((rate: string) => {
    const isFirst = lastTold.current === '';
    // A retry with the same rate stays silent, whatever its outcome. isFirst is read above because
    // the next line overwrites the ref.
    if (lastTold.current === rate) return;
    lastTold.current = rate;
    const problem = error ? getSpecialRateErrorToast(error, type, coupon) : undefined;
    if (problem) showErrorToast(t(problem.key, problem.values), ToastScope.SCREEN);
    else if (!error && !isFirst) showSuccessToast(t(getSuccessToastMessage(type)), ToastScope.SCREEN);
  });
  // Only loading and the rate set this off; tell reads the newest error and texts without being
  // run by them.
  useEffect(() => {
    if (!isLoading) tell(chosen);
  }, [isLoading, chosen]);
}
