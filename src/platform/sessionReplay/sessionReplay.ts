import { getBuildExtras } from '@/platform/appInfo/buildExtras';
import { makeUuid } from '@/platform/random/random';

export interface ReplaySession {
  sessionCookie?: string;
  userString?: string;
  replayUrl?: string;
}

/** What the app calls of the session-replay service's SDK. */
export interface SessionReplay {
  start: () => void;
  /** Calls back whenever the service has named the session. Gives the function that ends it. */
  subscribeToSession: (onSession: (session: ReplaySession) => void) => () => void;
  /** Begins a new page in the recording. */
  namePage: (name: string) => void;
}

/**
 * The session-replay service has only a closed SDK, which no public registry carries. Bind it here, in place of `null`:
 * give the SDK's calls the shape of `SessionReplay`. Without it nothing is recorded.
 */
const sdk = null as SessionReplay | null;

/** Records nothing, but names a session soon after the start, as the service does. */
const standIn: SessionReplay = {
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

export const sessionReplay = getBuildExtras().appVariant === 'mock' ? standIn : sdk;
