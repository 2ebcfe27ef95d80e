import { TIMED_OUT, waitAtMost } from '@/services/waitAtMost';
import { validateUrl } from './linkSafety';
import { SSOOrchestrator } from './SSOOrchestrator';
import type { LinkMetadata, WebViewRouteParams } from './types';

const TIME_LIMIT_MS = 30_000;

export class SSOTimeoutError extends Error {
  override name = 'SSOTimeoutError';
}

interface LinkOpening {
  /** Shows the web-view screen. Without it, as above a dialog that covers all screens, links open in the browser. */
  navigateToWebView?: (params: WebViewRouteParams) => void;
  /** Asked once it is known where the link opens, which may take as long as the session's renewal. */
  isWanted?: () => boolean;
}

/**
 * The one way out of the app: checks the link, finds the right place for it and opens it there. Fails for a link that
 * must not open, and when nothing has opened for 30 s; what is still on its way then opens late.
 */
export async function openExternalLink(
  url: string,
  metadata: LinkMetadata = {},
  { navigateToWebView, isWanted }: LinkOpening = {},
): Promise<void> {
  if (!validateUrl(url)) throw new Error('openExternalLink: invalid URL');
  const opening = new SSOOrchestrator(navigateToWebView, isWanted).handle(url, metadata);
  const result = await waitAtMost(TIME_LIMIT_MS, opening);
  if (result === TIMED_OUT) throw new SSOTimeoutError('SSO flow timed out');
}
