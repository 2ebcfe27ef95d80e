/** In this order: hotels' texts are often escaped twice. */
const REPLACEMENTS = [
  [/<\/p>/g, '\n'],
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
