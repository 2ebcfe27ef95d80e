/*
 * Shows the opt-in for text messages once the member data has loaded and useSmsOptInEligibility
 * allows it. That hook also supplies the toggle handler, which the checkbox calls without a value.
 */
import { useMemberData } from '@/auth/member/useMemberData';
import { useAppSelector } from '@/store/hooks';
import { selectGuestInformation } from '@/store/slices/bookingSlice';

import { SmsOptInCheckbox } from './SmsOptInCheckbox';
import { useSmsOptInEligibility } from './useSmsOptInEligibility';

/** For the screen to leave out where a room is only held. */
export function SmsConsent({ isSignedIn }: { isSignedIn: boolean }) {
  const guestInformation = useAppSelector(selectGuestInformation);
  const { memberProfile, isLoading } = useMemberData();
  const { isEligible, handleSmsOptInToggle } = useSmsOptInEligibility({
    country: guestInformation?.country,
    isSmsOptInEnabled: memberProfile.isSmsOptInEnabled,
    guestInformation,
    isAuthenticated: isSignedIn,
  });
  if (isLoading || !isEligible) return null;
  // A choice not made yet shows as unticked.
  return <SmsOptInCheckbox onToggle={handleSmsOptInToggle} selected={guestInformation?.smsCommunications ?? false} />;
}
