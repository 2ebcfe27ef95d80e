import { findMatchingRateBadge, type RateBadgeMatchContext } from '@/booking/rates/rateBadges';
import { useRateBadgeContext } from '@/booking/rates/useRateBadgeContext';
import { type Translate, useLocale } from '@/content/useLocale';

import type { CardHotel } from './types';

/** What marks a rate plan, such as "AAA/CAA". A badge without a text in the guest's language is none. */
export function getRateTagLabel(
  ratePlanCode: string | null | undefined,
  context: RateBadgeMatchContext,
  t: Translate,
): string | null {
  const { rateBadges, memberRatePlanCodes, activeGroupCode, activeCorporateCode } = context;
  const badge = findMatchingRateBadge(
    ratePlanCode,
    rateBadges,
    memberRatePlanCodes,
    activeGroupCode,
    activeCorporateCode,
  );
  if (!badge) return null;
  const label = t(badge.labelKey);
  return label && label !== badge.labelKey ? label : null;
}

/** The tag of the special rate that was searched for, when the hotel has it. */
export function useRateTag({ ratePlans, allRoomRates = [] }: CardHotel): string | null {
  const { t } = useLocale();
  const context = useRateBadgeContext();
  if (!context) return null;
  for (const code of [ratePlans, ...allRoomRates.map(({ ratePlanCode }) => ratePlanCode)]) {
    const label = getRateTagLabel(code, context, t);
    if (label) return label;
  }
  return null;
}
