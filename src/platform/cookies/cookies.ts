import CookieManager from '@preeternal/react-native-cookie-manager';

import type { Cookie } from './types';

/** iPhones keep the app's cookies apart from those of pages, and a page takes over the app's before it loads. */
const stores = ['webKit', 'foundation'] as const;

/** The cookies that the app's requests and its web views share. */
export async function setCookie(address: string, cookie: Cookie): Promise<void> {
  await Promise.all(stores.map((iosCookieStore) => CookieManager.set(address, cookie, { iosCookieStore })));
}

export async function removeCookie(address: string, name: string): Promise<void> {
  await Promise.all(stores.map((iosCookieStore) => CookieManager.clearByName(address, name, { iosCookieStore })));
}

export async function clearAllCookies(): Promise<void> {
  await CookieManager.clearAllStores();
}
