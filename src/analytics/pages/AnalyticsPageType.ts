/** Reports are grouped by these exact texts, so both ways of spelling them stay. */
export const AnalyticsPageType = {
  EXPLORE: 'explore',
  BOOK: 'book',
  ACCOUNT: 'account',
  STAYS: 'stays',
  WISHLIST: 'wishlist',
  PROPERTY_OVERVIEW: 'property-overview',
  PROPERTY_IMAGE_GALLERY: 'propertyImageGallery',
  PROPERTY_IMAGE_VIEWER: 'propertyImageViewer',
  PROPERTY_MAP_DETAIL: 'propertyMapDetail',
  PROPERTY_REVIEWS: 'propertyReviews',
  PROPERTY_VIDEO_PLAYER: 'propertyVideoPlayer',
  SEARCH: 'search',
  SEARCH_WIDGET: 'searchWidget',
  SEARCH_RESULTS: 'search-results',
  ROOMS_AND_RATES: 'rooms-and-rates',
  BOOKING_FLOW: 'booking',
  BOOKING_CONFIRMATION: 'bookingConfirmation',
  SIGN_IN: 'signIn',
  ENROLLMENT: 'enrollment',
  OTHER: 'other',
} as const;

/**
 * The union of the texts above, under the same name as the object, so one import serves as value
 * and type. It follows new entries by itself; without `as const` it would widen to `string` and
 * accept any text.
 */
export type AnalyticsPageType = (typeof AnalyticsPageType)[keyof typeof AnalyticsPageType];
