const ACTIVE_ELEMENTS = /<(script|style|iframe|object|embed)\b[^>]*>.*?<\/\1\s*>/gis;
const TAG_OR_BRACKET = /<(\/?)([a-z][a-z0-9-]*)((?:[^>"']|"[^"]*"|'[^']*')*)>|[<>]/gi;
const ATTRIBUTE = /([^\s=/]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+)))?/g;
const SAFE_ADDRESS = /^(?:https?:\/\/|\/(?!\/))/i;
const ALIGNMENT = /text-align\s*:\s*(left|center|right|justify)\b/i;

/** Removes elements that run or load something, with their content. */
export function removeActiveElements(html: string): string {
  return html.replaceAll(ACTIVE_ELEMENTS, '');
}

/** Keeps the allowed tags with their safe attributes only; of other tags the content stays. Must be the last step. */
export function filterTags(html: string, allowed: ReadonlySet<string>): string {
  return html
    .replaceAll(/<!--.*?-->/gs, '')
    .replaceAll(TAG_OR_BRACKET, (token: string, slash?: string, name?: string, attributes?: string) => {
      if (!name) return token === '<' ? '&lt;' : '&gt;';
      const tag = name.toLowerCase();
      if (!allowed.has(tag)) return '';
      return slash ? `</${tag}>` : `<${tag}${keepSafeAttributes(tag, attributes ?? '')}>`;
    });
}

function keepSafeAttributes(tag: string, attributes: string): string {
  let kept = '';
  for (const [, name = '', double, single, bare] of attributes.matchAll(ATTRIBUTE)) {
    const value = double ?? single ?? bare ?? '';
    const attribute = name.toLowerCase();
    const alignment = attribute === 'style' && ALIGNMENT.exec(value)?.[1];
    if (tag === 'a' && attribute === 'href' && SAFE_ADDRESS.test(value)) {
      kept += ` href="${value.replaceAll('"', '&quot;')}"`;
    } else if (alignment) {
      kept += ` style="text-align:${alignment.toLowerCase()}"`;
    }
  }
  return kept;
}
