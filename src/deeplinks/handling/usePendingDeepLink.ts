/*
 * Opens a destination kept in the store once the guest is signed in. The hook looks at it whenever
 * it or the sign-in state changes, drops it when it is too old and otherwise hands it to resume,
 * which sends it through the same navigation step as a fresh link.
 */
import { useEffect } from 'react';

import { useAuthState } from '@/auth/useAuthState';
import { useAppSelector } from '@/store/hooks';
import {
  clearPendingDestination,
  type PendingDestination,
  selectPendingDestination,
  selectTrackingParams,
} from '@/store/slices/deeplinkSlice';
import { store } from '@/store/store';

import { mapDeepLinkScreenToNativeTarget } from '../navigation/nativeTargets';
import { runNavigationExecutionStep } from '../navigation/runNavigationExecutionStep';
import type { DeepLinkContext } from '../pipeline/types';

/**
 * Ten minutes. At an age of exactly 600000 ms the destination still opens, at 600001 it is
 * dropped; the age is checked when the effect runs, not by a timer.
 */
export const PENDING_DESTINATION_TTL_MS = 600_000;

let running: PendingDestination | undefined;

async function resume(pending: PendingDestination): Promise<void> {
  if (running === pending) return; // the session may change again while it opens
  running = pending;
  const { screen, validatedParams } = pending;
  try {
    if (!mapDeepLinkScreenToNativeTarget(screen)) throw new Error(`No screen for ${screen}`);
    const isWanted = () => selectPendingDestination(store.getState()) === pending; // until a later link opens
    const context: DeepLinkContext = {
      rawUrl: '',
      errors: [],
      resolvedDestination: { type: 'native', screen },
      validatedParams,
      trackingParams: selectTrackingParams(store.getState()),
    };
    await runNavigationExecutionStep(context, isWanted);
    // Compared by identity, so a destination that a later link has stored meanwhile isn't cleared.
    // After a failure this line is skipped and the destination stays in the store.
    if (isWanted()) store.dispatch(clearPendingDestination());
  } catch (failure) {
    console.warn('Failed to resume pending deep link', failure);
  } finally {
    running = undefined;
  }
}

/** Opens the member's screen to which a link has led, as soon as the guest has signed in, also after a restart. */
export function usePendingDeepLink(): void {
  const pending = useAppSelector(selectPendingDestination);
  const { isAuthenticated } = useAuthState();
  useEffect(() => {
    if (!pending) return;
    if (Date.now() - pending.createdAt > PENDING_DESTINATION_TTL_MS) store.dispatch(clearPendingDestination());
    else if (isAuthenticated) void resume(pending);
  }, [pending, isAuthenticated]);
}
