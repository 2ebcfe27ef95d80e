import { appPlatform } from '@/platform/appInfo/appInfo';
import { hasStoreApp, openUrl } from '@/platform/links/links';
import { settings } from '@/platform/settings/settings';

const { android: ANDROID_PACKAGE_NAME, ios: IOS_APP_STORE_ID } = settings.storeIds;

const stores = {
  Android: { app: `market://details?id=${ANDROID_PACKAGE_NAME}`, page: settings.storePages.android },
  iOS: {
    app: `itms-apps://apps.apple.com/app/id${IOS_APP_STORE_ID}?action=write-review`,
    page: settings.storePages.ios,
  },
};

async function openStore(): Promise<void> {
  const { app, page } = stores[appPlatform];
  if (hasStoreApp) {
    try {
      await openUrl(app);
      return;
    } catch {
      // Some devices have no store of their own.
    }
  }
  await openUrl(page);
}

/** Opens the app's page in its store, where guests rate it. Never fails. */
export const rateApp = (): void =>
  void openStore().catch((error) => console.error('Error opening app store fallback URL: ', error));
