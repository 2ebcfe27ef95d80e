/*
 * Runs the start-up hooks in one component and hands on two of their results, hasFinishPrefetch
 * and isInitialized. The others work only through their effects.
 */
import { useEffect } from 'react';

import type { Startup } from '@/navigation/startup';
import { useAkamaiBAP } from '@/services/http/useAkamaiBAP';
import { clearPicturesIfNeeded, configureImageCache } from '@/store/cacheMaintenance';

import { useApiClients } from './useApiClients';
import { useAskAgain } from './useAskAgain';
import { usePrefetch } from './usePrefetch';
import { useSignOutElsewhere } from './useSignOutElsewhere';
import { useStoredSettings } from './useStoredSettings';

/** Makes the app able to reach the company's backends and fetches what the first screens show. */
export function useAppInitialize(): Startup {
  useAkamaiBAP();
  // Effects of one component run in the order of its hooks, so this one listens to the query cache
  // before those of usePrefetch run.
  useAskAgain();
  const hasFinishPrefetch = usePrefetch();
  const isInitialized = useApiClients();
  useEffect(configureImageCache, []);
  useEffect(() => void clearPicturesIfNeeded(), []);
  useStoredSettings();
  useSignOutElsewhere();
  return { hasFinishPrefetch, isInitialized };
}
