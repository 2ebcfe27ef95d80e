import { decodeEntities, stripTags } from './entities';

export type TierRow = { label: string; value: string };

/** Reads the first two cells of each row of the first table. Header rows and half-empty rows don't count. */
export function parseTierTable(html: string): TierRow[] {
  const table = /<table\b[^>]*>(.*?)<\/table>/is.exec(html)?.[1] ?? '';
  return [...table.matchAll(/<tr\b[^>]*>(.*?)<\/tr>/gis)].flatMap(([, row = '']) => {
    const [label, value] = [...row.matchAll(/<td\b[^>]*>(.*?)<\/td>/gis)].map(([, cell = '']) =>
      decodeEntities(stripTags(cell)).trim(),
    );
    return label && value ? [{ label, value }] : [];
  });
}
