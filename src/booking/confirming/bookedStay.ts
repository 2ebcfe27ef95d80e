/*
 * Turns the answer to an order into records of the booked rooms and lays them over the cached
 * stays, so that they can be shown before the service lists them. The records are built first. A
 * member's then go into the lists together with their hotels, while for guests the hotels alone
 * are merged. The merges return the new value and leave it to the caller to store it.
 */
import type {
  ConfirmedRoom,
  ConfirmReservationRequest,
  ConfirmReservationResponse,
  MemberReservationsResponse,
} from '@/services/reservations/types';
import type { SelectedProperty } from '@/store/types/selection';

import { buildOptimisticStay, type OptimisticReservation, type StayExtras } from '../stays/optimisticStay';
import { flattenMemberLists, readMemberLists, withMemberLists } from '../stays/reservationLists';

/**
 * An answer without room details still yields one room, under the number of the whole booking.
 */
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
      order: response.booking,
    }),
  );

type Answer = MemberReservationsResponse | undefined;

/**
 * Rooms of one hotel share a key, so two of them leave one entry.
 */
const listHotels = (items: readonly OptimisticReservation[]) =>
  Object.fromEntries(items.map(({ propertyKey, property }) => [propertyKey, property]));

/** For guests, whose stays nobody lists: one that is kept here would stay as it was booked, whatever becomes of it. */
export const mergeHotels = (cached: Answer, items: readonly OptimisticReservation[]): MemberReservationsResponse =>
  withMemberLists(cached, readMemberLists(cached), listHotels(items));

/** The member's stays with those that have just been booked. The service may have listed them already. */
export function mergeOptimisticReservation(
  cached: Answer,
  items: readonly OptimisticReservation[],
): MemberReservationsResponse {
  const lists = readMemberLists(cached);
  const known = new Set(flattenMemberLists(cached).map(({ confirmationNumber }) => confirmationNumber));
  // The set grows while the items are filtered, so a number that comes twice among them is added
  // once: with A known, the items A, B and B add one B.
  const added = items.filter(({ reservation: { confirmationNumber } }) => {
    const isNew = !known.has(confirmationNumber);
    known.add(confirmationNumber);
    return isNew;
  });
  // With nothing to add the same object comes back. Without a cached answer one is built even
  // then.
  if (cached && added.length === 0) return cached;
  const reservations = added.map(({ reservation }) => reservation);
  return withMemberLists(
    cached,
    { ...lists, all: [...lists.all, ...reservations], future: [...lists.future, ...reservations] },
    listHotels(added),
  );
}
