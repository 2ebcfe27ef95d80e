import { getIn, isRecord, writeId } from '@/content/records';

import { cardList } from './cardList';

/** What the wallet's page says. */
export interface WalletMessage {
  type: string;
  payload: unknown;
}

export interface WalletCard {
  ccToken: string;
  lastDigits: string;
  /** Key of the card's picture; empty when it has none. */
  cardTypeAsset: string;
}

/** Nothing for a text that is no message. */
export function readWalletMessage(text: string): WalletMessage | undefined {
  try {
    const message: unknown = JSON.parse(text);
    return isRecord(message) && typeof message.type === 'string'
      ? { type: message.type, payload: message.payload }
      : undefined;
  } catch {
    return undefined;
  }
}

/** The card of a payment method as the wallet gives it; nothing when it has no token to pay with. */
export function readWalletCard(payload: unknown): WalletCard | undefined {
  const read = (...names: string[]): string => names.map((name) => writeId(getIn(payload, name))).find(Boolean) ?? '';
  const ccToken = read('cc_token', 'token');
  const issuer = read('issuerFull', 'creditTypeFull');
  if (!ccToken) return undefined;
  return {
    ccToken,
    lastDigits: read('last4Digits', 'last4'),
    cardTypeAsset: Object.hasOwn(cardList, issuer) ? issuer : '',
  };
}
