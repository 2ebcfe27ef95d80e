/*
 * Keeps the choice of a special rate as a draft until Apply. The stored type and code are where
 * useRateChoice starts from; handleApply then writes label, type and code in a single dispatch and
 * goes back.
 */
import { useGetMemberPreferences } from '@/auth/member/useGetMemberPreferences';
import { getPreferredCorporateCode } from '@/booking/criteria/preferredCorporateCode';
import { isCodeType, isValidCorporateCode } from '@/booking/rates/specialRates';
import { useGoBack } from '@/components/GlobalHeader/useGoBack';
import { SpecialRateType } from '@/content/constants';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { chooseSpecialRate, selectCoupon, selectSpecialRateType } from '@/store/slices/bookingSlice';

import { useRateChoice } from '@/screens/search/shared/rateChoice/useRateChoice';

/** The special rate of the hotel search. */
export function useSpecialRatesScreen() {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const storedType = useAppSelector(selectSpecialRateType);
  const storedCode = useAppSelector(selectCoupon);
  const { data: preferences } = useGetMemberPreferences(useAppSelector(selectLanguage));

  const suggestCode = (rateType: string) => {
    // A stored code belongs to its own type: with a corporate code stored, a group code starts
    // empty. Only the corporate type falls back on the member's preferred code.
    if (isCodeType(rateType) && rateType === storedType && storedCode) return storedCode;
    return rateType === SpecialRateType.CORPORATE_CODE ? getPreferredCorporateCode(preferences) : '';
  };
  const { forgetChoice: _, ...choice } = useRateChoice(storedType, suggestCode);
  const { selectedRate, couponState } = choice;
  const needsCode = isCodeType(selectedRate?.rateType);
  // A corporate code must pass its own check; for other types anything but blanks will do.
  const isCodeAccepted =
    selectedRate?.rateType === SpecialRateType.CORPORATE_CODE
      ? isValidCorporateCode(couponState)
      : couponState.trim() !== '';

  // Types without a code write an empty coupon, or the code of an earlier choice would stay with
  // the new rate.
  const handleApply = () => {
    if (!selectedRate) return;
    dispatch(
      chooseSpecialRate({
        target: 'search',
        specialRate: selectedRate.label,
        specialRateType: selectedRate.rateType as SpecialRateType,
        coupon: needsCode ? couponState.trim() : '',
      }),
    );
    goBack();
  };

  // A rate that needs no code can be applied at once, whatever couponState holds.
  return { ...choice, btnDisabled: !selectedRate || (needsCode && !isCodeAccepted), handleApply };
}
