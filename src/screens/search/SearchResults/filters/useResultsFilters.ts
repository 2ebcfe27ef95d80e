import type { SearchResultProperty } from '@/booking/search/types';

import {
  DEFAULT_GUEST_RATING_OPTION,
  DEFAULT_SORT_OPTION,
  type GuestRatingOptionEnum,
  type SortOptionEnum,
} from './options';
import type { Refinement } from './refineProperties';
import type { DistanceFilterValue } from './useDistanceFilter';
import { useFilterValue } from './useFilterValue';
import { usePriceFilter } from './usePriceFilter';
import { useViewBy } from './useViewBy';

const nothing: ReadonlySet<string> = new Set();
const useAmenitiesFilter = () => useFilterValue(nothing);
/** A link to the results may name a brand to begin with. */
const useBrandFilter = (startingBrand?: string) =>
  useFilterValue(nothing, startingBrand ? new Set([startingBrand.toUpperCase()]) : nothing);

interface FilterInputs {
  /** The hotels over which the choices are counted. */
  properties: readonly SearchResultProperty[];
  distance: DistanceFilterValue;
  startingBrand?: string;
}

/** Everything by which the guest narrows and sorts the results. Lives as long as the screen. */
export function useResultsFilters({ properties, distance, startingBrand }: FilterInputs) {
  const viewBy = useViewBy();
  const price = usePriceFilter(properties);
  const brands = useBrandFilter(startingBrand);
  const sort = useFilterValue<SortOptionEnum>(DEFAULT_SORT_OPTION);
  const amenities = useAmenitiesFilter();
  const guestRating = useFilterValue<GuestRatingOptionEnum>(DEFAULT_GUEST_RATING_OPTION);

  const applyAll = async (): Promise<void> => {
    for (const filter of [viewBy, price, brands, sort, amenities, guestRating]) filter.apply();
    await distance.apply();
  };
  const clearAll = () => {
    for (const filter of [price, brands, sort, amenities, guestRating, distance, viewBy]) filter.clear();
  };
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
