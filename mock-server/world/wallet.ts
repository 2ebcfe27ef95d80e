import { makeSeed } from './chance';
import { toIso } from './dates';

/** Payment cards. A booking only ever sees a card's token, which tells nothing but its issuer and last digits. */
export type PaymentCard = {
  token: string;
  issuer: string;
  lastDigits: string;
  /** "08/29" */
  expires: string;
};

const issuers: readonly (readonly [issuer: string, pattern: RegExp])[] = [
  ['visa', /^4\d{15}$/],
  ['mastercard', /^(5[1-5]|2[2-7])\d{14}$/],
  ['amex', /^3[47]\d{13}$/],
  ['dinersclub', /^3[068]\d{12}$/],
  ['discover', /^6(011|5\d\d)\d{12}$/],
  ['jcb', /^35\d{14}$/],
  ['unionpay', /^62\d{14}$/],
];

/** Whatever is booked with this card is declined by its bank. */
export const DECLINED_CARD = '4000000000000002';

/** The last digit of a card's number follows from the others, so that a slip of the finger shows. */
function isWhole(number: string): boolean {
  const digits = number
    .split('')
    .toReversed()
    .map((digit, index) => Number(digit) * (index % 2 ? 2 : 1));
  return digits.reduce((sum, digit) => sum + (digit > 9 ? digit - 9 : digit), 0) % 10 === 0;
}

export const makeCard = (issuer: string, number: string, expires: string): PaymentCard => {
  const lastDigits = number.slice(-4);
  return { token: `card-${issuer}-${lastDigits}-${makeSeed(number).toString(36)}`, issuer, lastDigits, expires };
};

export type TypedCard = { number: string; expires: string; code: string };
export type CardProblem = 'number' | 'issuer' | 'expires' | 'code';

/** The first of the fields that can't be right, or the card. */
export function readCard(typed: TypedCard, accepted: readonly string[], today: number): PaymentCard | CardProblem {
  const number = typed.number.replace(/\D/g, '');
  const [issuer] = issuers.find(([, pattern]) => pattern.test(number)) ?? [];
  if (!issuer || !isWhole(number)) return 'number';
  if (accepted.length > 0 && !accepted.includes(issuer)) return 'issuer';
  const [, month = '', year = ''] = /^\s*(0?[1-9]|1[0-2])\s*\/?\s*(?:20)?(\d\d)\s*$/.exec(typed.expires) ?? [];
  if (!month || `20${year}-${month.padStart(2, '0')}` < toIso(today).slice(0, 7)) return 'expires';
  if (!new RegExp(`^\\d{${issuer === 'amex' ? 4 : 3}}$`).test(typed.code.trim())) return 'code';
  return makeCard(issuer, number, `${month.padStart(2, '0')}/${year}`);
}

export type Payment = 'valid' | 'declined' | 'missing';

export function checkToken(token: string): Payment {
  if (!/^card-[a-z]+-\d{4}-\w+$/.test(token)) return 'missing';
  return token === makeCard('visa', DECLINED_CARD, '').token ? 'declined' : 'valid';
}
