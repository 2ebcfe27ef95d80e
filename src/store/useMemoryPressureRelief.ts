import type { QueryClient, QueryKey } from '@tanstack/react-query';
import { useEffect } from 'react';

import { subscribeToMemoryWarning } from '@/platform/appState/memoryWarning';
import { clearImageMemory } from '@/platform/imageCache/imageCache';

/** Frees pictures, and the server data under the given keys, or without any all that no screen shows. */
export async function pruneMemory(client: QueryClient, keys: readonly QueryKey[] = []): Promise<void> {
  await clearImageMemory().catch(() => undefined);
  if (keys.length > 0) keys.forEach((queryKey) => client.removeQueries({ queryKey }));
  else client.removeQueries({ type: 'inactive' });
}

/** Gives memory back when the system warns that it runs low. */
export function useMemoryPressureRelief(client: QueryClient): void {
  useEffect(() => subscribeToMemoryWarning(() => void pruneMemory(client)), [client]);
}
