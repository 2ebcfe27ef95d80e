import { store } from '@/store/store';

import { isMockEnvironment } from './environments/environments';

type Mocks = typeof import('./mocks/mockServiceCalls');

/**
 * Asks the local hotel company while its environment is selected, and the live service otherwise. A build made with
 * `EXPO_PUBLIC_LIVE_CALLS=1` asks the company as it would the live services: so the browser tests try what phones run.
 */
export async function chooseCall<T>(mock: (mocks: Mocks) => Promise<T>, live: () => Promise<T>): Promise<T> {
  const isLive = process.env.EXPO_PUBLIC_LIVE_CALLS === '1' || process.env.EXPO_PUBLIC_LIVE_CALLS === 'true';
  return isMockEnvironment(store.getState().app.environment) && !isLive
    ? mock(await import('./mocks/mockServiceCalls'))
    : live();
}
