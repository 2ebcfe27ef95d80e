import { getPropertyPointsPrice, getPropertyTierValue } from '@/booking/rates/pointsRates';
import { readNumber } from '@/booking/rates/readNumber';
import { applyAvailabilityAndRatingTiers } from '@/booking/search/availability';
import type { SearchResultProperty } from '@/booking/search/types';
import { brandIdInList } from '@/content/appConfig/brands';

import {
  type DistanceFilter,
  type GuestRatingOptionEnum,
  type PriceFilter,
  SortOptionEnum,
  ViewByOptionEnum,
} from './options';
import { getPointsOffered, isInCurrency } from './usePriceFilter';

/** What the results follow: the applied choice of every filter. */
export interface Refinement {
  viewBy: ViewByOptionEnum;
  price: PriceFilter;
  brands: ReadonlySet<string>;
  sort: SortOptionEnum;
  amenities: ReadonlySet<string>;
  guestRating: GuestRatingOptionEnum;
  distance: DistanceFilter;
}

type Test = (property: SearchResultProperty) => boolean;

const isWithin = (amount: number, min = -Infinity, max = Infinity): boolean => amount >= min && amount <= max;

function createPointsTest({ ranges = [], minPoints, maxPoints }: PriceFilter): Test {
  const hasLimits = minPoints !== undefined || maxPoints !== undefined;
  return (property) => {
    const tier = getPropertyTierValue(property);
    const isInTier = ranges.length === 0 || (tier !== undefined && ranges.includes(tier));
    return (
      isInTier && (!hasLimits || getPointsOffered(property).some((points) => isWithin(points, minPoints, maxPoints)))
    );
  };
}

/** Of a night, where it is in the currency in which prices are compared. */
const getPrice = ({ roomRates }: SearchResultProperty, currencyCode?: string): number | undefined =>
  isInCurrency(roomRates, currencyCode) ? readNumber(roomRates?.averageAmountAfterTax) : undefined;

function createPriceTest({ minPrice, maxPrice }: PriceFilter, currencyCode?: string): Test {
  if (minPrice === undefined && maxPrice === undefined) return () => true;
  return (property) => isWithin(getPrice(property, currencyCode) || Number.NaN, minPrice, maxPrice);
}

/** One test for each filter: a hotel has to pass them all. */
function createTests(
  refinement: Refinement,
  currencyCode?: string,
): Record<Exclude<keyof Refinement, 'viewBy' | 'sort'>, Test> {
  const { viewBy, price, brands, amenities } = refinement;
  const { maxDistance = Infinity } = refinement.distance;
  const leastRating = Number.parseFloat(refinement.guestRating);
  const brandList = [...brands];
  return {
    price: viewBy === ViewByOptionEnum.Points ? createPointsTest(price) : createPriceTest(price, currencyCode),
    brands: ({ brand }) => brands.size === 0 || brandIdInList(brandList, brand),
    amenities: (property) => amenities.size === 0 || (property.amenities ?? []).some((code) => amenities.has(code)),
    guestRating: ({ rating }) => Number.isNaN(leastRating) || (readNumber(rating) ?? -Infinity) >= leastRating,
    distance: ({ distance }) => (readNumber(distance ?? 0) ?? Infinity) <= maxDistance,
  };
}

type SortKey = (property: SearchResultProperty) => number | undefined;

/** Hotels without a key come last, whatever the direction. */
function sortByKey(properties: readonly SearchResultProperty[], getKey: SortKey, direction: 1 | -1) {
  const keyed = properties.map((property) => ({ property, key: getKey(property) }));
  const known = keyed.filter(({ key }) => key !== undefined);
  const unknown = keyed.filter(({ key }) => key === undefined);
  known.sort((a, b) => direction * ((a.key ?? 0) - (b.key ?? 0)));
  return [...known, ...unknown].map(({ property }) => property);
}

function sortProperties(properties: SearchResultProperty[], { sort, viewBy }: Refinement, currencyCode?: string) {
  const getCost: SortKey = (property) =>
    viewBy === ViewByOptionEnum.Points
      ? getPropertyPointsPrice(property.allRoomRates)
      : getPrice(property, currencyCode);
  switch (sort) {
    case SortOptionEnum.PriceLowHigh:
      return sortByKey(properties, getCost, 1);
    case SortOptionEnum.PriceHighLow:
      return sortByKey(properties, getCost, -1);
    case SortOptionEnum.RatingHighLow:
      return sortByKey(properties, ({ rating }) => readNumber(rating), -1);
    case SortOptionEnum.Distance:
      return properties; // the search answers with the nearest first
  }
}

/**
 * What the guest sees of the hotels found. Unless sorted by distance, hotels that can be booked come first. Prices compare
 * only within one currency: hotels with another come after them, and a price limit leaves them out.
 */
export function refineProperties(
  properties: readonly SearchResultProperty[],
  refinement: Refinement,
  currencyCode?: string,
): SearchResultProperty[] {
  const tests = Object.values(createTests(refinement, currencyCode));
  const kept = properties.filter((property) => tests.every((passes) => passes(property)));
  const sorted = sortProperties(kept, refinement, currencyCode);
  return refinement.sort === SortOptionEnum.Distance ? sorted : applyAvailabilityAndRatingTiers(sorted);
}
