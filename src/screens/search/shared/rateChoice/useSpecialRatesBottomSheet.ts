/*
 * Joins the working copy from `useRateChoice` with the store: it begins with the stored rate and
 * code, and `handleApply` alone writes a choice back. Applying and closing both end in `onClose`,
 * which may thus run twice for one closing and has to bear it.
 */
import { useState } from 'react';

import { isValidCorporateCode } from '@/booking/rates/specialRates';
import { useToast } from '@/components/toast/useToast';
import { SpecialRateType } from '@/content/constants';
import { useLocale } from '@/content/useLocale';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { chooseSpecialRate, selectCoupon, selectPricingCalendarSpecialRateType } from '@/store/slices/bookingSlice';
import { ToastScope } from '@/store/slices/toastSlice';

import { useRateChoice } from './useRateChoice';

/** The special rate of the pricing calendar. The sheet outlives its closings: `mustReset` is true while it is open. */
export function useSpecialRatesBottomSheet(onClose: () => void, mustReset: boolean) {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const { toast, showErrorToast, resetToast } = useToast();
  const storedType = useAppSelector(selectPricingCalendarSpecialRateType);
  const storedCode = useAppSelector(selectCoupon) ?? '';

  // The search's code stays in the field whatever the type, so that applying the same rate again keeps it.
  const suggestCode = (rateType: string) => (rateType === storedType ? storedCode : '');
  const { forgetChoice, ...choice } = useRateChoice(storedType, suggestCode);
  const { selectedRate, couponState } = choice;

  // The reset happens during render and not in an effect, so React starts again with the stored
  // rate before the old choice is shown. `setWasReset` makes the condition false again; without it
  // the renders would never end. On closing, the choice is kept until the next opening.
  const [wasReset, setWasReset] = useState(mustReset);
  if (mustReset !== wasReset) {
    setWasReset(mustReset);
    if (mustReset) forgetChoice();
  }

  const handleApply = () => {
    if (!selectedRate) return;
    // A group code of blanks, such as `'  '`, trims to nothing: the toast appears and the sheet
    // stays open. An invalid corporate code is held back earlier, by `btnDisabled`.
    if (selectedRate.rateType === SpecialRateType.GROUP_CODE && !couponState.trim()) {
      showErrorToast(t('components.toast.specialRates.invalidGroupCode'), ToastScope.BOTTOM_SHEET);
      return;
    }
    // Choosing another type starts with an empty code, so applying it without typing overwrites
    // the old coupon with `''`.
    dispatch(
      chooseSpecialRate({
        target: 'pricingCalendar',
        specialRate: selectedRate.label,
        specialRateType: selectedRate.rateType as SpecialRateType,
        coupon: couponState.trim(),
      }),
    );
    onClose();
  };

  const handleBottomSheetClose = () => {
    // Clears only the sheet's own toast; one of another scope stays.
    if (toast?.scope === ToastScope.BOTTOM_SHEET) resetToast();
    onClose();
  };

  const isCorporate = selectedRate?.rateType === SpecialRateType.CORPORATE_CODE;
  // An empty group code leaves the button enabled, so that a press can bring up the toast of
  // `handleApply`.
  const btnDisabled = !selectedRate || (isCorporate && !isValidCorporateCode(couponState));
  return { ...choice, btnDisabled, handleApply, handleBottomSheetClose };
}
