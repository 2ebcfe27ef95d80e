/*
 * Prepares the cancellation of a stay from the confirmation of its change. It gathers what the
 * shared cancellation flow needs from three sources: the booking as it was sent, the stay as it
 * was looked up, and the numbers in the answer. The flow gets a card describing the stay at once,
 * but the request itself as a function to call later. What the flow returns goes back to the
 * caller untouched.
 */
import { useIsInstantHoldRate } from '@/booking/rates/useIsInstantHoldRate';
import { useOtherRooms } from '@/booking/stays/useOtherRooms';
import type { ConfirmationCardDetails } from '@/screens/stays/shared/cancel/buildCancellationConfirmationCard';
import { buildCancelReservationParamsFromBooking } from '@/screens/stays/shared/cancel/cancelRequests';
import {
  type CancelReservationFlowOptions,
  useCancelReservationFlow,
} from '@/screens/stays/shared/cancel/useCancelReservationFlow';
import type { Reservation, RetrieveReservationResponse } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import type { BookingState } from '@/store/slices/bookingSlice';

interface StayToCancel {
  confirmationNumber: string;
  /** As the answer numbers its rooms. */
  confirmationCodes: readonly string[];
  reservation?: Reservation;
  booking: BookingState;
  currencyCode: string;
  /** The stay as the hotel knows it. */
  lookup?: RetrieveReservationResponse;
  leave: CancelReservationFlowOptions['leave'];
}

/** Gives up a stay that has just been changed. */
export function useCancelChangedStay({ confirmationNumber, booking, currencyCode, lookup, ...stay }: StayToCancel) {
  const language = useAppSelector(selectLanguage);
  const { currentStay, selectedProperty, startDate, endDate } = booking;
  const { retrieve } = lookup ?? {};
  // The rate of the first room in the look-up comes first; the chosen stay's rate counts only
  // while the look-up names none.
  const isInstantHold = useIsInstantHoldRate(retrieve?.rooms?.[0]?.RatePlanCode ?? currentStay?.ratePlan);
  const otherRooms = useOtherRooms(stay.reservation, lookup);
  // Either sign is enough. Two codes with a roomCount of 1 mean several rooms, and so does one
  // code with a roomCount of 2. With one code and one room, the finding of useOtherRooms is passed
  // on instead.
  const hasSeveralRooms = stay.confirmationCodes.length > 1 || booking.roomCount > 1;
  return useCancelReservationFlow({
    stayRooms: hasSeveralRooms ? 'several' : otherRooms,
    leave: stay.leave,
    confirmationNumber,
    currencyCode,
    confirmationCardDetails: describeStay(booking, isInstantHold, retrieve?.customer),
    // Built when the flow asks for it. Without a selected property the result is that empty value
    // and not a request, so the flow has to cope with both.
    buildCancelReservationParams: () =>
      selectedProperty &&
      buildCancelReservationParamsFromBooking({
        confirmationNumber,
        guestInformation: currentStay?.guestInfo ?? null,
        selectedProperty,
        startDate,
        endDate,
        language,
        reservationChannel: retrieve?.reservationChannel,
      }),
    resetStackToStayDetails: true,
  });
}

type Customer = NonNullable<RetrieveReservationResponse['retrieve']>['customer'];

function describeStay(
  { selectedProperty: property, currentStay, startDate, endDate, adults, children }: BookingState,
  isInstantHold: boolean,
  customer: Customer | undefined,
): ConfirmationCardDetails | null {
  // The card needs the hotel's name and address, so without a property there is none. For email,
  // phone and country the looked-up customer comes before the guest of the booking; the first and
  // last name come from the booking alone.
  if (!property) return null;
  const guest = currentStay?.guestInfo;
  return {
    propertyName: property.hotelName,
    propertyAddress: property.address1,
    propertyCity: property.city,
    propertyState: property.state,
    propertyPostalCode: property.postalCode,
    checkInDate: startDate,
    checkOutDate: endDate,
    adults,
    children,
    dateFormatShape: 'dayMonth',
    guestEmail: customer?.Email ?? guest?.email,
    guestPhone: customer?.PhoneNumber ?? guest?.phone,
    guestCountry: customer?.Country ?? guest?.country,
    guestFirstName: guest?.firstName,
    guestLastName: guest?.lastName,
    isInstantHold,
    propertyCode: property.hotelCode,
    brandId: property.brand,
  };
}
