import axios, { type AxiosRequestConfig } from 'axios';

import { isRecord } from '@/content/records';

import { postJson } from '../http/jsonRequests';
import { logFailure } from '../http/logFailure';

import { getTrimmed } from './modifyReservation';
import type { PreScreenOfferParams, PreScreenOfferResult } from './types';

export const preScreenOfferEndpoint = '/TQRServices/services/cards/preScreenOffer';

const messageFields = ['errorMessage', 'errmsg', 'ErrorMessage', 'InternalErrorMessage'];

/** Asks whether the guest may be offered one of the card partner's cards. */
export async function preScreenOffer(
  params: PreScreenOfferParams,
  options?: AxiosRequestConfig,
): Promise<PreScreenOfferResult> {
  try {
    // An offer is known by its fields, whatever they hold: null ones stay.
    const { transformResponse } = axios.defaults;
    return getOffer(await postJson(preScreenOfferEndpoint, params, { ...options, transformResponse }));
  } catch (failure) {
    logFailure('Error pre-screening credit card offer:', failure);
    throw failure;
  }
}

function getOffer(body: unknown): PreScreenOfferResult {
  const offer = isRecord(body) ? body.data : undefined;
  if (isOffer(offer)) return offer;
  const message = messageFields.map((field) => getTrimmed(body, field)).find(Boolean);
  throw new Error(message ?? 'Failed to pre-screen credit card offer');
}

const isOffer = (value: unknown): value is PreScreenOfferResult =>
  isRecord(value) && ['offerId', 'prescreenId', 'decisionStatus'].every((field) => field in value);
