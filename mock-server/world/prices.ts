import type { TaxRule } from './countries';
import { getMonth, getWeekday } from './dates';
import { getChance, mix } from './chance';
import type { Hotel } from './hotels';
import { getNightlyPoints, type RatePlan } from './ratePlans';
import type { Room } from './rooms';

/**
 * The one price function. Search results, room lists, calendars, bookings and reservations all ask here, so a night
 * costs the same wherever a guest reads it.
 *
 * Money is counted in hundredths of the hotel's currency, as whole numbers. Every amount covers all rooms asked for:
 * the price shown is the price that will be paid.
 */

export type Party = { rooms: number; adults: number; children: number };
export type Stay = Party & { checkIn: number; nights: number };

export type Charge = { rule: TaxRule; amount: number; from: number; to: number };

export type Quote = {
  hotel: Hotel;
  room: Room;
  plan: RatePlan;
  stay: Stay;
  /** The price of each night before taxes and fees. */
  nightly: readonly number[];
  /** Taxes and fees; one entry for each run of nights on which the amount is the same. */
  charges: readonly Charge[];
  beforeTax: number;
  fees: number;
  taxes: number;
  afterTax: number;
  points: number;
};

const seasonShape = [1.2, 1.16, 1.08, 1, 0.95, 0.9, 0.86, 0.9, 0.95, 1, 1.08, 1.16];

/** 1.2 in the city's busiest month, falling to 0.86 half a year later. */
const getSeason = (hotel: Hotel, day: number): number => seasonShape[(getMonth(day) - hotel.city.peak + 12) % 12] ?? 1;

const isLeisureHotel = ({ brand }: Hotel): boolean => brand.kind === 'resort' || brand.kind === 'casino';

/** Friday and Saturday nights cost more where people go for pleasure, and less where they go to work. */
function getWeekdayFactor(hotel: Hotel, day: number): number {
  const isWeekend = getWeekday(day) >= 5;
  if (!isWeekend) return 1;
  return isLeisureHotel(hotel) || mix(hotel.seed, 21) % 3 > 0 ? 1.22 : 0.88;
}

/** Some weeks are busier than others: fairs, holidays, matches. */
const getDemand = (hotel: Hotel, day: number): number => 0.94 + getChance(hotel.seed, Math.floor(day / 7)) * 0.14;

/** What the hotel's simplest room costs that night, in whole steps of its currency. */
function getBaseRate(hotel: Hotel, day: number): number {
  const { step } = hotel.country;
  const rate = hotel.ordinaryRate * getSeason(hotel, day) * getWeekdayFactor(hotel, day) * getDemand(hotel, day);
  return Math.max(1, Math.round(rate / step)) * step * 100;
}

const ADULTS_INCLUDED = 2;

/** Each adult above two in a room pays a tenth of an ordinary night. */
function getExtraAdults(hotel: Hotel, { rooms, adults }: Party): number {
  const extra = Math.max(0, adults - ADULTS_INCLUDED * rooms);
  return extra * Math.round(hotel.ordinaryRate / 10) * 100;
}

/** Currencies without smaller coins have prices in whole units. */
const roundMoney = (hotel: Hotel, amount: number): number =>
  hotel.country.currency === 'JPY' ? Math.round(amount / 100) * 100 : Math.round(amount);

export function getNightPrice(hotel: Hotel, room: Room, plan: RatePlan, day: number, party: Party): number {
  if (plan.share === 0) return 0;
  const roomRate = Math.round((getBaseRate(hotel, day) * room.factor) / 100_000) * 100;
  const full = roomRate * party.rooms + getExtraAdults(hotel, party);
  return roundMoney(hotel, (full * plan.share) / 1000);
}

const resortFee: TaxRule = { code: '12', name: 'Resort Fee', type: 'FEE', perNight: 2500 };

export const getTaxRules = (hotel: Hotel): readonly TaxRule[] =>
  hotel.brand.kind === 'resort' && hotel.country.currency === 'USD'
    ? [...hotel.country.taxes, resortFee]
    : hotel.country.taxes;

const getCharge = (hotel: Hotel, rule: TaxRule, price: number, rooms: number): number =>
  roundMoney(hotel, (price * (rule.share ?? 0)) / 1000 + (rule.perNight ?? 0) * rooms);

/** Rounded night by night, so that nights priced one by one add up to the stay. */
function chargeNights(hotel: Hotel, nightly: readonly number[], stay: Stay): Charge[] {
  const charges: Charge[] = [];
  for (const rule of getTaxRules(hotel)) {
    let run: Charge | undefined;
    for (let index = 0; index < nightly.length; index += 1) {
      const day = stay.checkIn + index;
      const amount = getCharge(hotel, rule, nightly[index] ?? 0, stay.rooms);
      if (run?.amount === amount) run.to = day;
      else charges.push((run = { rule, amount, from: day, to: day }));
    }
  }
  return charges;
}

function sumCharges(charges: readonly Charge[], type: TaxRule['type']): number {
  let total = 0;
  for (const { rule, amount, from, to } of charges) if (rule.type === type) total += amount * (to - from + 1);
  return total;
}

export function makeQuote(hotel: Hotel, room: Room, plan: RatePlan, stay: Stay): Quote {
  const nightly = Array.from({ length: stay.nights }, (_, index) =>
    getNightPrice(hotel, room, plan, stay.checkIn + index, stay),
  );
  const charges = plan.share === 0 ? [] : chargeNights(hotel, nightly, stay);
  const beforeTax = nightly.reduce((total, price) => total + price, 0);
  const fees = sumCharges(charges, 'FEE');
  const taxes = sumCharges(charges, 'TAX');
  const points = getNightlyPoints(hotel, plan) * stay.nights * stay.rooms;
  return {
    hotel,
    room,
    plan,
    stay,
    nightly,
    charges,
    beforeTax,
    fees,
    taxes,
    afterTax: beforeTax + fees + taxes,
    points,
  };
}

/** The part of the price that the hotel's country wants guests to see first. */
export function getDisplayed({ hotel, beforeTax, fees, afterTax }: Quote): number {
  const { priceDisplay } = hotel.country;
  if (priceDisplay === 'CMA') return afterTax;
  return priceDisplay === 'TPD' ? beforeTax + fees : beforeTax;
}

const POINTS_PER_DOLLAR = 10;
const LEAST_POINTS = 1000;

/** Points that a stay paid in money earns. */
export const getEarnedPoints = ({ hotel, beforeTax, plan }: Pick<Quote, 'hotel' | 'beforeTax' | 'plan'>): number =>
  plan.payment === 'cash' && !plan.isHeldWithoutCard && !hotel.brand.isOutsideProgramme
    ? Math.max(LEAST_POINTS, Math.ceil((beforeTax * POINTS_PER_DOLLAR) / (100 * hotel.country.exchangeRate)))
    : 0;
