/*
 * Gathers the guest's filters, each with a pending and an applied value. The sheet edits the
 * pending ones, applyAll puts them into force, and getRefinement hands only applied values to the
 * results. Distance is created by the caller and joins in here.
 */
import {
  DEFAULT_GUEST_RATING_OPTION,
  DEFAULT_PRICE_FILTER,
  DEFAULT_SORT_OPTION,
  type GuestRatingOptionEnum,
  type PriceFilter,
  type SortOptionEnum,
} from './options';
import type { Refinement } from './refineProperties';
import type { DistanceFilterValue } from './useDistanceFilter';
import { useFilterValue } from './useFilterValue';
import { useViewBy } from './useViewBy';

/**
 * Shared by brands and amenities as their empty choice, so it must not be changed in place; a
 * changed choice needs a new set.
 */
const nothing: ReadonlySet<string> = new Set();

/** Everything by which the guest narrows and sorts the results. Lives as long as the screen. */
export function useResultsFilters(distance: DistanceFilterValue, startingBrand?: string) {
  const viewBy = useViewBy();
  const price = useFilterValue<PriceFilter>(DEFAULT_PRICE_FILTER);
  const brands = useFilterValue(nothing, startingBrand ? new Set([startingBrand.toUpperCase()]) : nothing);
  const sort = useFilterValue<SortOptionEnum>(DEFAULT_SORT_OPTION);
  const amenities = useFilterValue(nothing);
  const guestRating = useFilterValue<GuestRatingOptionEnum>(DEFAULT_GUEST_RATING_OPTION);

  // The others are applied before distance is awaited, so they stand even if distance fails, and
  // that failure reaches the caller.
  const applyAll = async (): Promise<void> => {
    for (const filter of [viewBy, price, brands, sort, amenities, guestRating]) filter.apply();
    await distance.apply();
  };
  const clearAll = () => {
    for (const filter of [price, brands, sort, amenities, guestRating, distance, viewBy]) filter.clear();
  };
  // A new filter has to be added here, in both loops and, if it narrows the results, in
  // getRefinement.
  return { viewBy, price, brands, sort, amenities, guestRating, distance, applyAll, clearAll };
}

export type ResultsFilters = ReturnType<typeof useResultsFilters>;

/** What the results follow: the applied choices. */
export const getRefinement = (filters: ResultsFilters, bookWithPoints: boolean): Refinement => ({
  bookWithPoints,
  priceFilter: filters.price.applied,
  amenities: filters.amenities.applied,
  brands: filters.brands.applied,
  distanceFilter: filters.distance.applied,
  guestRatingOption: filters.guestRating.applied,
  sortOption: filters.sort.applied,
});
