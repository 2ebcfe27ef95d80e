import { settings } from '@/platform/settings/settings';

const { companyDomain, webDomains } = settings;

interface Domain {
  domain: string;
  /** Pages get the member's sign-in cookies, written for this domain. Without one they get none. */
  cookieDomain?: string;
}

/** Whose pages may show in the app's own web view, and get the member's tokens where a rule says so. Hosts below count. */
const domains: readonly Domain[] = [
  { domain: companyDomain, cookieDomain: companyDomain },
  { domain: webDomains.subscription, cookieDomain: webDomains.subscription },
  { domain: webDomains.loyalty, cookieDomain: companyDomain }, // its pages lead on to the main site
  { domain: webDomains.creditCard },
  { domain: webDomains.debitCard },
  { domain: webDomains.vacationRental },
  { domain: webDomains.vacationBrand },
  { domain: webDomains.rewardsCatalogue },
  { domain: webDomains.rewardsCatalogueStaging },
  { domain: webDomains.rewardsCatalogueStagingSignIn },
  { domain: webDomains.pointsPurchase },
  { domain: webDomains.businessTravel },
];

const testHosts: readonly string[] = [
  ...['rqa', 'fqa', 'fqax', 'dev1', 'dev3', 'dev65', 'preview', 'stage'].map((name) => `${name}.${companyDomain}`),
  `rqa.${webDomains.subscription}`,
];

export const SSO_ALLOWED_DOMAINS: readonly string[] = domains.map(({ domain }) => domain);
const ownDomains = domains.filter(({ cookieDomain }) => cookieDomain);

export const ZR_CORVIA_DOMAIN = webDomains.subscription;
export const ZR_CORVIA_SSO_UTM_PARAMS =
  '?utm_campaign=zan-corvia-recurrent&utm_medium=web&utm_source=zandoro&utm_content=home-text-offer';

const isWithin = (host: string, domain: string): boolean => host === domain || host.endsWith(`.${domain}`);

/** A host is allowed when it is one of the domains or lies below one. */
export const isAllowedDomain = (host: string, allowed: readonly string[] = SSO_ALLOWED_DOMAINS): boolean =>
  allowed.some((domain) => isWithin(host.toLowerCase(), domain));

export const findOwnDomain = (host: string): Domain | undefined =>
  ownDomains.find(({ domain }) => isWithin(host.toLowerCase(), domain));

export const isTestHost = (host: string): boolean => isAllowedDomain(host, testHosts);
