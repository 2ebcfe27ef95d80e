import { makeUuid } from '@/platform/random/random';
import type { SessionReplay } from './types';

/** Records nothing, but names a session soon after the start, as the service does. */
export const standIn: SessionReplay = {
  start: () => undefined,
  subscribeToSession(onSession) {
    const sessionCookie = makeUuid();
    const userString = makeUuid();
    const replayUrl = `https://replay.example/${sessionCookie}`;
    const timer = setTimeout(() => onSession({ sessionCookie, userString, replayUrl }), 100);
    return () => clearTimeout(timer);
  },
  namePage: () => undefined,
};
