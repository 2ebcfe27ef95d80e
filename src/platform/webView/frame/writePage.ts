/** Where a page's head begins: after the first of these that it has, else at its start. */
const openings = [/<head(?:\s[^>]*)?>/i, /<html(?:\s[^>]*)?>/i, /<!doctype[^>]*>/i];

/** Puts the bridge before all that the page holds, and tells the page where its relative links lead. */
export function writePage(html: string, bridge: string, baseUrl?: string): string {
  const opening = openings.map((pattern) => pattern.exec(html)).find((match) => match !== null);
  const start = opening ? opening.index + opening[0].length : 0;
  const base = baseUrl ? `<base href="${baseUrl.replaceAll('&', '&amp;').replaceAll('"', '&quot;')}">` : '';
  return html.slice(0, start) + base + bridge + html.slice(start);
}
