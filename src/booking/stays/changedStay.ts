/*
 * Turns the answer to a modification into what the member's list and the looked-up stay should
 * hold. For the list, `buildOptimisticModifiedReservation` makes the new entry and
 * `mergeOptimisticModifiedReservation` then puts it in place of the old one. For a looked-up stay,
 * `buildOptimisticModifiedRetrieveReservation` lays the change over its first room with
 * `changeRoom`. The results are returned, and storing them is up to the caller.
 */
import type {
  MemberReservationsResponse,
  ModifyReservationRequest,
  ModifyReservationResponse,
  Reservation,
  RetrievedRoom,
  RetrieveReservationResponse,
} from '@/services/reservations/types';
import type { SelectedProperty } from '@/store/types/selection';

import { buildOptimisticStay, type OptimisticReservation, type StayExtras, type StayOrder } from './optimisticStay';
import { flattenMemberLists, isCancelledReservation, readMemberLists, withMemberLists } from './reservationLists';

export function buildOptimisticModifiedReservation(
  request: ModifyReservationRequest,
  { modify, roomDetails }: ModifyReservationResponse,
  property: SelectedProperty,
  currencyCode?: string,
  extras: StayExtras = {},
  order?: StayOrder,
): OptimisticReservation {
  // A change may bring a new number. If stay 1 is answered with 9, the entry is number 9; if the
  // answer names none, it remains 1.
  const confirmation = modify.confirmation ?? request.confirmation;
  // `confirmation` comes last so that it overrides the number in the room's details. Without
  // details the number is all there is, and `buildOptimisticStay` fills in its defaults.
  const room = { ...roomDetails?.[0], confirmation };
  return buildOptimisticStay({ request, room, property, currencyCode, extras, order });
}

/** The stay before its change. Only its number is sure: the member's list may not have told it. */
type Previous = Pick<Reservation, 'confirmationNumber'> & Partial<Reservation>;

/** A change of the price or the party alone makes no other stay here: the hotel counts both in its own way. */
const comparedFields = ['checkInDate', 'checkOutDate', 'roomType', 'ratePlan'] as const;

/**
 * A field that either side lacks doesn't count as a difference, and neither does case: `nk1`
 * equals `NK1`. A previous stay known by its number alone is therefore like every other.
 */
const isAlike = (stay: Reservation, { rooms }: Previous): boolean =>
  comparedFields.every((field) => {
    const [one, other] = [stay.rooms[field], rooms?.[field]];
    return !one || !other || one.toLowerCase() === other.toLowerCase();
  });

/** The member's stays with the changed one in place of what it was. Whatever else they tell of it is newer, and stays. */
export function mergeOptimisticModifiedReservation(
  cached: MemberReservationsResponse | undefined,
  previous: Previous,
  { reservation, property, propertyKey }: OptimisticReservation,
): MemberReservationsResponse {
  const lists = readMemberLists(cached);
  const { all, future, current } = lists;
  const number = reservation.confirmationNumber;
  // With a new number, the old number is enough to tell the outdated entry. With the same number,
  // the list may already show the changed stay, so the entry must also look like the previous one.
  // If stay 1 moves from 1 July to 3 July, the entry for 1 July goes and one for 3 July stays.
  const isOutdated = (stay: Reservation) =>
    stay.confirmationNumber === previous.confirmationNumber &&
    !isCancelledReservation(stay) &&
    (number !== previous.confirmationNumber || isAlike(stay, previous));
  // If the list already has the changed stay, adding it would show it twice, so only outdated
  // entries are removed. A cancelled entry with that number counts as told too, as it is never
  // outdated.
  const isTold = flattenMemberLists(cached).some((stay) => stay.confirmationNumber === number && !isOutdated(stay));
  const news = isTold ? [] : [reservation];
  // The new entry goes where the old one was found, not where its dates would put it: into
  // `current` if it was there, otherwise into `future`, even when no list held it.
  const isCurrent = current.some(isOutdated);
  const replaceIn = (list: Reservation[], added: Reservation[]) => [
    ...list.filter((stay) => !isOutdated(stay)),
    ...added,
  ];
  const changed = {
    ...lists,
    all: replaceIn(all, news),
    future: replaceIn(future, isCurrent ? [] : news),
    current: replaceIn(current, isCurrent ? news : []),
  };
  return withMemberLists(cached, changed, { [propertyKey]: property });
}

/** The looked-up stay as it is after the change. */
export function buildOptimisticModifiedRetrieveReservation(
  cached: RetrieveReservationResponse,
  request: ModifyReservationRequest,
  { modify }: ModifyReservationResponse,
  { roomTitle, roomDesc }: StayExtras = {},
): RetrieveReservationResponse {
  const { retrieve } = cached;
  // Without a record to change or an answer to apply, the caller gets back the same object.
  if (!retrieve || !modify) return cached;
  const [firstRoom, ...otherRooms] = retrieve.rooms ?? [];
  const [firstDiscrete, ...otherDiscrete] = retrieve.discreteRooms ?? [];
  // Only the first room is changed. If there is none, `room` is undefined, and both `rooms` and
  // the first discrete room's own `room` stay as they were.
  const room = firstRoom && {
    ...changeRoom(firstRoom, request, modify),
    Description: roomTitle ?? firstRoom.Description,
    roomTypeDescription: roomDesc ?? firstRoom.roomTypeDescription,
  };
  return {
    ...cached,
    retrieve: {
      ...retrieve,
      confirmation: modify.confirmation ?? retrieve.confirmation,
      cancellable: modify.cancellable ?? retrieve.cancellable,
      modifiable: modify.modifiable ?? retrieve.modifiable,
      reservationChannel: modify.reservationChannel ?? retrieve.reservationChannel,
      rooms: room ? [room, ...otherRooms] : retrieve.rooms,
      discreteRooms: firstDiscrete
        ? [
            {
              ...firstDiscrete,
              cancellable: modify.cancellable ?? firstDiscrete.cancellable,
              modifiable: modify.modifiable ?? firstDiscrete.modifiable,
              room: room ?? firstDiscrete.room,
            },
            ...otherDiscrete,
          ]
        : retrieve.discreteRooms,
    },
  };
}

type Room = Partial<RetrievedRoom>;
type Value = ModifyReservationRequest['noOfRooms'];

/**
 * A missing value must stay undefined here. As the text "undefined" it would end the `??` chains
 * in `changeRoom` before they reach the next source.
 */
const toText = (value: Value) => (value === undefined || value === null ? undefined : String(value));
const toCount = (value: Value) => (value === undefined || value === null ? undefined : Number(value));

/** Those of the stay as it was would no longer add up to its total. */
const noCharges = { dateRateMap: {}, dateTaxAmountMap: {}, taxList: undefined };

/** What the answer says counts, then what was asked for, then what was. */
function changeRoom(room: Room, request: ModifyReservationRequest, modify: ModifyReservationResponse['modify']): Room {
  // `??` passes over null and undefined only, so 0 counts as an answer. The totals don't fall back
  // to the old room: a price that neither the answer nor the request names is left undefined, as
  // the former one no longer holds.
  return {
    ...room,
    ...noCharges,
    RatePlanCode: modify.rateCode ?? toText(request.ratePlanCode) ?? room.RatePlanCode,
    roomTypeCode: modify.roomCode ?? toText(request.roomTypeCode) ?? room.roomTypeCode,
    Units: toCount(request.noOfRooms) ?? room.Units,
    CheckInDate: modify.checkinDate ?? toText(request.checkInDate) ?? room.CheckInDate,
    CheckOutDate: modify.checkoutDate ?? toText(request.checkOutDate) ?? room.CheckOutDate,
    TotalBeforeTax: modify.totalBeforeTax ?? toText(request.totalBeforeTax),
    TotalAfterTax: modify.amountAfterTax ?? toText(request.totalAfterTax),
    CurrencyCode: modify.currencyCode ?? room.CurrencyCode,
    nAdults: toCount(modify.nAdults ?? request.noOfAdults) ?? room.nAdults,
    nChildren: toText(modify.nChildren ?? request.noOfChildren),
    ratePlanName: modify.ratePlan ?? room.ratePlanName,
    ratePlanDesc: modify.rateDesc ?? room.ratePlanDesc,
  };
}
