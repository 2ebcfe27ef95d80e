/*
 * Covers the two steps of joining the programme: reading the legal texts, then sending the new
 * member's record. The texts can come from the mocks, while the enrollment goes to the live client
 * in every build.
 */
import { getLegalCopy } from '@/content/fetchers/legalCopy';
import type { LegalCopyContent } from '@/content/types';

import { chooseCall } from './chooseCall';
import { enrollMemberEndpoint } from './enrollment/enrollMember';
import type { MemberEnrollRequest, MemberEnrollResponse, PoliciesRequest } from './enrollment/types';
import { buildJsonRequestConfig } from './http/jsonRequests';
import { apiClient } from './http/registry';

export const ENROLL_TIMEOUT_MS = 60_000;

/** What it takes to join the loyalty programme. */
export const enrollmentService = {
  // An empty `language` falls back to "en-us" as a missing one does. The live branch passes on
  // only language and tag, so `country` has an effect in the mocks alone.
  getPolicies: (request: PoliciesRequest): Promise<LegalCopyContent> =>
    chooseCall(
      (mocks) => mocks.getMockPolicies(request),
      () => getLegalCopy({ language: request.language || 'en-us', tag: request.tag }),
    ),

  /** A refusal may come with a success status: read the answer. */
  async memberEnroll(language: string, record: MemberEnrollRequest): Promise<MemberEnrollResponse> {
    // The language travels in the query, not in the record, and in lower case: "en-US" is sent as
    // `?language=en-us`.
    const path = `${enrollMemberEndpoint}?language=${encodeURIComponent(language.toLowerCase())}`;
    const options = buildJsonRequestConfig({ timeout: ENROLL_TIMEOUT_MS });
    return (await apiClient.post<MemberEnrollResponse>(path, record, options)).data;
  },
};
