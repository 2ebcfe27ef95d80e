import { isAxiosError } from 'axios';

/** `fetch` fails with a `TypeError` in browsers, and in words of its own on phones. */
function isFetchFailure(failure: unknown): boolean {
  const { name, message } = Object(failure) as Partial<Error>;
  return name === 'TypeError' || message?.startsWith('fetch failed') === true;
}

/** The request got no answer at all. Whoever asked may have wrapped the failure. */
export const isUnanswered = (error: Error): boolean =>
  isAxiosError(error) ? !error.response : [error, error.cause].some(isFetchFailure);
