import { type CardOfferGroup, listCardOfferGroups } from '@/content/offers/listCardOfferGroups';
import { asFilledText, asText } from '@/content/records';
import type { CardOfferMapping, CardOfferMappingsContent } from '@/content/types';

/** Which of the company's cards a member has, and what that makes of them. Codes are compared in upper case. */

const isAmerican = ({ country }: CardOfferMapping): boolean => country === 'US';

const toCode = (text: string | null | undefined): string => asText(text)?.toUpperCase() ?? '';

export const getCardCode = ({ cardCpcCode }: CardOfferMapping): string => toCode(cardCpcCode).trim();

export interface FinancialPartnershipsCpcLists {
  barclaysCodes: ReadonlySet<string>;
  debitCodes: ReadonlySet<string>;
}

/** The codes of the card partner's credit cards, and of the programme's debit card. */
export function extractFinancialPartnershipsCpcLists(content: CardOfferMappingsContent): FinancialPartnershipsCpcLists {
  const cards = listCardOfferGroups(content)
    .flatMap(({ items }) => items)
    .filter((card) => isAmerican(card) && getCardCode(card) !== '');
  return {
    barclaysCodes: new Set(cards.filter(({ isDebitCard }) => !isDebitCard).map(getCardCode)),
    debitCodes: new Set(cards.filter(({ isDebitCard }) => isDebitCard).map(getCardCode)),
  };
}

export interface BarclaysUpsell {
  /** The card that the member has. It knows what its holders are offered. */
  cardholderMapping: CardOfferMapping;
  /** The card that is offered. */
  contentMapping: CardOfferMapping;
  barclaysUrl: string;
}

function canUpsell(card: CardOfferMapping, userCodes: readonly string[]): boolean {
  const { upsellOfferingCardCpcCode, upsellFullAppOfferId, upsellIpsOfferId, ipsOfferId } = card;
  return (
    isAmerican(card) &&
    card.isDebitCard !== true &&
    card.upsellOfferApplicable === true &&
    Boolean(asFilledText(upsellFullAppOfferId) && asFilledText(upsellIpsOfferId ?? ipsOfferId)) &&
    !(asText(upsellOfferingCardCpcCode) !== undefined && userCodes.includes(toCode(upsellOfferingCardCpcCode)))
  );
}

function findUpsell({ items, barclaysUrl }: CardOfferGroup, userCodes: readonly string[]): BarclaysUpsell | undefined {
  const cards = items.filter((card) => canUpsell(card, userCodes));
  const cardholderMapping = userCodes
    .map((code) => cards.find(({ cardCpcCode }) => toCode(cardCpcCode) === code))
    .find((card) => card !== undefined);
  if (!cardholderMapping || !asFilledText(barclaysUrl)) return undefined;
  const offeredCode = toCode(cardholderMapping.upsellOfferingCardCpcCode);
  const offered = items.find((card) => offeredCode && isAmerican(card) && toCode(card.cardCpcCode) === offeredCode);
  return { cardholderMapping, contentMapping: offered ?? cardholderMapping, barclaysUrl: barclaysUrl ?? '' };
}

interface UpsellQuestion {
  response: CardOfferMappingsContent;
  userCpcCodes: readonly string[];
}

/** Another card of the partner for a member who has one already. */
export function resolveBarclaysUpsell({ response, userCpcCodes }: UpsellQuestion): BarclaysUpsell | undefined {
  const codes = userCpcCodes.map(toCode);
  return listCardOfferGroups(response)
    .map((group) => findUpsell(group, codes))
    .find((upsell) => upsell !== undefined);
}

export interface BarclaysCard {
  mapping: CardOfferMapping;
  barclaysUrl: string;
}

/** The partner's credit card that the member has. */
export const resolveBarclaysCardholderMapping = (
  response: CardOfferMappingsContent,
  userCpcCodes: readonly string[],
): BarclaysCard | undefined =>
  listCardOfferGroups(response)
    .flatMap(({ items, barclaysUrl }) => items.map((mapping) => ({ mapping, barclaysUrl: barclaysUrl ?? '' })))
    .find(
      ({ mapping }) =>
        isAmerican(mapping) && mapping.isDebitCard === false && userCpcCodes.includes(getCardCode(mapping)),
    );

/** The first American card. Editors put the one first that everybody without a card is offered. */
export const resolveBarclaysDefaultUsMapping = (response: CardOfferMappingsContent): CardOfferMapping | undefined =>
  listCardOfferGroups(response)
    .flatMap(({ items }) => items)
    .find(isAmerican);
