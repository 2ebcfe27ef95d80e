/*
 * Sends a member's claims: the link to the casino partner's account, point packs and bonus codes.
 * Each builds its body and posts it, but they judge the answer differently. The casino claim
 * searches it for signs of an error, the bonus claim demands an explicit success, and the point
 * pack leaves that to postRequest.
 */
import type { AxiosRequestConfig } from 'axios';

import { isRecord } from '@/content/records';

import {
  buildServiceError,
  getFailureBody,
  getZorServiceErrorCode,
  getZorServiceErrorMessage,
  parseJsonResponseData,
} from '../errors';
import { isEmpty } from '../http/isEmpty';
import { postJson, postRequest } from '../http/jsonRequests';

import type { MemberPreference, MemberWriteResponse } from './types';

export const claimCaesarsEndpoint = '/ZORServices/loyalty/V4/member/claimCaesars';
export const CLAIM_CAESARS_TYPE_CODE = 'Caesars';

interface CaesarsClaim {
  memberIdentifier: string;
  partnerAccountNumber: string;
  email: string;
  zip: string;
  birthDate: string;
  optIn: boolean;
}

/** Joins the member's account with the casino partner's. */
export async function claimCaesars(claim: CaesarsClaim, options?: AxiosRequestConfig): Promise<void> {
  const { memberIdentifier, partnerAccountNumber, email, zip, birthDate, optIn } = claim;
  // Named field by field, so that anything else on the caller's object is not sent.
  const account = { memberIdentifier, partnerAccountNumber, email, zip, birthDate, optIn };
  const body = { ...account, typeCode: CLAIM_CAESARS_TYPE_CODE };
  const answer = await postJson(claimCaesarsEndpoint, body, options).catch((failure: unknown) => {
    // A failed request may carry the service's own explanation in its body. If none is found
    // there, the original failure goes on unchanged.
    throw findClaimError(getFailureBody(failure), failure) ?? failure;
  });
  // The same search for a success status: an answer of { ErrorMessage: 'No' } still rejects, with
  // 'No'.
  const error = findClaimError(answer);
  if (error) throw error;
}

/**
 * Returns the error instead of throwing it, so that both the failure path and the normal one can
 * use it. The cause is passed on for a failed request only.
 */
function findClaimError(answer: unknown, cause?: unknown): Error | undefined {
  const body = parseJsonResponseData(answer);
  // A body that is no record, such as an empty answer, counts as no error.
  if (!isRecord(body)) return undefined;
  const message = getZorServiceErrorMessage(body);
  const hasDetail = typeof body.InternalErrorMessage === 'string' && !isEmpty(body.InternalErrorMessage);
  // One sign is enough: the status, a code, a message or a filled internal message.
  const isError = body.Status === 'Error' || getZorServiceErrorCode(body) || message || hasDetail;
  return isError ? buildServiceError(message, answer, cause) : undefined;
}

export const claimPointPackEndpoint = '/ZORServices/loyalty/V4/member/claimPointPack';

export const claimPointPack = (
  claim: { memberIdentifier: string; couponCode: string },
  options?: AxiosRequestConfig,
): Promise<MemberWriteResponse> => postRequest(claimPointPackEndpoint, claim, options);

export const memberClaimEndpoint = '/ZORServices/loyalty/V4/member/claim';

interface BonusClaim {
  memberIdentifier: string;
  bonusCode: string;
  alias?: string;
  aliasType?: string;
  preferences?: MemberPreference[];
}

/** Offered, not called yet. */
export async function memberClaim(claim: BonusClaim, options?: AxiosRequestConfig): Promise<MemberWriteResponse> {
  const { memberIdentifier, bonusCode, alias, aliasType, preferences } = claim;
  // Empty optional fields are left out of the body altogether. The aliasType goes only along with
  // an alias; given alone it is dropped.
  const body = {
    memberIdentifier,
    bonusCode,
    ...(!isEmpty(alias) && { alias, aliasType }),
    ...(!isEmpty(preferences) && { preferences }),
  };
  const answer = await postRequest<MemberWriteResponse>(memberClaimEndpoint, body, options);
  if (answer.success === true) return answer;
  // A blank message counts as none: ' ' gives 'Failed to submit claim'.
  throw buildServiceError(isEmpty(answer.message) ? 'Failed to submit claim' : answer.message, answer);
}
