import { isZRCCRate } from '@/booking/rates/ratePlanKinds';
import { interpolateString } from '@/content/strings/translate';
import type { CardOfferMapping, CardOfferMappingsContent } from '@/content/types';
import type { RoomRate } from '@/services/availability/types';

/** What takes the place of a rate's own words above its name and its price. */
export interface CardholderEyebrow {
  eyebrowLeft: string;
  eyebrowRight: string;
}

const toKey = (code: string | null | undefined): string => code?.trim().toUpperCase() ?? '';

/** The first of the member's cards that has an offer decides. */
function findOffer(content: CardOfferMappingsContent | undefined, cardTypeCodes: readonly string[]) {
  const groups = content?.data?.creditCardOfferMappings?.items ?? [];
  const offers = groups.flatMap(({ items }): CardOfferMapping[] => items ?? []);
  return cardTypeCodes
    .map((code) => offers.find(({ cardCpcCode }) => toKey(cardCpcCode) === toKey(code)))
    .find((offer) => offer !== undefined);
}

const join = (eyebrowLeft?: string | null, eyebrowRight?: string | null): CardholderEyebrow | null =>
  eyebrowLeft && eyebrowRight ? { eyebrowLeft, eyebrowRight } : null;

/** Tells holders of the programme's cards what these save them on a rate. */
export function resolveCardholderEyebrow(
  content: CardOfferMappingsContent | undefined,
  cardTypeCodes: readonly string[],
  { redemptionPercentage, ratePlanCode }: Pick<RoomRate, 'redemptionPercentage' | 'ratePlanCode'>,
): CardholderEyebrow | null {
  const offer = findOffer(content, cardTypeCodes);
  if (!offer) return null;
  if (redemptionPercentage) {
    const right = interpolateString(offer.redemptionEyebrowRight ?? '', { discount: redemptionPercentage });
    return join(offer.redemptionEyebrowLeft, right);
  }
  return isZRCCRate(ratePlanCode) ? join(offer.eyebrowLeft, offer.eyebrowRight) : null;
}
