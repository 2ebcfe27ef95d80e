import { openBrowserSheet } from '@/platform/browserSheet/browserSheet';
import { waitAtMost } from '@/services/waitAtMost';

const BROWSER_START_MS = 1000;

/** Some phones answer only when the guest closes the page. By then it has long been open, so only a quick failure counts. */
export async function openInBrowser(url: string): Promise<void> {
  await waitAtMost(BROWSER_START_MS, openBrowserSheet(url));
}
