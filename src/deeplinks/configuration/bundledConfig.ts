/*
 * Builds the deep link configuration that ships with the app, from short tables and the domains in
 * the settings. The tables are unfolded into the lists that `DeepLinkConfig` asks for: host labels
 * get the company domain, parameter names become `from` and `to` pairs, and screen rows become
 * mappings that carry `requiresAuth` only where the row has a third member. The result must pass
 * `validateDeepLinkConfig`, because `getDeepLinkConfig` and the download service return it
 * unchecked as their last resort.
 */
import { settings } from '@/platform/settings/settings';

import type { DeepLinkConfig } from './types';

const { companyDomain, webDomains } = settings;

/**
 * Labels to go in front of the company domain: `dev` becomes `dev.${companyDomain}`, next to `www`
 * and the wildcard `*`.
 */
const testSites = ['rqa', 'fqa', 'dev', 'preview', 'dev65', 'rqa65', 'fqa65', 'fqax', 'prod1', 'stage'];

/**
 * Spellings of a parameter, each with the name it is mapped to. Several may share a target:
 * `checkin` and `CheckInDate` both lead to `checkInDate`, and the first yields `{ from: 'checkin',
 * to: 'checkInDate' }`. As keys of one object, no spelling can lead to two names.
 */
const parameters = {
  CheckInDate: 'checkInDate',
  checkin: 'checkInDate',
  'checkin-date': 'checkInDate',
  checkin_date: 'checkInDate',
  CheckOutDate: 'checkOutDate',
  checkout: 'checkOutDate',
  'checkout-date': 'checkOutDate',
  checkout_date: 'checkOutDate',
  usePoints: 'useZRPoints',
};

/** `true`: for signed-in members only. */
const screens: readonly (readonly [pattern: string, screen: string, requiresAuth?: true])[] = [
  ['/', 'Home'],
  ['/search', 'SearchResults'],
  ['/search-results', 'SearchResults'],
  ['/my-account', 'Account', true],
  ['/my-account/reservations', 'Reservations', true],
  ['/hotels/{hotelId}', 'PropertyOverview'],
  ['/hotels/{destination}', 'SearchResults'],
  ['/hotel/{brand}', 'SearchResults'],
  ['/hotels/{propertyId}/rooms-rates', 'Rooms'],
  ['/confirmation/{confirmationId}', 'Confirmation', true],
  ['/collections/{collectionId}', 'Collections'],
  ['/zandoro-rewards/our-brands', 'Brands'],
  ['/zandoro-rewards/login', 'Login'],
  ['/auth-after-sso', 'SSOCallback'],
  ['/zandoro-rewards/how-it-works', 'AboutZR'],
  ['/zandoro-rewards/book', 'Booking', true],
  ['/zandoro-rewards/enroll', 'Enrollment'],
  ['/zandoro-rewards/join', 'Enrollment'],
  ['/zandoro-rewards/deals', 'DealsOffersScreen'],
  ['/zandoro-rewards/hotel-deals/{dealId}', 'DealsOffersDetailsScreen'],
  ['/zandoro-rewards/earn', 'Earn'],
  ['/zandoro-rewards/redeem', 'Redeem'],
  ['/zandoro-rewards/claim-points', 'ClaimPoints'],
  ['/zandoro-rewards/in-stays', 'InStays'],
  ['/reset-password', 'ForgotPassword'],
  ['/reset-verify', 'ForgotPassword'],
];

/** The configuration as it stood when this app was built. It serves until another one has come. */
export const bundledConfig: DeepLinkConfig = {
  version: '1.4',
  owner: 'Mobile',
  lastUpdatedBy: 'Mobile',
  cacheTtlSeconds: 3600,
  caseInsensitiveParams: true,
  internalDomains: ['www', '*', ...testSites].map((label) => `${label}.${companyDomain}`),
  preprocessUrls: [{ pattern: `click.mail.${companyDomain}`, type: '302' }],
  urlMappings: [
    {
      from: `${companyDomain}/BestDealEver`,
      to: `${companyDomain}/zandoro-rewards/hotel-deals/BDE2024`,
      tag: 'promo-remap',
    },
  ],
  parameterMappings: Object.entries(parameters).map(([from, to]) => ({ from, to })),
  deeplinkWhiteList: [webDomains.creditCard, webDomains.vacationRental, webDomains.vacationBrand].map((pattern) => ({
    pattern,
    viewIn: 'webview',
    match: 'host',
  })),
  screenMappings: screens.map(([pattern, screen, requiresAuth]) => ({
    pattern,
    screen,
    ...(requiresAuth && { requiresAuth }),
  })),
};
