import { canReceiveTokens } from '@/auth/links/linkSafety';
import { parseUrl } from '@/platform/links/parseUrl';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { canOpenUrl, openUrl } from '@/platform/links/links';
import type { FallbackOutcome } from '@/store/slices/notificationSlice';

import { navigateToHomeRoot } from '../navigation/runNavigationExecutionStep';
import type { DeepLinkContext } from '../pipeline/types';

async function openInBrowser(link: string): Promise<boolean> {
  const canOpen = await canOpenUrl(link);
  if (canOpen) await openUrl(link);
  return canOpen;
}

/**
 * For a link that leads nowhere, or has failed on its way: the company's and its partners' pages show as pages. Any other
 * address stays closed, for nobody has checked it or the check has refused it.
 */
export async function executeFallbackHierarchy({ canonicalUrl, rawUrl }: DeepLinkContext): Promise<FallbackOutcome> {
  const link = canonicalUrl ?? rawUrl;
  if (!parseUrl(link)) {
    await navigateToHomeRoot();
    return 'invalid-url-home';
  }
  if (canReceiveTokens(link)) {
    try {
      rootNavigationRef.navigate(Screens.WebView, { url: link });
      return 'webview';
    } catch {
      if (await openInBrowser(link).catch(() => false)) return 'external-browser';
    }
  }
  await navigateToHomeRoot().catch(() => undefined);
  console.warn('[DeepLink] No destination resolved and no fallback (webview/external) succeeded — reset to Home');
  return 'home';
}
