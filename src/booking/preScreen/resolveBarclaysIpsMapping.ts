import { type CardOfferGroup, listCardOfferGroups } from '@/content/offers/listCardOfferGroups';
import { asFilledText } from '@/content/records';
import type { CardOfferMapping, CardOfferMappingsContent } from '@/content/types';

export interface BarclaysIpsMapping {
  mapping: CardOfferMapping & { ipsOfferId: string };
  barclaysUrl: string;
}

const isEligible = (card: CardOfferMapping): card is BarclaysIpsMapping['mapping'] =>
  card.country === 'US' && card.isDebitCard === false && Boolean(asFilledText(card.ipsOfferId));

function findCard({ items, barclaysUrl }: CardOfferGroup, wantedId: string): BarclaysIpsMapping | undefined {
  const cards = items.filter(isEligible);
  const mapping = cards.find(({ ipsOfferId }) => ipsOfferId === wantedId) ?? cards[0];
  return mapping && asFilledText(barclaysUrl) ? { mapping, barclaysUrl: barclaysUrl ?? '' } : undefined;
}

/**
 * The credit card of the card partner that is offered: the preferred one if the first group with any such card has it, else
 * that group's first.
 */
export function resolveBarclaysIpsMapping(
  content: CardOfferMappingsContent,
  preferredOfferId?: string,
): BarclaysIpsMapping | undefined {
  const wantedId = preferredOfferId?.trim() ?? '';
  return listCardOfferGroups(content)
    .map((group) => findCard(group, wantedId))
    .find((found) => found !== undefined);
}
