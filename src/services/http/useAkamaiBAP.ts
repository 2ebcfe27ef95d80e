/*
 * Keeps the bot manager in step with the selected environment. The host comes from the store, an
 * effect starts the manager for it, and the outcome becomes the hook's state.
 */
import { useEffect, useState } from 'react';

import { botManager } from '@/platform/botManager/botManager';
import { getAppFlavor } from '@/services/environments/flavor';
import { useAppSelector } from '@/store/hooks';

import { logFailure } from './logFailure';

/** Starts the bot manager for the selected environment's host. Nothing waits for it. */
export function useAkamaiBAP(): { isInitialized: boolean } {
  const host = useAppSelector((state) => state.app.environmentConfig.endpoint);
  const [isInitialized, setIsInitialized] = useState(false);
  useEffect(() => {
    // The flavour is read on each run of the effect, but a change of flavour alone does not run it
    // again: only the host does.
    const canStart = botManager && getAppFlavor().variant !== 'mock' && host.startsWith('https://');
    // Can stay unawaited, as startBotManager turns a failed start into false.
    if (canStart) void startBotManager(host).then(setIsInitialized);
  }, [host]);
  return { isInitialized };
}

async function startBotManager(host: string): Promise<boolean> {
  try {
    const hasStarted = (await botManager?.start(host)) ?? false;
    console.info(hasStarted ? '[Akamai BAP] SDKInit Success' : '[Akamai BAP] SDKInit Fail');
    return hasStarted;
  } catch (failure) {
    logFailure('[Akamai BAP] SDKInit Error:', failure);
    return false;
  }
}
