import { toIso } from './dates';
import { type Member, SUBSCRIPTION_LIST } from './members';
import { getCheckOut, getStayState, type Reservation } from './reservations';

/** What members register for, and how far they have come with it. */

interface Promotion {
  code: string;
  /** Days from today. One that is over can't be joined any more. */
  end: number;
  /** Nights from the registration on, or stays since the promotion began; some count neither. */
  target?: { unit: 'nights' | 'stays'; count: number };
  /** Members at these levels are in without registering. */
  isAutomaticFor?: (member: Member) => boolean;
  /** Closed to all others. */
  isFor?: (member: Member) => boolean;
}

const BEGAN_DAYS_AGO = 35;

const promotions: readonly Promotion[] = [
  { code: 'WEEKENDER', end: 20, target: { unit: 'nights', count: 3 } },
  {
    code: 'STAYTWICE',
    end: 90,
    target: { unit: 'stays', count: 2 },
    isAutomaticFor: ({ level }) => level !== 'B',
  },
  { code: 'CITYBREAK', end: 45 },
  { code: 'EARLYBIRD', end: -3 },
  {
    code: 'CORVIANIGHTS',
    end: 60,
    target: { unit: 'nights', count: 2 },
    isFor: ({ lists }) => lists.some((list) => list.startsWith(SUBSCRIPTION_LIST)),
  },
];

export const getPromotionEnd = (code: string): number | undefined =>
  promotions.find((promotion) => promotion.code === code)?.end;

const isAutomatic = (member: Member, { isAutomaticFor }: Promotion): boolean => isAutomaticFor?.(member) === true;
const isRegistered = (member: Member, promotion: Promotion): boolean =>
  Object.hasOwn(member.promotions, promotion.code) || isAutomatic(member, promotion);

export const countProgress = (target: number, reached: number) => {
  const progress = Math.min(target, reached);
  return { target, progress, remaining: target - progress, complete: progress >= target };
};

const countStaysSince = (day: number, stays: readonly Reservation[], today: number): number =>
  stays.filter((stay) => getStayState(stay, today) === 'past' && getCheckOut(stay) >= day).length;

function countReached(member: Member, { code, target }: Promotion, stays: readonly Reservation[], today: number) {
  if (target?.unit === 'stays') return countStaysSince(today - BEGAN_DAYS_AGO, stays, today);
  return member.nights - (member.promotions[code] ?? member.nights);
}

/** Those that a member may join or has joined, as the loyalty service tells them. */
export const listPromotions = (member: Member, stays: readonly Reservation[], today: number) =>
  promotions
    .filter(({ end, isFor = () => true }) => end >= 0 && isFor(member))
    .map((promotion) => ({
      promotionCode: promotion.code,
      registerStartDateTime: `${toIso(today - BEGAN_DAYS_AGO)}T00:00:00Z`,
      registerEndDateTime: `${toIso(today + promotion.end)}T23:59:59Z`,
      ...(isAutomatic(member, promotion)
        ? { autoRegister: true }
        : { autoRegister: false, registered: isRegistered(member, promotion) }),
      ...(promotion.target && {
        counters: countProgress(promotion.target.count, countReached(member, promotion, stays, today)),
      }),
    }));

/** Why a member can't register, by the service's codes. */
export function findRegistrationObstacle(member: Member, code: string): '1007' | '1008' | '1009' | '1010' | undefined {
  const promotion = promotions.find((one) => one.code === code);
  if (!promotion) return '1008';
  if (promotion.end < 0) return '1009';
  if (promotion.isFor?.(member) === false) return '1010';
  return isRegistered(member, promotion) ? '1007' : undefined;
}
