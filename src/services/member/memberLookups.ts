/*
 * Looks up data around a member: partner programmes, a service phone number, a wallet token, other
 * members and hotel data. Hotel data goes through dataApiClient, while the partner, phone number
 * and token reads share apiClient. Failures are treated differently: the phone number and token
 * lookups log and rethrow the same failure, the partner lookup checks the body for a service
 * error, and the hotel lookup rewrites failures that carry an HTTP status.
 */
import { type AxiosRequestConfig, isAxiosError } from 'axios';

import { buildServiceError, getZorServiceErrorMessage, isZorServiceErrorResponse } from '../errors';
import { getHeaders, postJson } from '../http/jsonRequests';
import { logFailure } from '../http/logFailure';
import { apiClient, dataApiClient } from '../http/registry';

import type { ServiceNumberResponse, WalletTokenResponse } from './types';

export const getLoyaltyMemberPartnersEndpoint = '/ZORServices/loyalty/V4/member/partners';

/** The partner programmes that a member can be in. Offered, not called yet. */
export async function getLoyaltyMemberPartners(options?: AxiosRequestConfig): Promise<unknown> {
  const { data } = await apiClient.get<{ data?: unknown }>(getLoyaltyMemberPartnersEndpoint, options);
  // A request that resolved can still carry a service error in its body, so this check comes
  // before data.data is handed out.
  if (isZorServiceErrorResponse(data)) {
    throw buildServiceError(getZorServiceErrorMessage(data) ?? 'Failed to load loyalty member partners', data);
  }
  return data.data;
}

export const getLoyaltyPhoneNumberEndpoint = '/ZORServices/loyalty/serviceNumber';

interface PhoneNumberParams {
  level: string;
  country: string;
  isMilitaryMember?: boolean;
  language: string;
}

/**
 * Where a member of this level in this country calls member services.
 * The app calls `loyaltyService.getServiceNumber`.
 */
export async function getLoyaltyPhoneNumber(
  { level, country, isMilitaryMember, language }: PhoneNumberParams,
  options?: AxiosRequestConfig,
): Promise<string> {
  // The status is sent as "military" or as an empty string; a flag that is false or left out gives
  // the same request.
  const params = { level, country, status: isMilitaryMember ? 'military' : '', language };
  try {
    // Standing after the spread, params replaces any params in the caller's options instead of
    // merging with them.
    const { data } = await apiClient.get<ServiceNumberResponse>(getLoyaltyPhoneNumberEndpoint, { ...options, params });
    // An empty list leaves first undefined and leads to the error below. That error is thrown
    // inside the try, so it is logged like a failed request.
    const [first] = data.data;
    if (!first) throw new Error('No phone number found');
    return first.phoneNumber;
  } catch (failure) {
    logFailure('Error fetching loyalty phone number:', failure);
    throw failure;
  }
}

export const getMyCheckWidgetTokenEndpoint = '/ZORServices/loyalty/V4/member/mycheckWidgetToken';

/** The app calls `bookingService.checkShijiToken`. */
export async function getMycheckWidgetToken(options?: AxiosRequestConfig): Promise<WalletTokenResponse> {
  try {
    // The await must stay inside the try: a promise returned bare would reject after the catch is
    // left behind, and nothing would be logged.
    return (await apiClient.get<WalletTokenResponse>(getMyCheckWidgetTokenEndpoint, options)).data;
  } catch (failure) {
    logFailure('Error fetching the wallet token:', failure);
    throw failure;
  }
}

export const searchMemberEndpoint = '/ZORServices/loyalty/V4/member/search';

/** Offered, not called yet. */
export const searchMember = (search: object, options?: AxiosRequestConfig): Promise<unknown> =>
  postJson(searchMemberEndpoint, search, options);

export const propertyDataListEndpoint = '/bin/propertyDataList.json';

/** What the content platform knows of several hotels. */
export async function propertyDataList(body: object, options?: AxiosRequestConfig): Promise<unknown> {
  const headers = { 'Content-Type': 'application/json', ...getHeaders(options) };
  try {
    return (await dataApiClient.post<unknown>(propertyDataListEndpoint, body, { ...options, headers })).data;
  } catch (failure) {
    const status = isAxiosError(failure) ? failure.response?.status : undefined;
    // A 404 becomes "HTTP error! Status: 404", and the axios error with its response is dropped.
    // Without a status, as when the connection fails, the original failure goes on unchanged.
    throw status ? new Error(`HTTP error! Status: ${status}`) : failure;
  }
}
