/**
 * Arabic and Persian digits as all services read them. Those in a word of such letters stay: Android's keyboards are still at
 * work on it, and would write a word that is changed meanwhile twice.
 */
export const toLatinDigits = (text: string): string =>
  text.replaceAll(/[\u0660-\u0669\u06F0-\u06F9](?<!\p{Lo}\S*)/gu, (digit) => String(digit.charCodeAt(0) % 16));
