import { getPropertyKey } from '@/booking/stays/reservationLists';
import type { AddToCalendarDetails } from '@/screens/booking/shared/actions/useAddReservationToCalendar';
import type { Reservation } from '@/services/reservations/types';

import type { StayDetailsData } from './useStayDetails';

/** A stay as its entry in a calendar describes it. */
export const stayDetailsToAddToCalendar = (
  reservation: Reservation | null | undefined,
  details: StayDetailsData,
): AddToCalendarDetails | undefined =>
  reservation
    ? {
        propertyKey: getPropertyKey(reservation),
        propertyName: details.propertyName,
        checkInDate: reservation.rooms.checkInDate,
        checkOutDate: reservation.rooms.checkOutDate,
        checkInTime: details.property?.checkInTime,
        checkOutTime: details.property?.checkOutTime,
        address: details.propertyAddress,
        city: details.propertyCity,
        state: details.propertyState,
        postalCode: details.propertyPostalCode,
        countryCode: details.propertyCountryCode,
        phone: details.propertyPhone,
        confirmationNumber: reservation.confirmationNumber,
      }
    : undefined;
