import { useIsRestoring } from '@tanstack/react-query';
import { useEffect } from 'react';

import type { Startup } from '@/navigation/startup';
import { useAkamaiBAP } from '@/services/http/useAkamaiBAP';
import { clearCacheIfNeeded, configureImageCache } from '@/store/cacheMaintenance';

import { useApiClients } from './useApiClients';
import { usePrefetch } from './usePrefetch';
import { useSignOutElsewhere } from './useSignOutElsewhere';
import { useStoredSettings } from './useStoredSettings';

/** Makes the app able to reach the company's backends and fetches what the first screens show. */
export function useAppInitialize(): Startup {
  useAkamaiBAP();
  const hasFinishPrefetch = usePrefetch();
  const isInitialized = useApiClients();
  useEffect(configureImageCache, []);
  // What the last run has kept must be back first, or it would come back after the clearing.
  const isRestoring = useIsRestoring();
  useEffect(() => {
    if (!isRestoring) void clearCacheIfNeeded();
  }, [isRestoring]);
  useStoredSettings();
  useSignOutElsewhere();
  return { hasFinishPrefetch, isInitialized };
}
