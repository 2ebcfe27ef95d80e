import { notifyManager, useQueryClient } from '@tanstack/react-query';
import { useCallback, useSyncExternalStore } from 'react';

import type { QueryFamily } from './queryKeys';

/**
 * Whether a change of this family is on its way, from whatever screen. React hears only of another answer. The library's
 * own hooks tell it of each stir in the cache as long as a covered screen can't take the answer in, and every screen that
 * is being drawn stirs it: React would begin that screen again and again.
 */
export function useIsSending(family: QueryFamily): boolean {
  const client = useQueryClient();
  const read = useCallback(() => client.isMutating({ mutationKey: [family] }) > 0, [client, family]);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const tell = notifyManager.batchCalls(onChange);
      let told = read();
      return client.getMutationCache().subscribe(() => {
        if (read() === told) return;
        told = !told;
        tell();
      });
    },
    [client, read],
  );
  return useSyncExternalStore(subscribe, read);
}
