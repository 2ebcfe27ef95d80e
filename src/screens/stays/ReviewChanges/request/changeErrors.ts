import { isAxiosError } from 'axios';

import { AnswerLostError } from '@/booking/confirming/placeOrder';
import { isRecord } from '@/content/records';
import { getResponseBody, ServiceError } from '@/services/errors';
import { isUnanswered } from '@/services/http/isUnanswered';
import { getTrimmed, ModifyReservationError } from '@/services/reservations/modifyReservation';

interface ModifyErrorInfo {
  errorCode?: string;
  statusCode?: number;
}

const errorKeys: Readonly<Record<string, string>> = { 322: 'stays.reviewChanges.errors.rateUnavailable' };

/** The codes of a refusal, wherever the service has put them. */
export function normalizeModifyReservationError(failure: unknown): ModifyErrorInfo {
  if (failure instanceof ModifyReservationError) return { errorCode: failure.errorCode };
  const body = isAxiosError(failure) ? getResponseBody(failure) : undefined;
  if (!isRecord(body)) return {};
  const { statusCode } = body;
  return {
    errorCode: getTrimmed(body, 'errorCode'),
    ...(typeof statusCode === 'number' && Number.isFinite(statusCode) && { statusCode }),
  };
}

export const resolveModifyReservationErrorKey = ({ errorCode, statusCode }: ModifyErrorInfo): string =>
  errorKeys[errorCode ?? String(statusCode)] ?? 'stays.reviewChanges.errors.generic';

/** The text that tells a guest why the stay hasn't changed, or that it may have. */
export function getChangeErrorKey(failure: Error): string {
  if (failure instanceof AnswerLostError) return 'stays.reviewChanges.errors.lostAnswer';
  if (failure instanceof ServiceError) return 'sso.sessionEnded'; // it never left
  if (isUnanswered(failure)) return 'book.search.emptyScreen.noNetworkDescription';
  return resolveModifyReservationErrorKey(normalizeModifyReservationError(failure));
}
