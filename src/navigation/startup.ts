import { createContext, useContext } from 'react';

export interface Startup {
  /** Requests can be sent. */
  isInitialized: boolean;
  /** The tabs have what they show first: the language is settled, and the content is there or has failed to come. */
  hasFinishPrefetch: boolean;
}

export const StartupContext = createContext<Startup>({ isInitialized: false, hasFinishPrefetch: false });

/** How far the app's start has come. The splash lets nobody into the tabs before both are true. */
export const useStartup = () => useContext(StartupContext);
