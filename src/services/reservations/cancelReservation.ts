/*
 * Posts a cancellation through postForm and returns the answer only if its status is "OK" and it
 * carries a confirmation. Anything else is thrown as a service error with the reason found in the
 * body, or NO_CONFIRMATION when there is none.
 */
import type { AxiosRequestConfig } from 'axios';

import { isRecord, writeId } from '@/content/records';

import { buildServiceError } from '../errors';
import { getReason } from '../http/getFate';

import { isConfirmation, NO_CONFIRMATION, postForm } from './postForm';
import type { CancelReservationRequest, CancelReservationResponse } from './types';

export const cancelReservationEndpoint = '/TQRServices/services/booking/cancelReservation';

export async function cancelReservation(
  request: CancelReservationRequest,
  options?: AxiosRequestConfig,
): Promise<CancelReservationResponse> {
  const body = await postForm(cancelReservationEndpoint, request, options);
  if (isCancelReservationResponse(body)) {
    const { cancellation } = body;
    // The cancellation can be a record or a bare id: a record is kept as it is, while an id is
    // passed through writeId.
    return { ...body, cancellation: isRecord(cancellation) ? cancellation : writeId(cancellation) };
  }
  throw buildServiceError(getReason(body) ?? NO_CONFIRMATION, body);
}

const isCancelReservationResponse = (body: unknown): body is CancelReservationResponse =>
  isRecord(body) && body.status === 'OK' && isConfirmation(body.cancellation);
