/*
 * Sends the analytics events of the booking screen: one for the press of the button, and two for a
 * confirmed booking. The confirmation combines the booking and its response with what the hooks
 * know of the user, the membership and the subscription price. Between its two events the
 * navigation tracking moves from the booking screen to the confirmation.
 */
import { createBookingButtonClickEvent } from '@/analytics/events/bookingEvents';
import {
  createBookingConfirmationEvent,
  createBookingConfirmationEventParams,
} from '@/analytics/events/bookingConfirmationEvents';
import { createPageViewData } from '@/analytics/events/navigationEvents';
import { updateNavigationTracking } from '@/analytics/navigationTracking';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useMemberData } from '@/auth/member/useMemberData';
import { useAuthState } from '@/auth/useAuthState';
import type { ConfirmedBooking } from '@/booking/confirming/useConfirmReservation';
import { isCorviaRate } from '@/booking/rates/ratePlanKinds';
import { SpecialRateType } from '@/content/constants';
import { useGetZrCorviaSubscriptionAmount } from '@/content/deals/useGetZrCorviaSubscriptionAmount';
import { Screens } from '@/navigation/screens';

/** Tells of the press and of what came of it. */
export function useBookingReports() {
  const { dispatchEvent } = useAnalytics();
  const { user } = useAuthState();
  const { isZandoroRewardsCorvia } = useMemberData();
  // A price that isn't known counts as 0, so the event still gets a number.
  const subscriptionPrice = useGetZrCorviaSubscriptionAmount(false) ?? 0;

  // The flag changes only the button text that is reported; header and URL stay the same.
  const reportPress = (isInstantHold: boolean) =>
    dispatchEvent(
      createBookingButtonClickEvent({
        headerText: 'Booking',
        buttonText: isInstantHold ? 'Hold Room' : 'Book Now',
        buttonUrl: 'app://booking/book-now',
      }),
    );

  /** A booking that was found after its answer was lost is not reported: too little is known of it. */
  const reportConfirmation = ({ response, booking, hasCaesarsSubmission }: ConfirmedBooking) => {
    if (!response) return;
    // Anything but true, undefined included, counts as not subscribed yet. A Corvia rate booked by
    // someone who already has the subscription reports 0 instead of the price.
    const isNewSubscriber = isCorviaRate(booking.selectedRate?.ratePlanCode) && isZandoroRewardsCorvia !== true;
    const params = createBookingConfirmationEventParams(
      response,
      booking,
      Boolean(user?.membership_number),
      booking.guestInformation?.smsCommunications ?? false,
      booking.specialRateType !== SpecialRateType.STANDARD,
      isNewSubscriber ? subscriptionPrice : 0,
      hasCaesarsSubmission,
    );
    dispatchEvent(createBookingConfirmationEvent(params));
    // Comes before the page view is built, so by then the tracking already names the confirmation
    // as the current screen.
    updateNavigationTracking({ current: Screens.Confirmation, previous: Screens.Booking });
    dispatchEvent(createPageViewData('confirmation'));
  };
  return { reportPress, reportConfirmation };
}
