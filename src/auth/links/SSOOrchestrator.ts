import { TIMED_OUT, waitAtMost } from '@/services/waitAtMost';

import { signIn } from '../session/signIn';
import type { AuthTokens } from '../types';
import { StoreAuthTokenProvider } from '../web/StoreAuthTokenProvider';
import { buildWebAuthCookies, NativeCookieInjector } from '../web/webAuthCookies';
import { isAllowedDomain, ZANDORO_OWNED_COOKIE_DOMAINS, ZANDORO_REDIRECTING_COOKIE_DOMAINS } from './domains';
import { openInBrowser } from './openInBrowser';
import { pendingActionQueue } from './pendingActionQueue';
import { fetchSalesforceOtc } from './salesforceHelp';
import { createSSORouter } from './SSORouter';
import type { LinkMetadata, SSOAction, WebViewRouteParams } from './types';

/** A guest who needs help doesn't wait any longer to be known there. */
const HELP_LIMIT_MS = 10_000;

type OpenPage = (params: WebViewRouteParams) => void;
type MemberAction = Extract<SSOAction, { type: 'open-zandoro-owned' | 'start-partner-sso' | 'start-otc-sso' }>;

/** The site by whose cookies a page knows the member, and where these are written. */
function getCookieDomains(url: string): { family: string; domain: string } {
  const { hostname } = new URL(url);
  const [main] = ZANDORO_OWNED_COOKIE_DOMAINS;
  const family = ZANDORO_OWNED_COOKIE_DOMAINS.find((domain) => isAllowedDomain(hostname, [domain])) ?? main;
  return { family, domain: ZANDORO_REDIRECTING_COOKIE_DOMAINS.get(family) ?? family };
}

/** Carries out what the router decides. One instance serves one opening. */
export class SSOOrchestrator {
  private readonly tokenProvider = new StoreAuthTokenProvider();
  private readonly router = createSSORouter(this.tokenProvider);
  private readonly cookies = new NativeCookieInjector();

  /** `openPage` shows the web-view screen. Without it every link opens in the browser. */
  constructor(
    private readonly openPage?: OpenPage,
    private readonly isWanted = () => true,
  ) {}

  async handle(url: string, metadata: LinkMetadata): Promise<void> {
    const action = await this.router.resolve(url, metadata);
    if (!this.isWanted()) return;
    const { openPage } = this;
    if (action.type === 'browser' || !openPage) {
      await openInBrowser(action.url);
    } else if (action.type === 'webview') {
      await this.clearManagedAuthCookies(action.managedCookieCleanupUrl);
      openPage({ url: action.url });
    } else {
      const tokens = action.type === 'require-login' ? null : await this.tokenProvider.getValidTokens();
      if (tokens && action.type !== 'require-login') {
        openPage(await this.prepareForMember(action, tokens, metadata));
        return;
      }
      // The link opens once the sign-in has brought new tokens.
      pendingActionQueue.enqueue({ url, metadata });
      void signIn();
    }
  }

  /** Removes the sign-in cookies that the page and its site would see. */
  async clearManagedAuthCookies(url?: string): Promise<void> {
    if (!url) return;
    const { family, domain } = getCookieDomains(url);
    const addresses = new Set([url, `https://${family}`, `https://${domain}`]);
    await Promise.all(Array.from(addresses, (address) => this.cookies.clearManagedCookies(address)));
  }

  private async prepareForMember(
    action: MemberAction,
    tokens: AuthTokens,
    { postStaticParams }: LinkMetadata,
  ): Promise<WebViewRouteParams> {
    const { url } = action;
    if (action.type === 'open-zandoro-owned') {
      await this.clearManagedAuthCookies(url);
      await this.cookies.inject(buildWebAuthCookies(tokens, `.${getCookieDomains(url).domain}`));
      return { url };
    }
    if (action.type === 'start-otc-sso') {
      const { salesforceConfig } = action;
      const signingIn = fetchSalesforceOtc(salesforceConfig, tokens.accessToken).catch(() => undefined);
      const answer = await waitAtMost(HELP_LIMIT_MS, signingIn);
      if (!answer || answer === TIMED_OUT) return { url };
      const query = `language=en_US&destinationLocation=&otc=${encodeURIComponent(answer.code)}`;
      return { url: `${salesforceConfig.pageUrl}?${query}`, preserveWebStorage: true };
    }
    const { authUrl, additionalCookieDomains } = action;
    await this.cookies.inject(additionalCookieDomains.flatMap((domain) => buildWebAuthCookies(tokens, domain)));
    const { accessToken, idToken: ssoToken } = tokens;
    return { url: authUrl, ssoToken, accessToken, postStaticParams, redirectUrl: authUrl === url ? undefined : url };
  }
}
