import { getEnrollment } from '@/booking/confirming/enrollment';
import { useIsZRParticipant } from '@/content/appConfig/useIsZRParticipant';
import { BookingIds } from '@/screens/booking/shared/BookingIds';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectBookingScreenState, setEnrollInZandoroRewards } from '@/store/slices/bookingSlice';

import { ZandoroRewardsEnrollmentCheckbox } from './ZandoroRewardsEnrollmentCheckbox';

interface EnrollmentConsentProps {
  isSignedIn: boolean;
  isInstantHold: boolean;
}

/** Asks who isn't a member yet, by the same rule by which the order is sent. */
export function EnrollmentConsent({ isSignedIn, isInstantHold }: EnrollmentConsentProps) {
  const dispatch = useAppDispatch();
  const booking = useAppSelector(selectBookingScreenState);
  const { isShown, isChecked } = getEnrollment({
    isSignedIn,
    isInstantHold,
    country: booking.guestInformation?.country,
    choice: booking.enrollInZandoroRewards,
    isAutoEnrolling: booking.selectedRate?.autoEnrollmentIndicator,
    isParticipant: useIsZRParticipant(booking.selectedProperty?.brand),
  });
  if (!isShown) return null;
  return (
    <ZandoroRewardsEnrollmentCheckbox
      checked={isChecked}
      onToggle={(isWanted) => dispatch(setEnrollInZandoroRewards(isWanted))}
      testID={BookingIds.zandoroRewardsEnrollment}
    />
  );
}
