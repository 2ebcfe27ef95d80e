const invisible = /[\u180E\u200B-\u200D\u2060\uFEFF]/g;

/** Missing, blank (also when made of characters that nobody sees), without elements or without keys. Numbers are empty. */
export function isEmpty(value: unknown): boolean {
  if (value === undefined || value === null) return true;
  if (typeof value === 'string') return value.replace(invisible, '').trim() === '';
  if (Array.isArray(value)) return value.length === 0;
  return Object.keys(value).length === 0;
}

/** The text without the white space around it, or nothing when nobody would see it. */
export const toFilledText = (value: unknown): string | undefined =>
  typeof value === 'string' && !isEmpty(value) ? value.trim() : undefined;
