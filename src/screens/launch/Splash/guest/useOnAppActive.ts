/*
 * Compares each app state with the one before, and calls back when active follows inactive or
 * background.
 */
import { useEffect, useEffectEvent } from 'react';

import { getAppState, subscribeToAppState } from '@/platform/appState/appState';

/** Calls back each time the app returns to the foreground. */
export function useOnAppActive(callback: () => void, enabled = true) {
  const call = useEffectEvent(callback);
  useEffect(() => {
    if (!enabled) return;
    // Updated on every event, so a repeated active is no return.
    let last = getAppState();
    return subscribeToAppState((state) => {
      const hasReturned = state === 'active' && (last === 'inactive' || last === 'background');
      last = state;
      if (hasReturned) call();
    });
  }, [enabled]);
}
