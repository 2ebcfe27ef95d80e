import { focusManager, onlineManager, type QueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { subscribeToAppState } from '@/platform/appState/appState';
import { getIsConnected, subscribeToNetwork } from '@/platform/network/network';

/** Changes alone would never say that the app has started without a network. Whatever they report is newer. */
onlineManager.setEventListener((setOnline) => {
  let hasChanged = false;
  const end = subscribeToNetwork((isConnected) => {
    hasChanged = true;
    setOnline(isConnected);
  });
  getIsConnected().then(
    (isConnected) => !hasChanged && setOnline(isConnected),
    () => undefined, // then it counts as connected
  );
  return end;
});

/** Soon after a loss Android may still name the network that has gone. */
const ASK_AGAIN_MS = 3000;
let questions: ReturnType<typeof setInterval> | undefined;

/**
 * Not every yes is reported: Android takes the network from apps in the background and says nothing when they get it back,
 * and what it tells an app that slept comes late and in any order. So whoever counts as offline goes on asking. A no
 * changes nothing.
 */
onlineManager.subscribe((isOnline) => {
  clearInterval(questions);
  if (isOnline) return;
  questions = setInterval(() => {
    getIsConnected().then(
      (isConnected) => isConnected && onlineManager.setOnline(true),
      () => undefined,
    );
  }, ASK_AGAIN_MS);
});

/** Tells the query cache when the app is in front; the cache refreshes then. The binding holds for every client. */
export function useQueryCacheBinding(_client: QueryClient): void {
  useEffect(() => subscribeToAppState((state) => focusManager.setFocused(state === 'active')), []);
}
