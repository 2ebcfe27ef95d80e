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
  const filters = {
    viewBy: useViewBy(),
    price: usePriceFilter(properties),
    brands: useBrandFilter(startingBrand),
    sort: useFilterValue<SortOptionEnum>(DEFAULT_SORT_OPTION),
    amenities: useAmenitiesFilter(),
    guestRating: useFilterValue<GuestRatingOptionEnum>(DEFAULT_GUEST_RATING_OPTION),
    distance,
  } satisfies { [Name in keyof Refinement]: { applied: Refinement[Name] } };

  const all = Object.values(filters);
  return {
    ...filters,
    applyAll: async (): Promise<void> => {
      await Promise.all(all.map(async (filter) => filter.apply()));
    },
    clearAll: () => all.forEach((filter) => filter.clear()),
  };
}

export type ResultsFilters = ReturnType<typeof useResultsFilters>;

export const getRefinement = (filters: ResultsFilters): Refinement => ({
  viewBy: filters.viewBy.applied,
  price: filters.price.applied,
  brands: filters.brands.applied,
  sort: filters.sort.applied,
  amenities: filters.amenities.applied,
  guestRating: filters.guestRating.applied,
  distance: filters.distance.applied,
});
