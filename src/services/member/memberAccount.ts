import type { AxiosRequestConfig } from 'axios';

import { buildServiceError, getZorServiceErrorMessage } from '../errors';
import { toFilledText } from '../http/isEmpty';
import { getHeaders, postZorJson } from '../http/jsonRequests';
import { buildMemberServiceHeaders, buildPreAuthServiceHeaders } from '../http/memberHeaders';
import { apiClient } from '../http/registry';

import type { MemberHeaderFields, MemberWriteResponse, UpdateMemberProfileRequest } from './types';

export const mfaAssociateEndpoint = '/ZORServices/loyalty/V3/member/mfaAssociate';

/** Joins a phone number with the member's second sign-in step. */
export async function mfaAssociate(body: object, token: string, options?: AxiosRequestConfig): Promise<unknown> {
  const enrolToken = token.trim();
  if (!enrolToken) throw new Error('MFA enroll access token is required.');
  const headers = { ...getHeaders(options), Authorization: `Bearer ${enrolToken}` };
  return postZorJson(mfaAssociateEndpoint, body, { ...options, headers });
}

export const onlineAccountSetupEndpoint = '/ZORServices/loyalty/V3/member/onlineAccountSetup';

export async function onlineAccountSetup(body: object, options?: AxiosRequestConfig): Promise<unknown> {
  const headers = buildPreAuthServiceHeaders({}, getHeaders(options));
  return (await apiClient.post<unknown>(onlineAccountSetupEndpoint, body, { ...options, headers })).data;
}

/** The points partner's words for its account status codes. */
export const LEDRA_STATUS_CODE_MAP = {
  A: 'active',
  INACTIVE: 'inactive',
  I: 'suspended',
  P: 'pending',
  C: 'closed',
  S: 'shell',
} as const;

export const updateMemberPasswordEndpoint = '/ZORServices/loyalty/V3/member/updateProfile';

export async function updateMemberPassword(
  { body, headers: member }: { body: object; headers: MemberHeaderFields },
  options?: AxiosRequestConfig,
): Promise<MemberWriteResponse> {
  const headers = { ...buildMemberServiceHeaders(member, getHeaders(options)), 'Content-Type': 'application/json' };
  const config = { ...options, headers };
  const { data } = await apiClient.post<MemberWriteResponse>(updateMemberPasswordEndpoint, body, config);
  const message = getZorServiceErrorMessage(data);
  if (message || data?.success !== true) throw buildServiceError(message ?? 'Failed to update member password', data);
  return data;
}

export const updateMemberProfileEndpoint = '/ZORServices/loyalty/V4/member/update';

export async function updateMemberProfile(
  { payload, ...member }: MemberHeaderFields & { payload: UpdateMemberProfileRequest },
  options?: AxiosRequestConfig,
): Promise<MemberWriteResponse> {
  const headers = { 'Content-Type': 'application/json', ...buildMemberServiceHeaders(member, getHeaders(options)) };
  const config = { ...options, headers };
  const { data } = await apiClient.post<MemberWriteResponse>(updateMemberProfileEndpoint, payload, config);
  if (data?.success === true) return data;
  throw buildServiceError(toFilledText(data?.message) ?? 'Failed to update member profile', data);
}
