import { accepts, getTokens, type MaskToken } from './tokens';

/** One mask, or several: of those that take the first character, the text's length decides. */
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
function chooseMask(text: string, mask: Mask | undefined): string {
  if (!mask || typeof mask === 'string') return mask ?? '';
  const fitting = mask.filter((single) => maskText(unmaskText(text).charAt(0), single) !== '');
  return fitting.find(({ length }) => length >= text.length) ?? fitting.at(-1) ?? mask.at(-1) ?? '';
}

/** Fits a text into a field's mask. Without one it stays as it was typed. */
export function applyMask(text: string, mask: Mask | undefined): string {
  const chosen = chooseMask(text, mask);
  return chosen ? maskText(text, chosen) : text;
}

/**
 * The same for a field that held another text before. A slip within it may keep all that follows from fitting: then the text
 * stands as it is, and can be mended.
 */
export function maskTyped(before: string, text: string, mask: Mask | undefined): string {
  const masked = applyMask(text, mask);
  const isCut = unmaskText(masked).length < Math.min(unmaskText(before).length, unmaskText(text).length);
  return isCut ? text : masked;
}

/** Whether the letters and digits of a text fill the mask exactly. Separators don't matter. */
export function matchesSingleMask(text: string, mask: string): boolean {
  const cleaned = unmaskText(text);
  const places = getTokens(mask).filter(({ type }) => type !== 'Literal');
  return places.length === cleaned.length && places.every((token, index) => accepts(token, cleaned[index]));
}

export const matchesMask = (text: string, mask: Mask): boolean =>
  typeof mask === 'string' ? matchesSingleMask(text, mask) : mask.some((single) => matchesSingleMask(text, single));
