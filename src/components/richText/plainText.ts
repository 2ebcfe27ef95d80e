import { toPlainText } from '@/content/markup/toPlainText';
import type { RichText } from '@/content/types';

import { decodeEntities, stripTags } from './entities';

export function cardDescriptionToPlainText(text?: RichText | null): string {
  return text?.plaintext?.trim() || text?.markdown?.trim() || toPlainText(text?.html ?? '');
}

/** Makes one line of plain text of what an editor's markup says. Hotels' texts are often escaped twice. */
export function removeEditingCharacters(text: string): string {
  const words = stripTags(text.replaceAll(/<\/p>|<br\s*\/?>/g, '\n'));
  return decodeEntities(words.replaceAll('&amp;', '&')).replaceAll(/\s+/g, ' ').trim();
}

/** Lower-cases all but the first letter: "No Availability" reads "No availability". */
export function capitalizeFirstLetter(text: string): string {
  return text.slice(0, 1) + text.slice(1).toLowerCase();
}
