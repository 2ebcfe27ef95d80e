import { resolveLink } from '@/content/markup/resolveLink';

import { decodeEntities, stripTags } from './entities';

export type RichTextRun = { type: 'text'; content: string } | { type: 'link'; content: string; url: string };

const LINK = /<a\s(?:[^>]*?\s)?href="([^"]+)"[^>]*>(.*?)<\/a>/gis;

/** Turns authored markup into runs of text and links, in order. A link that must not open stays as its text. */
export function parseHtmlWithLinks(html: string, decode = false): RichTextRun[] {
  const source = decode ? decodeParagraphs(html) : html;
  const runs: RichTextRun[] = [];
  const addText = (markup: string) => {
    const content = decodeEntities(stripTags(markup));
    if (content.trim()) runs.push({ type: 'text', content });
  };

  let end = 0;
  for (const match of source.matchAll(LINK)) {
    const [whole, address = '', inner = ''] = match;
    const url = decodeEntities(address).trim();
    addText(source.slice(end, match.index));
    if (resolveLink(url)) runs.push({ type: 'link', content: decodeEntities(stripTags(inner)), url });
    else addText(inner);
    end = match.index + whole.length;
  }
  addText(source.slice(end));
  return runs;
}

function decodeParagraphs(html: string): string {
  return html
    .replaceAll('&amp;', '&')
    .replaceAll('&nbsp;', '\u00A0')
    .replaceAll(/<\/p>/gi, '\n')
    .replaceAll(/<p[^>]*>/gi, '');
}
