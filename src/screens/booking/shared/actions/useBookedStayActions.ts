/*
 * Gathers the actions of a finished booking, calendar entry, another room and cancellation, and
 * feeds each from the same booking, dates and first confirmation number. The cancellation flow
 * gets its card at render, but its request and its analytics event are built by callbacks. Dates
 * come from the given range and not from the booking's own fields. Without a selected property the
 * calendar and another-room actions do nothing.
 */
import { useAnalytics } from '@/analytics/useAnalytics';
import type { StayRooms } from '@/booking/stays/useOtherRooms';
import type { StayDateRange } from '@/navigation/bookingParams';
import type { ConfirmationCardDetails } from '@/screens/stays/shared/cancel/buildCancellationConfirmationCard';
import { buildCancelReservationParamsFromBooking } from '@/screens/stays/shared/cancel/cancelRequests';
import {
  type CancelReservationFlowOptions,
  useCancelReservationFlow,
} from '@/screens/stays/shared/cancel/useCancelReservationFlow';
import {
  type CancelReservationEventParams,
  createCancelReservationEvent,
  createCancelReservationEventParamsFromBooking,
} from '@/screens/stays/shared/events/cancelReservationEvents';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import type { BookingState } from '@/store/slices/bookingSlice';

import { selectedPropertyToAddToCalendar, useAddReservationToCalendar } from './useAddReservationToCalendar';
import { useBookAnotherRoom } from './useBookAnotherRoom';

/**
 * The fields besides booking, dates and numbers travel on as "stay", mostly to the cancellation
 * flow.
 */
interface BookedStay extends Pick<CancelReservationFlowOptions, 'isCorviaRate' | 'leave'> {
  /** What the first number stands for. */
  stayRooms: StayRooms;
  /** As it was when the stay was booked: what the guest chooses afterwards is no part of it. */
  booking: BookingState;
  /** "yyyy-MM-dd". */
  dateRange: StayDateRange;
  /** One for each room. */
  confirmationNumbers: string[];
  /**
   * Reaches the card of the cancellation flow; left out, it counts as false.
   */
  isInstantHold?: boolean;
  /** The tracking channel that a link brought. */
  reservationChannel?: string;
  /** What is reported of the stay's end, where the booking doesn't tell it. */
  cancellation?: CancelReservationEventParams;
}

/** What guests may do with a stay that they have just booked or held. */
export function useBookedStayActions({ booking, dateRange, confirmationNumbers, ...stay }: BookedStay) {
  // The calendar entry and the cancellation both use the first number, even if there are more. An
  // empty list gives an empty string.
  const [confirmationNumber = ''] = confirmationNumbers;
  const { selectedProperty: property, guestInformation, selectedRate } = booking;
  const { checkInDate, checkOutDate } = dateRange;
  const language = useAppSelector(selectLanguage);
  const { dispatchEvent } = useAnalytics();
  const { bookAnotherRoom } = useBookAnotherRoom();
  const { onAddToCalendar } = useAddReservationToCalendar(
    selectedPropertyToAddToCalendar(property, checkInDate, checkOutDate, confirmationNumber),
  );
  // Two or more numbers make stayRooms 'several' whatever the caller passed; with one number or
  // none the caller's value counts. The currency falls back to USD when the booking has no rate.
  const { handleCancelReservationPress, isLoading } = useCancelReservationFlow({
    confirmationNumber,
    stayRooms: confirmationNumbers.length > 1 ? 'several' : stay.stayRooms,
    confirmationCardDetails: describeStay(booking, dateRange, stay.isInstantHold),
    isCorviaRate: stay.isCorviaRate,
    currencyCode: selectedRate?.currencyCode ?? 'USD',
    // Yields null instead of a request when the booking has no property.
    buildCancelReservationParams: () =>
      property &&
      buildCancelReservationParamsFromBooking({
        confirmationNumber,
        guestInformation,
        selectedProperty: property,
        startDate: checkInDate,
        endDate: checkOutDate,
        language,
        reservationChannel: stay.reservationChannel,
      }),
    // The event's params come from the caller if given, else from the booking.
    onCancellationSuccess: () => {
      // The range is spread over the booking's dates, so the event reports the stay that was
      // canceled even if the booking's own fields differ.
      const canceled = { ...booking, startDate: checkInDate, endDate: checkOutDate, confirmationNumber };
      const params = stay.cancellation ?? createCancelReservationEventParamsFromBooking(canceled);
      dispatchEvent(createCancelReservationEvent(params));
    },
    leave: stay.leave,
  });

  // Passes no options, so bookAnotherRoom writes the seed with a room count of 1 and navigates
  // straight to the rooms, without resetting the stack or clearing the current stay.
  const onBookAnotherRoom = () => {
    const { adults, children, destination } = booking;
    if (!property) return;
    const dates = { startDate: checkInDate, endDate: checkOutDate };
    bookAnotherRoom({ selectedProperty: property, ...dates, adults, children, destination });
  };

  return {
    onAddToCalendar,
    onBookAnotherRoom,
    onCancelReservation: handleCancelReservationPress,
    isCanceling: isLoading,
  };
}

/**
 * Fills the card from the booking. The guest's country is the phone's country code if there is
 * one, else the country of the address details.
 */
function describeStay(
  { selectedProperty: property, guestInformation: guest, adults, children }: BookingState,
  dateRange: StayDateRange,
  isInstantHold = false,
): ConfirmationCardDetails | null {
  // Null tells the flow that there is nothing to put on the card.
  if (!property) return null;
  return {
    ...dateRange,
    adults,
    children,
    propertyName: property.hotelName,
    propertyAddress: property.address1,
    propertyCity: property.city,
    propertyState: property.state,
    propertyPostalCode: property.postalCode,
    dateFormatShape: 'dayMonth',
    guestEmail: guest?.email,
    guestPhone: guest?.phone,
    guestCountry: guest?.phoneCountryCode ?? guest?.country,
    guestFirstName: guest?.firstName,
    guestLastName: guest?.lastName,
    isInstantHold,
    propertyCode: property.hotelCode,
    brandId: property.brand,
  };
}
