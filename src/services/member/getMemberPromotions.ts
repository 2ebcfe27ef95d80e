/*
 * Loads a member's promotions and reshapes single ones for display. The answer is taken as unknown
 * and checked before use; what isn't a list of promotions becomes an error whose text is chosen by
 * explain. The normalising functions are separate and pure, so callers apply them to the loaded
 * promotions themselves.
 */
import type { AxiosRequestConfig } from 'axios';

import { isRecord } from '@/content/records';

import { buildServiceError } from '../errors';
import { logFailure } from '../http/logFailure';
import { apiClient } from '../http/registry';

import type { MemberPromotion, MemberPromotionsResponse, NormalizedPromotion, PromotionProgress } from './types';

export const getMemberPromotionsEndpoint = '/ZORServices/loyalty/V4/member/promotions';

export async function getMemberPromotions(
  params: { accountNumber?: string },
  options?: AxiosRequestConfig,
): Promise<MemberPromotion[]> {
  try {
    const { data } = await apiClient.get<unknown>(getMemberPromotionsEndpoint, { ...options, params });
    // One promotion with a date of the wrong type is dropped, and the rest are still shown.
    // Missing dates pass.
    if (isPromotionsResponse(data)) return data.data.filter(hasReadableDates);
    throw buildServiceError(explain(data), data);
  } catch (failure) {
    logFailure('Error fetching member promotions:', failure);
    throw failure;
  }
}

/**
 * Asks only that the success key is there, not what it says; the list in data is what decides.
 */
const isPromotionsResponse = (body: unknown): body is MemberPromotionsResponse =>
  isRecord(body) && 'success' in body && Array.isArray(body.data);

/** Many screens read them as texts. */
const hasReadableDates = ({ registerStartDateTime, registerEndDateTime }: MemberPromotion): boolean =>
  [registerStartDateTime, registerEndDateTime].every((date) => date === undefined || typeof date === 'string');

function explain(body: unknown): string {
  const { ErrorMessage, InternalErrorCode } = isRecord(body) ? body : {};
  const message = typeof ErrorMessage === 'string' ? ErrorMessage : '';
  // The code counts only as the text '401'. The number 401 ends in the general message, as the
  // tests expect.
  if (message.includes('Unauthorized') || InternalErrorCode === '401') return 'User is not authenticated';
  return message || 'Failed to fetch member promotions';
}

/**
 * Empty dates become undefined, so that callers have one form of 'no date' to test. A missing
 * autoRegister means that the member must register.
 */
export const normalizePromotion = (promotion: MemberPromotion): NormalizedPromotion => ({
  code: promotion.promotionCode,
  startDate: promotion.registerStartDateTime || undefined,
  endDate: promotion.registerEndDateTime || undefined,
  requiresRegistration: promotion.autoRegister !== true,
  memberRegistered: Boolean(promotion.registered),
  progress: readProgress(promotion.counters),
});

/** Some promotions take members in by themselves. Of these the service may name no registration. */
export const isRegistered = ({ registered, autoRegister }: MemberPromotion): boolean =>
  registered ?? autoRegister === true;

/** Offered, not called yet. */
export const normalizePromotions = (promotions?: MemberPromotion[] | null): NormalizedPromotion[] =>
  (promotions ?? []).map(normalizePromotion);

/**
 * Null means there is nothing to measure: no counters, or no target above zero.
 */
function readProgress(counters: MemberPromotion['counters']): PromotionProgress | null {
  const total = counters?.target;
  // Written as a negated comparison so that NaN is turned away too; 'total <= 0' would let it
  // pass.
  if (typeof total !== 'number' || !(total > 0)) return null;
  const { progress, remaining, complete: isComplete } = counters ?? {};
  // Held between 0 and the target, so 12 of 10 shows as 10. Missing progress counts as 0.
  const complete = Math.min(Math.max(typeof progress === 'number' ? progress : 0, 0), total);
  // The service's own figures win over derived ones. With target 10, progress 4, remaining -1 and
  // complete true, the result is 4 done, 0 remaining and complete.
  return {
    total,
    complete,
    remaining: typeof remaining === 'number' ? Math.max(remaining, 0) : total - complete,
    isComplete: typeof isComplete === 'boolean' ? isComplete : complete >= total,
  };
}
