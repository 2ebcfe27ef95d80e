import { isRecord } from '@/content/records';
import { bookingService } from '@/services/bookingService';
import { buildServiceError, getFailureBody } from '@/services/errors';
import { getFate } from '@/services/http/getFate';
import type {
  RetrievedReservation,
  RetrieveReservationRequest,
  RetrieveReservationResponse,
} from '@/services/reservations/types';
import { waitAtMost } from '@/services/waitAtMost';

/**
 * The service knows no such stay. It says so with a success status or without, and needn't give a reason, though of an order
 * that would prove nothing. One that is broken hasn't looked, whatever it says.
 */
const isNotFound = (body: unknown, { cause }: Error): body is RetrieveReservationResponse =>
  isRecord(body) && body.status === 'Error' && getFate({ data: { ...body, Status: 'Error' }, cause }) === 'refused';

/** That there is no such stay is an answer too, one without `retrieve`: only a request that failed is asked again. */
export async function retrieveStay(request: RetrieveReservationRequest): Promise<RetrieveReservationResponse> {
  try {
    const answer = await bookingService.retrieveReservation(request);
    if (answer.retrieve) return answer;
    throw buildServiceError('Failed to fetch reservation details', answer);
  } catch (failure) {
    const body = getFailureBody(failure);
    if (isNotFound(body, failure as Error)) return body;
    throw failure;
  }
}

/** What the service says of a stay at this moment. Nothing when it doesn't say so in time. */
export async function askForStay(
  request: RetrieveReservationRequest,
  limitMs = 10_000,
): Promise<RetrieveReservationResponse | undefined> {
  // A member's list may lack a name. Without it the service would say that there is no such stay.
  if (!request.firstName || !request.lastName) return undefined;
  const answer = await waitAtMost(
    limitMs,
    retrieveStay(request).catch(() => undefined),
  );
  return typeof answer === 'object' ? answer : undefined;
}

export const lookUpStay = async (
  request: RetrieveReservationRequest,
  limitMs?: number,
): Promise<RetrievedReservation | undefined> => (await askForStay(request, limitMs))?.retrieve;
