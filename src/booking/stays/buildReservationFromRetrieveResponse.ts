import type {
  Reservation,
  RetrieveReservationRequest,
  RetrieveReservationResponse,
} from '@/services/reservations/types';

import { describeRoom } from './answeredStay';

/** What only a member's list tells of a room. */
const onlyListed = { los: undefined, rateCode: undefined, roomTitle: undefined, roomType: undefined };

/** The hotel may name its brand instead. */
const isBrandCode = (brand?: string): boolean => brand?.length === 2;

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
    isOneOfSeveral: true, // for all that its guest can know
    status,
    modifiable: retrieve?.modifiable ?? '',
    cancellable: retrieve?.cancellable ?? '',
    ...(cancellationNumber && { cancellationNumber }),
    rooms: {
      status,
      gnr: '',
      cancellationNumber: cancellationNumber ?? '',
      checkInDate: '',
      checkOutDate: '',
      propertyCode: property?.propertyId ?? room.PropertyCode ?? '',
      brandId: [property?.brand, room.BrandId].find(isBrandCode) ?? property?.brand ?? '',
      firstName: customer?.FirstName ?? lookup.firstName,
      lastName: customer?.LastName ?? lookup.lastName,
      ...describeRoom(retrieve ?? {}),
      ...onlyListed,
      roomDesc: room.Description,
      rateDesc: room.ratePlanDesc,
    },
  };
}
