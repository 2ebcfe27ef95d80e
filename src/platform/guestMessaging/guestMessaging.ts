import type { GuestMessaging } from './types';

/** The guest-messaging vendor has only a closed SDK, which no public registry carries. Bind it here, in place of `null`. */
export const guestMessaging = null as GuestMessaging | null;
