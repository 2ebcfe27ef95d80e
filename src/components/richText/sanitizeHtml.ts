import { resolveLink } from '@/content/markup/resolveLink';

const ACTIVE_ELEMENTS = /<(script|style|iframe|object|embed)\b[^>]*>.*?<\/\1\s*>/gis;
const TAG_OR_BRACKET = /<(\/?)([a-z][a-z0-9-]*)((?:[^>"']|"[^"]*"|'[^']*')*)>|[<>]/gi;
const ATTRIBUTE = /([^\s=/]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+)))?/g;
const ALIGNMENT = /text-align\s*:\s*(left|center|right|justify)\b/i;

/** Removes elements that run or load something, with their content. */
function removeActiveElements(html: string): string {
  return html.replaceAll(ACTIVE_ELEMENTS, '');
}

interface TagRules {
  allowed: ReadonlySet<string>;
  isSafeAddress: (address: string) => boolean;
}

/** Keeps the allowed tags with their safe attributes only; of other tags the content stays. Must be the last step. */
function filterTags(html: string, { allowed, isSafeAddress }: TagRules): string {
  return html
    .replaceAll(/<!--.*?-->/gs, '')
    .replaceAll(TAG_OR_BRACKET, (token: string, slash?: string, name?: string, attributes?: string) => {
      if (!name) return token === '<' ? '&lt;' : '&gt;';
      const tag = name.toLowerCase();
      if (!allowed.has(tag)) return '';
      return slash ? `</${tag}>` : `<${tag}${keepSafeAttributes(tag, attributes ?? '', isSafeAddress)}>`;
    });
}

function keepSafeAttributes(tag: string, attributes: string, isSafeAddress: TagRules['isSafeAddress']): string {
  let kept = '';
  for (const [, name = '', double, single, bare] of attributes.matchAll(ATTRIBUTE)) {
    const value = double ?? single ?? bare ?? '';
    const attribute = name.toLowerCase();
    const alignment = attribute === 'style' && ALIGNMENT.exec(value)?.[1];
    if (tag === 'a' && attribute === 'href' && isSafeAddress(value)) {
      kept += ` href="${value.replaceAll('"', '&quot;')}"`;
    } else if (alignment) {
      kept += ` style="text-align:${alignment.toLowerCase()}"`;
    }
  }
  return kept;
}

const richTextRules: TagRules = {
  allowed: new Set(['a', 'p', 'ul', 'ol', 'li', 'br', 'b', 'strong', 'em', 'i', 'u']),
  isSafeAddress: (address) => resolveLink(address) !== undefined,
};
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
  return filterTags(removeActiveElements(decoded), richTextRules);
}

const webViewRules: TagRules = {
  allowed: new Set('a p br b strong i em u sup sub ul ol li span'.split(' ')),
  isSafeAddress: (address) => /^(?:https?:\/\/|\/(?!\/))/i.test(address),
};

/** Makes authored markup safe to put into a page that a web view shows. */
export function sanitizeWebViewHtml(html: string): string {
  return filterTags(removeActiveElements(html), webViewRules);
}
