import type { RatePlan, RoomRate, RoomStay, RoomType } from '@/services/availability/types';
import type { RateWithPlan } from '@/store/types/selection';

/** A row of the rooms list. */
export interface RoomTypeGroup {
  /** Unique among the rows, which a room type's code isn't always. */
  key: string;
  roomTypeCode: string;
  roomName: string;
  roomType: RoomType;
  ratePlans: RatePlan[];
  rates: RateWithPlan[];
}

/** Counts and flags may come as texts. */
const readCount = (units: number | string = 0): number => Number(units);
const readFlag = (flag: boolean | string): boolean => String(flag) === 'true';

const readRoomType = (roomType: RoomType): RoomType => ({
  ...roomType,
  accessible: readFlag(roomType.accessible),
  nonSmoking: readFlag(roomType.nonSmoking),
  noOfUnits: readCount(roomType.noOfUnits),
});

interface Pair {
  key: string;
  roomType: RoomType;
  rates: RoomRate[];
}

/**
 * Rooms may share a code and then differ only in how many are left, which each rate repeats. When that doesn't tell
 * whose a rate is, the rooms become one: better a room less than another room's price.
 */
function pairRates(key: string, roomTypes: readonly RoomType[], rates: RoomRate[]): Pair[] {
  const units = new Set(roomTypes.map(({ noOfUnits }) => noOfUnits));
  const isClear =
    units.size === roomTypes.length && rates.every(({ numberOfUnits }) => units.has(readCount(numberOfUnits)));
  if (roomTypes.length === 1 || !isClear) return roomTypes.slice(-1).map((roomType) => ({ key, roomType, rates }));
  return roomTypes.map((roomType, index) => ({
    key: index === 0 ? key : `${key}-${index + 1}`,
    roomType,
    rates: rates.filter(({ numberOfUnits }) => readCount(numberOfUnits) === roomType.noOfUnits),
  }));
}

/** The rooms that can be booked, with their rates, both in the service's order. */
export function groupRoomTypes(roomStay: Partial<RoomStay> | undefined): RoomTypeGroup[] {
  const { ratePlans = [], roomRates = [] } = roomStay ?? {};
  const roomTypes = (roomStay?.roomTypes ?? []).map(readRoomType);
  const plans = new Map(ratePlans.map((plan) => [plan.ratePlanCode, plan]));
  const codes = [...new Set(roomTypes.map(({ roomTypeCode }) => roomTypeCode))];
  const pairs = codes.flatMap((code) =>
    pairRates(
      code,
      roomTypes.filter(({ roomTypeCode }) => roomTypeCode === code),
      roomRates.filter(({ roomTypeCode }) => roomTypeCode === code),
    ),
  );
  return pairs
    .filter(({ rates }) => rates.length > 0)
    .sort((a, b) => roomTypes.indexOf(a.roomType) - roomTypes.indexOf(b.roomType))
    .map(({ key, roomType, rates }) => ({
      key,
      roomTypeCode: roomType.roomTypeCode,
      roomName: roomType.roomName,
      roomType,
      ratePlans,
      rates: rates.map((rate) => ({ ...rate, ratePlan: plans.get(rate.ratePlanCode) })),
    }));
}
