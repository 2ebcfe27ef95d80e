import { bookingService } from '@/services/bookingService';
import type { RetrievedReservation, RetrieveReservationRequest } from '@/services/reservations/types';
import { waitAtMost } from '@/services/waitAtMost';

/** A stay as the service knows it at this moment. Nothing when it doesn't say so in time. */
export async function lookUpStay(
  request: RetrieveReservationRequest,
  limitMs = 10_000,
): Promise<RetrievedReservation | undefined> {
  const answer = await waitAtMost(
    limitMs,
    bookingService.retrieveReservation(request).catch(() => undefined),
  );
  return typeof answer === 'object' ? answer.retrieve : undefined;
}
