import { getEnrollment } from '@/booking/confirming/enrollment';
import { useIsZRParticipant } from '@/content/appConfig/useIsZRParticipant';
import { useAppSelector } from '@/store/hooks';
import { selectBookingScreenState } from '@/store/slices/bookingSlice';

/** Whether the guest is asked to join the programme, by the same rule by which the order is sent. */
export function useEnrollment(guest: { isSignedIn: boolean; isInstantHold?: boolean }) {
  const booking = useAppSelector(selectBookingScreenState);
  return getEnrollment({
    ...guest,
    country: booking.guestInformation?.country,
    choice: booking.enrollInZandoroRewards,
    isAutoEnrolling: booking.selectedRate?.autoEnrollmentIndicator,
    isParticipant: useIsZRParticipant(booking.selectedProperty?.brand),
  });
}
