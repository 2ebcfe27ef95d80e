import type { AxiosRequestConfig } from 'axios';

import { MemberChannel, SupportedLanguages } from '../http/constants';
import { isRecord } from '../http/isEmpty';
import { buildJsonRequestConfig, getHeaders } from '../http/jsonRequests';
import { logFailure } from '../http/logFailure';
import { buildLogLocale } from '../http/logLocale';
import { apiClient } from '../http/registry';

import { getTrimmed } from './modifyReservation';
import type { PreScreenOfferParams, PreScreenOfferResult } from './types';

export const preScreenOfferEndpoint = '/TQRServices/services/cards/preScreenOffer';

const messageFields = ['errorMessage', 'errmsg', 'ErrorMessage', 'InternalErrorMessage'];

/** Asks whether the guest may be offered one of the card partner's cards. */
export async function preScreenOffer(
  params: PreScreenOfferParams,
  options?: AxiosRequestConfig,
): Promise<PreScreenOfferResult> {
  const { language, seed, pageHashCode, channel, platform, serviceVersion, ...guest } = params;
  const locale = { language, seed, pageHashCode, channel, platform, serviceVersion };
  const headers = { ...getHeaders(options), Cookie: appendCookie(getHeaders(options).Cookie, writeLogLocale(locale)) };
  try {
    const { data } = await apiClient.post<unknown>(
      preScreenOfferEndpoint,
      guest,
      buildJsonRequestConfig({ ...options, headers }),
    );
    return getOffer(data);
  } catch (failure) {
    logFailure('Error pre-screening credit card offer:', failure);
    throw failure;
  }
}

type LocaleParams = Pick<
  PreScreenOfferParams,
  'language' | 'seed' | 'pageHashCode' | 'channel' | 'platform' | 'serviceVersion'
>;

function writeLogLocale(params: LocaleParams): string {
  const { language = SupportedLanguages.EN_US, channel = MemberChannel.RESPONSIVE, platform, seed } = params;
  const record = {
    ...buildLogLocale({ language, channel, platform, seed }),
    ...(params.pageHashCode && { pageHashCode: params.pageHashCode }),
    serviceVersion: params.serviceVersion ?? '1.0',
  };
  return `loglocale=${JSON.stringify(record)};`;
}

function appendCookie(cookie: unknown, added: string): string {
  if (typeof cookie !== 'string' || !cookie) return added;
  return cookie.endsWith(';') ? cookie + added : `${cookie};${added}`;
}

function getOffer(body: unknown): PreScreenOfferResult {
  const offer = isRecord(body) ? body.data : undefined;
  if (isOffer(offer)) return offer;
  const message = messageFields.map((field) => getTrimmed(body, field)).find(Boolean);
  throw new Error(message ?? 'Failed to pre-screen credit card offer');
}

const isOffer = (value: unknown): value is PreScreenOfferResult =>
  isRecord(value) && ['offerId', 'prescreenId', 'decisionStatus'].every((field) => field in value);
