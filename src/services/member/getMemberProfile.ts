/*
 * Loads the member's profile and hands it to createMemberProfileResult, which derives the values
 * the screens use. Refusals and failed requests take the same way out: logged, then thrown on.
 */
import type { AxiosRequestConfig } from 'axios';

import { hasSucceeded } from '../errors';
import { logFailure } from '../http/logFailure';
import { apiClient } from '../http/registry';

import { createMemberProfileResult } from './memberProfileResult';
import type { MemberProfileParams, MemberProfileResponse, MemberProfileResult } from './types';

export const getMemberProfileEndpoint = '/ZORServices/loyalty/V4/member/profile';

export async function getMemberProfile(
  params: MemberProfileParams,
  options?: AxiosRequestConfig,
): Promise<MemberProfileResult> {
  // Set to undefined after the spread so that it overrides the caller's language; axios then omits
  // it from the query.
  const config = { ...options, params: { ...params, language: undefined } };
  try {
    const { data } = await apiClient.get<MemberProfileResponse>(getMemberProfileEndpoint, config);
    // Thrown inside the try, so that a refusal is logged as well.
    if (!hasSucceeded(data)) throw new Error('Failed to fetch member profile');
    return createMemberProfileResult(data);
  } catch (failure) {
    logFailure('Error fetching member profile:', failure);
    throw failure;
  }
}
