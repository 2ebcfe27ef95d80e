import { parseHtmlWithLinks } from '@/components/richText/parseHtmlWithLinks';

/** A link of the partner's, and what editors say of it. What they say before the first link has none. */
export interface OverlaySection {
  subtitle?: string;
  subtitleUrl?: string;
  body: string;
}

/** Each link begins a section. */
export function readOverlaySections(longText = ''): OverlaySection[] {
  const sections: OverlaySection[] = [];
  for (const run of parseHtmlWithLinks(longText, true)) {
    const section = sections.at(-1);
    if (run.type === 'link') sections.push({ subtitle: run.content, subtitleUrl: run.url, body: '' });
    else if (section) section.body = `${section.body} ${run.content.trim()}`.trim();
    else sections.push({ body: run.content.trim() });
  }
  return sections;
}
