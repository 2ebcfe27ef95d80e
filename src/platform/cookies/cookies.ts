import CookieManager from '@preeternal/react-native-cookie-manager';

import type { Cookie } from './types';

/** The cookie store that the app's requests and its web views share. */
export const getCookies = async (address: string): Promise<Cookie[]> => [
  ...(await CookieManager.getAsArray(address, { iosCookieStore: 'webKit' })),
];

export async function setCookie(address: string, cookie: Cookie): Promise<void> {
  await CookieManager.set(address, cookie, { iosCookieStore: 'webKit' });
}

export async function removeCookie(address: string, name: string): Promise<void> {
  await CookieManager.clearByName(address, name, { iosCookieStore: 'webKit' });
}

export async function clearAllCookies(): Promise<void> {
  await CookieManager.clearAllStores();
}

/** Makes sure that a page opened next sees what was written. */
export const flushCookies = (): Promise<void> => CookieManager.flush();
