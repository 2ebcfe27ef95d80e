import { isRecord } from '@/content/records';
import type { SummaryRoomRate, SummaryRoomStay } from '@/services/availability/types';
import type { MultiPropertySearchItem } from '@/services/search/types';

import { getBestRoomRate } from '../rates/bestRate';
import { hasValidPointsRate } from '../rates/pointsRates';
import type { RateBadgeMatchContext } from '../rates/rateBadges';
import { getValidPropertyOrHotelId, isBookableAvailability } from './availability';
import type { PricedProperty } from './types';

export interface PriceSummary {
  roomStays: readonly SummaryRoomStay[];
  /** Hotels whose prices couldn't be loaded. */
  failedHotelCodes?: readonly string[];
}

/** The same for all, so that a hotel without prices stays the same one. */
const noRates: SummaryRoomRate[] = [];

/** A rate without its code can't be named, and so not be booked. */
const isReadable = (rate: unknown): boolean => isRecord(rate) && typeof rate.ratePlanCode === 'string';

/** The very same list where all can be read: cards would be drawn anew for another one. */
function readRates(rates: unknown): SummaryRoomRate[] {
  if (!Array.isArray(rates)) return noRates;
  return rates.every(isReadable) ? rates : rates.filter(isReadable);
}

/** Rooms that nobody can pay for in money count as taken while money is what the guest pays with. */
function getStatus(stay: SummaryRoomStay | undefined, best: SummaryRoomRate | undefined, bookWithPoints: boolean) {
  const status = stay?.basicPropertyInfo.availabilityStatus;
  if (!isBookableAvailability(status)) return status;
  return bookWithPoints || (best?.averageAmountToDisplay ?? 0) > 0 ? 'Available' : 'Unavailable';
}

/** What cards and the hotel's own page say of a stay: whether it can be had, and its best rate. */
export function readRoomStay(
  stay: SummaryRoomStay | undefined,
  bookWithPoints: boolean,
  context?: RateBadgeMatchContext,
) {
  const allRoomRates = readRates(stay?.roomRates);
  const best = getBestRoomRate(allRoomRates, bookWithPoints, context);
  return { availabilityStatus: getStatus(stay, best, bookWithPoints), best, allRoomRates };
}

function indexStays(roomStays: readonly SummaryRoomStay[]): Map<string, SummaryRoomStay> {
  const stays = new Map<string, SummaryRoomStay>();
  for (const stay of roomStays) {
    const { hotelCode } = stay.basicPropertyInfo;
    if (!stays.has(hotelCode)) stays.set(hotelCode, stay);
  }
  return stays;
}

/** Gives each hotel its prices. With points, only hotels remain that take them. */
export function mergePropertiesWithSummaryRetrieve(
  properties: readonly MultiPropertySearchItem[],
  { roomStays, failedHotelCodes = [] }: PriceSummary,
  bookWithPoints: boolean,
  context?: RateBadgeMatchContext,
): PricedProperty[] {
  const stays = indexStays(roomStays);
  const failed = new Set(failedHotelCodes);
  const merged = properties.map((property) => {
    const id = getValidPropertyOrHotelId(property);
    const stay = stays.get(id);
    const { availabilityStatus, best, allRoomRates } = readRoomStay(stay, bookWithPoints, context);
    // The hotel's own fields come last: browsers copy a record ten times as fast as they add to its copy.
    return {
      availabilityStatus,
      roomRates: best,
      allRoomRates,
      pricesFailed: !stay && failed.has(id),
      ...property,
      ratePlans: best?.ratePlanCode ?? property.ratePlans,
    };
  });
  return bookWithPoints ? merged.filter(({ allRoomRates }) => hasValidPointsRate(allRoomRates)) : merged;
}
