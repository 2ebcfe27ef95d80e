import { canReceiveTokens } from '@/auth/links/linkSafety';
import { parseUrl } from '@/platform/links/parseUrl';
import type { WebViewEvent } from '@/platform/webView/types';

export type WidgetMessage = { type: 'widget-ready' } | { type: 'search-submitted'; submitUrl: string };
export type WidgetMessageEvent = WebViewEvent<{ url: string; data: string }>;

function parseMessage(text: string): { type?: unknown; submitUrl?: unknown } {
  try {
    return (JSON.parse(text) as object | null) ?? {};
  } catch {
    return {};
  }
}

/**
 * What the widget says. The web view may have gone on to a stranger's page: only the company's own is heard, and the
 * results that it asks for must lie with the company or a partner, as the member's sign-in goes along.
 */
export function readWidgetMessage({ nativeEvent }: WidgetMessageEvent, endpoint: string): WidgetMessage | undefined {
  const sender = parseUrl(nativeEvent.url)?.origin;
  if (!sender || sender !== parseUrl(endpoint)?.origin) return undefined;
  const { type, submitUrl } = parseMessage(nativeEvent.data);
  if (type === 'widget-ready') return { type };
  if (type !== 'search-submitted' || typeof submitUrl !== 'string') return undefined;
  return canReceiveTokens(submitUrl) ? { type, submitUrl } : undefined;
}
