import type { MemberProfile } from '@/auth/member/memberProfile';
import { useAuthState } from '@/auth/useAuthState';
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { getLocaleRoot } from '@/content/localeCodes';
import { getIn } from '@/content/records';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectGuestInformation } from '@/store/slices/bookingSlice';

import { isBarclaysFlagEnabled } from './isBarclaysFlagEnabled';

const FLAG = 'booking:barclays-credit-card-banner';

/**
 * Whether the booking offers the partner's credit card, which is for people who live in the United States. Of a guest the
 * app's language alone is known. Nobody else is shown the card, or asked about.
 */
export function useIsCardOffered(memberProfile?: MemberProfile): boolean {
  const { isAuthenticated } = useAuthState();
  const { ABTest } = useAppConfig();
  const language = useAppSelector(selectLanguage);
  const guestCountry = useAppSelector(selectGuestInformation)?.country;
  if (!isBarclaysFlagEnabled(getIn(ABTest, FLAG))) return false;
  if (!isAuthenticated) return getLocaleRoot(language) === 'en';
  return (guestCountry || memberProfile?.firstAddress?.countryCode) === 'US';
}
