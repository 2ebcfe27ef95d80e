import { useEffect, useEffectEvent, useRef } from 'react';

import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';
import { subscribeToAppState } from '@/platform/appState/appState';

export const DEFAULT_REFRESH_INTERVAL_MS = 5 * 60_000;

/** Keeps offers new while their screen is in sight, and renews them whenever it comes back into sight. */
export function useRefreshAJOOnFocusInterval(refetch: () => void, interval = DEFAULT_REFRESH_INTERVAL_MS): void {
  const isFocused = useSafeIsFocused();
  const wasSeen = useRef(false);
  const refresh = useEffectEvent(refetch);

  useEffect(() => {
    if (!isFocused) return undefined;
    const start = () => setInterval(() => refresh(), interval);
    if (wasSeen.current) refresh(); // the first time, the query loads by itself
    wasSeen.current = true;

    let timer = start();
    let isAway = false;
    const unsubscribe = subscribeToAppState((state) => {
      if (state === 'background') {
        clearInterval(timer);
        isAway = true;
      } else if (state === 'active' && isAway) {
        isAway = false;
        refresh();
        timer = start();
      }
    });
    return () => {
      clearInterval(timer);
      unsubscribe();
    };
  }, [isFocused, interval]);
}
