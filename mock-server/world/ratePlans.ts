import type { Hotel } from './hotels';
import { getChance, mix } from './chance';

/** Who asks for a price, as far as it decides which rates are on offer. */
export type Eligibility = {
  isMember: boolean;
  isSubscriber: boolean;
  isCardholder: boolean;
  /** Codes of special rates and companies. */
  promotionCodes: readonly string[];
  groupCode: string;
};

export type Payment = 'cash' | 'points' | 'pointsAndCash';

export type RatePlan = {
  code: string;
  name: string;
  description: string;
  payment: Payment;
  /** Thousandths of the best available rate that are paid in money. */
  share: number;
  /** Thousandths of the hotel's award night that are paid in points. */
  pointShare?: number;
  /** Until when a booking can be canceled without cost. */
  cancellation: 'dayBefore' | 'hold' | 'never';
  isHeldWithoutCard?: true;
  /** A condition that depends on who asks; without one, everyone gets the rate. */
  isFor?: (asked: Eligibility) => boolean;
  /** The share of hotels that sell it; without one, all do. */
  hotels?: number;
  /** Guests asked for exactly this rate, so it beats cheaper ones. */
  isSpecial?: true;
  /** Shown to everyone among a hotel's rooms, so that they learn of it, but a price from it only to those it is for. */
  isAdvertised?: true;
  /** Whoever books it joins the programme. */
  enrols?: true;
  /** For whoever subscribes with the booking. */
  bonusPoints?: number;
  /** Hundredths of the points that holders of the company's cards save. */
  cardDiscount?: number;
};

const requires = (promotionCode: string) => (asked: Eligibility) => asked.promotionCodes.includes(promotionCode);

const specialRates = [
  ['S3A', 'AAA Rate', 900, '1000008323'],
  ['SGV', 'Government Per Diem Rate', 870, '1000011084'],
  ['SML', 'Veteran and Military Rate', 880, '1000022313'],
  ['SSR', 'Senior Rate', 900, '1000011086'],
  ['AARP', 'AARP Member Rate', 900, '8000000046'],
] as const;

/** Companies that have agreed a rate. Any other corporate code gets no special price. */
export const corporateCodes = ['1000037915', '1000047607', '1000200300', '1000400500'] as const;

/** Groups whose rooms are set aside; a group's rate carries the group's own code. */
export const groupCodes = ['GATHRA26', 'MILLERWEDDING'] as const;

const flexible = { payment: 'cash', cancellation: 'dayBefore' } as const;
const special = { ...flexible, isSpecial: true, hotels: 0.85 } as const;

/** Every share is the same on all nights, so the cheapest rate of a stay is the cheapest of each of its nights. */
const plans: readonly RatePlan[] = [
  {
    ...flexible,
    code: 'SZR1',
    name: 'Zandoro Rewards Member Rate',
    description: 'Our price for members: free cancellation, and you earn points.',
    share: 900,
    isFor: (asked) => asked.isMember,
    isAdvertised: true,
    enrols: true,
  },
  {
    ...flexible,
    code: 'SZR1C',
    name: 'Zandoro Rewards Corvia Rate',
    description: 'The lowest price, for subscribers of Zandoro Rewards Corvia.',
    share: 850,
    isFor: (asked) => asked.isSubscriber,
    isAdvertised: true,
    bonusPoints: 7500,
  },
  {
    ...flexible,
    code: 'SZR1CC',
    name: 'Zandoro Rewards Cardholder Rate',
    description: 'For holders of the Zandoro Rewards credit card.',
    share: 880,
    isFor: (asked) => asked.isCardholder,
  },
  {
    ...flexible,
    code: 'CBEAPP',
    name: 'App Only Rate',
    description: 'Sold in the app only, with free cancellation.',
    share: 930,
    hotels: 0.25,
  },
  {
    code: 'SPD4',
    name: 'Advance Purchase Rate',
    description: 'Pay now and save. The booking cannot be canceled or changed.',
    payment: 'cash',
    share: 940,
    cancellation: 'never',
  },
  {
    ...flexible,
    code: 'RROD',
    name: 'Best Available Rate',
    description: 'Our flexible price with free cancellation.',
    share: 1000,
  },
  {
    ...flexible,
    code: 'SBB1',
    name: 'Breakfast for Two',
    description: 'Breakfast every morning, served until eleven.',
    share: 1120,
    hotels: 0.3,
  },
  {
    ...flexible,
    code: 'SPK1',
    name: 'Park & Stay',
    description: 'A parking space in the garage for the whole stay.',
    share: 1090,
    hotels: 0.2,
  },
  {
    ...flexible,
    code: 'SLC1',
    name: 'Slow Sunday',
    description: 'Keep the room until 4 PM on the day you leave.',
    share: 1060,
    hotels: 0.15,
  },
  {
    code: 'SMO1',
    name: 'Instant Hold',
    description: 'Hold the room for tonight until 6 PM, without a card.',
    payment: 'cash',
    share: 1000,
    cancellation: 'hold',
    isHeldWithoutCard: true,
    hotels: 0.2,
  },
  ...specialRates.map(([code, name, share, promotionCode]) => ({
    ...special,
    code,
    name,
    description: `${name}. Please bring proof of your membership or status.`,
    share,
    isFor: requires(promotionCode),
  })),
  {
    ...special,
    code: 'SMA2',
    name: 'Corporate Rate',
    description: 'The price agreed with your company.',
    share: 860,
    isFor: (asked) => corporateCodes.some((code) => asked.promotionCodes.includes(code)),
  },
  ...groupCodes.map((code) => ({
    ...special,
    code,
    name: 'Group Rate',
    description: 'From the rooms set aside for your group.',
    share: 850,
    isFor: (asked: Eligibility) => asked.groupCode.toUpperCase() === code,
  })),
  {
    code: 'SRB7',
    name: 'Zandoro Rewards Tessaro',
    description: 'Pay part of the night with points.',
    payment: 'pointsAndCash',
    share: 800,
    pointShare: 200,
    cancellation: 'dayBefore',
  },
  {
    code: 'SRB8',
    name: 'Zandoro Rewards Tessaro Light',
    description: 'Pay a smaller part of the night with points.',
    payment: 'pointsAndCash',
    share: 900,
    pointShare: 100,
    cancellation: 'dayBefore',
  },
  {
    code: 'SRB',
    name: 'Free Nights',
    description: 'A night paid with points alone.',
    payment: 'points',
    share: 0,
    pointShare: 1000,
    cancellation: 'dayBefore',
    isFor: (asked) => !asked.isCardholder,
  },
  {
    code: 'SRBCC',
    name: 'Free Nights for Cardholders',
    description: 'A night paid with points alone, for a tenth fewer.',
    payment: 'points',
    share: 0,
    pointShare: 900,
    cancellation: 'dayBefore',
    isFor: (asked) => asked.isCardholder,
    cardDiscount: 10,
  },
];

/** What guests want to know first of a rate stands in its name. */
const endings: { [Kind in RatePlan['cancellation']]: string } = {
  dayBefore: 'Flexible',
  hold: 'Flexible',
  never: 'Non-Refundable',
};

export const ratePlans: readonly RatePlan[] = plans.map((plan) => ({
  ...plan,
  name: `${plan.name}, ${endings[plan.cancellation]}`,
}));

const programmeCodes = new Set(['SZR1', 'SZR1C', 'SZR1CC', 'SRB', 'SRBCC', 'SRB7', 'SRB8']);

export function isSoldAt(plan: RatePlan, hotel: Hotel): boolean {
  if (hotel.brand.isOutsideProgramme && programmeCodes.has(plan.code)) return false;
  if (hotel.isLargest) return true;
  // Every hotel of a group's or company's city would do, but some don't take part: guests must see that too.
  return plan.hotels === undefined || getChance(mix(hotel.seed, 300), plan.code.length + plan.share) < plan.hotels;
}

/** The rates that a hotel sells to whoever asks, cheapest first as the table has them. */
export const getPlans = (hotel: Hotel, asked: Eligibility): RatePlan[] =>
  ratePlans.filter((plan) => (plan.isFor?.(asked) ?? true) && isSoldAt(plan, hotel));

export const getAdvertisedPlans = (hotel: Hotel, asked: Eligibility): RatePlan[] =>
  ratePlans.filter((plan) => plan.isAdvertised && !plan.isFor?.(asked) && isSoldAt(plan, hotel));

export const findPlan = (code: string): RatePlan | undefined => ratePlans.find((plan) => plan.code === code);

export const awardPoints: { [tier: number]: number } = { 1: 7500, 2: 15_000, 3: 30_000 };

export const getNightlyPoints = (hotel: Hotel, plan: RatePlan): number =>
  Math.round(((awardPoints[hotel.awardTier] ?? 0) * (plan.pointShare ?? 0)) / 1000);
