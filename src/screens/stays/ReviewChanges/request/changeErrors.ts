import { AnswerLostError } from '@/booking/stays/answerLost';
import { getAnyCode, getFailureBody, refusesToken } from '@/services/errors';
import { type Fate, getFate } from '@/services/http/getFate';
import { isUnanswered } from '@/services/http/isUnanswered';

/** The room or the rate is gone: nothing has changed, whatever status this comes with. */
const isSoldOut = (failure: unknown): boolean => getAnyCode(getFailureBody(failure)) === '322';

export const getChangeFate = (failure: unknown): Fate => (isSoldOut(failure) ? 'refused' : getFate(failure));

/** The text that tells a guest why the stay hasn't changed, or that it may have. */
export function getChangeErrorKey(failure: Error): string {
  if (failure instanceof AnswerLostError) return 'stays.reviewChanges.errors.lostAnswer';
  if (refusesToken(getFailureBody(failure))) return 'sso.sessionEnded';
  if (isUnanswered(failure)) return 'book.search.emptyScreen.noNetworkDescription';
  return `stays.reviewChanges.errors.${isSoldOut(failure) ? 'rateUnavailable' : 'generic'}`;
}
