import type { Query } from '@tanstack/react-query';

/**
 * What becomes of a family's answers:
 * - `member`: they are about the signed-in member. They go when the member does, and are never written to the device.
 * - `price`: they differ for members. They are asked anew when the member changes.
 * - `kept`: they are the same for everyone, and the next launch begins with them.
 * - `common`: they are the same for everyone, and end with this run.
 */
export type QueryMark = 'member' | 'price' | 'kept' | 'common';

/** Every family of server data with its mark. No query can do without one: see README.md. */
const families = {
  GET_DETAIL_RETRIEVE: 'price',
  GET_SUMMARY_RETRIEVE: 'price',
  GET_PROPERTY_SEARCH: 'common',
  GET_MULTI_PROPERTY_SEARCH: 'common',
  RETRIEVE_RESERVATION: 'member',
  GET_PROPERTY_AVAILABILITY: 'price',
  GET_MEMBER_PROFILE: 'member',
  GET_MEMBER_PREFERENCES: 'member',
  GET_HERO_CAROUSEL: 'kept',
  GET_SPLASH_SCREEN: 'kept',
  GET_GOOGLE_PLACES: 'common',
  GET_GOOGLE_LOCATION: 'common',
  GET_TRANSLATIONS: 'kept',
  GET_APP_CONFIG: 'kept',
  GET_TAB_BARS_LABELS: 'kept',
  GET_SPECIAL_RATES: 'kept',
  GET_PROPERTY_SERVLET: 'common',
  GET_PROPERTY_REVIEWS: 'common',
  GET_CALENDAR_RETRIEVE: 'price',
  GET_PROPERTY_CONTENT: 'common',
  GET_SEARCH_ALERTS: 'common',
  GET_ALL_BADGES: 'common',
  GET_ROOM_IMAGES: 'common',
  POST_FAVORITE_HOTEL: 'member',
  GET_SEARCH_IMAGES: 'common',
  GET_SEARCH_FILTERS: 'common',
  GET_AMENITIES_ICON: 'common',
  GET_DEALS_BOOKING: 'member',
  GET_MOBILE_SURFACE_IDS: 'kept',
  GET_PROPERTY_FEE: 'common',
  GET_WALLET_TOKEN: 'member',
  GET_POLICIES: 'common',
  GET_MEMBERSHIP_PERKS_CAROUSEL: 'common',
  GET_MEMBER_ACTIVITY: 'member',
  GET_LEGAL_COPY: 'common',
  GET_MEMBER_RESERVATIONS: 'member',
  GET_MEMBER_PROMOTIONS: 'member',
  DELETE_ACCOUNT: 'member',
  CANCEL_RESERVATION: 'member',
  GET_SERVICE_NUMBER: 'common',
  GET_DEEP_LINK_CONFIG: 'kept',
  GET_HOTEL_BRANDS: 'common',
  GET_HOMEPAGE_ALERTS: 'common',
  GET_MEMBER_LEVELS_CONTENT: 'common',
  GET_OUR_BRANDS_HERO: 'common',
  GET_ACCOUNT_SCREEN_CONTENT: 'kept',
  GET_OFFERS_DEALS_CONTENT: 'kept',
  GET_REDEEM_POINTS_CONTENT: 'common',
  GET_REDEEM_DEALS_CONTENT: 'common',
  GET_EARN_POINTS_CONTENT: 'common',
  GET_ABOUT_ZR_CONTENT: 'common',
  GET_FOURSQUARE_PLACES: 'common',
  GET_HOME_SCREEN: 'common',
  BARCLAYS_PRE_SCREEN: 'member',
  GET_MEMBER_ON_FILE: 'member',
  GET_HOME_OFFERS: 'member',
  GET_GEO_LOCATION: 'common',
  GET_DEVICE_COUNTRY: 'common',
  GET_JWP_MEDIA: 'common',
  GET_TRAVEL_BUNDLE_TABS: 'kept',
  GET_MOBILE_LANGUAGES: 'common',
  GET_CONTENT_FRAGMENTS: 'member', // their texts are filled with the member's data
  GET_CREDIT_CARD_OFFER_MAPPINGS: 'common',
  GET_ZR_CORVIA_SUBSCRIPTION_AMOUNT: 'kept',
  GET_ENHANCE_YOUR_STAY: 'common',
  GET_APPLEBEES_INTERSTITIAL: 'common',
  GET_AJO_DATA: 'member',
  GET_CANARY_HOTEL: 'common',
  GET_CANARY_STAY: 'member',
} as const satisfies Record<string, QueryMark>;

export type QueryFamily = keyof typeof families;
export type KeptFamily = {
  [Family in QueryFamily]: (typeof families)[Family] extends 'kept' ? Family : never;
}[QueryFamily];

declare module '@tanstack/react-query' {
  interface Register {
    queryKey: readonly [family: QueryFamily, ...parameters: unknown[]];
    mutationKey: readonly [family: QueryFamily, ...parameters: unknown[]];
  }
}

/** The names of the families. A query's key begins with one, followed by its parameters. */
export const QueryKeys = Object.fromEntries(Object.keys(families).map((name) => [name, name])) as {
  readonly [Family in QueryFamily]: Family;
};

/** Entries know their mark by their name alone, however they came into the cache. */
export const hasMark =
  (mark: QueryMark) =>
  ({ queryKey: [family] }: Pick<Query, 'queryKey'>): boolean =>
    families[family] === mark;
