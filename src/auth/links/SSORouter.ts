import { isProdEnvironment } from '@/services/environments/environments';
import { store } from '@/store/store';

import { isAllowedDomain, ZANDORO_OWNED_DOMAINS, ZANDORO_OWNED_NON_PROD_DOMAINS } from './domains';
import { canReceiveTokens, isBlockedHost, isHttps, isIpLiteral, isLocalCompany } from './linkSafety';
import { parseUrl } from '@/platform/links/parseUrl';
import { getPartnerConfig } from './partners';
import { getSalesforceHelpConfig, type SalesforceHelpConfig } from './salesforceHelp';
import { type LinkMetadata, type SSOAction, SSORoutingError } from './types';

interface TokenProvider {
  /** May have to renew the tokens first, so it is asked last. */
  isAuthenticated(): Promise<boolean>;
}

const isProd = (): boolean => isProdEnvironment(store.getState().app.environment);

/** The session of a test environment never reaches the production site, nor the other way round. */
const isTierMatchedOwnedHost = (host: string): boolean =>
  isAllowedDomain(host, ZANDORO_OWNED_DOMAINS) && isAllowedDomain(host, ZANDORO_OWNED_NON_PROD_DOMAINS) !== isProd();

const refuse = (problem: string) => new SSORoutingError('invalid-url', problem);

/** Refuses what could lead into the device or its network. `name` tells in the message which address it was. */
function checkUrl(text: string, name: string): URL {
  const url = parseUrl(text);
  if (!url) throw refuse(`Unparseable URL (${name})`);
  if (isLocalCompany(url)) return url;
  if (!isHttps(url)) throw refuse(`Non-HTTPS protocol in ${name}: ${url.protocol}`);
  if (isIpLiteral(url.hostname)) throw refuse(`IP literal not allowed in ${name}: ${url.hostname}`);
  if (isBlockedHost(url.hostname)) throw refuse(`Blocked host not allowed in ${name}: ${url.hostname}`);
  return url;
}

/** A name and password in a link would go along with every request of its page. */
function removeLogin(text: string): string {
  const url = checkUrl(text, 'input');
  if (!url.username && !url.password) return text;
  url.username = '';
  url.password = '';
  return url.href;
}

/** Pages of the company are told to forget an earlier member, whose sign-in cookies may still be there. */
const openPage = (url: string): SSOAction => ({
  type: 'webview',
  url,
  ...(isAllowedDomain(new URL(url).hostname, ZANDORO_OWNED_DOMAINS) && { managedCookieCleanupUrl: url }),
});

function openPlainly(url: string): SSOAction {
  const address = new URL(url);
  const isKnown = isLocalCompany(address) || isAllowedDomain(address.hostname);
  return isKnown ? openPage(url) : { type: 'browser', url };
}

const findHelpConfig = (): SalesforceHelpConfig | undefined => {
  try {
    return getSalesforceHelpConfig(isProd());
  } catch {
    return undefined;
  }
};

/** Decides where a link opens and whether the member's session goes with it. Opens nothing itself. */
export function createSSORouter(tokenProvider: TokenProvider) {
  async function openHelpCentre(url: string): Promise<SSOAction> {
    const salesforceConfig = findHelpConfig();
    if (salesforceConfig && (await tokenProvider.isAuthenticated()))
      return { type: 'start-otc-sso', url, salesforceConfig };
    return { type: 'webview', url };
  }

  async function openPartner(url: string, partnerId: string, metadata: LinkMetadata): Promise<SSOAction> {
    const partner = getPartnerConfig(partnerId);
    if (!partner) throw new SSORoutingError('unknown-partner', `No config for partner: ${partnerId}`);
    const { authUrl = url, additionalCookieDomains } = partner;
    checkUrl(authUrl, 'partner authUrl');
    if (await tokenProvider.isAuthenticated()) {
      if (!canReceiveTokens(authUrl)) return openPlainly(url);
      return { type: 'start-partner-sso', url, authUrl, additionalCookieDomains };
    }
    const unauthUrl = partner.unauthUrl ?? metadata.unauthUrl;
    if (!unauthUrl) return { type: 'require-login', url };
    checkUrl(unauthUrl, 'partner unauthUrl');
    return openPage(unauthUrl);
  }

  return {
    /** Fails for a link that must not open. */
    async resolve(text: string, metadata: LinkMetadata = {}): Promise<SSOAction> {
      const url = removeLogin(text);
      const { partnerId } = metadata;
      if (partnerId === 'SALESFORCE_HELP') return openHelpCentre(url);
      if (partnerId) return openPartner(url, partnerId, metadata);
      const isForMember = isTierMatchedOwnedHost(new URL(url).hostname) && (await tokenProvider.isAuthenticated());
      return isForMember ? { type: 'open-zandoro-owned', url } : openPlainly(url);
    },
  };
}
