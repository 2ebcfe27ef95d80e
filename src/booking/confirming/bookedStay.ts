import type {
  ConfirmedRoom,
  ConfirmReservationRequest,
  ConfirmReservationResponse,
  MemberReservationsResponse,
} from '@/services/reservations/types';
import type { SelectedProperty } from '@/store/types/selection';

import { buildOptimisticStay, type OptimisticReservation, type StayExtras } from '../stays/optimisticStay';
import { readMemberLists, withMemberLists } from '../stays/reservationLists';

const listRooms = ({ roomDetails, booking }: Partial<ConfirmReservationResponse>): Partial<ConfirmedRoom>[] =>
  roomDetails?.length ? roomDetails : [{ confirmation: booking?.confirmation }];

/** One record for each room. */
export const buildOptimisticReservation = (
  request: ConfirmReservationRequest,
  response: Partial<ConfirmReservationResponse>,
  property: SelectedProperty,
  currencyCode?: string,
  extras: StayExtras = {},
): OptimisticReservation[] =>
  listRooms(response).map((room) =>
    buildOptimisticStay({
      request,
      room: { ...room, confirmation: room.confirmation ?? '' },
      property,
      currencyCode,
      extras,
    }),
  );

/** The member's stays with those that have just been booked. The service may have listed them already. */
export function mergeOptimisticReservation(
  cached: MemberReservationsResponse | undefined,
  items: readonly OptimisticReservation[],
): MemberReservationsResponse {
  const lists = readMemberLists(cached);
  const known = new Set(
    [...lists.all, ...lists.current, ...lists.future].map(({ confirmationNumber }) => confirmationNumber),
  );
  const added = items.filter(({ reservation: { confirmationNumber } }) => {
    const isNew = !known.has(confirmationNumber);
    known.add(confirmationNumber);
    return isNew;
  });
  if (cached && added.length === 0) return cached;
  const reservations = added.map(({ reservation }) => reservation);
  const hotels = Object.fromEntries(added.map(({ propertyKey, property }) => [propertyKey, property]));
  return withMemberLists(
    cached,
    { ...lists, all: [...lists.all, ...reservations], future: [...lists.future, ...reservations] },
    hotels,
  );
}
