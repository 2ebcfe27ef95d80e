import { dismissBrowser, openBrowserAsync, WebBrowserPresentationStyle, WebBrowserResultType } from 'expo-web-browser';

import { findBrowser } from './findBrowser';

/**
 * Opens a page in the browser view over the app. Some platforms answer only when the guest closes it, so callers that
 * wait for the opening must not wait for this.
 */
export async function openBrowserSheet(url: string): Promise<void> {
  const options = {
    presentationStyle: WebBrowserPresentationStyle.PAGE_SHEET,
    browserPackage: (await findBrowser())?.name,
  };
  const { type } = await openBrowserAsync(url, options);
  if (type !== WebBrowserResultType.LOCKED) return;
  // An iPhone drops a page that comes while another one closes, and would wait for its end before it opens any other.
  await dismissBrowser();
  await openBrowserAsync(url, options);
}
