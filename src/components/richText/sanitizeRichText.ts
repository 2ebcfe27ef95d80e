import { filterTags, removeActiveElements } from './filterTags';

const ALLOWED_TAGS = new Set(['a', 'p', 'ul', 'ol', 'li', 'br', 'b', 'strong', 'em', 'i', 'u']);
const SCRIPT_LINK = /<a\b[^>]*?\shref\s*=\s*["']?\s*(?:javascript|data|vbscript):[^>]*>(.*?)<\/a>/gis;

/** Leaves authored markup with simple formatting and links, its list items as bullet lines. */
export function sanitizeRichText(html: string): string {
  const decoded = removeActiveElements(html)
    .replaceAll(/<li(?:\s[^>]*)?>(.*?)<\/li>/gis, '• $1\n')
    .replaceAll('&ndash;', '–')
    .replaceAll('&lt;', '<')
    .replaceAll('&gt;', '>')
    .replaceAll('&quot;', '"')
    .replaceAll('&#39;', "'")
    .replaceAll(SCRIPT_LINK, '$1');
  // Escaped markup has become real markup by now: it goes through the same filters as the rest.
  return filterTags(removeActiveElements(decoded), ALLOWED_TAGS);
}
