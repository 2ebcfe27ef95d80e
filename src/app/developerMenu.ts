import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { addDevMenuItems } from '@/platform/devMenu/devMenu';
import { appStorage } from '@/store/appStorage';
import { clearQueryCache } from '@/store/cacheMaintenance';
import { getSecureStorage } from '@/store/secureStorage';

async function logKeyValueStores() {
  for (const key of appStorage.getAllKeys()) console.log(`${key}: ${appStorage.getString(key)}`);
  for (const key of (await getSecureStorage()).getAllKeys()) console.log(`${key}: <redacted>`);
}

async function clearKeyValueStores() {
  appStorage.clearAll();
  (await getSecureStorage()).clearAll();
}

const ignoreFailure = (work: () => Promise<void>) => () => void work().catch(() => undefined);

/** Adds the app's own items to the menu of a development build. */
export const registerDeveloperMenu = () =>
  addDevMenuItems([
    { name: 'Log key-value stores', callback: ignoreFailure(logKeyValueStores) },
    { name: 'Clear key-value stores', callback: ignoreFailure(clearKeyValueStores) },
    { name: 'Clear query cache', callback: clearQueryCache },
    {
      name: 'Simulate pushes',
      callback: () => rootNavigationRef.isReady() && rootNavigationRef.navigate(Screens.PlaceholderScreen),
    },
  ]);
