import type { AxiosRequestConfig } from 'axios';

import { buildServiceError, getFailureBody, getZorServiceErrorMessage } from '../errors';
import { isRecord } from '../http/isEmpty';
import { getHeaders } from '../http/jsonRequests';
import { buildMemberServiceHeaders } from '../http/memberHeaders';
import { apiClient } from '../http/registry';

import type {
  FavoriteHotelRequest,
  MemberHeaderFields,
  MemberPreferences,
  MemberPreferencesRequest,
  MemberWriteResponse,
} from './types';

export const memberPreferencesEndpoint = '/ZORServices/loyalty/V4/member/preferences';
export const getPreferencesEndpoint = memberPreferencesEndpoint;
export const updateMemberFilterCriteriaPreferencesEndpoint = memberPreferencesEndpoint;

interface PreferencesCall {
  options?: AxiosRequestConfig;
  /** Makes an answer without success a failure with this message. */
  fallbackMessage?: string;
}

/** One address reads and changes favourites, recent searches and filter criteria. */
export async function postMemberPreferencesRequest<T = MemberWriteResponse>(
  member: MemberHeaderFields,
  request: MemberPreferencesRequest,
  { options, fallbackMessage }: PreferencesCall = {},
): Promise<T> {
  const given = getHeaders(options);
  const headers = { 'Content-Type': 'application/json', ...given, ...buildMemberServiceHeaders(member, given) };
  let answer: T;
  try {
    answer = (await apiClient.post<T>(memberPreferencesEndpoint, request, { ...options, headers })).data;
  } catch (failure) {
    throw findError(getFailureBody(failure), fallbackMessage) ?? failure;
  }
  const error = findError(answer, fallbackMessage);
  if (error) throw error;
  return answer;
}

function findError(body: unknown, fallbackMessage?: string): Error | undefined {
  const message = getZorServiceErrorMessage(body);
  if (message) return buildServiceError(message, body);
  const hasFailed = fallbackMessage && isRecord(body) && body.success === false;
  return hasFailed ? buildServiceError(fallbackMessage, body) : undefined;
}

interface PreferencesParams extends MemberHeaderFields {
  uniqueId: string;
  type?: MemberPreferencesRequest['type'];
}

/** Reads all preferences, or adds a recent search when one is given. */
export function getMemberPreferences<T = MemberPreferences>(
  { uniqueId, type = '', ...member }: PreferencesParams,
  search?: Record<string, unknown>,
  options?: AxiosRequestConfig,
): Promise<T> {
  const request: MemberPreferencesRequest = search
    ? { action: 'ADD', type: 'RecentSearches', uniqueId, data: search }
    : { uniqueId, type, action: 'GET' };
  return postMemberPreferencesRequest(member, request, {
    options,
    fallbackMessage: 'Failed to load member preferences',
  });
}

export function postFavoriteHotel(
  { memberId, propertyId, action, ...member }: FavoriteHotelRequest,
  options?: AxiosRequestConfig,
): Promise<MemberWriteResponse> {
  const data = { PropertyId: propertyId };
  return postMemberPreferencesRequest(
    member,
    { uniqueId: memberId, type: 'FavoriteHotels', action, data },
    { options },
  );
}

interface RecentSearchRequest extends MemberHeaderFields {
  memberId: string;
  checkInDate: string;
  checkOutDate: string;
  location: string;
}

export function saveRecentSearch(
  { memberId, checkInDate, checkOutDate, location, ...member }: RecentSearchRequest,
  options?: AxiosRequestConfig,
): Promise<MemberWriteResponse> {
  const data = { CheckInDate: checkInDate, CheckOutDate: checkOutDate, Location: location };
  const request = { uniqueId: memberId, type: 'RecentSearches', action: 'ADD', data } as const;
  return postMemberPreferencesRequest(member, request, { options });
}

interface FilterCriteriaRequest extends MemberHeaderFields {
  uniqueId: string;
  filterCriteria: Record<string, unknown>;
}

export function updateMemberFilterCriteriaPreferences(
  { uniqueId, filterCriteria, ...member }: FilterCriteriaRequest,
  options?: AxiosRequestConfig,
): Promise<MemberWriteResponse> {
  const request = { uniqueId, type: 'FilterCriteria', action: 'ADD', data: filterCriteria } as const;
  return postMemberPreferencesRequest(member, request, { options });
}
