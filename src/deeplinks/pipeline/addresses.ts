import { isLocalCompany } from '@/auth/links/linkSafety';
import { parseUrl } from '@/platform/links/parseUrl';

import type { DeepLinkConfig } from '../configuration/types';
import type { DeepLinkContext } from './types';

/** The address that decides where a link leads: as it came, if it could not be brought into canonical form. */
export const readAddress = ({ canonicalUrl, rawUrl }: DeepLinkContext): URL | null =>
  parseUrl((canonicalUrl ?? rawUrl).trim());

export const splitPath = (path: string): string[] => path.split('/').filter(Boolean);

/** "*.zandoro.example" fits the domain itself and every host below it. */
export function matchesHostPattern(host: string, pattern: string): boolean {
  const [name, wanted] = [host.toLowerCase(), pattern.trim().toLowerCase()];
  if (!wanted.startsWith('*.')) return name === wanted;
  return name === wanted.slice(2) || name.endsWith(wanted.slice(1));
}

export const isCompanyHost = (host: string, { internalDomains }: DeepLinkConfig): boolean =>
  internalDomains.some((pattern) => matchesHostPattern(host, pattern));

/** Whether an address belongs to the company's web sites, or to the local company that stands in for them. */
export const isCompanyAddress = (url: URL, config: DeepLinkConfig): boolean =>
  isCompanyHost(url.host, config) || isLocalCompany(url);
