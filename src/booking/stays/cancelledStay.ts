import type { QueryClient } from '@tanstack/react-query';

import { getMemberReservationsQuery } from '@/auth/member/memberReservationsQuery';
import { tellStayNews } from '@/auth/member/stayNews';
import { DateUtils } from '@/content/dates/DateUtils';
import type {
  CancelReservationRequest,
  CancelReservationResponse,
  Reservation,
  ReservationLists,
  RetrieveReservationResponse,
} from '@/services/reservations/types';

import { isCancelledReservation, readMemberLists, withMemberLists } from './reservationLists';

/**
 * The hotel's own word about a stay that was booked, changed or looked up; a member's list says no of all. Only a plain no
 * rules a change or a cancellation out: the answer may be late, or lost.
 */
export const isRuledOut = (flag: string | undefined): boolean => /^(n|no|false)$/i.test(flag ?? '');
export const mayBeCancelled = (flag: string | undefined): boolean => !isRuledOut(flag);

/** The service may put a record in place of the number. */
export const getCancellationNumber = ({ cancellation }: CancelReservationResponse): string | undefined =>
  typeof cancellation === 'string' ? cancellation : undefined;

/** All that is known of a canceled stay which stands in no list. */
function buildCancelledReservation(request: CancelReservationRequest, cancellationNumber: string): Reservation {
  const { confirmation, email, reservationChannel: channel } = request;
  const today = DateUtils.formatDate(DateUtils.now);
  return {
    bookingDate: today,
    confirmationNumber: confirmation,
    cancellationNumber,
    cancellationDate: today,
    itineraryNumber: confirmation,
    status: 'Cancelled',
    modifiable: 'no',
    cancellable: 'no',
    rooms: {
      status: 'Cancelled',
      gnr: confirmation,
      cancellationNumber,
      checkInDate: request.checkinDate,
      checkOutDate: request.checkoutDate,
      propertyCode: request.hotelCode,
      brandId: request.hotelBrand,
      firstName: request.firstName,
      lastName: request.lastName,
      ...(email && { email }),
      channel,
    },
  };
}

function cancelReservation(reservation: Reservation, number: string): Reservation {
  if (isCancelledReservation(reservation)) return reservation;
  return {
    ...reservation,
    status: 'Cancelled',
    cancellationDate: reservation.cancellationDate ?? DateUtils.formatDate(DateUtils.now),
    cancellationNumber: number || (reservation.cancellationNumber ?? ''),
    rooms: {
      ...reservation.rooms,
      status: 'Cancelled',
      cancellationNumber: number || reservation.rooms.cancellationNumber,
    },
  };
}

function moveToCancelled(
  lists: Required<ReservationLists>,
  request: CancelReservationRequest,
  number: string,
): ReservationLists {
  const { all, future, current, cancelled } = lists;
  const isMeant = ({ confirmationNumber }: Reservation) => confirmationNumber.trim() === request.confirmation.trim();
  const found = [...future, ...current, ...all].find(isMeant);
  const updated = found ? cancelReservation(found, number) : buildCancelledReservation(request, number);
  const replaceIn = (list: Reservation[]) => list.map((one) => (isMeant(one) ? updated : one));
  return {
    ...lists,
    future: future.filter((one) => !isMeant(one)),
    current: current.filter((one) => !isMeant(one)),
    all: found ? replaceIn(all) : [...all, updated],
    cancelled: cancelled.some(isMeant) ? replaceIn(cancelled) : [updated, ...cancelled],
  };
}

/** Shows the stay as canceled in the member's lists, before the service tells them anew. */
export function applyOptimisticCancellation(
  queryClient: QueryClient,
  request: CancelReservationRequest,
  response: CancelReservationResponse,
  memberNumber: string | undefined,
): void {
  if (!memberNumber) return;
  const number = getCancellationNumber(response) ?? request.confirmation;
  const { queryKey } = getMemberReservationsQuery(memberNumber);
  const isKnown = queryClient.getQueryData(queryKey) !== undefined;
  tellStayNews(queryKey, (stays) =>
    withMemberLists(stays, moveToCancelled(readMemberLists(stays), request, number), {}),
  );
  // The member's other stays are missing in it: whoever reads it next asks for them.
  if (!isKnown) void queryClient.invalidateQueries({ queryKey });
}

/** The looked-up stay as it is after its cancellation. */
export function buildOptimisticCancelledRetrieveReservation(
  cached: RetrieveReservationResponse,
  request: CancelReservationRequest,
  response: CancelReservationResponse,
): RetrieveReservationResponse {
  const { retrieve } = cached;
  if (!retrieve) return cached;
  const cancellation = getCancellationNumber(response) ?? request.confirmation;
  const [firstRoom, ...otherRooms] = retrieve.discreteRooms ?? [];
  return {
    ...cached,
    retrieve: {
      ...retrieve,
      cancellation,
      cancellable: 'N',
      discreteRooms: firstRoom
        ? [{ ...firstRoom, cancellable: 'N', cancelConfirmNumber: cancellation }, ...otherRooms]
        : retrieve.discreteRooms,
    },
  };
}
