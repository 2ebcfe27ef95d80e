import { openBrowserSheet } from '@/platform/browserSheet/browserSheet';

import { signIn } from '../session/signIn';
import type { AuthTokens } from '../types';
import { TIMED_OUT, waitAtMost } from '../waitAtMost';
import { StoreAuthTokenProvider } from '../web/StoreAuthTokenProvider';
import { buildWebAuthCookies, NativeCookieInjector } from '../web/webAuthCookies';
import { findOwnDomain } from './domains';
import { getHelpCentreAddress } from './helpCentre';
import { resolveLink } from './linkRules';
import { pendingActionQueue } from './pendingActionQueue';
import type { LinkMetadata, SSOAction, WebViewRouteParams } from './types';

const TIME_LIMIT_MS = 30_000;
const BROWSER_START_MS = 1000;

export class SSOTimeoutError extends Error {
  override name = 'SSOTimeoutError';
}

export interface LinkOpening {
  /** Shows the web-view screen. Without it, as above a dialog that covers all screens, links open in the browser. */
  navigateToWebView?: (params: WebViewRouteParams) => void;
}

const cookies = new NativeCookieInjector();

/** Some phones answer only when the guest closes the page. By then it has long been open, so only a quick failure counts. */
const openInBrowser = (url: string): Promise<unknown> => waitAtMost(BROWSER_START_MS, openBrowserSheet(url));

/** Removes the sign-in cookies that the page and its site would see. */
async function forgetMember(url: string): Promise<void> {
  const own = findOwnDomain(new URL(url).hostname);
  const sites = new Set([own?.domain, own?.cookieDomain].flatMap((domain) => (domain ? [`https://${domain}`] : [])));
  await Promise.all([url, ...sites].map((address) => cookies.clearManagedCookies(address)));
}

async function writeMemberCookies(url: string, tokens: AuthTokens): Promise<void> {
  const domain = findOwnDomain(new URL(url).hostname)?.cookieDomain;
  if (domain) await cookies.inject(buildWebAuthCookies(tokens, `.${domain}`));
}

type Opener = (params: WebViewRouteParams) => void;
type MemberAction = Extract<SSOAction, { type: 'open-zandoro-owned' | 'start-partner-sso' | 'start-otc-sso' }>;

async function openForMember(action: MemberAction, tokens: AuthTokens, open: Opener, metadata: LinkMetadata) {
  const { url } = action;
  if (action.type === 'open-zandoro-owned') {
    await forgetMember(url);
    await writeMemberCookies(url, tokens);
    open({ url });
  } else if (action.type === 'start-otc-sso') {
    const page = await getHelpCentreAddress(tokens.accessToken).catch(() => undefined);
    open(page ? { url: page, preserveWebStorage: true } : { url });
  } else {
    await cookies.inject(action.cookieDomains.flatMap((domain) => buildWebAuthCookies(tokens, `.${domain}`)));
    open({
      url: action.authUrl,
      ssoToken: tokens.idToken,
      accessToken: tokens.accessToken,
      postStaticParams: metadata.postStaticParams,
      redirectUrl: action.authUrl === url ? undefined : url,
    });
  }
}

async function handle(text: string, metadata: LinkMetadata, open: Opener | undefined): Promise<void> {
  const provider = new StoreAuthTokenProvider();
  const action = await resolveLink(text, metadata, () => provider.isAuthenticated());
  if (action.type === 'browser' || !open) {
    await openInBrowser(action.url);
  } else if (action.type === 'webview') {
    if (action.forgetsMember) await forgetMember(action.url);
    open({ url: action.url });
  } else {
    const tokens = action.type === 'require-login' ? null : await provider.getValidTokens();
    if (tokens && action.type !== 'require-login') {
      await openForMember(action, tokens, open, metadata);
      return;
    }
    // The link opens once the sign-in has brought new tokens.
    pendingActionQueue.enqueue({ url: text, metadata });
    void signIn();
  }
}

/**
 * The one way out of the app: checks the link, finds the right place for it and opens it there. Fails for a link that
 * must not open, and when nothing has opened for 30 s; what is still on its way then opens late.
 */
export async function openExternalLink(
  url: string,
  metadata: LinkMetadata = {},
  { navigateToWebView }: LinkOpening = {},
): Promise<void> {
  const result = await waitAtMost(TIME_LIMIT_MS, handle(url, metadata, navigateToWebView));
  if (result === TIMED_OUT) throw new SSOTimeoutError('SSO flow timed out');
}
