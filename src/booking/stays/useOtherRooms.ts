import type { Reservation, ReservationLists, RetrieveReservationResponse } from '@/services/reservations/types';

import { getUpcomingReservations } from './reservationLists';
import { useGetMemberReservations } from './useGetMemberReservations';

const isJoined = ({ itineraryNumber, confirmationNumber }: Reservation, lists: ReservationLists): boolean =>
  itineraryNumber !== '' &&
  getUpcomingReservations(lists).some(
    (other) => other.itineraryNumber === itineraryNumber && other.confirmationNumber !== confirmationNumber,
  );

/** What a guest may mean by their booking beside the one room whose number the page shows. */
export function useOtherRooms(stay?: Reservation, answer?: RetrieveReservationResponse) {
  const { reservations } = useGetMemberReservations();
  return {
    /** Rooms that were booked with it are still to come, under numbers of their own. */
    hasOtherRooms: stay !== undefined && (stay.isOneOfSeveral || isJoined(stay, reservations)),
    /** The hotel has several under this number: nobody could say by it which one is meant. */
    hasSeveralRooms: (answer?.retrieve?.discreteRooms?.length ?? 0) > 1,
  };
}
