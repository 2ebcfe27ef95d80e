/*
 * Turns a finished booking into the props of the confirmation view: texts, dates, flags and press
 * handlers. The first confirmation number picks the reservation, which then goes to the handlers
 * for changing the stay and for opening it. Handlers for further actions come from
 * useBookedStayActions and share the same leave function. The ways out by header and by stay
 * details pass through finish, which clears the typed guest and payment data before it navigates.
 */
import { useNavigation } from '@react-navigation/native';

import { useAuthState } from '@/auth/useAuthState';
import { useStayRangeDateDisplay } from '@/booking/pricing/useStayRangeDateDisplay';
import { isCorviaRate } from '@/booking/rates/ratePlanKinds';
import { getRedemptionTypeRate, RedemptionType } from '@/booking/rates/redemption';
import { isRuledOut, mayBeCancelled } from '@/booking/stays/cancelledStay';
import { getStayRooms } from '@/booking/stays/useOtherRooms';
import { useLocale } from '@/content/useLocale';
import { resetNavigationToAppHome, resetNavigationToStaysTab } from '@/navigation/resets';
import { useBookedStayActions } from '@/screens/booking/shared/actions/useBookedStayActions';
import { useNavigateToRateDetailsFromConfirmation } from '@/screens/booking/shared/actions/useNavigateToRateDetailsFromConfirmation';
import type { ConfirmationInfoProps } from '@/screens/booking/shared/confirmation/ConfirmationInfo';
import { useNavigateToCancellationPolicy } from '@/screens/stays/shared/cancel/useNavigateToCancellationPolicy';
import { useModifyReservation } from '@/screens/stays/shared/useModifyReservation';
import { useAppDispatch } from '@/store/hooks';
import { clearGuestInformation, clearPaymentMethodDisplay } from '@/store/slices/bookingSlice';

import type { BookNow, ConfirmedStay } from './useBookNow';

/** The stay that has just been booked, and where its guest may go from here. */
export function useBookedStay(
  { response, booking, confirmationNumbers, reservations, channelId, ...booked }: ConfirmedStay,
  { leave }: BookNow,
): ConfirmationInfoProps & { isCanceling: boolean } {
  const { t } = useLocale();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { modifyReservation } = useModifyReservation();
  const { selectedProperty: property, selectedRate: rate, guestInformation: guest, startDate, endDate } = booking;
  // The first number stands for the whole stay below. An empty list yields an empty string, so
  // what follows gets a string in either case.
  const [confirmationNumber = ''] = confirmationNumbers;
  // Stays undefined when no reservation carries that number, and is passed on like that to
  // modifying and to the stays tab.
  const reservation = reservations.find((stay) => stay.confirmationNumber === confirmationNumber);
  const stayRooms = getStayRooms(confirmationNumbers, booking.roomCount);
  // Looks at the rate plan alone. The returned isCorvia asks for more: accepted terms and a
  // renewal consent that is exactly true, so an undefined consent gives false.
  const isCorvia = isCorviaRate(rate?.ratePlanCode);
  // Formatted for showing only; the actions below get the raw startDate and endDate.
  const dates = useStayRangeDateDisplay({ startDate, endDate });
  const openRateDetails = useNavigateToRateDetailsFromConfirmation(booking);
  // Its flag decides further down whether the view gets a press handler for the policy or
  // undefined.
  const policy = useNavigateToCancellationPolicy({ ...guest, confirmationNumber });
  const actions = useBookedStayActions({
    booking,
    dateRange: { checkInDate: startDate, checkOutDate: endDate },
    confirmationNumbers,
    stayRooms,
    isCorviaRate: isCorvia,
    reservationChannel: channelId,
    leave,
  });

  /** With the booking ends what was typed for it. */
  const finish = (goOn: () => void) =>
    leave(() => {
      // Runs only once leave calls back, so nothing typed is lost before that. Both slices of data
      // are cleared ahead of goOn, while the stay handed to the next screen comes from this
      // closure and not from the store.
      dispatch(clearGuestInformation());
      dispatch(clearPaymentMethodDisplay());
      goOn();
    });

  // The actions are spread first, so a field of the same name below wins over theirs. The optional
  // message joins its one or two texts with a blank line and is an empty string when neither
  // applies. Without a response, both checks on the first room receive undefined instead of
  // throwing.
  return {
    ...actions,
    booking,
    confirmationCode: confirmationNumber,
    confirmationCodes: confirmationNumbers,
    isReservationModified: false,
    corviaSavingsAmount: booked.corviaSavingsAmount,
    optionalMessage: [
      booked.hasFirstDetails && t('book.booking.lostAnswer.firstDetailsBooked'),
      booked.hasCaesarsSubmission && t('caesarsEnrollment.confirmationSuccessMessage'),
    ]
      .filter(Boolean)
      .join('\n\n'),
    propertyName: property?.hotelName,
    propertyAddress: property?.address1,
    dateRange: { checkInDate: dates.checkInDateFormatted, checkOutDate: dates.checkOutDateFormatted },
    isAuthenticated: useAuthState().isAuthenticated,
    isCorviaRate: isCorvia,
    isCorvia: isCorvia && booking.corviaTermsAccepted && guest?.corviaAutoRenewalConsent === true,
    showModifyReservation:
      getRedemptionTypeRate(rate?.redemptionType) !== RedemptionType.NIVARO &&
      !isRuledOut(response?.roomDetails[0]?.isModifiable),
    showCancelReservation: mayBeCancelled(response?.roomDetails[0]?.isCancellable),
    // Does not pass through finish, so this handler itself leaves the guest and payment data in
    // the store.
    onModifyReservation: () =>
      modifyReservation({
        confirmationNumber,
        retrievedRoomName: booking.selectedRoom?.roomName,
        reservation,
        stayRooms,
      }),
    onHeaderClosePress: () => finish(() => resetNavigationToAppHome(navigation)),
    onViewReservationDetails: () =>
      finish(() => resetNavigationToStaysTab(navigation, confirmationNumber, undefined, reservation)),
    onTotalForStayPress: openRateDetails,
    onCancellationPolicyPress: policy.canNavigateToCancellationPolicy
      ? policy.handleNavigateToCancellationPolicy
      : undefined,
  };
}
