import { getPropertyTierValue } from '@/booking/rates/pointsRates';
import { isBookableAvailability } from '@/booking/search/availability';
import type { SearchResultProperty } from '@/booking/search/types';
import type { FilterOption } from '@/content/types';

export interface PriceLimits {
  minAvailablePrice: number;
  maxAvailablePrice: number;
  minAvailablePoints: number;
  maxAvailablePoints: number;
}

/** A tier of points in which hotels may lie. */
export interface PointRangeOption {
  value: number;
  label: string;
  /** Some hotel that can be booked lies in it. */
  active: boolean;
}

/** The points of every rate, whether points pay for all of the night or for a part. */
export const getPointsOffered = ({ allRoomRates }: Pick<SearchResultProperty, 'allRoomRates'>): number[] =>
  allRoomRates
    .map(({ redemptionQuantity }) => Number.parseInt(redemptionQuantity ?? '', 10))
    .filter((points) => !Number.isNaN(points));

function findEnds(amounts: readonly number[]): [number, number] {
  if (amounts.length === 0) return [0, 0];
  return [Math.floor(Math.min(...amounts)), Math.ceil(Math.max(...amounts))];
}

/** Between which prices the hotels lie. */
export function getPriceLimits(properties: readonly SearchResultProperty[]): PriceLimits {
  const prices = properties.flatMap(({ roomRates }) => roomRates?.averageAmountAfterTax || []);
  const [minAvailablePrice, maxAvailablePrice] = findEnds(prices);
  const [minAvailablePoints, maxAvailablePoints] = findEnds(properties.flatMap(getPointsOffered));
  return { minAvailablePrice, maxAvailablePrice, minAvailablePoints, maxAvailablePoints };
}

export function getPointRangeOptions(
  properties: readonly SearchResultProperty[],
  tiers: readonly FilterOption[] = [],
): PointRangeOption[] {
  const bookable = properties.filter(({ availabilityStatus }) => isBookableAvailability(availabilityStatus));
  const offered = new Set(bookable.map(getPropertyTierValue));
  return tiers
    .map(({ value, name }) => ({ value: Number.parseInt(value, 10), label: name }))
    .filter(({ value }) => !Number.isNaN(value))
    .map((option) => ({ ...option, active: offered.has(option.value) }));
}
