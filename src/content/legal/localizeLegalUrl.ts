import { parseUrl } from '@/platform/links/parseUrl';
import { settings } from '@/platform/settings/settings';

import { aemLocaleKey, DEFAULT_AEM_LOCALE } from '../localeCodes';

/** The legal pages of the company's site, each with the content locales that have a version of their own. */
export const legalPageLocalesMapping: Readonly<Record<string, readonly string[]>> = {
  '/about-us/privacy-notice-more-info': [
    'de-de',
    'el-gr',
    'en-ap',
    'en-ca',
    'en-gb',
    'es-xl',
    'fr-ca',
    'ko-kr',
    'pt-br',
    'tr-tr',
    'zh-cn',
  ],
  '/about-us/terms-of-use-more-info': ['de-de', 'es-xl', 'fr-ca', 'ko-kr', 'pt-br', 'tr-tr', 'zh-cn'],
  '/zandoro-rewards/terms': ['de-de', 'en-ap', 'en-ca', 'en-gb', 'es-xl', 'fr-ca', 'pt-br', 'zh-cn'],
  '/zandoro-rewards/privacy-disclosure-zr': ['de-de', 'en-ap', 'en-ca', 'en-gb', 'es-xl', 'fr-ca', 'pt-br', 'zh-cn'],
};

const pathAliases = new Map([['/privacy-notice', '/about-us/privacy-notice-more-info']]);
const localeAliases = new Map([['pt', 'pt-br']]);

/** Some local versions live under another path. */
const localPaths = new Map(
  ['de-de', 'fr-ca', 'ko-kr', 'pt-br', 'tr-tr'].map((locale) => [
    `/${locale}/about-us/terms-of-use-more-info`,
    `/${locale}/about-us/terms-of-use`,
  ]),
);

const isCompanyHost = (host: string) => host === settings.companyDomain || host.endsWith(`.${settings.companyDomain}`);

/** Leads a legal page of the company's site to its version in the language; any other address stays as it is. */
export const localizeLegalUrl = (address: string, locale?: string | null): string => {
  const url = parseUrl(address);
  if (!url || !isCompanyHost(url.hostname.toLowerCase())) return address;
  const path = url.pathname.toLowerCase().replace(/(.)\/$/, '$1');
  const page = pathAliases.get(path) ?? path;
  const locales = Object.hasOwn(legalPageLocalesMapping, page) && legalPageLocalesMapping[page];
  if (!locales) return address;
  url.searchParams.delete('lang');
  const key = aemLocaleKey(locale ?? '');
  const language = localeAliases.get(key) ?? key;
  if (language !== DEFAULT_AEM_LOCALE && locales.includes(language)) {
    const localPath = `/${language}${page}`;
    url.pathname = localPaths.get(localPath) ?? localPath;
  }
  return url.toString();
};
