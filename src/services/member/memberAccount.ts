/*
 * Posts a member's account changes to the loyalty service. mfaAssociate and onlineAccountSetup
 * pass on what the post helper resolves to, while the password and profile calls resolve only if
 * the answer's success flag is exactly true and otherwise throw an error built from that answer.
 * Nothing here catches, so a post that rejects reaches the caller unchanged.
 */
import type { AxiosRequestConfig } from 'axios';

import { assertAccepted, buildServiceError, getZorServiceErrorMessage, hasSucceeded } from '../errors';
import { toFilledText } from '../http/isEmpty';
import { getHeaders, postJson, postZorJson } from '../http/jsonRequests';

import type { MemberWriteResponse, UpdateMemberProfileRequest } from './types';

export const mfaAssociateEndpoint = '/ZORServices/loyalty/V3/member/mfaAssociate';

/** Joins a phone number with the member's second sign-in step. */
export async function mfaAssociate(body: object, token: string, options?: AxiosRequestConfig): Promise<unknown> {
  const enrolToken = token.trim();
  // A token of blanks trims to "" and is rejected here, before a request goes out.
  if (!enrolToken) throw new Error('MFA enroll access token is required.');
  // Authorization is spread in last, so the enrolment token wins over an Authorization header that
  // the caller's options bring.
  const headers = { ...getHeaders(options), Authorization: `Bearer ${enrolToken}` };
  return postZorJson(mfaAssociateEndpoint, body, { ...options, headers });
}

export const onlineAccountSetupEndpoint = '/ZORServices/loyalty/V3/member/onlineAccountSetup';

export const onlineAccountSetup = (body: object, options?: AxiosRequestConfig): Promise<unknown> =>
  postJson(onlineAccountSetupEndpoint, body, options);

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

/** Offered, not called yet. */
export async function updateMemberPassword(body: object, options?: AxiosRequestConfig): Promise<MemberWriteResponse> {
  const answer = await postJson<MemberWriteResponse>(updateMemberPasswordEndpoint, body, options);
  const message = getZorServiceErrorMessage(answer);
  // Both tests must pass. An answer with success true that still yields an error message is thrown
  // with that message, and one with neither gets the fallback text.
  if (!message && answer?.success === true) return answer;
  throw buildServiceError(message ?? 'Failed to update member password', answer);
}

export const updateMemberProfileEndpoint = '/ZORServices/loyalty/V4/member/update';

/** Nothing but the flag proves that the member's record has changed. */
export function assertUpdated(answer: MemberWriteResponse): void {
  if (!hasSucceeded(assertAccepted(answer))) throw buildServiceError(undefined, answer);
}

/** The app calls `loyaltyService.updateMemberProfile`. */
export async function updateMemberProfile(
  payload: UpdateMemberProfileRequest,
  options?: AxiosRequestConfig,
): Promise<MemberWriteResponse> {
  const answer = await postJson<MemberWriteResponse>(updateMemberProfileEndpoint, payload, options);
  // Here success true is enough, and the answer's message is read only after that test has failed.
  if (answer?.success === true) return answer;
  throw buildServiceError(toFilledText(answer?.message) ?? 'Failed to update member profile', answer);
}
