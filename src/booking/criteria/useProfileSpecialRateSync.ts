import { useEffect } from 'react';

import { useGetMemberPreferences } from '@/auth/member/useGetMemberPreferences';
import { SpecialRateType } from '@/content/constants';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectAccessToken } from '@/store/slices/authSlice';
import {
  applyProfilePricingCalendarSpecialRate,
  applyProfileSpecialRate,
  declineProfilePricingCalendarSpecialRate,
  declineProfileSpecialRate,
  resetPricingCalendarSpecialRate,
  resetSpecialRate,
  selectAutoAppliedCorpCode,
  selectAutoAppliedPricingCalendarCorpCode,
  selectPricingCalendarSpecialRateType,
  selectSpecialRateType,
} from '@/store/slices/bookingSlice';

import { getPreferredCorporateCode } from './preferredCorporateCode';

const modes = {
  search: {
    select: selectAutoAppliedCorpCode,
    selectType: selectSpecialRateType,
    apply: applyProfileSpecialRate,
    decline: declineProfileSpecialRate,
    reset: resetSpecialRate,
  },
  pricingCalendar: {
    select: selectAutoAppliedPricingCalendarCorpCode,
    selectType: selectPricingCalendarSpecialRateType,
    apply: applyProfilePricingCalendarSpecialRate,
    decline: declineProfilePricingCalendarSpecialRate,
    reset: resetPricingCalendarSpecialRate,
  },
} as const;

/**
 * Applies the corporate code of the member's profile, once: a rate that the member picks afterwards stays until the
 * profile changes. Nothing is known of the profile until it has loaded, so nothing changes before; a rate that the member
 * or a link has asked for meanwhile stays too.
 */
export function useProfileSpecialRateSync(mode: keyof typeof modes = 'search'): void {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const isSignedIn = useAppSelector(selectAccessToken) !== '';
  const { data: preferences } = useGetMemberPreferences(useAppSelector(selectLanguage));
  const appliedCode = useAppSelector(modes[mode].select);
  const profileCode = preferences ? getPreferredCorporateCode(preferences) : undefined;

  useEffect(() => {
    if (!isSignedIn || profileCode === undefined) return;
    const { selectType, apply, decline, reset } = modes[mode];
    const isFree = appliedCode !== null || selectType(store.getState()) === SpecialRateType.STANDARD;
    if (profileCode && profileCode !== appliedCode) dispatch((isFree ? apply : decline)(profileCode));
    if (!profileCode && appliedCode) dispatch(reset());
  }, [dispatch, store, mode, isSignedIn, profileCode, appliedCode]);
}
