import { useEffect } from 'react';

import { useGetMemberPreferences } from '@/auth/member/useGetMemberPreferences';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectAccessToken } from '@/store/slices/authSlice';
import {
  applyProfilePricingCalendarSpecialRate,
  applyProfileSpecialRate,
  resetPricingCalendarSpecialRate,
  resetSpecialRate,
  selectAutoAppliedCorpCode,
  selectAutoAppliedPricingCalendarCorpCode,
} from '@/store/slices/bookingSlice';

import { getPreferredCorporateCode } from './preferredCorporateCode';

const modes = {
  search: { select: selectAutoAppliedCorpCode, apply: applyProfileSpecialRate, reset: resetSpecialRate },
  pricingCalendar: {
    select: selectAutoAppliedPricingCalendarCorpCode,
    apply: applyProfilePricingCalendarSpecialRate,
    reset: resetPricingCalendarSpecialRate,
  },
} as const;

/**
 * Applies the corporate code of the member's profile, once: a rate that the member picks afterwards stays until the
 * profile changes. Nothing is known of the profile until it has loaded, so nothing changes before.
 */
export function useProfileSpecialRateSync(mode: keyof typeof modes = 'search'): void {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(selectAccessToken) !== '';
  const { data: preferences } = useGetMemberPreferences(useAppSelector(selectLanguage));
  const appliedCode = useAppSelector(modes[mode].select);
  const profileCode = preferences ? getPreferredCorporateCode(preferences) : undefined;

  useEffect(() => {
    if (!isSignedIn || profileCode === undefined) return;
    if (profileCode && profileCode !== appliedCode) dispatch(modes[mode].apply(profileCode));
    if (!profileCode && appliedCode) dispatch(modes[mode].reset());
  }, [dispatch, mode, isSignedIn, profileCode, appliedCode]);
}
