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

/** Tells the query cache when the app is in front; the cache refreshes then. The binding holds for every client. */
export function useQueryCacheBinding(_client: QueryClient): void {
  useEffect(() => subscribeToAppState((state) => focusManager.setFocused(state === 'active')), []);
}
