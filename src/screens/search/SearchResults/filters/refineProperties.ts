import { getPropertyPointsPrice, getPropertyTierValue } from '@/booking/rates/pointsRates';
import { readNumber } from '@/booking/rates/readNumber';
import { applyAvailabilityAndRatingTiers } from '@/booking/search/availability';
import type { SearchResultProperty } from '@/booking/search/types';
import { brandIdInList } from '@/content/appConfig/brands';

import { type DistanceFilter, type GuestRatingOptionEnum, type PriceFilter, SortOptionEnum } from './options';
import { getPointsOffered } from './usePriceFilter';

export interface Refinement {
  bookWithPoints: boolean;
  priceFilter: PriceFilter;
  amenities: ReadonlySet<string>;
  brands: ReadonlySet<string>;
  distanceFilter: DistanceFilter;
  guestRatingOption: GuestRatingOptionEnum;
  sortOption: SortOptionEnum;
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

function createPriceTest({ minPrice, maxPrice }: PriceFilter): Test {
  if (minPrice === undefined && maxPrice === undefined) return () => true;
  return ({ roomRates }) =>
    Boolean(roomRates?.averageAmountAfterTax) && isWithin(roomRates?.averageAmountAfterTax ?? 0, minPrice, maxPrice);
}

/** One test for each filter: a hotel has to pass them all. */
function createTests(refinement: Refinement): Test[] {
  const { bookWithPoints, priceFilter, amenities, brands, distanceFilter, guestRatingOption } = refinement;
  const { maxDistance = Infinity } = distanceFilter;
  const leastRating = Number.parseFloat(guestRatingOption);
  const brandList = [...brands];
  return [
    bookWithPoints ? createPointsTest(priceFilter) : createPriceTest(priceFilter),
    (property) => amenities.size === 0 || (property.amenities ?? []).some((code) => amenities.has(code)),
    ({ brand }) => brands.size === 0 || brandIdInList(brandList, brand),
    ({ distance }) => (readNumber(distance) ?? Infinity) <= maxDistance,
    ({ rating }) => Number.isNaN(leastRating) || (readNumber(rating) ?? -Infinity) >= leastRating,
  ];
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

function sortProperties(properties: SearchResultProperty[], sortOption: SortOptionEnum, bookWithPoints: boolean) {
  const getPrice: SortKey = ({ allRoomRates, roomRates }) =>
    bookWithPoints ? getPropertyPointsPrice(allRoomRates) : readNumber(roomRates?.averageAmountAfterTax);
  switch (sortOption) {
    case SortOptionEnum.PriceLowHigh:
      return sortByKey(properties, getPrice, 1);
    case SortOptionEnum.PriceHighLow:
      return sortByKey(properties, getPrice, -1);
    case SortOptionEnum.RatingHighLow:
      return sortByKey(properties, ({ rating }) => readNumber(rating), -1);
    default:
      return properties; // the search answers with the nearest first
  }
}

/** What the guest sees of the hotels found. Unless sorted by distance, hotels that can be booked come first. */
export function refineProperties(
  properties: readonly SearchResultProperty[],
  refinement: Refinement,
): SearchResultProperty[] {
  const tests = createTests(refinement);
  const kept = properties.filter((property) => tests.every((passes) => passes(property)));
  const { sortOption, bookWithPoints } = refinement;
  const sorted = sortProperties(kept, sortOption, bookWithPoints);
  return sortOption === SortOptionEnum.Distance ? sorted : applyAvailabilityAndRatingTiers(sorted);
}
