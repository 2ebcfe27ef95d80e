import { settings } from '@/platform/settings/settings';

import { getCardTypeCodes, type PaymentCardAccount } from '../rates/cardholders';

const cardTypes = new Set(settings.cardIssuerCardTypes.map((type) => type.toUpperCase()));

/** Whether the member has one of the programme's credit cards that the card partner issues. */
export const hasBarclaysCardOnFile = (accounts: readonly PaymentCardAccount[] | null | undefined): boolean =>
  getCardTypeCodes(accounts).some((code) => cardTypes.has(code.toUpperCase()));
