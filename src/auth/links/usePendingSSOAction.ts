import { useEffect, useEffectEvent } from 'react';

import { useAuthState } from '../useAuthState';
import { pendingActionQueue } from './pendingActionQueue';
import { useOpenExternalLink } from './useOpenExternalLink';

/**
 * Opens the link that has waited for a sign-in. New tokens are the sign that there was one: a member whose tokens could
 * not be renewed was signed in all the time.
 */
export function usePendingSSOAction(): void {
  const { isAuthenticated, accessToken } = useAuthState();
  const { openLink } = useOpenExternalLink();

  const resume = useEffectEvent(() => {
    const pending = pendingActionQueue.dequeue();
    if (pending) void openLink(pending.url, pending.metadata);
  });

  useEffect(() => {
    if (isAuthenticated && accessToken) resume();
  }, [isAuthenticated, accessToken]);
}
