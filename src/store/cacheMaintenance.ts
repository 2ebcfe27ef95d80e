import { getAppVersion } from '@/platform/appInfo/appInfo';
import { clearImageDisk, clearImageMemory, configureImageCacheLimits } from '@/platform/imageCache/imageCache';

import { appStorage } from './appStorage';
import { queryClient, queryPersister } from './queryClient';

const VERSION_KEY = '@zandoro/cached_app_version';
const CLEARED_KEY = '@zandoro/last_cache_clear';
const MAXIMUM_AGE_MS = 7 * 24 * 60 * 60_000;
const MEBIBYTE = 1024 * 1024;

/** Drops all server data. What a screen shows at this moment is fetched again: a removed query would leave it waiting. */
export function clearQueryCache(): void {
  queryClient.removeQueries({ type: 'inactive' });
  void queryClient.resetQueries();
}

/** The last run's snapshot goes too: at the start it is read only after this, and would bring the old data back. */
export async function clearAllCaches(): Promise<void> {
  clearQueryCache();
  await queryPersister.removeClient();
  await clearImageDisk();
  await clearImageMemory();
}

function rememberClear(version: string, now: number) {
  appStorage.set(VERSION_KEY, version);
  appStorage.set(CLEARED_KEY, String(now));
}

/** Clears the caches after an update of the app and every seven days. Tells whether it did; never fails. */
export async function clearCacheIfNeeded(): Promise<boolean> {
  try {
    const version = getAppVersion() ?? '0.0.0';
    const now = Date.now();
    const cachedVersion = appStorage.getString(VERSION_KEY);
    const lastClear = Number.parseInt(appStorage.getString(CLEARED_KEY) ?? '', 10) || Number.NEGATIVE_INFINITY;
    const isFresh = cachedVersion === version && now - lastClear <= MAXIMUM_AGE_MS;
    if (cachedVersion && !isFresh) await clearAllCaches();
    if (!isFresh) rememberClear(version, now);
    return Boolean(cachedVersion) && !isFresh;
  } catch {
    return false;
  }
}

export function configureImageCache(): void {
  try {
    configureImageCacheLimits({ diskBytes: 200 * MEBIBYTE, memoryBytes: 100 * MEBIBYTE, memoryImages: 150 });
  } catch {
    // The image facility then keeps its own limits.
  }
}
