/*
 * Reads and changes a member's preferences through one endpoint, where the type and action in the
 * body choose the operation. The helpers for reading, favourites, recent searches and filter
 * criteria only build that body and hand it to postMemberPreferencesRequest. That function looks
 * for a refusal both in a failed request and in an answer that resolved, and throws it in either
 * case, so callers learn of refusals in one way.
 */
import type { AxiosRequestConfig } from 'axios';

import { findRefusal, getFailureBody } from '../errors';
import { postJson } from '../http/jsonRequests';

import type { FavoriteHotelRequest, MemberPreferences, MemberPreferencesRequest, MemberWriteResponse } from './types';

export const memberPreferencesEndpoint = '/ZORServices/loyalty/V4/member/preferences';
export const getPreferencesEndpoint = memberPreferencesEndpoint;
export const updateMemberFilterCriteriaPreferencesEndpoint = memberPreferencesEndpoint;

interface PreferencesCall {
  options?: AxiosRequestConfig;
  /** Of a refusal that gives no reason. */
  fallbackMessage?: string;
}

/** One address reads and changes favourites, recent searches and filter criteria. */
export async function postMemberPreferencesRequest<T = MemberWriteResponse>(
  request: MemberPreferencesRequest,
  { options, fallbackMessage }: PreferencesCall = {},
): Promise<T> {
  let answer: T;
  try {
    answer = await postJson<T>(memberPreferencesEndpoint, request, options);
  } catch (failure) {
    // A refusal found in the failure's body goes first and is given the failure as well; if there
    // is none, the original failure is thrown as it came.
    throw findRefusal(getFailureBody(failure), fallbackMessage, failure) ?? failure;
  }
  // This stands outside the try, so a refusal thrown here is not caught and searched a second
  // time.
  const refusal = findRefusal(answer, fallbackMessage);
  if (refusal) throw refusal;
  return answer;
}

interface PreferencesParams {
  uniqueId: string;
  type?: MemberPreferencesRequest['type'];
}

/** Reads all preferences, or adds a recent search when one is given. */
export function getMemberPreferences<T = MemberPreferences>(
  { uniqueId, type = '' }: PreferencesParams,
  search?: Record<string, unknown>,
  options?: AxiosRequestConfig,
): Promise<T> {
  // The presence of search decides, and type is ignored once it is given. Even an empty object
  // counts and is sent as an ADD; without one, a call with just a uniqueId becomes a GET with type
  // "".
  const request: MemberPreferencesRequest = search
    ? { action: 'ADD', type: 'RecentSearches', uniqueId, data: search }
    : { uniqueId, type, action: 'GET' };
  return postMemberPreferencesRequest(request, {
    options,
    fallbackMessage: 'Failed to load member preferences',
  });
}

export function postFavoriteHotel(
  { memberId, propertyId, action }: FavoriteHotelRequest,
  options?: AxiosRequestConfig,
): Promise<MemberWriteResponse> {
  // The service's field names start with a capital, as in MemberPreferences, so the camelCase
  // names are translated here.
  const data = { PropertyId: propertyId };
  return postMemberPreferencesRequest({ uniqueId: memberId, type: 'FavoriteHotels', action, data }, { options });
}

interface RecentSearchRequest {
  memberId: string;
  checkInDate: string;
  checkOutDate: string;
  location: string;
}

/** The app calls `loyaltyService.setMemberPreferences`. */
export function saveRecentSearch(
  { memberId, checkInDate, checkOutDate, location }: RecentSearchRequest,
  options?: AxiosRequestConfig,
): Promise<MemberWriteResponse> {
  const data = { CheckInDate: checkInDate, CheckOutDate: checkOutDate, Location: location };
  // The const assertion keeps "RecentSearches" and "ADD" as literal types; widened to string, they
  // would not fit MemberPreferencesRequest.
  const request = { uniqueId: memberId, type: 'RecentSearches', action: 'ADD', data } as const;
  return postMemberPreferencesRequest(request, { options });
}

interface FilterCriteriaRequest {
  uniqueId: string;
  filterCriteria: Record<string, unknown>;
}

/** The app calls `loyaltyService.setFilterCriteria`. */
export function updateMemberFilterCriteriaPreferences(
  { uniqueId, filterCriteria }: FilterCriteriaRequest,
  options?: AxiosRequestConfig,
): Promise<MemberWriteResponse> {
  // The request type has no action for an update, so changed criteria go out as an ADD too.
  const request = { uniqueId, type: 'FilterCriteria', action: 'ADD', data: filterCriteria } as const;
  return postMemberPreferencesRequest(request, { options });
}
