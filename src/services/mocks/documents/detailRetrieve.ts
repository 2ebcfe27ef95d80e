/*
 * Computes a one-night availability answer from three small tables: rooms, rate plans and taxes.
 * Each room is combined with its plans, and each pair becomes a rate whose prices, taxes and
 * points follow from the room's best rate and the plan's share of it. The first room has 9 rates
 * and the others 10 each, 29 in all. Rates refer to rooms and plans by code, so the codes must
 * agree across the lists.
 */
import type { DetailRetrieveResponse, RatePlan, RoomRate, RoomType } from '@/services/availability/types';

import { makeTaxLine } from './makeTaxLine';

/**
 * Occupancy counts two guests a bed: two doubles sleep 4, one king sleeps 2.
 */
const describeRoom = (
  roomTypeCode: string,
  noOfUnits: number,
  roomName: string,
  bed: { bedTypeCode: string; bedTypeName: string; quantity: number },
): RoomType => ({
  roomTypeCode,
  bedTypeCode: bed.bedTypeCode,
  noOfUnits,
  roomName,
  accessible: false,
  maxOccupancy: bed.quantity * 2,
  roomDescription:
    'Air Conditioning, Alarm Clock, Coffee Maker, Work Desk, Free Wireless Internet, Hair Dryer, Iron and Board, ' +
    'Microwave, Refrigerator, Safe, Telephone, Television',
  bedTypes: [bed],
  bedTypeName: bed.bedTypeName,
  nonSmoking: true,
});

const twoDoubles = { bedTypeCode: '1', bedTypeName: 'Double', quantity: 2 };
const oneKing = { bedTypeCode: '3', bedTypeName: 'King', quantity: 1 };

/** With the best available rate of each in dollars. */
const rooms = [
  { bestRate: 79, roomType: describeRoom('NDD1', 24, '2 Double Beds, Second Floor, Non-Smoking', twoDoubles) },
  { bestRate: 84, roomType: describeRoom('NDD1', 20, '2 Double Beds, Non-Smoking', twoDoubles) },
  { bestRate: 84, roomType: describeRoom('NK1', 3, '1 King Bed, Non-Smoking', oneKing) },
];

/**
 * The keys double as a type, so a plan with an unknown penalty code doesn't compile.
 */
const cancelPenalties = {
  '243': 'Cancel 24 hours before 3 PM on the day of arrival or pay one night plus applicable tax.',
  '244': 'Cancel 24 hours before 4PM on arrival day or pay 1 night plus applicable tax.',
  '0D0': 'Cancel before 6PM on the day of arrival or pay one night plus applicable taxes.',
};

const guarantees = {
  CC: 'Reservations must be guaranteed by a valid credit card number and its expiry date.',
  AC11: 'This reservation will be canceled automatically at 11 p.m.',
  NON: 'Zandoro Rewards Redemption Guarantee',
};

interface Plan {
  code: string;
  /**
   * Serves as the plan's description too.
   */
  name: string;
  /** Percent of the room's best available rate. */
  share: number;
  cancel: keyof typeof cancelPenalties;
  guarantee: keyof typeof guarantees;
  /**
   * Left out for plans paid in money alone.
   */
  points?: number;
}

/**
 * The order matters: the last plan is the one withheld from the first room, so a plan appended
 * here would take its place.
 */
const plans: Plan[] = [
  { code: 'SZR1', name: 'Zandoro Rewards Member Rate, Flexible', share: 80, cancel: '243', guarantee: 'CC' },
  { code: 'SP2', name: 'Sale Rate', share: 90, cancel: '244', guarantee: 'CC' },
  { code: 'SPD4', name: 'Advance Purchase Rate', share: 90, cancel: '244', guarantee: 'CC' },
  { code: 'SPD2', name: 'Advance Purchase Rate - 2 Day', share: 95, cancel: '244', guarantee: 'CC' },
  { code: 'RROD', name: 'Best Available Rate', share: 100, cancel: '243', guarantee: 'CC' },
  { code: 'SMO1', name: 'Instant Hold', share: 100, cancel: '0D0', guarantee: 'AC11' },
  { code: 'SDC4', name: 'Member Discount Rate', share: 106, cancel: '243', guarantee: 'CC' },
  { code: 'SRB7', name: 'Zandoro Rewards Tessaro', share: 80, cancel: '244', guarantee: 'CC', points: 2000 },
  { code: 'SRB', name: 'Free Nights', share: 0, cancel: '244', guarantee: 'NON', points: 15_000 },
  { code: 'SRB8', name: 'Zandoro Rewards Tessaro (Alt)', share: 85, cancel: '244', guarantee: 'CC', points: 1500 },
];

/**
 * Points with a price give '29', points alone '30'. Without points the property is absent, not
 * undefined.
 */
const readRedemption = ({ points, share }: Plan): Pick<RatePlan, 'redemptionType'> =>
  points ? { redemptionType: share ? '29' : '30' } : {};

const describePlan = (plan: Plan): RatePlan => ({
  ratePlanCode: plan.code,
  ratePlanName: plan.name,
  ...readRedemption(plan),
  ratePlanDescription: plan.name,
});

/**
 * The day must match the night in the rates, which write it in another format.
 */
const taxes = [
  { code: '15', name: 'State Tax 6%', percent: 6 },
  { code: '4', name: 'County Tax 0.5%', percent: 0.5 },
  { code: '12', name: 'Resort Tax 6%', percent: 6 },
].map((tax) => ({ ...tax, day: '2026-07-09' }));

/**
 * Works in whole cents and divides by 100 only for the result, so that sums stay exact. Fields
 * that don't apply are left out: spreading 0 or undefined adds nothing.
 */
function makeRate({ roomTypeCode, noOfUnits }: RoomType, bestRate: number, plan: Plan): RoomRate {
  // Dollars times percent gives cents: 79 at 80 percent is 6320, or 63.20 dollars.
  const cents = bestRate * plan.share;
  // Each tax is rounded by itself, so that the lines add up to the total. For 7110 cents they are
  // 427, 36 and 427, together 890, where 12.5 percent at once would give 889. A free night has no
  // tax lines.
  const charged = cents ? taxes.map((tax) => ({ ...tax, cents: Math.round((cents * tax.percent) / 100) })) : [];
  const taxCents = charged.reduce((sum, tax) => sum + tax.cents, 0);
  const beforeTax = cents / 100;
  const afterTax = (cents + taxCents) / 100;
  // Stay totals equal the nightly averages because there is one night. A rate without redemption
  // earns a point for every 10 cents, rounded up: 7505 cents earn 751.
  return {
    priceDisplayType: 'RRT',
    ratePlanCode: plan.code,
    roomTypeCode,
    numberOfUnits: noOfUnits,
    ...readRedemption(plan),
    cancelPenaltyCode: plan.cancel,
    cancelPenaltyDescription: cancelPenalties[plan.cancel],
    guranteeCode: plan.guarantee,
    guaranteePolicyDescription: guarantees[plan.guarantee],
    currencyCode: 'USD',
    averageAmountAfterTax: afterTax,
    averageAmountBeforeTax: beforeTax,
    averageAmountToDisplay: beforeTax,
    taxes: charged.map(makeTaxLine),
    ...(plan.points && { totalRedemptionQuantity: plan.points, redemptionQuantity: plan.points }),
    totalAmountToDisplay: beforeTax,
    totalAmountBeforeTax: beforeTax,
    totalAmountAfterTax: afterTax,
    ...(cents && { totalTaxAmount: taxCents / 100 }),
    nightlyRate: [{ date: '7/9/2026', price: beforeTax, fee: 0 }],
    gauranteeConfigFlag: cents ? 'N' : 'Y',
    cancelConfigFlag: 'N',
    ...(!plan.points && { qualifiedPoints: Math.ceil(cents / 10) }),
  };
}

/** The last plan isn't sold for the first room. */
const getPlans = (roomIndex: number): Plan[] => (roomIndex === 0 ? plans.slice(0, -1) : plans);

/** A hotel with rates of every kind for one night; two of its rooms share a code. */
export const detailRetrieveDocument: DetailRetrieveResponse = {
  roomStays: [
    {
      basicPropertyInfo: { hotelCode: '06929', brandCode: 'TV', availabilityStatus: 'Available' },
      roomTypes: rooms.map(({ roomType }) => roomType),
      ratePlans: plans.map(describePlan),
      roomRates: rooms.flatMap(({ roomType, bestRate }, index) =>
        getPlans(index).map((plan) => makeRate(roomType, bestRate, plan)),
      ),
    },
  ],
};
