import { parseUrl } from '@/platform/links/parseUrl';
import { isMockEnvironment } from '@/services/environments/environments';
import { store } from '@/store/store';

import { isAllowedDomain } from './domains';

export const isHttps = ({ protocol }: URL): boolean => protocol === 'https:';

/** The local hotel company, which answers without encryption and without a name. It counts in its environment only. */
export function isLocalCompany({ origin }: URL): boolean {
  const { environment, environmentConfig } = store.getState().app;
  return isMockEnvironment(environment) && parseUrl(environmentConfig.endpoint)?.origin === origin;
}

export function validateUrl(text: string): boolean {
  const url = parseUrl(text);
  return url !== null && (isHttps(url) || isLocalCompany(url));
}

export const isLaunchableHttpsUrl = (text: string | null | undefined): boolean => (text ? validateUrl(text) : false);

/** Numbers in any notation: an address parser turns most of them into four parts before they come here. */
export function isIpLiteral(host: string): boolean {
  const name = host.trim().toLowerCase();
  if (name.includes(':') || /^\[.*\]$/.test(name)) return true;
  const parts = name.split('.');
  return [1, 4].includes(parts.length) && parts.every((part) => /^(0x[\da-f]+|\d+)$/.test(part));
}

/** Servers in a cloud learn their own secrets from "metadata". */
const blockedHosts = ['localhost', 'metadata'];
const blockedEndings = ['.local', '.localhost', '.internal', '.intranet', '.corp', '.home', '.lan'];

/** Names that lead into the device or the network around it. */
export function isBlockedHost(host: string): boolean {
  const name = host.trim().toLowerCase().replace(/\.$/, '');
  return blockedHosts.includes(name) || blockedEndings.some((ending) => name.endsWith(ending));
}

/** An address on a known domain, or on one of the caller's own. */
export function isSafeUrl(text: string, extraDomains: readonly string[] = []): boolean {
  const url = parseUrl(text);
  if (!url || !isHttps(url) || isIpLiteral(url.hostname)) return false;
  const extra = extraDomains.filter((domain) => domain.includes('.'));
  return isAllowedDomain(url.hostname) || isAllowedDomain(url.hostname, extra);
}

export const isAbsoluteHttpsUrl = (text: string | null | undefined): boolean => (text ? isSafeUrl(text) : false);

/** A member's tokens are sent nowhere else. */
export function canReceiveTokens(text: string): boolean {
  const url = parseUrl(text);
  return url !== null && (isLocalCompany(url) || isSafeUrl(text));
}
