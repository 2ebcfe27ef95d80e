import { getPropertyTierValue } from '@/booking/rates/pointsRates';
import { isBookableAvailability } from '@/booking/search/availability';
import type { SearchResultProperty } from '@/booking/search/types';
import type { FilterOption } from '@/content/types';
import { useGetSearchFilters } from '@/screens/search/shared/filters/useGetSearchFilters';

import { useLastFilled } from '../hotels/useLastFilled';
import { DEFAULT_PRICE_FILTER, type PriceFilter } from './options';
import { useFilterValue } from './useFilterValue';

type Hotels = readonly SearchResultProperty[];

/** What the nights cost in money alone. While points pay, hotels come with other prices: the money beside the points. */
const listPrices = (hotels: Hotels) =>
  hotels.flatMap(({ roomRates }) => (roomRates?.averageAmountAfterTax && !roomRates.redemptionType ? roomRates : []));

/** A price that names no currency is taken to be in the usual one. */
export const isInCurrency = (rate: { currencyCode?: string } | undefined, currencyCode?: string): boolean =>
  !rate?.currencyCode || rate.currencyCode === currencyCode;

/** The points of every rate, whether points pay for all of the night or for a part. */
export const getPointsOffered = ({ allRoomRates }: Pick<SearchResultProperty, 'allRoomRates'>): number[] =>
  allRoomRates
    .map(({ redemptionQuantity }) => Number.parseInt(redemptionQuantity ?? '', 10))
    .filter((points) => !Number.isNaN(points));

function findEnds(amounts: readonly number[]): [number, number] {
  if (amounts.length === 0) return [0, 0];
  return [Math.floor(Math.min(...amounts)), Math.ceil(Math.max(...amounts))];
}

/** A tier of points in which hotels may lie. */
export interface PointRangeOption {
  value: number;
  label: string;
  /** Some hotel that can be booked lies in it. */
  active: boolean;
}

export function getPointRangeOptions(hotels: Hotels, tiers: readonly FilterOption[] = []): PointRangeOption[] {
  const bookable = hotels.filter(({ availabilityStatus }) => isBookableAvailability(availabilityStatus));
  const offered = new Set(bookable.map(getPropertyTierValue));
  return tiers
    .map(({ value, name }) => ({ value: Number.parseInt(value, 10), label: name }))
    .filter(({ value }) => !Number.isNaN(value))
    .map((option) => ({ ...option, active: offered.has(option.value) }));
}

/** What a night may cost, and between which prices and in which tiers the hotels lie: 0 while nobody knows. */
export function usePriceFilter(hotels: Hotels) {
  const { data: content } = useGetSearchFilters();
  const filter = useFilterValue<PriceFilter>(DEFAULT_PRICE_FILTER);
  // Hotels come with prices either in money or in points: of the other kind those count that were known last.
  const prices = useLastFilled(listPrices(hotels), true);
  // Near a border there are several, and amounts compare within one only: that of the nearest hotel.
  const currencyCode = prices.find((rate) => rate.currencyCode)?.currencyCode;
  const comparable = prices.filter((rate) => isInCurrency(rate, currencyCode));
  const [minAvailablePrice, maxAvailablePrice] = findEnds(
    comparable.map(({ averageAmountAfterTax }) => averageAmountAfterTax),
  );
  const [minAvailablePoints, maxAvailablePoints] = findEnds(useLastFilled(hotels.flatMap(getPointsOffered), true));
  return {
    ...filter,
    minAvailablePrice,
    maxAvailablePrice,
    minAvailablePoints,
    maxAvailablePoints,
    rangeOptions: getPointRangeOptions(hotels, content?.['points-tiers']),
    currencyCode,
  };
}

export type PriceFilterValue = ReturnType<typeof usePriceFilter>;
