import type { AxiosRequestConfig } from 'axios';

import { getHeaders } from '../http/jsonRequests';
import { logFailure } from '../http/logFailure';
import { buildMemberServiceHeaders, splitMemberFields } from '../http/memberHeaders';
import { apiClient } from '../http/registry';

import { createMemberProfileResult } from './memberProfileResult';
import type { MemberHeaderFields, MemberProfileParams, MemberProfileResponse, MemberProfileResult } from './types';

export const getMemberProfileEndpoint = '/ZORServices/loyalty/V4/member/profile';

export async function getMemberProfile(
  params: MemberProfileParams & MemberHeaderFields,
  options?: AxiosRequestConfig,
): Promise<MemberProfileResult> {
  const { member, rest } = splitMemberFields(params);
  const headers = buildMemberServiceHeaders(member, getHeaders(options));
  const config = { ...options, headers, params: rest };
  try {
    const { data } = await apiClient.get<MemberProfileResponse>(getMemberProfileEndpoint, config);
    if (!data?.success) throw new Error('Failed to fetch member profile');
    return createMemberProfileResult(data);
  } catch (failure) {
    logFailure('Error fetching member profile:', failure);
    throw failure;
  }
}
