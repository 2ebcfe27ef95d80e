import { appPlatform } from '@/platform/appInfo/appInfo';
import { canOpenUrl, hasStoreApp, openUrl } from '@/platform/links/links';

const RIDE_APP = 'uber://';

const stores = {
  Android: ['market://details?id=com.ubercab', 'https://play.google.com/store/apps/details?id=com.ubercab'],
  iOS: ['itms-apps://apps.apple.com/app/id368677368', 'https://apps.apple.com/app/id368677368'],
} as const;

/** The store's own app, or its web page on devices without one. */
async function openStore(): Promise<void> {
  const [app, page] = stores[appPlatform];
  if (hasStoreApp) {
    try {
      return await openUrl(app);
    } catch {
      // Some devices have no store of their own.
    }
  }
  return openUrl(page);
}

/** Opens the ride service's app, or where to get it. Never fails. */
export async function openUber(): Promise<void> {
  if (await canOpenUrl(RIDE_APP).catch(() => false)) return openUrl(RIDE_APP).catch(() => undefined);
  return openStore().catch((error) => console.error('Error opening Uber store listing: ', error));
}
