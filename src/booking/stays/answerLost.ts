/** By then the company has done what it was asked, or never will. */
const WATCHED_MS = 5 * 60_000;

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

/** A stay may still come, change or go. The guest was told to look under Stays. */
export const mayStaysChange = (): boolean => Date.now() - lostAt < WATCHED_MS;
