import type { AxiosRequestConfig } from 'axios';

import {
  buildServiceError,
  getFailureBody,
  getZorServiceErrorCode,
  getZorServiceErrorMessage,
  parseJsonResponseData,
} from '../errors';
import { isEmpty, isRecord } from '../http/isEmpty';
import { getHeaders, postRequest } from '../http/jsonRequests';
import { buildMemberServiceHeaders } from '../http/memberHeaders';
import { apiClient } from '../http/registry';

import type { MemberHeaderFields, MemberPreference, MemberWriteResponse } from './types';

export const claimCaesarsEndpoint = '/ZORServices/loyalty/V4/member/claimCaesars';
export const CLAIM_CAESARS_TYPE_CODE = 'Caesars';

interface CaesarsClaim extends MemberHeaderFields {
  memberIdentifier: string;
  partnerAccountNumber: string;
  email: string;
  zip: string;
  birthDate: string;
  optIn: boolean;
}

/** Joins the member's account with the casino partner's. */
export async function claimCaesars(claim: CaesarsClaim, options?: AxiosRequestConfig): Promise<void> {
  const { memberIdentifier, partnerAccountNumber, email, zip, birthDate, optIn, ...member } = claim;
  const account = { memberIdentifier, partnerAccountNumber, email, zip, birthDate, optIn };
  const headers = { 'Content-Type': 'application/json', ...buildMemberServiceHeaders(member, getHeaders(options)) };
  const { data } = await apiClient
    .post<unknown>(claimCaesarsEndpoint, { ...account, typeCode: CLAIM_CAESARS_TYPE_CODE }, { ...options, headers })
    .catch((failure: unknown) => {
      throw findClaimError(getFailureBody(failure)) ?? failure;
    });
  const error = findClaimError(data);
  if (error) throw error;
}

function findClaimError(answer: unknown): Error | undefined {
  const body = parseJsonResponseData(answer);
  if (!isRecord(body)) return undefined;
  const message = getZorServiceErrorMessage(body);
  const hasDetail = typeof body.InternalErrorMessage === 'string' && !isEmpty(body.InternalErrorMessage);
  const isError = body.Status === 'Error' || getZorServiceErrorCode(body) || message || hasDetail;
  return isError ? buildServiceError(message, answer) : undefined;
}

export const claimPointPackEndpoint = '/ZORServices/loyalty/V4/member/claimPointPack';

export const claimPointPack = (
  { memberIdentifier, couponCode, ...member }: MemberHeaderFields & { memberIdentifier: string; couponCode: string },
  options?: AxiosRequestConfig,
): Promise<MemberWriteResponse> =>
  postRequest(claimPointPackEndpoint, { memberIdentifier, couponCode }, member, options);

export const memberClaimEndpoint = '/ZORServices/loyalty/V4/member/claim';

interface BonusClaim extends MemberHeaderFields {
  memberIdentifier: string;
  bonusCode: string;
  alias?: string;
  aliasType?: string;
  preferences?: MemberPreference[];
}

export async function memberClaim(claim: BonusClaim, options?: AxiosRequestConfig): Promise<MemberWriteResponse> {
  const { memberIdentifier, bonusCode, alias, aliasType, preferences, ...member } = claim;
  const body = {
    memberIdentifier,
    bonusCode,
    ...(!isEmpty(alias) && { alias, aliasType }),
    ...(!isEmpty(preferences) && { preferences }),
  };
  const answer = await postRequest<MemberWriteResponse>(memberClaimEndpoint, body, member, options);
  if (answer.success === true) return answer;
  throw buildServiceError(isEmpty(answer.message) ? 'Failed to submit claim' : answer.message, answer);
}
