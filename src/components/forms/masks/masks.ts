import { accepts, getTokens, type MaskToken } from './tokens';

/** One mask, or several that are tried by length. */
export type Mask = string | readonly string[];

/** The letters and digits of a text, without what separates them. */
export const unmaskText = (text: string): string => text.replaceAll(/[^A-Za-z0-9]/g, '');

const convert = ({ type }: MaskToken, character: string): string => {
  if (type === 'Uppercase') return character.toUpperCase();
  return type === 'Lowercase' ? character.toLowerCase() : character;
};

/** Fits a text into one mask as far as it goes. A separator comes only with the character after it. */
export function maskText(text: string, mask: string): string {
  const cleaned = unmaskText(text);
  let position = 0;
  let masked = '';
  let isLastLiteral = false;
  for (const token of getTokens(mask)) {
    const character = cleaned[position];
    isLastLiteral ||= token.type === 'Literal';
    if (token.type === 'Literal') {
      masked += token.value;
    } else if (accepts(token, character)) {
      masked += convert(token, character);
      position += 1;
      isLastLiteral = false;
    } else break;
  }
  return isLastLiteral ? masked.slice(0, -1) : masked;
}

/** The first mask that is long enough for the text as it stands, else the last one. */
const chooseMask = (text: string, mask: Mask | undefined): string =>
  (typeof mask === 'string' ? mask : (mask?.find(({ length }) => length >= text.length) ?? mask?.at(-1))) ?? '';

/** Fits a text into a field's mask. Without one it stays as it was typed. */
export function applyMask(text: string, mask: Mask | undefined): string {
  const chosen = chooseMask(text, mask);
  return chosen ? maskText(text, chosen) : text;
}

/** Whether the letters and digits of a text fill the mask exactly. Separators don't matter. */
export function matchesSingleMask(text: string, mask: string): boolean {
  const cleaned = unmaskText(text);
  const places = getTokens(mask).filter(({ type }) => type !== 'Literal');
  return places.length === cleaned.length && places.every((token, index) => accepts(token, cleaned[index]));
}

export const matchesMask = (text: string, mask: Mask): boolean =>
  typeof mask === 'string' ? matchesSingleMask(text, mask) : mask.some((single) => matchesSingleMask(text, single));
