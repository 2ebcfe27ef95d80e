import type { MemberPromotion } from '@/services/member/types';

/** How the codes of challenges begin that lead to a level sooner. */
const levelsByPrefix = [
  ['GOLDCHAL', 'GOLD'],
  ['PLATCHAL', 'PLATINUM'],
  ['DIACHAL', 'DIAMOND'],
] as const;

type AcceleratorLevel = (typeof levelsByPrefix)[number][1];

/** The level to which a promotion leads; null for any other promotion. */
export const findChallengeLevel = ({ promotionCode }: MemberPromotion): AcceleratorLevel | null =>
  levelsByPrefix.find(([prefix]) => promotionCode?.startsWith(prefix))?.[1] ?? null;
