export type MaskTokenType = 'Number' | 'Uppercase' | 'Lowercase' | 'Alphanumeric' | 'Literal';

/** One position of a mask. */
export interface MaskToken {
  type: MaskTokenType;
  value: string;
}

const types: Record<string, MaskTokenType> = {
  '0': 'Number',
  '#': 'Number',
  A: 'Uppercase',
  a: 'Lowercase',
  x: 'Alphanumeric',
};

const accepted: Record<MaskTokenType, RegExp> = {
  Number: /^[0-9]$/,
  Uppercase: /^[A-Za-z]$/,
  Lowercase: /^[A-Za-z]$/,
  Alphanumeric: /^[A-Za-z0-9]$/,
  Literal: /^$/,
};

/** "A0A 0A0": a letter, a digit, a letter, a blank that comes by itself, and so on. */
export const getTokens = (mask: string): MaskToken[] =>
  Array.from(mask, (value) => ({ type: types[value] ?? 'Literal', value }));

export const accepts = ({ type }: MaskToken, character: string | undefined): character is string =>
  character !== undefined && accepted[type].test(character);
