import { getCardTypeCodes, type PaymentCardAccount } from '../rates/cardholders';

/** The programme's credit cards that the card partner issues, as members' profiles name them. */
const BARCLAYS_CARD_TYPE_CODES: readonly string[] = [
  'ZRC',
  'ZRCB',
  'ZRCE',
  'ZRCEP',
  'ZRCP',
  'ZRCBE',
  'ZRCBEP',
  'ZRC1',
  'ZRC2',
  'ZRCBIZ1',
];

export const hasBarclaysCardOnFile = (accounts: readonly PaymentCardAccount[] | null | undefined): boolean =>
  getCardTypeCodes(accounts).some((code) => BARCLAYS_CARD_TYPE_CODES.includes(code.toUpperCase()));
