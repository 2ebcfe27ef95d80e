import { writeDay } from '@/content/dates/writeDay';
import type { MemberPromotion } from '@/services/member/types';

import { findChallengeLevel } from './challengeLevels';
import { useGetMemberPromotions } from './useGetMemberPromotions';

/** The challenge that the member is in. The list also names promotions that still want a registration. */
export function useGetAccelerator() {
  const { promotions, isLoading, isError } = useGetMemberPromotions();
  const accelerator =
    promotions.find(
      (promotion) => promotion?.counters && promotion.registered !== false && findChallengeLevel(promotion),
    ) ?? null;
  return { accelerator, acceleratorLevel: accelerator && findChallengeLevel(accelerator), isLoading, isError };
}

/** The challenge's values for the tokens of texts; empty texts without one. */
export function getAcceleratorTokenData(accelerator: MemberPromotion | null, language: string) {
  const { target, remaining, progress } = accelerator?.counters ?? {};
  return {
    acceleratorLevel: (accelerator && findChallengeLevel(accelerator)) ?? '',
    acceleratorTotalNights: String(target ?? ''),
    acceleratorNightsNeeded: String(remaining ?? ''),
    promoNightsStayed: String(progress ?? ''),
    acceleratorExpirationDate: writeDay(accelerator?.registerEndDateTime, 'simpleLong', language),
    programNightsNeeded: String(target ?? ''),
  };
}
