import { toPlainText } from '@/content/markup/toPlainText';
import type { RichText } from '@/content/types';

export function cardDescriptionToPlainText(text?: RichText | null): string {
  return text?.plaintext?.trim() || text?.markdown?.trim() || toPlainText(text?.html ?? '');
}

/** In this order: hotels' texts are often escaped twice. */
const REPLACEMENTS = [
  [/<\/p>|<br\s*\/?>/g, '\n'],
  [/<[^>]*>/g, ''],
  [/&nbsp;/g, ' '],
  [/&amp;/g, '&'],
  [/&lt;/g, '<'],
  [/&gt;/g, '>'],
  [/&quot;/g, '"'],
  [/&#39;/g, "'"],
  [/&#x0D;/g, ' '],
  [/\s+/g, ' '],
] as const;

/** Makes one line of plain text of what an editor's markup says. */
export function removeEditingCharacters(text: string): string {
  return REPLACEMENTS.reduce((line, [pattern, replacement]) => line.replace(pattern, replacement), text).trim();
}

/** Lower-cases all but the first letter: "No Availability" reads "No availability". */
export function capitalizeFirstLetter(text: string): string {
  return text.slice(0, 1) + text.slice(1).toLowerCase();
}
