import { appPlatform } from '@/platform/appInfo/appInfo';
import { openUrl, tryToOpenUrl } from '@/platform/links/links';

const RIDE_APP = 'uber://';

const stores = {
  Android: ['market://details?id=com.ubercab', 'https://play.google.com/store/apps/details?id=com.ubercab'],
  iOS: ['itms-apps://apps.apple.com/app/id368677368', 'https://apps.apple.com/app/id368677368'],
} as const;

/** The store's own app, or its web page on devices without one. */
async function openStore(): Promise<void> {
  const [app, page] = stores[appPlatform];
  if (!(await tryToOpenUrl(app))) await openUrl(page);
}

/** Opens the ride service's app, or where to get it. Never fails. */
export async function openUber(): Promise<void> {
  if (await tryToOpenUrl(RIDE_APP)) return;
  await openStore().catch((error) => console.error('Error opening Uber store listing: ', error));
}
