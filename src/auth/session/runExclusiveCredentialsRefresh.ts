import {
  credentialsRefreshFinished,
  credentialsRefreshStarted,
  selectCredentialsRefreshInFlightSince,
} from '@/store/slices/credentialsRefreshSlice';
import { store } from '@/store/store';

import { waitForStore } from './waitForStore';

/** After this time a refresh counts as lost, and another one may start. */
const WINDOW_MS = 15_000;

/**
 * Runs at most one refresh at a time in the whole app. Whoever comes meanwhile waits for its end and gets nothing: the
 * tokens, if there are new ones, are in the store by then.
 */
export async function runExclusiveCredentialsRefresh<Result>(
  refresh: () => Promise<Result>,
): Promise<Result | undefined> {
  const stamp = Date.now();
  const startedAt = selectCredentialsRefreshInFlightSince(store.getState());
  if (startedAt !== null && stamp - startedAt < WINDOW_MS) {
    const restMs = Math.min(WINDOW_MS, WINDOW_MS - (stamp - startedAt)); // the clock may have been set back
    await waitForStore((state) => selectCredentialsRefreshInFlightSince(state) === null, restMs);
    return undefined;
  }
  store.dispatch(credentialsRefreshStarted(stamp));
  try {
    return await refresh();
  } finally {
    store.dispatch(credentialsRefreshFinished(stamp));
  }
}
