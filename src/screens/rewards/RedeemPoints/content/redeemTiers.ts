import { parseTierTable, type TierRow } from '@/components/richText/parseTierTable';
import { asRecords } from '@/content/records';
import type { ScreenCard, ScreenContainer, ScreenItem } from '@/content/types';

import { findContainer, isCard } from '../../shared/blocks/screenItems';

/** What a night costs in points, by the hotel's tier: alone, and with money besides. */
export interface RedeemAccordionTiers {
  freeNights: readonly TierRow[];
  discountedNights: readonly TierRow[];
}

export const EMPTY_REDEEM_ACCORDION_TIERS: RedeemAccordionTiers = { freeNights: [], discountedNights: [] };

export const findRedeemAccordionContainer = (items: readonly ScreenItem[]): ScreenContainer | null =>
  findContainer(items, 'redeemAccordion');

/** Editors don't translate the word that tells the two tables apart. */
const isForDiscountedNights = ({ title }: ScreenCard): boolean =>
  (title?.plaintext ?? '').toLowerCase().includes('discounted');

/** The first table with rows counts for each kind of night. */
export function mapRedeemAccordionTiers(container: ScreenContainer | null): RedeemAccordionTiers {
  const cards = asRecords<ScreenItem>(container?.items).filter(isCard);
  const findRows = (isDiscounted: boolean) =>
    cards
      .filter((card) => isForDiscountedNights(card) === isDiscounted)
      .map(({ description }) => parseTierTable(description?.html ?? ''))
      .find((rows) => rows.length > 0);
  const { freeNights, discountedNights } = EMPTY_REDEEM_ACCORDION_TIERS;
  return { freeNights: findRows(false) ?? freeNights, discountedNights: findRows(true) ?? discountedNights };
}
