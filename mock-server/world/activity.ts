/*
 * Turns stays, award bookings and single entries into the transactions of a member's statement,
 * and posts them. The describing functions only build transactions; `countPoints` reads the points
 * back out of them, and `post` adds that sum to the balance while it puts the same transactions on
 * the statement. Members are not changed in place: the posting functions return a new one, which
 * the caller has to keep. A finished stay goes through `creditStay`, which also counts nights and
 * may raise the level.
 */
import type { ActivityTransaction } from '@/services/member/types';

import { toAmount } from '../money';
import { toIso } from './dates';
import { findHotel } from './hotels';
import { type LevelCode, levels, type Member } from './members';
import { getEarnedPoints } from './prices';
import { findPlan } from './ratePlans';
import { getCheckOut, type Reservation } from './reservations';

/** A member's statement. Nothing else changes the balance, so the entries always add up to it. */

export interface Entry {
  id: string;
  on: number;
  type: 'Adjustment' | 'Bonus' | 'Partner' | 'Purchase' | 'Redemption';
  description: string;
  /** Below 0 when they were spent. */
  points: number;
}

/**
 * Purchases share "A" with adjustments, so the code alone doesn't tell them apart; the type's name
 * does.
 */
const typeCodes = { Adjustment: 'A', Bonus: 'B', Partner: 'P', Purchase: 'A', Redemption: 'R' };
const inPoints = (amount: number) => ({ currencyTypeCode: 'POINTS', amount });

/**
 * The sign decides the form: -5000 becomes a spend of 5000 with no group earnings, 250 becomes an
 * earning of 250 in both places. An entry of 0 is an earning of 0 with an empty group.
 */
export const describeEntry = ({ id, on, type, description, points }: Entry): ActivityTransaction => ({
  transactionId: id,
  transactionDateTime: `${toIso(on)}T09:00:00Z`,
  translatedType: type,
  typeCode: typeCodes[type],
  typeDescription: type,
  description,
  transactionGroupDescription: description,
  transactionGroupEarn: points > 0 ? [inPoints(points)] : [],
  transactions: [
    {
      typeDescription: type,
      description,
      ...(points < 0 ? { spend: { spendAmount: -points } } : { earn: inPoints(points) }),
    },
  ],
});

/** What a stay has brought once it is over: points, if it was paid in money, and nights. */
function describeStay(stay: Reservation): ActivityTransaction {
  const hotel = findHotel(stay.hotelCode);
  const plan = findPlan(stay.planCode);
  // Without a known hotel or plan the stay brings no points, but its nights still count.
  const earn = inPoints(hotel && plan ? getEarnedPoints({ hotel, plan, beforeTax: stay.beforeTax }) : 0);
  const name = hotel?.name ?? '';
  // Dated the day after check-out. Points and nights are separate transactions in different
  // currencies, which is how `countPoints` can leave the nights out of the balance.
  return {
    transactionId: stay.confirmation,
    transactionDateTime: `${toIso(getCheckOut(stay) + 1)}T09:00:00Z`,
    translatedType: 'Stay',
    typeCode: 'S',
    typeDescription: 'Stay',
    description: name,
    transactionGroupDescription: name,
    transactionGroupEarn: [earn],
    transactions: [
      { typeDescription: 'Stay', description: '', earn },
      {
        typeDescription: 'Nights',
        description: 'Qualifying Nights',
        earn: { currencyTypeCode: 'NIGHTS', amount: stay.nights },
      },
    ],
    stay: [
      {
        ace03: stay.hotelCode,
        ace03Description: name,
        checkInDate: toIso(stay.checkIn),
        checkOutDate: toIso(getCheckOut(stay)),
        eligibleNights: stay.nights,
        totalRevenueAmount: toAmount(stay.beforeTax),
        isoCurrencyCode: stay.currency,
        earn,
      },
    ],
  };
}

/** What a stay has brought at a level: what it brings everybody and, from Gold on, the level's bonus. */
export function describeEarnings(stay: Reservation, code: LevelCode): ActivityTransaction[] {
  const earned = describeStay(stay);
  const level = levels.find((one) => one.code === code);
  // The bonus is a percentage of the stay's points: 1,010 points at a bonus of 25 make 252.5,
  // rounded to 253.
  const points = Math.round((countPoints(earned) * (level?.bonus ?? 0)) / 100);
  // An unknown level, a level without a bonus or a stay without points adds no entry, rather than
  // one of 0.
  if (!level || !points) return [earned];
  const on = getCheckOut(stay) + 1;
  const description = `${level.name} bonus: ${earned.description}`;
  // The endings -B, -A and -C keep bonus, award and cancellation apart from the stay, whose id is
  // the bare confirmation.
  return [earned, describeEntry({ id: `${stay.confirmation}-B`, on, type: 'Bonus', description, points })];
}

/** Award nights cost their points when they are booked. */
export const describeAward = ({ confirmation, hotelCode, bookedOn, points }: Reservation): ActivityTransaction =>
  describeEntry({
    id: `${confirmation}-A`,
    on: bookedOn,
    type: 'Redemption',
    description: `Award nights: ${findHotel(hotelCode)?.name ?? ''}`,
    points: -points,
  });

/**
 * A spend has no `earn`, so the filter must let it through. A stay with 1,000 points and 3 nights
 * counts 1,000; an award of 5,000 counts -5,000.
 */
export const countPoints = ({ transactions = [] }: ActivityTransaction): number =>
  transactions
    .filter(({ earn }) => !earn || earn.currencyTypeCode === 'POINTS')
    .reduce((sum, { earn, spend }) => sum + (earn?.amount ?? 0) - (spend?.spendAmount ?? 0), 0);

/**
 * Balance and statement change together from the same transactions, which keeps the sum right. New
 * ones go in front in the order given, so a stay stands before its bonus.
 */
const post = (member: Member, ...transactions: ActivityTransaction[]): Member => ({
  ...member,
  points: transactions.reduce((sum, transaction) => sum + countPoints(transaction), member.points),
  activity: [...transactions, ...member.activity],
});

export const postEntry = (member: Member, entry: Entry): Member => post(member, describeEntry(entry));

/**
 * Takes the points without comparing them with the balance, which may therefore fall below 0.
 */
export const payAward = (member: Member, stay: Reservation): Member => post(member, describeAward(stay));

/**
 * Gives back what `describeAward` took: -5,000 and 5,000 add up to 0, and both entries stay on the
 * statement. The type is still "Redemption", though positive points make it an earning.
 */
export const returnAward = (member: Member, { confirmation, hotelCode, points }: Reservation, today: number): Member =>
  postEntry(member, {
    id: `${confirmation}-C`,
    on: today,
    type: 'Redemption',
    description: `Canceled award nights: ${findHotel(hotelCode)?.name ?? ''}`,
    points,
  });

/** What a member has once a stay is over. The nights may bring the next level; none is lost. */
export function creditStay(member: Member, stay: Reservation): Member {
  const nights = member.nights + stay.nights;
  const own = levels.findIndex(({ code }) => code === member.level);
  // Relies on `levels` running from the fewest nights to the most: the last one whose threshold is
  // met is the highest reached.
  const reached = levels.findLastIndex((level) => level.nights <= nights);
  // The higher of the two wins, so a member whose level is above what the nights alone would give
  // keeps it: own 2 and reached 1 stay at 2.
  const level = levels[Math.max(own, reached)]?.code ?? member.level;
  // The bonus follows the level held before this stay, even if the stay brings the next one.
  // `level` and `nights` come after the spread, or the old values would overwrite them.
  return { ...post(member, ...describeEarnings(stay, member.level)), level, nights };
}
