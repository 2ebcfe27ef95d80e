import { getChance, getNumber, mix } from './chance';
import { getMonth, getWeekday } from './dates';
import type { Hotel } from './hotels';
import { makeQuote, type Party, type Quote, type Stay } from './prices';
import { getAdvertisedPlans, getPlans, isSoldAt, type Eligibility, type RatePlan } from './ratePlans';
import type { Room } from './rooms';

/** What can be booked: closed and sold-out nights, minimum stays and the rooms that are left. */

/** How many rooms of a kind guests have booked for a night. */
export type CountBooked = (hotelCode: string, roomId: string, day: number) => number;

const BOOKABLE_DAYS = 500;

/** One hotel in fourteen closes for works, for nine to twenty nights once a year. */
function isClosed(hotel: Hotel, day: number): boolean {
  if (mix(hotel.seed, 30) % 14 !== 0) return false;
  const start = mix(hotel.seed, 31) % 340;
  const dayOfYear = ((day % 365) + 365) % 365;
  return dayOfYear >= start && dayOfYear < start + getNumber(hotel.seed, 32, 9, 20);
}

function isSoldOut(hotel: Hotel, day: number): boolean {
  const isBusy = getMonth(day) === hotel.city.peak || getWeekday(day) === 6;
  return getChance(mix(hotel.seed, 33), day) < (isBusy ? 0.07 : 0.025);
}

export const isOpen = (hotel: Hotel, day: number): boolean =>
  hotel.isLargest || (!isClosed(hotel, day) && !isSoldOut(hotel, day));

/** Resorts and some others let no stay of one night begin on a Friday or Saturday. The largest hotel always does. */
export function getMinimumNights(hotel: Hotel, checkIn: number): number {
  if (hotel.isLargest || getWeekday(checkIn) < 5) return 1;
  const isStrict = hotel.brand.kind === 'resort' || mix(hotel.seed, 34) % 9 === 0;
  if (!isStrict) return 1;
  return getMonth(checkIn) === hotel.city.peak ? 3 : 2;
}

function getUnitsLeft(hotel: Hotel, room: Room, day: number, countBooked: CountBooked): number {
  if (!isOpen(hotel, day)) return 0;
  const least = room.isBasic ? 0.12 : -0.12;
  const share = least + getChance(mix(hotel.seed, room.factor + room.units), day) * 0.7;
  const left = Math.max(room.isBasic ? 2 : 0, Math.floor(room.units * share));
  return Math.max(0, left - countBooked(hotel.code, room.id, day));
}

export function getRoomsLeft(hotel: Hotel, room: Room, stay: Stay, countBooked: CountBooked): number {
  let least = Infinity;
  for (let day = stay.checkIn; day < stay.checkIn + stay.nights && least > 0; day += 1) {
    least = Math.min(least, getUnitsLeft(hotel, room, day, countBooked));
  }
  return least;
}

const hasSpace = (room: Room, { rooms, adults, children }: Party): boolean => room.sleeps * rooms >= adults + children;

export type RoomOffer = { room: Room; unitsLeft: number };

const isBookableDate = (checkIn: number, today: number): boolean =>
  // Late at night a guest may still book the night that has begun.
  checkIn >= today - 1 && checkIn <= today + BOOKABLE_DAYS;

type Search = (hotel: Hotel, stay: Stay, today: number, countBooked: CountBooked) => RoomOffer | undefined;

/** The cheapest room that is free for the whole stay and holds the party, whatever the minimum stay. */
export const findFreeRoom: Search = (hotel, stay, today, countBooked) => {
  if (!isBookableDate(stay.checkIn, today)) return undefined;
  for (const room of hotel.rooms) {
    if (!hasSpace(room, stay)) continue;
    const unitsLeft = getRoomsLeft(hotel, room, stay, countBooked);
    if (unitsLeft >= stay.rooms) return { room, unitsLeft };
  }
  return undefined;
};

const isLongEnough = (hotel: Hotel, { nights, checkIn }: Stay): boolean => nights >= getMinimumNights(hotel, checkIn);

export const findCheapestRoom: Search = (hotel, stay, today, countBooked) =>
  isLongEnough(hotel, stay) ? findFreeRoom(hotel, stay, today, countBooked) : undefined;

/** The service tells rooms of one code apart by how many are left, so these numbers must differ. */
const tellApart = (offers: readonly RoomOffer[]): RoomOffer[] =>
  offers.map(({ room, unitsLeft }, index) => {
    const hasTwin = offers.slice(0, index).some((one) => one.room.code === room.code && one.unitsLeft === unitsLeft);
    return { room, unitsLeft: hasTwin ? unitsLeft - 1 : unitsLeft };
  });

/** Every room that can be booked, cheapest first. */
export function findRooms(hotel: Hotel, stay: Stay, today: number, countBooked: CountBooked): RoomOffer[] {
  if (!isLongEnough(hotel, stay) || !isBookableDate(stay.checkIn, today)) return [];
  const fitting = hotel.rooms.filter((room) => hasSpace(room, stay));
  const offers = fitting.map((room) => ({ room, unitsLeft: getRoomsLeft(hotel, room, stay, countBooked) }));
  return tellApart(offers).filter(({ unitsLeft }) => unitsLeft >= stay.rooms);
}

/** Points pay for one room at a time. */
const isPayable = (plan: RatePlan, stay: Stay): boolean => plan.payment === 'cash' || stay.rooms === 1;

/** A hold ends on the evening of arrival, so nobody gets one for a later day. */
export const isHeldInTime = (plan: RatePlan, { checkIn }: Stay, today: number): boolean =>
  !plan.isHeldWithoutCard || checkIn <= today;

/** Who may have which special rate was settled when it was shown; here only the hotel's own offer counts. */
export const isSold = (hotel: Hotel, plan: RatePlan, stay: Stay, today: number): boolean =>
  isSoldAt(plan, hotel) && isPayable(plan, stay) && isHeldInTime(plan, stay, today);

export const getOfferedPlans = (hotel: Hotel, stay: Stay, asked: Eligibility): RatePlan[] =>
  getPlans(hotel, asked).filter((plan) => isPayable(plan, stay));

const findCheapest = (plans: readonly RatePlan[]): RatePlan | undefined =>
  plans.toSorted((one, other) => one.share - other.share)[0];

/**
 * The rate by which a hotel is compared with others: the special one that was asked for if the hotel sells it, else
 * the cheapest.
 */
export function findLeadingPlan(plans: readonly RatePlan[]): RatePlan | undefined {
  const cash = plans.filter((plan) => plan.payment === 'cash');
  return findCheapest(cash.filter((plan) => plan.isSpecial)) ?? findCheapest(cash);
}

/** Every rate of a room, in the order in which a guest should read them. */
export function quoteRoom(hotel: Hotel, room: Room, stay: Stay, asked: Eligibility): Quote[] {
  const plans = getOfferedPlans(hotel, stay, asked);
  const leading = findLeadingPlan(plans);
  const others = plans.filter((plan) => plan !== leading).toSorted((one, other) => one.share - other.share);
  const ordered = [...(leading ? [leading] : []), ...getAdvertisedPlans(hotel, asked), ...others];
  return ordered.map((plan) => makeQuote(hotel, room, plan, stay));
}
