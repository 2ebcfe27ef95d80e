import type { QueryClient, QueryKey } from '@tanstack/react-query';

import { clearImageMemory } from '@/platform/imageCache/imageCache';

/** Frees pictures, and the server data under the given keys, or without any all that no screen shows. */
export async function pruneMemory(client: QueryClient, keys: QueryKey[] = []): Promise<void> {
  await clearImageMemory().catch(() => undefined);
  if (keys.length > 0) keys.forEach((queryKey) => client.removeQueries({ queryKey }));
  else client.removeQueries({ type: 'inactive' });
}
