import { bookingService } from '@/services/bookingService';
import type { RetrievedReservation, RetrieveReservationRequest } from '@/services/reservations/types';
import { waitAtMost } from '@/services/waitAtMost';

const LIMIT_MS = 10_000;

/** A stay as the service knows it at this moment. Nothing when it doesn't say so in time. */
export async function lookUpStay(request: RetrieveReservationRequest): Promise<RetrievedReservation | undefined> {
  const answer = await waitAtMost(
    LIMIT_MS,
    bookingService.retrieveReservation(request).catch(() => undefined),
  );
  return typeof answer === 'object' ? answer.retrieve : undefined;
}
