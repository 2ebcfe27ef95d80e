/*
 * Registers a member for a promotion and translates the service's error codes into names. Both
 * calls post a body and return what assertAccepted gives back for the answer. For failures,
 * getZorErrorCode finds the code and mapZorErrorToPromotionError looks it up in promotionErrors,
 * with GENERIC for whatever the table lacks.
 */
import type { AxiosRequestConfig } from 'axios';

import { assertAccepted, getResponseBody, getZorServiceErrorCode } from '../errors';
import { postJson, postRequest } from '../http/jsonRequests';

import type { MemberWriteResponse, PromotionRegistration } from './types';

export const promotionRegisterTokenEndpoint = '/ZORServices/loyalty/V4/member/promotionRegisterToken';
export const registerPromotionEndpoint = '/ZORServices/loyalty/V4/member/promotionRegister';

export const assertPromotionRegisterResponse = assertAccepted;

/** Registers with a token from a mail in place of a sign-in. */
export async function promotionRegisterToken(body: object, options?: AxiosRequestConfig): Promise<MemberWriteResponse> {
  const answer = await postJson<MemberWriteResponse>(promotionRegisterTokenEndpoint, body, options);
  return assertPromotionRegisterResponse(answer);
}

/** The app calls `loyaltyService.registerMemberPromotion`. */
export async function registerPromotion(
  { memberIdentifier, promotionCode }: PromotionRegistration,
  options?: AxiosRequestConfig,
): Promise<MemberWriteResponse> {
  // Picking out the two fields keeps extra properties of the caller's object out of the request.
  const body = { memberIdentifier, promotionCode };
  const answer = await postRequest<MemberWriteResponse>(registerPromotionEndpoint, body, options);
  return assertPromotionRegisterResponse(answer);
}

export const ZorPromotionRegisterErrorCode = {
  AlreadyRegistered: '1007',
  InvalidOfferCode: '1008',
  PromoInactive: '1009',
  NotEligible: '1010',
} as const;

/**
 * PromotionRegisterError takes its names from this table, so an entry added here widens that type
 * too. A code listed above but not here would come out as GENERIC.
 */
const promotionErrors = {
  [ZorPromotionRegisterErrorCode.AlreadyRegistered]: 'ALREADY_REGISTERED',
  [ZorPromotionRegisterErrorCode.InvalidOfferCode]: 'INVALID_OFFER_CODE',
  [ZorPromotionRegisterErrorCode.PromoInactive]: 'PROMO_INACTIVE',
  [ZorPromotionRegisterErrorCode.NotEligible]: 'NOT_ELIGIBLE',
} as const;

export interface PromotionRegisterError {
  code: (typeof promotionErrors)[keyof typeof promotionErrors] | 'GENERIC';
  zorCode?: string;
}

/** The service's code in a failure, wherever it stands. */
export function getZorErrorCode(failure: unknown): string | undefined {
  // The in operator throws on a string or undefined, and typeof null is "object", so both tests
  // must come before it.
  const data = typeof failure === 'object' && failure !== null && 'data' in failure ? failure.data : undefined;
  // The first place that yields a code wins: the response body, then a data property, then the
  // failure itself.
  return (
    getZorServiceErrorCode(getResponseBody(failure)) ?? getZorServiceErrorCode(data) ?? getZorServiceErrorCode(failure)
  );
}

/** Offered, not called yet. */
export function mapZorErrorToPromotionError(failure: unknown): PromotionRegisterError {
  const zorCode = getZorErrorCode(failure);
  // The key type admits undefined, so a failure without a code needs no test of its own. "1008"
  // gives INVALID_OFFER_CODE; "9999" gives GENERIC, with zorCode still "9999".
  const known = new Map<string | undefined, PromotionRegisterError['code']>(Object.entries(promotionErrors));
  return { code: known.get(zorCode) ?? 'GENERIC', zorCode };
}
