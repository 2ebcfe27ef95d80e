import { isAboveTheApp } from '@/platform/authSession/authPage';
import { waitAtMost } from '@/services/waitAtMost';

/** Longer than a guest looks for a code. */
const LIMIT_MS = 180_000;

let end: Promise<unknown> = Promise.resolve();

/** Notes that a page of the identity provider is open until this has come to its end. */
export function noteAuthPage<Result>(visit: Promise<Result>): Promise<Result> {
  if (isAboveTheApp) end = end.then(() => visit).catch(() => undefined);
  return visit;
}

/** For what comes from outside the app, as when a guest who looks for a code in their mail presses a link there. */
export const waitForAuthPages = (): Promise<unknown> => waitAtMost(LIMIT_MS, end);
