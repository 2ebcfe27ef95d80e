import { focusManager, onlineManager, type QueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { subscribeToAppState } from '@/platform/appState/appState';
import { subscribeToNetwork } from '@/platform/network/network';

onlineManager.setEventListener(subscribeToNetwork);

/** Tells the query cache when the app is in front; the cache refreshes then. The binding holds for every client. */
export function useQueryCacheBinding(_client: QueryClient): void {
  useEffect(() => subscribeToAppState((state) => focusManager.setFocused(state === 'active')), []);
}
