import type { Reservation, ReservationLists, RetrieveReservationResponse } from '@/services/reservations/types';

import { getUpcomingReservations } from './reservationLists';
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

function countRooms(stay?: Reservation, answer?: RetrieveReservationResponse): number {
  const discreteRooms = answer?.retrieve?.discreteRooms ?? [];
  // The count beside them may still be that of the booking.
  if (discreteRooms.length > 1) return discreteRooms.filter(({ cancelConfirmNumber }) => !cancelConfirmNumber).length;
  return Number(stay?.rooms.noOfRooms ?? 1);
}

function hasOthers({ itineraryNumber, confirmationNumber, isOneOfSeveral }: Reservation, lists: ReservationLists) {
  const isOther = (other: Reservation) =>
    itineraryNumber !== '' &&
    other.itineraryNumber === itineraryNumber &&
    other.confirmationNumber !== confirmationNumber;
  if (getUpcomingReservations(lists).some(isOther)) return true;
  // The app's own note doesn't know what has been canceled since.
  return isOneOfSeveral === true && !lists.cancelled?.some(isOther);
}

/** Whoever changes or cancels a stay must learn first what becomes of the rooms that were booked with it. */
export function useOtherRooms(stay?: Reservation, answer?: RetrieveReservationResponse): StayRooms {
  const { reservations, isLoading, hasFailed } = useGetMemberReservations();
  if (countRooms(stay, answer) > 1) return 'several';
  // While nobody can say whether there are others, nobody may believe that they go too.
  return isLoading || hasFailed || (stay && hasOthers(stay, reservations)) ? 'oneOfSeveral' : 'single';
}
