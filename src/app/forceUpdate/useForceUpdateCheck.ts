import { useEffect, useEffectEvent } from 'react';

import { useGetAppConfig } from '@/content/appConfig/useGetAppConfig';
import type { DeviceVersion } from '@/content/appConfig/types';
import { subscribeToAppState } from '@/platform/appState/appState';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { selectEnvironment } from '@/store/slices/appSlice';
import { selectForceUpdateDebug, selectLastCheckedAt } from '@/store/slices/forceUpdateSlice';
import type { RootState } from '@/store/store';

import { checkForceUpdate } from './checkForceUpdate';

const CHECK_WINDOW_MS = 3_600_000;
const noVersions: DeviceVersion[] = [];

function isCheckDue(state: RootState): boolean {
  const lastCheckedAt = selectLastCheckedAt(state);
  const window = selectForceUpdateDebug(state).cacheWindowMs ?? CHECK_WINDOW_MS;
  return lastCheckedAt === null || Date.now() - lastCheckedAt > window;
}

/** Checks at launch, when the configuration or the environment changes, and on return after more than an hour. */
export function useForceUpdateCheck(): void {
  const store = useAppStore();
  const versions = useGetAppConfig().data?.deviceVersion ?? noVersions;
  const environment = useAppSelector(selectEnvironment);
  const { triggerToken } = useAppSelector(selectForceUpdateDebug);

  useEffect(() => {
    checkForceUpdate(store, { environment, versions });
    return subscribeToAppState((state) => {
      if (state === 'active' && isCheckDue(store.getState())) checkForceUpdate(store, { environment, versions });
    });
  }, [environment, store, versions]);

  // The developer menu's request, and nothing else, forces a check.
  const force = useEffectEvent(() => checkForceUpdate(store, { environment, isForced: true, versions }));
  useEffect(() => {
    if (triggerToken > 0) force();
  }, [triggerToken]);
}
