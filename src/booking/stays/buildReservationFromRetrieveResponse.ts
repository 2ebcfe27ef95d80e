import { readDay } from '@/content/dates/writeDay';
import type {
  Reservation,
  RetrieveReservationRequest,
  RetrieveReservationResponse,
} from '@/services/reservations/types';

import { readStayAmounts } from './stayAmounts';

/** A stay that was looked up, in the form in which a member's stays come, so that the same screens show it. */
export function buildReservationFromRetrieveResponse(
  { retrieve }: RetrieveReservationResponse,
  lookup: RetrieveReservationRequest,
): Reservation {
  const { customer, property, cancellation: cancellationNumber } = retrieve ?? {};
  const room = retrieve?.rooms?.[0] ?? {};
  const status = cancellationNumber ? 'Cancelled' : 'Reserved';
  return {
    bookingDate: '',
    confirmationNumber: retrieve?.confirmation ?? lookup.confirmation,
    itineraryNumber: '',
    status,
    modifiable: retrieve?.modifiable ?? '',
    cancellable: retrieve?.cancellable ?? '',
    ...(cancellationNumber && { cancellationNumber }),
    rooms: {
      status,
      gnr: '',
      cancellationNumber: cancellationNumber ?? '',
      checkInDate: readDay(room.CheckInDate),
      checkOutDate: readDay(room.CheckOutDate),
      propertyCode: property?.propertyId ?? room.PropertyCode ?? '',
      brandId: property?.brand ?? room.BrandId ?? '',
      firstName: customer?.FirstName ?? lookup.firstName,
      lastName: customer?.LastName ?? lookup.lastName,
      addressLine: customer?.Address,
      cityName: customer?.City,
      state: customer?.State,
      countryCode: customer?.Country,
      zip: customer?.PostalCode,
      phone: customer?.PhoneNumber,
      email: customer?.Email,
      roomDesc: room.Description,
      ratePlan: room.RatePlanCode,
      rateDesc: room.ratePlanDesc,
      noOfRooms: room.Units?.toString(),
      noOfAdults: room.nAdults?.toString(),
      noOfChildren: room.nChildren,
      ...readStayAmounts(room),
    },
  };
}
