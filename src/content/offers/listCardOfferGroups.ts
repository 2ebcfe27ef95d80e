import { asRecords, getIn } from '../records';
import type { ApplyFlowSettings, CardOfferMapping, CardOfferMappingsContent } from '../types';

/** Cards that are applied for in one place. */
export interface CardOfferGroup extends ApplyFlowSettings {
  items: CardOfferMapping[];
}

/** Whatever the document lacks counts as empty. */
export const listCardOfferGroups = (content: CardOfferMappingsContent): CardOfferGroup[] =>
  asRecords<Partial<CardOfferGroup>>(getIn(content, 'data', 'creditCardOfferMappings', 'items')).map((group) => ({
    ...group,
    items: asRecords<CardOfferMapping>(group.items),
  }));
