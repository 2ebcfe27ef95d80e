import { createSearchRefinementEvent, type SearchRefinement } from '@/analytics/events/searchResultsEvents';
import type { AnalyticsEvent } from '@/analytics/types';
import type { FilterOption, SearchFiltersContent } from '@/content/types';

import { GuestRatingOptionEnum, SortOptionEnum } from '../filters/options';
import type { Refinement } from '../filters/refineProperties';
import type { ResultsFilters } from '../filters/useResultsFilters';

/** All but whether prices or points show, which is reported when it changes. */
type FilterName = Exclude<keyof Refinement, 'viewBy'>;

/** What each filter is set to when Apply is pressed. */
type Choices = { [Name in FilterName]: Pick<ResultsFilters[Name], 'pending'> };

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

/** By filter. The receiver wants names in English units, whatever the guest sees. */
const descriptions: {
  [Name in FilterName]: (pending: Choices[Name]['pending'], content?: SearchFiltersContent) => SearchRefinement;
} = {
  price: ({ minPrice, maxPrice, ranges }, content) => ({
    price: { minimum: inDollars(minPrice), maximum: inDollars(maxPrice) },
    points: join(nameTiers(ranges, content?.['points-tiers'])),
  }),
  brands: (codes, content) => ({
    brands: join([...codes].map((code) => findName(content?.['hotel-brands'], code) ?? code)),
  }),
  sort: (option) => ({ sortBy: sortNames[option] }),
  amenities: (codes, content) => ({
    amenities: join([...codes].map((code) => findName(content?.amenities, code) ?? code)),
  }),
  guestRating: (option) => ({ guestRatings: option === GuestRatingOptionEnum.All ? undefined : `${option} and up` }),
  distance: ({ maxDistance }) => ({ searchRadius: maxDistance === undefined ? undefined : `${maxDistance} miles` }),
};

export function describeRefinement(choices: Choices, content?: SearchFiltersContent): AnalyticsEvent {
  const describe = <Name extends FilterName>(name: Name, { pending }: Choices[Name]) =>
    descriptions[name](pending, content);
  const told = (Object.keys(descriptions) as FilterName[]).map((name) => describe(name, choices[name]));
  return createSearchRefinementEvent(Object.assign({}, ...told) as SearchRefinement);
}
