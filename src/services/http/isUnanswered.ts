import { isAxiosError } from 'axios';

/** `fetch` fails with a `TypeError`, or with an `AbortError` once its time is up. Expo's has words of its own. */
function isFetchFailure(failure: unknown): boolean {
  const { name, message } = Object(failure) as Partial<Error>;
  return name === 'TypeError' || name === 'AbortError' || message?.startsWith('fetch failed') === true;
}

/** The request got no answer at all. Whoever asked may have wrapped the failure. */
export const isUnanswered = (error: Error): boolean =>
  isAxiosError(error) ? !error.response : [error, error.cause].some(isFetchFailure);
