/** The kinds of cards that the wallet is asked to take, by the wallet's own names. */
export const ACCEPTED_CARDS: readonly string[] = [
  'visa',
  'mastercard',
  'amex',
  'diners',
  'dinersclub',
  'discover',
  'elo',
  'jcb',
  'maestro',
  'tr',
];
