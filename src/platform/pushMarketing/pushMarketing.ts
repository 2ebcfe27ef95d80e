import type { PushMarketing } from './types';

/** The push-marketing service has only a closed SDK, which no public registry carries. Bind it here, in place of `null`. */
export const pushMarketing = null as PushMarketing | null;
