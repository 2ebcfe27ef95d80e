import { settings } from '@/platform/settings/settings';

const domain = settings.companyDomain;

const screens: readonly (readonly [string, string, true?])[] = [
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

const parameters = [
  ['CheckInDate', 'checkInDate'],
  ['checkin', 'checkInDate'],
  ['checkin-date', 'checkInDate'],
  ['checkin_date', 'checkInDate'],
  ['CheckOutDate', 'checkOutDate'],
  ['checkout', 'checkOutDate'],
  ['checkout-date', 'checkOutDate'],
  ['checkout_date', 'checkOutDate'],
  ['usePoints', 'useZRPoints'],
];

/** Which web addresses open which screens of the app. */
export const deepLinkConfiguration = {
  'deep-linking-mobile-config': {
    version: '1.4',
    owner: 'Mobile',
    lastUpdatedBy: 'Local company',
    cacheTtlSeconds: 3600,
    caseInsensitiveParams: true,
    internalDomains: [`www.${domain}`, `*.${domain}`],
    preprocessUrls: [{ pattern: `click.mail.${domain}`, type: '302' }],
    urlMappings: [
      { from: `${domain}/BestDealEver`, to: `${domain}/zandoro-rewards/hotel-deals/BDE2024`, tag: 'promo-remap' },
    ],
    parameterMappings: parameters.map(([from, to]) => ({ from, to })),
    deeplinkWhiteList: ['cards.example', 'vacation-rentals.example', 'veldran.example'].map((pattern) => ({
      pattern,
      viewIn: 'webview',
      match: 'host',
    })),
    screenMappings: screens.map(([pattern, screen, requiresAuth]) => ({
      pattern,
      screen,
      ...(requiresAuth ? { requiresAuth } : {}),
    })),
  },
};
