import { settings } from '@/platform/settings/settings';

const { companyDomain, webDomains, webTestDomains } = settings;

const onCompanyDomain = (name: string) => `${name}.${companyDomain}`;
const rqaSubscription = `rqa.${webDomains.subscription}`;

/** A domain stands for all hosts below it too. */
type Domains = readonly string[];

/** Their pages may show in the app's own web view, and get the member's tokens where the router says so. */
export const SSO_ALLOWED_DOMAINS: Domains = [
  companyDomain,
  webDomains.loyalty,
  webDomains.creditCard,
  webDomains.debitCard,
  webDomains.subscription,
  webDomains.vacationRental,
  webDomains.vacationBrand,
  rqaSubscription,
  onCompanyDomain('rqa'),
  webDomains.rewardsCatalogue,
  webTestDomains.rewardsCatalogue,
  webTestDomains.rewardsCatalogueSignIn,
  webDomains.loyaltyShopSignIn,
  webDomains.pointsPurchase,
  webDomains.businessTravel,
];

/** Their pages know the member by the company's sign-in cookies. */
export const ZANDORO_OWNED_DOMAINS: Domains = [
  companyDomain,
  onCompanyDomain('prod1'),
  onCompanyDomain('rqa'),
  webDomains.subscription,
  rqaSubscription,
  onCompanyDomain('dev65'),
  webDomains.loyalty,
];

/** The company's test hosts. */
export const ZANDORO_OWNED_NON_PROD_DOMAINS: Domains = [
  ...['rqa', 'fqa', 'fqax', 'dev1', 'dev3', 'dev65', 'preview', 'stage'].map(onCompanyDomain),
  rqaSubscription,
];

/** Each has sign-in cookies of its own. */
export const ZANDORO_OWNED_COOKIE_DOMAINS = [companyDomain, webDomains.subscription, webDomains.loyalty] as const;

/** Pages that lead on to another site find their cookies there. */
export const ZANDORO_REDIRECTING_COOKIE_DOMAINS: ReadonlyMap<string, string> = new Map([
  [webDomains.loyalty, companyDomain],
]);

export const ZR_CORVIA_DOMAIN = webDomains.subscription;
export const ZR_CORVIA_SSO_UTM_PARAMS =
  '?utm_campaign=zan-corvia-recurrent&utm_medium=web&utm_source=zandoro&utm_content=home-text-offer';

export const isAllowedDomain = (host: string, domains: Domains = SSO_ALLOWED_DOMAINS): boolean => {
  const name = host.toLowerCase();
  return domains.some((domain) => name === domain || name.endsWith(`.${domain}`));
};
