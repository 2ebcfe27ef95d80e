/** What the guest can choose in the filter sheet, and what holds before. */

export const SortOptionEnum = {
  Distance: 'distance',
  PriceLowHigh: 'priceLowHigh',
  PriceHighLow: 'priceHighLow',
  RatingHighLow: 'ratingHighLow',
} as const;
export type SortOptionEnum = (typeof SortOptionEnum)[keyof typeof SortOptionEnum];
export const DEFAULT_SORT_OPTION: SortOptionEnum = SortOptionEnum.Distance;

export const GuestRatingOptionEnum = { All: 'all', Five: '5.0', Four: '4.0', Three: '3.0', Two: '2.0' } as const;
export type GuestRatingOptionEnum = (typeof GuestRatingOptionEnum)[keyof typeof GuestRatingOptionEnum];
export const DEFAULT_GUEST_RATING_OPTION: GuestRatingOptionEnum = GuestRatingOptionEnum.All;

export interface DistanceFilter {
  /** In the unit of the device's region. */
  maxDistance?: number;
}
export const DEFAULT_DISTANCE_FILTER: DistanceFilter = {};
export const FALLBACK_DISTANCE_OPTIONS: readonly number[] = [5, 10, 25, 50, 100];

export const ViewByOptionEnum = { Price: 'price', Points: 'points' } as const;
export type ViewByOptionEnum = (typeof ViewByOptionEnum)[keyof typeof ViewByOptionEnum];
export const viewByFromBookWithPoints = (bookWithPoints: boolean): ViewByOptionEnum =>
  bookWithPoints ? ViewByOptionEnum.Points : ViewByOptionEnum.Price;

/** Money and points have limits of their own: 15,000 points aren't 15,000 dollars. */
export interface PriceFilter {
  minPrice?: number;
  maxPrice?: number;
  minPoints?: number;
  maxPoints?: number;
  /** The points of a night in the chosen tiers. */
  ranges?: readonly number[];
}
export const DEFAULT_PRICE_FILTER: PriceFilter = {};
