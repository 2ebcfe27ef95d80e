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
