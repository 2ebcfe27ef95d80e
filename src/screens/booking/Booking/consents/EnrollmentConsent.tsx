/*
 * Connects the enrollment checkbox to the store: useEnrollment decides whether it shows, is ticked
 * and is required, and a press stores the guest's choice.
 */
import { BookingIds } from '@/screens/booking/shared/BookingIds';
import { useAppDispatch } from '@/store/hooks';
import { setEnrollInZandoroRewards } from '@/store/slices/bookingSlice';

import { useEnrollment } from './useEnrollment';
import { ZandoroRewardsEnrollmentCheckbox } from './ZandoroRewardsEnrollmentCheckbox';

interface EnrollmentConsentProps {
  isSignedIn: boolean;
  isInstantHold: boolean;
}

/** Asks who isn't a member yet. */
export function EnrollmentConsent(guest: EnrollmentConsentProps) {
  const dispatch = useAppDispatch();
  // Both props go to the hook as they are; this component decides nothing from them itself.
  const { isShown, isChecked, isRequired } = useEnrollment(guest);
  if (!isShown) return null;
  return (
    <ZandoroRewardsEnrollmentCheckbox
      checked={isChecked}
      isRequired={isRequired}
      onToggle={(isWanted) => dispatch(setEnrollInZandoroRewards(isWanted))}
      testID={BookingIds.zandoroRewardsEnrollment}
    />
  );
}
