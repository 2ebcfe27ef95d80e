import { writeDay } from '@/content/dates/writeDay';
import type { MemberPromotion } from '@/services/member/types';

import { useGetMemberPromotions } from './useGetMemberPromotions';

/** How the codes of challenges begin that lead to a level sooner. */
const levelsByPrefix = [
  ['GOLDCHAL', 'GOLD'],
  ['PLATCHAL', 'PLATINUM'],
  ['DIACHAL', 'DIAMOND'],
] as const;

export type AcceleratorLevel = (typeof levelsByPrefix)[number][1];

const findLevel = ({ promotionCode }: MemberPromotion): AcceleratorLevel | null =>
  levelsByPrefix.find(([prefix]) => promotionCode?.startsWith(prefix))?.[1] ?? null;

/** The challenge that the member is in. The list also names promotions that still want a registration. */
export function useGetAccelerator() {
  const { promotions, isLoading, isError } = useGetMemberPromotions();
  const accelerator =
    promotions.find((promotion) => promotion?.counters && promotion.registered !== false && findLevel(promotion)) ??
    null;
  return { accelerator, acceleratorLevel: accelerator && findLevel(accelerator), isLoading, isError };
}

/** The challenge's values for the tokens of texts; empty texts without one. */
export function getAcceleratorTokenData(accelerator: MemberPromotion | null, language: string) {
  const { target, remaining, progress } = accelerator?.counters ?? {};
  return {
    acceleratorLevel: (accelerator && findLevel(accelerator)) ?? '',
    acceleratorTotalNights: String(target ?? ''),
    acceleratorNightsNeeded: String(remaining ?? ''),
    promoNightsStayed: String(progress ?? ''),
    acceleratorExpirationDate: writeDay(accelerator?.registerEndDateTime, 'simpleLong', language),
    programNightsNeeded: String(target ?? ''),
  };
}
