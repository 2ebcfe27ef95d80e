import { openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';

import { findBrowser } from './findBrowser';

/**
 * Opens a page in the browser view over the app. Some platforms answer only when the guest closes it, so callers that
 * wait for the opening must not wait for this.
 */
export async function openBrowserSheet(url: string): Promise<void> {
  await openBrowserAsync(url, {
    presentationStyle: WebBrowserPresentationStyle.PAGE_SHEET,
    browserPackage: (await findBrowser())?.name,
  });
}
