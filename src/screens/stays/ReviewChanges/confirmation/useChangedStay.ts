/*
 * Turns the answer to a change into the props of the confirmation: texts, dates, numbers and what
 * happens on each press. The number is settled first, since the look-up, the policy, the calendar
 * entry and the cancellation depend on it. Most presses report themselves and then act; those that
 * leave the screen go through the leave function of the change, so that navigation happens inside
 * its callback. The cancellation's loading flag is returned along with the props.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useAuthState } from '@/auth/useAuthState';
import { useStayRangeDateDisplay } from '@/booking/pricing/useStayRangeDateDisplay';
import { mayBeCancelled } from '@/booking/stays/cancelledStay';
import { useRetrieveReservation } from '@/booking/stays/useRetrieveReservation';
import { resetNavigationToAppHome, resetNavigationToStaysTab } from '@/navigation/resets';
import { Screens } from '@/navigation/screens';
import {
  selectedPropertyToAddToCalendar,
  useAddReservationToCalendar,
} from '@/screens/booking/shared/actions/useAddReservationToCalendar';
import { useBookAnotherRoom } from '@/screens/booking/shared/actions/useBookAnotherRoom';
import type { ConfirmationInfoProps } from '@/screens/booking/shared/confirmation/ConfirmationInfo';
import { useNavigateToCancellationPolicy } from '@/screens/stays/shared/cancel/useNavigateToCancellationPolicy';
import { useAppDispatch } from '@/store/hooks';
import { discardBookingModificationState } from '@/store/slices/bookingSlice';

import type { ChangedStay } from '../request/useModifyReservation';
import type { CompleteChange } from '../useCompleteChange';
import type { ComparedStays } from '../useComparedStays';
import { useCancelChangedStay } from './useCancelChangedStay';
import { useConfirmationEvents } from './useConfirmationEvents';

interface ChangedStayOptions {
  changed: ChangedStay;
  /** As it was booked; a change may bring another. */
  previousNumber: string;
  stays: ComparedStays;
  leave: CompleteChange['leave'];
}

/** The stay that has just been changed, and where its guest may go from here. */
export function useChangedStay({
  changed: { response, booking, reservation },
  previousNumber,
  stays: { currencyCode, ...stays },
  leave,
}: ChangedStayOptions): ConfirmationInfoProps & { isCanceling: boolean } {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { isAuthenticated } = useAuthState();
  const report = useConfirmationEvents();
  const { selectedProperty: property, currentStay, startDate, endDate } = booking;
  // State without a setter keeps the value of the first render, so this stays the changed room
  // even when the compared stays are computed anew.
  const [modified] = useState(stays.modified); // the guest may look at other rooms from here
  // An empty confirmation counts as missing too, hence || and not ??. If the answer names 'B2',
  // the stay goes by 'B2' from here on; if it names nothing, by the previous number.
  const confirmationNumber = response.modify.confirmation || previousNumber;
  // Kept from the first render like the modified stay, to fall back on while the settled number
  // has not been looked up.
  const [before] = useState(stays.lookup); // the old number may have ended
  // The confirmation comes after the spread so that it wins over a field of that name in the
  // guest's details. Without guest details the spread adds nothing.
  const { reservation: latest } = useRetrieveReservation({
    ...currentStay?.guestInfo,
    confirmation: confirmationNumber,
  });
  const { roomDetails = [] } = response;
  // The codes of the rooms count only from two rooms on. Rooms 'B2' and 'B3' give both codes,
  // while a single room, or an answer without rooms, gives the settled number, so the list is
  // never empty.
  const confirmationCodes =
    roomDetails.length > 1 ? roomDetails.map((room) => room.confirmation) : [confirmationNumber];
  /** A member's stays are found in their list. */
  const record = isAuthenticated ? undefined : reservation;
  const dates = useStayRangeDateDisplay({ startDate, endDate });
  const policy = useNavigateToCancellationPolicy({ ...currentStay?.guestInfo, confirmationNumber });
  const { bookAnotherRoom } = useBookAnotherRoom();
  const { onAddToCalendar } = useAddReservationToCalendar(
    selectedPropertyToAddToCalendar(property, startDate, endDate, confirmationNumber),
  );
  // The newest look-up is used only if it holds a retrieved stay; otherwise the one from before
  // the change supplies the customer, the rate and the channel.
  const { handleCancelReservationPress, isLoading } = useCancelChangedStay({
    confirmationNumber,
    confirmationCodes,
    reservation,
    booking,
    currencyCode,
    lookup: latest?.retrieve ? latest : before,
    leave,
  });

  /** With the change ends what was chosen for it. */
  const finish = (goOn: () => void) =>
    leave(() => {
      // Discarded inside the callback and just before moving on. Discarding it on the press would
      // take the choice away while this screen may still be using it.
      dispatch(discardBookingModificationState());
      goOn();
    });

  return {
    booking: { ...booking, guestInformation: currentStay?.guestInfo ?? null },
    confirmationCode: confirmationNumber,
    confirmationCodes,
    isReservationModified: true,
    showModifyReservation: false,
    showCancelReservation: mayBeCancelled(response.modify.cancellable),
    headerLeftVariant: 'close',
    propertyName: property?.hotelName,
    propertyAddress: property?.address1,
    dateRange: { checkInDate: dates.checkInDateFormatted, checkOutDate: dates.checkOutDateFormatted },
    isAuthenticated,
    isCanceling: isLoading,
    // Reported before leaving, as are the other ways out.
    onHeaderClosePress: () => {
      report.close();
      finish(() => resetNavigationToAppHome(navigation));
    },
    onViewReservationDetails: () => {
      report.viewReservationDetails();
      finish(() => resetNavigationToStaysTab(navigation, confirmationNumber, undefined, record));
    },
    // Skips finish and calls leave directly, so the modification state isn't discarded here. The
    // seed carries hotel, dates, guests and destination of the changed booking into the new one,
    // and stayBeneath describes the changed stay under its settled number.
    onBookAnotherRoom: () => {
      report.bookAnotherRoom();
      // The press has been reported by now, but without a hotel there is nothing to book, and the
      // guest stays here.
      if (!property) return;
      const { adults, children, destination } = booking;
      const seed = { selectedProperty: property, startDate, endDate, adults, children, destination };
      const stayBeneath = { confirmationNumber, resetStackToStayDetails: true, reservation: record };
      leave(() => bookAnotherRoom(seed, stayBeneath));
    },
    onAddToCalendar: () => {
      report.addToCalendar();
      // Returned so that the caller receives whatever the calendar action returns.
      return onAddToCalendar();
    },
    onCancelReservation: () => {
      report.cancelReservation();
      handleCancelReservationPress();
    },
    onTotalForStayPress: () => {
      report.totalForStay();
      // Without a modified stay from the first render the press is reported and nothing opens.
      if (modified) navigation.navigate(Screens.RoomRateDetails, modified);
    },
    onRoomDetailsNavigate: (room) => {
      report.roomDetails();
      navigation.navigate(Screens.RoomDetails, room);
    },
    onCancellationPolicyPress: policy.canNavigateToCancellationPolicy
      ? policy.handleNavigateToCancellationPolicy
      : undefined,
  };
}
