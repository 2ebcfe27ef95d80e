import { getAppVersion } from '@/platform/appInfo/appInfo';
import { clearImageDisk, clearImageMemory, configureImageCacheLimits } from '@/platform/imageCache/imageCache';
import { getIsConnected } from '@/platform/network/network';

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

async function clearPictures(): Promise<void> {
  await clearImageDisk();
  await clearImageMemory();
}

/** The kept snapshot goes too: the next start would bring the old data back. */
export async function clearAllCaches(): Promise<void> {
  clearQueryCache();
  await queryPersister.removeClient();
  await clearPictures();
}

function rememberClear(version: string, now: number) {
  appStorage.set(VERSION_KEY, version);
  appStorage.set(CLEARED_KEY, String(now));
}

/**
 * Clears the pictures after an update of the app and every seven days, once there is a network to load them again. Tells
 * whether it did; never fails. Answers stay: every start asks for new ones, and a guest without a network has no others.
 */
export async function clearPicturesIfNeeded(): Promise<boolean> {
  try {
    const version = getAppVersion() ?? '0.0.0';
    const now = Date.now();
    const cachedVersion = appStorage.getString(VERSION_KEY);
    const lastClear = Number.parseInt(appStorage.getString(CLEARED_KEY) ?? '', 10) || Number.NEGATIVE_INFINITY;
    const isFresh = cachedVersion === version && now - lastClear <= MAXIMUM_AGE_MS;
    if (isFresh || !(await getIsConnected())) return false;
    if (cachedVersion) await clearPictures();
    rememberClear(version, now);
    return Boolean(cachedVersion);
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
