import type { Reservation, ReservationLists, RetrieveReservationResponse } from '@/services/reservations/types';

import { countNamedRooms } from './answeredStay';
import { getUpcomingReservations, isCancelledReservation } from './reservationLists';
import { useGetMemberReservations } from './useGetMemberReservations';

/**
 * What a stay's number stands for: its guest's only room; one of several with a number each, of which the others stay
 * whatever becomes of it; or several at once, of which nobody could say which one is meant.
 */
export type StayRooms = 'single' | 'oneOfSeveral' | 'several';

/** Of what has just been booked or held: the service gives each room a number, or one to all. */
export function getStayRooms(numbers: readonly string[], roomCount: number): StayRooms {
  if (new Set(numbers).size > 1) return 'oneOfSeveral';
  return roomCount > 1 ? 'several' : 'single';
}

/** Those with numbers of their own that were booked with the stay, canceled ones too. */
const findOthers = ({ itineraryNumber, confirmationNumber }: Reservation, lists: ReservationLists): Reservation[] =>
  [...getUpcomingReservations(lists), ...(lists.cancelled ?? [])].filter(
    (other) =>
      itineraryNumber !== '' &&
      other.itineraryNumber === itineraryNumber &&
      other.confirmationNumber !== confirmationNumber,
  );

/** Whoever changes or cancels a stay must learn first what becomes of the rooms that were booked with it. */
export function useOtherRooms(stay?: Reservation, answer?: RetrieveReservationResponse): StayRooms {
  const { reservations, isLoading, hasFailed } = useGetMemberReservations();
  const others = stay ? findOthers(stay, reservations) : [];
  // Where each room has a number, its record may still tell how many were booked together.
  const listedRooms = others.length > 0 ? 1 : Number(stay?.rooms.noOfRooms ?? 1);
  if ((countNamedRooms(answer?.retrieve) ?? listedRooms) > 1) return 'several';
  // The list may name some late, though it counts them. The hotel's answer counts only those under the stay's own number.
  const listed = getUpcomingReservations(reservations).find(
    ({ confirmationNumber }) => confirmationNumber === stay?.confirmationNumber,
  );
  const namedRooms = answer?.retrieve?.discreteRooms?.length || 1;
  const isOneOfSeveral = stay?.isOneOfSeveral || Number(listed?.rooms.noOfRooms ?? 1) > namedRooms;
  // While nobody can say whether there are others, nobody may believe that they go too.
  const mayHaveOthers = isLoading || hasFailed || (isOneOfSeveral && others.length === 0);
  return mayHaveOthers || others.some((other) => !isCancelledReservation(other)) ? 'oneOfSeveral' : 'single';
}
