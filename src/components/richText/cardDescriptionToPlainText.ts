import { decode } from 'html-entities';

import { stripTags } from './entities';

/** One text of the content platform in up to three formats. */
export type ContentText = { plaintext?: string | null; markdown?: string | null; html?: string | null };

export function cardDescriptionToPlainText(text?: ContentText | null): string {
  return text?.plaintext?.trim() || text?.markdown?.trim() || decode(stripTags(text?.html ?? '')).trim();
}
