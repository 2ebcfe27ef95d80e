/** The epic feature flags and what holds while neither the configuration nor the developer menu says otherwise. */
export const EPIC_FLAG_DEFAULTS = {
  newCheckoutFlow: false,
  loyaltyDashboardV2: false,
  promoCarouselEnabled: false,
  instantHoldEnabled: false,
  enhanceYourStayDiningPartners: false,
  enhanceYourStayTravelPartners: false,
  enhanceYourStayApplebees: false,
  showCanadaCoBrandCCOffers: false,
} as const satisfies Record<string, boolean>;

/**
 * Taken from the keys above, so a flag gets its name by getting a default. `getConfiguredFlag`
 * relies on this: its last resort is a lookup by name.
 */
export type EpicFlagName = keyof typeof EPIC_FLAG_DEFAULTS;

/**
 * The object and the type share a name: `AssetType.IMAGE` is a value, while `AssetType` as a type
 * means 'image' or 'multimedia'. The pairs below work the same way.
 */
export const AssetType = { IMAGE: 'image', MULTIMEDIA: 'multimedia' } as const;
export type AssetType = (typeof AssetType)[keyof typeof AssetType];

export const SplashScreenTags = {
  AUTHENTICATED: 'zandoro:mobile/splash-screen-auth',
  UNAUTHENTICATED: 'zandoro:mobile/splash-screen-no-auth',
} as const;

export const HomeScreenTags = { DISCOVER_MORE_CARD: 'zandoro:mobile/component/overlay-card/large' } as const;

export const RateBadgeRateType = {
  AAA: 'AAA',
  AARP: 'AARP',
  GOVERNMENT: 'GOVERNMENT',
  MILITARY: 'MILITARY',
  SENIOR: 'SENIOR',
  CORPORATE: 'CORPORATE',
  GROUP: 'GROUP',
} as const;
export type RateBadgeRateType = (typeof RateBadgeRateType)[keyof typeof RateBadgeRateType];

/**
 * Not interchangeable with `RateBadgeRateType`, even where the keys agree: `SENIOR` is 'senior'
 * here and 'SENIOR' there, while `AAA` is the same in both. Compare a value only with the set it
 * came from.
 */
export const SpecialRateType = {
  STANDARD: 'standard',
  AAA: 'AAA',
  GOVERNMENT_PER_DIEM: 'government-per-diem',
  VETERAN_MILITARY: 'veteran/military',
  SENIOR: 'senior',
  AARP_AFFILIATE: 'AARP',
  CORPORATE_CODE: 'corporate-code',
  GROUP_CODE: 'group-code',
} as const;
export type SpecialRateType = (typeof SpecialRateType)[keyof typeof SpecialRateType];

export const HomepageAlertType = { OUTAGE: 'outage', GENERAL: 'general' } as const;
export type HomepageAlertType = (typeof HomepageAlertType)[keyof typeof HomepageAlertType];

/** The legal copy that is read when no tag is named. */
export const LEGAL_COPY_TAG_APP_TERMS = 'app-terms-legal';
