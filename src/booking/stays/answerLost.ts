/** No answer came, and no look-up has told more: it may have been done, or be done later. */
export class AnswerLostError extends Error {
  override name = 'AnswerLostError';
}

/** The end of each order, change or cancellation of which nobody can say what became of it. */
export function failWithoutAnswer(cause: unknown): never {
  throw new AnswerLostError('No answer', { cause });
}
