import { isProdEnvironment } from '@/services/environments/environments';
import { store } from '@/store/store';

import { findOwnDomain, isAllowedDomain, isTestHost } from './domains';
import { hasHelpCentreSignIn } from './helpCentre';
import { canReceiveTokens, isBlockedHost, isHttps, isIpLiteral, isLocalCompany, parseUrl } from './linkSafety';
import { getPartnerConfig, type PartnerConfig } from './partners';
import { type LinkMetadata, type SSOAction, SSORoutingError } from './types';

export const HELP_CENTRE = 'SALESFORCE_HELP';

interface Link {
  url: string;
  host: string;
  isLocal: boolean;
  isHelpCentre: boolean;
  partner: PartnerConfig | null;
  unauthUrl?: string;
  /** May have to renew the tokens first, so it is asked last. */
  isSignedIn: () => Promise<boolean>;
}

interface LinkRule {
  fits: (link: Link) => boolean | Promise<boolean>;
  getAction: (link: Link) => SSOAction;
}

/** The session of a test environment never reaches the production site, nor the other way round. */
const isOwnTier = (host: string): boolean =>
  findOwnDomain(host) !== undefined && isTestHost(host) !== isProdEnvironment(store.getState().app.environment);

/** Pages of the company are told to forget an earlier member, whose sign-in cookies may still be there. */
const openPage = (url: string, host: string): SSOAction => ({
  type: 'webview',
  url,
  forgetsMember: findOwnDomain(host) !== undefined,
});

const openPlainly = ({ url, host, isLocal }: Link): SSOAction =>
  isLocal || isAllowedDomain(host) ? openPage(url, host) : { type: 'browser', url };

/** Where links open. The first rule that fits decides; links that are unsafe never come this far. */
const linkRules: readonly LinkRule[] = [
  // The help centre
  {
    fits: async (link) => link.isHelpCentre && hasHelpCentreSignIn() && (await link.isSignedIn()),
    getAction: ({ url }) => ({ type: 'start-otc-sso', url }),
  },
  { fits: (link) => link.isHelpCentre, getAction: ({ url }) => ({ type: 'webview', url }) },

  // Partners, who get tokens on known hosts only
  { fits: async ({ partner, isSignedIn }) => partner !== null && (await isSignedIn()), getAction: signInAtPartner },
  {
    fits: ({ partner, unauthUrl }) => partner !== null && unauthUrl !== undefined,
    getAction: ({ unauthUrl = '' }) => openPage(unauthUrl, checkUrl(unauthUrl, 'partner unauthUrl').hostname),
  },
  { fits: ({ partner }) => partner !== null, getAction: ({ url }) => ({ type: 'require-login', url }) },

  // All others
  {
    fits: async ({ host, isSignedIn }) => isOwnTier(host) && (await isSignedIn()),
    getAction: ({ url }) => ({ type: 'open-zandoro-owned', url }),
  },
  { fits: () => true, getAction: openPlainly },
];

function signInAtPartner(link: Link): SSOAction {
  const authUrl = link.partner?.authUrl ?? link.url;
  if (!canReceiveTokens(authUrl)) return openPlainly(link);
  return { type: 'start-partner-sso', url: link.url, authUrl, cookieDomains: link.partner?.cookieDomains ?? [] };
}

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
function removeLogin(url: URL, text: string): string {
  if (!url.username && !url.password) return text;
  url.username = '';
  url.password = '';
  return url.href;
}

function findPartner(partnerId: string | undefined): PartnerConfig | null {
  if (!partnerId || partnerId === HELP_CENTRE) return null;
  const partner = getPartnerConfig(partnerId);
  if (!partner) throw new SSORoutingError('unknown-partner', `No config for partner: ${partnerId}`);
  if (partner.authUrl) checkUrl(partner.authUrl, 'partner authUrl');
  return partner;
}

/** Decides where a link opens; fails for one that must not open. */
export async function resolveLink(
  text: string,
  { partnerId, unauthUrl }: LinkMetadata,
  isSignedIn: () => Promise<boolean>,
): Promise<SSOAction> {
  const url = checkUrl(text, 'input');
  const partner = findPartner(partnerId);
  const link: Link = {
    url: removeLogin(url, text),
    host: url.hostname,
    isLocal: isLocalCompany(url),
    isHelpCentre: partnerId === HELP_CENTRE,
    partner,
    unauthUrl: (partner?.unauthUrl ?? unauthUrl) || undefined,
    isSignedIn,
  };
  for (const rule of linkRules) {
    // Each rule may wait for the one question that takes time, so they are asked one after the other.
    // oxlint-disable-next-line no-await-in-loop
    if (await rule.fits(link)) return rule.getAction(link);
  }
  throw new SSORoutingError('invalid-url', 'No rule fits');
}
