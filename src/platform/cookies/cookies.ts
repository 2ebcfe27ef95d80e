import CookieManager from '@preeternal/react-native-cookie-manager';

import type { Cookie } from './types';

/**
 * iPhones keep the app's cookies apart from those of pages, and a page takes over the app's before it loads. Until it closes
 * it gives all of its own back whenever one changes, so those come first.
 */
async function changeBothStores(
  change: (options: { iosCookieStore: 'webKit' | 'foundation' }) => Promise<unknown>,
): Promise<void> {
  await change({ iosCookieStore: 'webKit' });
  await change({ iosCookieStore: 'foundation' });
}

/** The cookies that the app's requests and its web views share. */
export const setCookie = (address: string, cookie: Cookie): Promise<void> =>
  changeBothStores((options) => CookieManager.set(address, cookie, options));

export const removeCookie = (address: string, name: string): Promise<void> =>
  changeBothStores((options) => CookieManager.clearByName(address, name, options));

export const clearAllCookies = (): Promise<void> => changeBothStores((options) => CookieManager.clearAll(options));
