import { useLatestStay } from '@/booking/stays/useLatestStay';
import { useOtherRooms } from '@/booking/stays/useOtherRooms';
import type { Reservation } from '@/services/reservations/types';

/** Some flags of the answer are texts, others truth values. */
const isYes = (flag: unknown): boolean => /^(y|yes|true)$/i.test(String(flag));

/** The stay as the hotel knows it now. It alone tells what may be done with it; the member's list may be old. */
export function useLiveReservation(opened: Reservation) {
  const { lookup, stay } = useLatestStay(opened);
  const { reservation: answer, isLoading, error, fetchReservation } = lookup;
  const retrieve = answer?.retrieve;
  return {
    stayRooms: useOtherRooms(stay, answer),
    reservation: stay,
    answer,
    room: retrieve?.rooms?.[0],
    isRetrieveLoaded: retrieve !== undefined,
    isEligibilityLoading: isLoading && !error,
    hasFailed: !retrieve && !isLoading && Boolean(error ?? answer),
    retry: () => void fetchReservation(),
    isCanceled: Boolean(retrieve?.cancellation),
    isModifiable: isYes(retrieve?.modifiable) && answer?.modificationRestricted !== true,
    isCancellable: isYes(retrieve?.cancellable),
  };
}

export type LiveReservation = ReturnType<typeof useLiveReservation>;
