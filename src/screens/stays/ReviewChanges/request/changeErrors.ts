import { isAxiosError } from 'axios';

import { AnswerLostError } from '@/booking/stays/answerLost';
import { isRecord } from '@/content/records';
import { getFailureBody, getResponseBody, refusesToken } from '@/services/errors';
import { type Fate, getFate } from '@/services/http/getFate';
import { isUnanswered } from '@/services/http/isUnanswered';
import { getTrimmed, ModifyReservationError } from '@/services/reservations/modifyReservation';

interface ModifyErrorInfo {
  errorCode?: string;
  statusCode?: number;
}

const GENERIC = 'stays.reviewChanges.errors.generic';
const errorKeys: Readonly<Record<string, string>> = { 322: 'stays.reviewChanges.errors.rateUnavailable' };

/** The room or the rate is gone: nothing has changed, whatever status this comes with. */
const REFUSAL = '322';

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

const getCode = ({ errorCode, statusCode }: ModifyErrorInfo): string => errorCode ?? String(statusCode);

export const resolveModifyReservationErrorKey = (info: ModifyErrorInfo): string => errorKeys[getCode(info)] ?? GENERIC;

export const getChangeFate = (failure: unknown): Fate =>
  getCode(normalizeModifyReservationError(failure)) === REFUSAL ? 'refused' : getFate(failure);

/** The text that tells a guest why the stay hasn't changed, or that it may have. */
export function getChangeErrorKey(failure: Error): string {
  if (failure instanceof AnswerLostError) return 'stays.reviewChanges.errors.lostAnswer';
  if (refusesToken(getFailureBody(failure))) return 'sso.sessionEnded';
  if (isUnanswered(failure)) return 'book.search.emptyScreen.noNetworkDescription';
  return resolveModifyReservationErrorKey(normalizeModifyReservationError(failure));
}
