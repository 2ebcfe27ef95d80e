import type { UnknownAction } from '@reduxjs/toolkit';

import { type RootState, setupStore } from '../store';

/** For tests: the state of a new store that has seen these actions. */
export function getStateAfter(...actions: UnknownAction[]): RootState {
  const store = setupStore();
  for (const action of actions) store.dispatch(action);
  return store.getState();
}
