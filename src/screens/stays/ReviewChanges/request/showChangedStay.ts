/*
 * Carries a change that the service has accepted into the query cache, so that screens can show it
 * before the lists are loaded again. The data built from the request, the answer and the sent
 * choice goes first to the looked-up stay and then, for a member, to the list of stays. The choice
 * comes with the sent change and isn't read from the store, which may hold another one by now.
 */
import type { QueryClient } from '@tanstack/react-query';

import { getMemberReservationsQuery } from '@/auth/member/memberReservationsQuery';
import { tellStayNews } from '@/auth/member/stayNews';
import { mergeOptimisticReservation } from '@/booking/confirming/bookedStay';
import { getDaysBetween } from '@/booking/dates/useDates';
import {
  buildOptimisticModifiedReservation,
  buildOptimisticModifiedRetrieveReservation,
  mergeOptimisticModifiedReservation,
} from '@/booking/stays/changedStay';
import { buildOptimisticStay } from '@/booking/stays/optimisticStay';
import { patchRetrieveReservationCache } from '@/booking/stays/patchRetrieveReservationCache';
import { flattenMemberLists } from '@/booking/stays/reservationLists';
import { getStayAmounts } from '@/booking/stays/stayAmounts';
import type { ModifyReservationRequest, ModifyReservationResponse, Reservation } from '@/services/reservations/types';
import type { BookingState } from '@/store/slices/bookingSlice';

import { listNewRooms } from './changeStay';

export interface SentChange {
  request: ModifyReservationRequest;
  /** The choice as it was when the change was sent. */
  booking: BookingState;
  /** Missing for a guest, who has no list of stays. */
  memberNumber?: string;
}

function describeChoice({ selectedRate: rate, selectedRoom: room, startDate, endDate, roomCount }: BookingState) {
  // Without a rate the totals count as 0, so the amounts can still be worked out.
  const totals = { beforeTax: rate?.totalAmountBeforeTax ?? 0, tax: rate?.totalTaxAmount ?? 0 };
  return {
    ...getStayAmounts(totals, { nights: getDaysBetween(startDate, endDate), rooms: roomCount }),
    roomTitle: room?.roomName,
    roomDesc: room?.roomDescription,
    rateDesc: rate?.ratePlanName,
  };
}

/** Puts the changed stay in place of what it was, wherever the app knows it. Gives its record. */
export function showChangedStay(
  queryClient: QueryClient,
  { request, booking, memberNumber }: SentChange,
  response: ModifyReservationResponse,
): Reservation | undefined {
  const { selectedProperty: property, selectedRate, currentStay: order } = booking;
  const { confirmation: confirmationNumber } = request;
  const extras = describeChoice(booking);
  // This comes before the check for a property, because the looked-up stay can be patched without
  // one. Only the record for the lists needs it.
  patchRetrieveReservationCache(queryClient, confirmationNumber, (cached) =>
    buildOptimisticModifiedRetrieveReservation(cached, request, response, extras),
  );
  if (!property) return undefined;
  const currencyCode = selectedRate?.currencyCode;
  const changed = buildOptimisticModifiedReservation(request, response, property, currencyCode, extras, order);
  if (!memberNumber) return changed.reservation;
  // A change to one room adds none. With several, the answer's numbers A, B and C for a stay A
  // leave B and C as new rooms; if all of them are A, nothing is left and no stay is added to the
  // list.
  const newNumbers = Number(request.noOfRooms) > 1 ? listNewRooms(response, confirmationNumber) : [];
  const added = (response.roomDetails ?? [])
    .filter(({ confirmation }) => newNumbers.includes(confirmation))
    .map((room) => buildOptimisticStay({ request, room, property, currencyCode, extras, order }));
  const { queryKey } = getMemberReservationsQuery(memberNumber);
  const listed = flattenMemberLists(queryClient.getQueryData(queryKey));
  // A stay that isn't in the cached lists is stood for by its number alone, so the merge still has
  // something to go by.
  const previous = listed.find((stay) => stay.confirmationNumber === confirmationNumber) ?? { confirmationNumber };
  // The inner merge handles the changed stay, and the outer one then adds the new rooms to its
  // result.
  tellStayNews(queryKey, (stays) =>
    mergeOptimisticReservation(mergeOptimisticModifiedReservation(stays, previous, changed), added),
  );
  return changed.reservation;
}
