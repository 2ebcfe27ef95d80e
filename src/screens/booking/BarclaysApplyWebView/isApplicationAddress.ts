import { isAllowedDomain } from '@/auth/links/domains';
import { isHttps, isLocalCompany } from '@/auth/links/linkSafety';
import { parseUrl } from '@/platform/links/parseUrl';
import { settings } from '@/platform/settings/settings';

const domains = [settings.companyDomain, settings.cardIssuerDomain, settings.contentDomain];

/** The application leads from the company's own page to the bank that issues the card, and nowhere else. */
export function isApplicationAddress(address: string): boolean {
  const url = parseUrl(address);
  return url !== null && (isLocalCompany(url) || (isHttps(url) && isAllowedDomain(url.hostname, domains)));
}
