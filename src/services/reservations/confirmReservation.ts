/*
 * Posts a booking through postForm and lets the answer out only when its first room carries a
 * confirmation. The check and the tidying stand apart from the request in assertConfirmed, so an
 * answer that came another way can go through the same steps.
 */
import type { AxiosRequestConfig } from 'axios';

import { asRecords, isRecord } from '@/content/records';

import { buildServiceError } from '../errors';
import { toFilledText } from '../http/isEmpty';

import { isConfirmation, nameStay, NO_CONFIRMATION, postForm } from './postForm';
import type { ConfirmedRoom, ConfirmReservationRequest, ConfirmReservationResponse } from './types';

export const confirmReservationEndpoint = '/TQRServices/services/booking/confirmReservation';

/** Books a stay or holds a room. */
export async function confirmReservation(
  request: ConfirmReservationRequest,
  options?: AxiosRequestConfig,
): Promise<ConfirmReservationResponse> {
  return assertConfirmed(await postForm(confirmReservationEndpoint, request, options));
}

/** Only the first room's confirmation number proves a booking. */
export function isConfirmReservationResponse(body: unknown): body is ConfirmReservationResponse {
  if (!isRecord(body) || !Array.isArray(body.roomDetails)) return false;
  const [first]: unknown[] = body.roomDetails;
  return isRecord(first) && isConfirmation(first.confirmation);
}

export function assertConfirmed(body: unknown): ConfirmReservationResponse {
  if (isConfirmReservationResponse(body)) {
    // nameStay is applied to the booking, if there is one, and to each room, although the check
    // above looked at the first room alone.
    return {
      ...body,
      booking: body.booking && nameStay(body.booking),
      roomDetails: asRecords<ConfirmedRoom>(body.roomDetails).map(nameStay),
    };
  }
  // The || matters: a body that is no record yields false here, which ?? would pass on as the
  // message.
  throw buildServiceError((isRecord(body) && toFilledText(body.errorMessage)) || NO_CONFIRMATION, body);
}
