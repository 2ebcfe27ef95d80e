import { getLocalCompanyAddress } from '@/platform/localCompany/getLocalCompanyAddress';

/** In screen points; the drawings count in quarters of one. */
export const TILE_SIZE = 512;
export const STEPS_PER_POINT = 4;

export interface MapName {
  name: string;
  kind: 'country' | 'region' | 'town';
  x: number;
  y: number;
  size: number;
}

export interface MapTile {
  land: Path2D;
  coast: Path2D;
  borders: Path2D;
  /** Where people live, from scattered to close together. */
  settlement: Path2D[];
  /** Side streets first. Widths in screen points. */
  streets: { path: Path2D; width: number }[];
  names: MapName[];
}

interface TileAnswer {
  land: string;
  coast: string;
  borders: string;
  settlement: string[];
  streets: { path: string; width: number }[];
  names: MapName[];
}

const MOST_KEPT = 300;
const tiles = new Map<string, Promise<MapTile | null>>();

async function fetchTile(address: string): Promise<MapTile | null> {
  try {
    const answer = await fetch(address);
    if (!answer.ok) throw new Error(`Status ${answer.status}`);
    const { land, coast, borders, settlement, streets, names } = (await answer.json()) as TileAnswer;
    return {
      land: new Path2D(land),
      coast: new Path2D(coast),
      borders: new Path2D(borders),
      settlement: settlement.map((path) => new Path2D(path)),
      streets: streets.map(({ path, width }) => ({ path: new Path2D(path), width })),
      names,
    };
  } catch {
    // Pins and prices are worth showing without the land: it is asked for again with the next drawing.
    tiles.delete(address);
    return null;
  }
}

export function loadTile(zoom: number, x: number, y: number): Promise<MapTile | null> {
  const address = `${getLocalCompanyAddress()}/maps/tiles/${zoom}/${x}/${y}`;
  const known = tiles.get(address);
  if (known) return known;
  const [oldest] = tiles.keys();
  if (tiles.size >= MOST_KEPT && oldest) tiles.delete(oldest);
  const loading = fetchTile(address);
  tiles.set(address, loading);
  return loading;
}
