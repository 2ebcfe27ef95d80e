/*
 * Posts a look-up as a form and sorts what comes back. A stay is returned with its confirmation
 * filled in, a refusal is rewritten as an answer with status "Error", and a failed request is
 * logged and thrown as a service error. A caller must therefore look at the status even when the
 * promise resolves. getRetrieveReservationErrorCode works apart from this, on an answer already at
 * hand.
 */
import { type AxiosRequestConfig, isAxiosError } from 'axios';

import { isRecord, writeId } from '@/content/records';

import {
  buildServiceError,
  getResponseBody,
  getZorServiceErrorCode,
  normalizeZorServiceErrorCode,
  parseJsonResponseData,
} from '../errors';
import { getHeaders } from '../http/jsonRequests';
import { logFailure } from '../http/logFailure';
import { apiClient } from '../http/registry';

import { formContentType, toForm } from './postForm';
import type { RetrieveReservationRequest, RetrieveReservationResponse } from './types';

export const getRetrieveReservationsEndpoint = '/TQRServices/services/booking/retrieveReservation';

/** Looks a stay up by its number and the guest's name. */
export async function getRetrieveReservations(
  request: RetrieveReservationRequest,
  options?: AxiosRequestConfig,
): Promise<RetrieveReservationResponse> {
  // The caller's headers come last and can override the form's content type. The merged set must
  // in turn follow the options in the call, or the options' own headers would replace it.
  const headers = { ...formContentType, ...getHeaders(options) };
  const path = getRetrieveReservationsEndpoint;
  try {
    const { data } = await apiClient.post<RetrieveReservationResponse>(path, toForm(request), { ...options, headers });
    const { retrieve, ...rest } = data;
    if (!retrieve) return data;
    const { errorCode, errorText, rooms } = retrieve;
    // The service may put its refusal where the stay would be.
    const isRefusal = !rooms?.length && [errorCode, errorText].some(Boolean);
    // rest lacks retrieve, so a refused look-up carries no half-filled stay; a null errorText
    // becomes undefined.
    if (isRefusal) return { ...rest, status: 'Error', errorCode, errmsg: errorText ?? undefined };
    // With || an empty text also gives way to the number that the request was made with.
    const confirmation = writeId(retrieve.confirmation) || request.confirmation;
    return { ...data, retrieve: { ...retrieve, confirmation } };
  } catch (failure) {
    logFailure('Error fetching reservation details:', failure);
    const body = isAxiosError(failure) ? getResponseBody(failure) : undefined;
    // Only a failed HTTP answer whose body says "Error" counts as an unknown reservation; a
    // failure from outside axios has no body here and gets the general message.
    const isUnknown = isRecord(body) && body.status === 'Error';
    throw buildServiceError(isUnknown ? 'Reservation not found' : 'Failed to fetch reservation details', body, failure);
  }
}

/** The error code in the answer of a look-up, wherever it stands. Offered, not called yet. */
export function getRetrieveReservationErrorCode(answer: unknown): string | undefined {
  const body = parseJsonResponseData(answer);
  if (!isRecord(body)) return undefined;
  const inner = isRecord(body.retrieve) ? body.retrieve.errorCode : undefined;
  // The order sets the rank: the code inside retrieve counts only when the outer body yields none.
  return (
    getZorServiceErrorCode(body) ?? normalizeZorServiceErrorCode(body.errorCode) ?? normalizeZorServiceErrorCode(inner)
  );
}
