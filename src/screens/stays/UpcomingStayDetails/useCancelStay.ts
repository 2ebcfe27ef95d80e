/*
 * Supplies the shared cancellation flow with what is known of one opened stay. The booking's
 * number, names and dates come from the reservation, while its rooms and the name of its rate plan
 * come from the hotel's live answer. The flow's own result is returned unchanged, so the caller
 * gets its press handler and its loading flag from there.
 */
import { useAnalytics } from '@/analytics/useAnalytics';
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import type { ConfirmationCardDetails } from '../shared/cancel/buildCancellationConfirmationCard';
import { buildCancelReservationParamsFromReservation } from '../shared/cancel/cancelRequests';
import { useCancelReservationFlow } from '../shared/cancel/useCancelReservationFlow';
import {
  createCancelReservationEvent,
  createCancelReservationEventParamsFromReservation,
} from '../shared/events/cancelReservationEvents';
import type { OpenedStay } from './useStayActions';

/** Gives the stay up once the guest has said yes. */
export function useCancelStay(stay: OpenedStay, isInstantHold: boolean) {
  const { reservation, details, live } = stay;
  const { dispatchEvent } = useAnalytics();
  const language = useAppSelector(selectLanguage);
  const { corviaCorpCodes } = useAppConfig().corpAndRateCodes;
  // Handed to the flow as its success callback, so nothing is reported here at the press itself.
  // The rate plan's name is undefined while the live answer has no room.
  const reportCancellation = () =>
    dispatchEvent(
      createCancelReservationEvent(
        createCancelReservationEventParamsFromReservation(reservation, details.property, live.room?.ratePlanName),
      ),
    );
  return useCancelReservationFlow({
    confirmationNumber: reservation.confirmationNumber,
    stayRooms: live.stayRooms,
    confirmationCardDetails: describeStay(stay, isInstantHold),
    isCorviaRate: corviaCorpCodes.includes(reservation.rooms.rateCode ?? ''),
    // A function and not a finished request: the parameters are put together when the flow calls
    // it, from the reservation and language of the render that made it.
    buildCancelReservationParams: () => buildCancelReservationParamsFromReservation(reservation, language),
    onCancellationSuccess: reportCancellation,
  });
}

/**
 * Picks the card's fields from two sources: name and address from the details, dates, party and
 * guest from the booked rooms.
 */
function describeStay(
  { reservation: { rooms }, details }: OpenedStay,
  isInstantHold: boolean,
): ConfirmationCardDetails {
  // The counts are made numbers here: '2' adults become 2, while a missing count becomes 1 adult
  // or 0 children.
  return {
    propertyName: details.propertyName,
    propertyAddress: details.propertyAddress,
    propertyCity: details.propertyCity,
    propertyState: details.propertyState,
    propertyPostalCode: details.propertyPostalCode,
    checkInDate: rooms.checkInDate,
    checkOutDate: rooms.checkOutDate,
    adults: Number(rooms.noOfAdults ?? 1),
    children: Number(rooms.noOfChildren ?? 0),
    dateFormatShape: 'dayMonth',
    guestEmail: rooms.email,
    guestPhone: rooms.phone,
    guestCountry: rooms.countryCode,
    guestFirstName: rooms.firstName,
    guestLastName: rooms.lastName,
    isInstantHold,
    propertyCode: rooms.propertyCode,
    brandId: rooms.brandId,
  };
}
