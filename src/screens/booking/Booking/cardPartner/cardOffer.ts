import { resolveBarclaysIpsMapping } from '@/booking/preScreen/resolveBarclaysIpsMapping';
import type { CardOfferMapping, CardOfferMappingsContent } from '@/content/types';
import type { PreScreenOutcome } from '@/store/slices/barclaysSlice';

import type { BarclaysCard, BarclaysUpsell } from './cardMappings';

/** A credit card of the card partner that is offered on the booking screen. */
export interface CardOffer {
  /** The card, with its words and picture. */
  mapping: CardOfferMapping;
  /** The partner's page about it. */
  barclaysUrl: string;
  /** What the partner calls the offer. Without it the card can't be applied for. */
  offerId: string;
  /** The partner's word that this guest would get it. */
  prescreenId?: string;
}

/** The card that guests are offered: the very one that the partner has approved, if it has. */
export function getPartnerOffer(
  content: CardOfferMappingsContent,
  outcome: PreScreenOutcome | null,
): CardOffer | undefined {
  const approval = outcome?.qualified ? outcome : undefined;
  const card = resolveBarclaysIpsMapping(content, approval?.offerId);
  if (!card) return undefined;
  const { ipsOfferId, fullAppOfferId } = card.mapping;
  return { ...card, offerId: (approval ? ipsOfferId : fullAppOfferId) ?? '', prescreenId: approval?.preScreenId };
}

export const getUpsellOffer = ({ cardholderMapping, contentMapping, barclaysUrl }: BarclaysUpsell): CardOffer => ({
  mapping: contentMapping,
  barclaysUrl,
  offerId: cardholderMapping.upsellFullAppOfferId ?? '',
});

/** For who has the card already: the offer is that of the card shown, not that of another. */
export const getCardholderOffer = ({ mapping, barclaysUrl }: BarclaysCard): CardOffer => ({
  mapping,
  barclaysUrl,
  offerId: mapping.fullAppOfferId ?? '',
});
