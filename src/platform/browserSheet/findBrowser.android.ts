import { getCustomTabsSupportingBrowsersAsync } from 'expo-web-browser';

/** Without its name Android hands the company's own pages back to this app. Some phones have none that shows pages over an app. */
export async function findBrowser(): Promise<{ name: string } | undefined> {
  const { preferredBrowserPackage: name } = await getCustomTabsSupportingBrowsersAsync();
  return name ? { name } : undefined;
}
