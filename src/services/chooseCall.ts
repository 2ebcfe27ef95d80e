import { store } from '@/store/store';

import { isMockEnvironment } from './environments/environments';

type Mocks = typeof import('./mocks/mockServiceCalls');

/**
 * Asks as guests' phones do, whichever environment is selected. Only a build made with `EXPO_PUBLIC_MOCK_CALLS=1` asks the
 * local hotel company in ways of its own.
 */
export async function chooseCall<T>(mock: (mocks: Mocks) => Promise<T>, live: () => Promise<T>): Promise<T> {
  const isMock = process.env.EXPO_PUBLIC_MOCK_CALLS === '1' || process.env.EXPO_PUBLIC_MOCK_CALLS === 'true';
  return isMock && isMockEnvironment(store.getState().app.environment)
    ? mock(await import('./mocks/mockServiceCalls'))
    : live();
}
