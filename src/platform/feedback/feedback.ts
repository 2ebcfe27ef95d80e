import type { Feedback } from './types';

/** The feedback-survey service has only a closed SDK, which no public registry carries. Bind it here, in place of `null`. */
export const feedback = null as Feedback | null;
