import { readChanges } from '../confirming/changes';
import { readOrders } from '../confirming/orders';

/** By then the company has done what it was asked, or never will. */
const WATCHED_MS = 5 * 60_000;

const startedAt = Date.now();
let lostAt = -Infinity;

/** No answer came, and no look-up has told more: it may have been done, or be done later. */
export class AnswerLostError extends Error {
  override name = 'AnswerLostError';
}

/** The end of each order, change or cancellation of which nobody can say what became of it. */
export function failWithoutAnswer(cause: unknown): never {
  lostAt = Date.now();
  throw new AnswerLostError('No answer', { cause });
}

const isRecent = (moment: number): boolean => Date.now() - moment < WATCHED_MS;

/** The app may have ended before the answer to an order or a change. */
const isAnswerMissing = (): boolean =>
  readOrders().some(({ numbers, isUntouched }) => !numbers && !isUntouched) ||
  readChanges().some(({ isLost }) => isLost);

/** A stay may still come, change or go. The guest was told to look under Stays, or does so by themselves. */
export const mayStaysChange = (): boolean => isRecent(lostAt) || (isRecent(startedAt) && isAnswerMissing());
