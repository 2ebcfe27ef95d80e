/**
 * Arabic and Persian digits as services read them. Within a word of such letters they stay: Android's keyboards work on a
 * whole word, and write it a second time when it changes meanwhile.
 */
export const toLatinDigits = (text: string): string =>
  text.replaceAll(/[\u0660-\u0669\u06F0-\u06F9](?<!\p{Lo}\S*)/gu, (digit) => String(digit.charCodeAt(0) % 16));
