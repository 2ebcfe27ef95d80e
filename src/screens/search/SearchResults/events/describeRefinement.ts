import { createSearchRefinementEvent } from '@/analytics/events/searchResultsEvents';
import type { AnalyticsEvent } from '@/analytics/types';
import type { FilterOption, SearchFiltersContent } from '@/content/types';

import { GuestRatingOptionEnum, SortOptionEnum } from '../filters/options';
import type { ResultsFilters } from '../filters/useResultsFilters';

/** What each filter is set to when Apply is pressed. */
type Choices = {
  [Name in 'price' | 'brands' | 'sort' | 'amenities' | 'guestRating' | 'distance']: Pick<
    ResultsFilters[Name],
    'pending'
  >;
};

const sortNames: Readonly<Record<SortOptionEnum, string>> = {
  [SortOptionEnum.Distance]: 'Distance',
  [SortOptionEnum.PriceLowHigh]: 'Price (Low-High)',
  [SortOptionEnum.PriceHighLow]: 'Price (High-Low)',
  [SortOptionEnum.RatingHighLow]: 'Guest Rating (High-Low)',
};

const findName = (options: readonly FilterOption[] = [], code: string): string | undefined =>
  options.find(({ value }) => value.toUpperCase() === code.toUpperCase())?.name;

const join = (names: readonly string[]): string => names.join('; ');
const inDollars = (amount?: number) => (amount === undefined ? undefined : `${amount} USD`);

const nameTiers = (ranges: readonly number[] = [], tiers: readonly FilterOption[] = []): string[] =>
  ranges
    .flatMap((range) => tiers.find(({ value }) => Number.parseInt(value, 10) === range)?.name ?? [])
    .map((name) => name.replaceAll(/\s*\/\s*/g, ', '));

/** The receiver wants names in English units, whatever the guest sees. */
export function describeRefinement(choices: Choices, content?: SearchFiltersContent): AnalyticsEvent {
  const { minPrice, maxPrice, ranges } = choices.price.pending;
  const { maxDistance } = choices.distance.pending;
  const rating = choices.guestRating.pending;
  return createSearchRefinementEvent({
    guestRatings: rating === GuestRatingOptionEnum.All ? undefined : `${rating} and up`,
    price: { minimum: inDollars(minPrice), maximum: inDollars(maxPrice) },
    amenities: join([...choices.amenities.pending].map((code) => findName(content?.amenities, code) ?? code)),
    brands: join([...choices.brands.pending].map((code) => findName(content?.['hotel-brands'], code) ?? code)),
    points: join(nameTiers(ranges, content?.['points-tiers'])),
    searchRadius: maxDistance === undefined ? undefined : `${maxDistance} miles`,
    sortBy: sortNames[choices.sort.pending],
  });
}
