import { type CardOfferGroup, listCardOfferGroups } from '@/content/offers/listCardOfferGroups';
import type { CardOfferMapping, CardOfferMappingsContent } from '@/content/types';

export const normalizeCountryCode = (value?: string | null): string => value?.trim().toUpperCase() ?? '';

/** The first card that is offered in a country, and where it is applied for. */
export function resolveHomeCreditCardMapping(
  content: CardOfferMappingsContent,
  country: string,
): { mapping: CardOfferMapping; container: CardOfferGroup } | null {
  const wanted = normalizeCountryCode(country);
  if (!wanted) return null;
  for (const container of listCardOfferGroups(content)) {
    const mapping = container.items.find((card) => normalizeCountryCode(card.country) === wanted);
    if (mapping) return { mapping, container };
  }
  return null;
}

/** All cards of a country: who has one of them isn't offered another. */
export const extractCreditCardCpcCodesForCountry = (content: CardOfferMappingsContent, country: string): Set<string> =>
  new Set(
    listCardOfferGroups(content)
      .flatMap(({ items }) => items)
      .filter((card) => normalizeCountryCode(card.country) === normalizeCountryCode(country))
      .flatMap(({ cardCpcCode }) => cardCpcCode?.trim().toUpperCase() || []),
  );

/** An empty address counts: there the card can't be applied for now. */
export function getApplicationUrl(
  { externalBankCardUrl, neoUrl, barclaysRedirectUrl }: CardOfferGroup,
  country: string,
) {
  if (country === 'CA') return externalBankCardUrl ?? neoUrl ?? '';
  return (country === 'US' && barclaysRedirectUrl) || '';
}
