/** A map in squares: at zoom 0 one shows the whole world, and each further zoom cuts every square into four. */
export interface Tile {
  zoom: number;
  x: number;
  y: number;
}

/** On the world square: 0 is the west or north edge, 1 the east or south one. */
export type Point = readonly [x: number, y: number];

/** How large a tile is meant to be drawn, in screen points. */
export const TILE_SIZE = 512;
const STEPS_PER_POINT = 4;
const SMALLEST_STEP = 6;

export const EARTH_GIRTH_KM = 40_075;
const FARTHEST_LATITUDE = 85.05;

export function toPoint(longitude: number, latitude: number): Point {
  const sine = Math.sin((Math.min(Math.max(latitude, -FARTHEST_LATITUDE), FARTHEST_LATITUDE) * Math.PI) / 180);
  return [longitude / 360 + 0.5, 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)];
}

/** The share of the world's width that a distance takes up on the map, which is stretched towards the poles. */
export const toWidth = (kilometres: number, latitude: number): number =>
  kilometres / (EARTH_GIRTH_KM * Math.cos((latitude * Math.PI) / 180));

/** In screen points from the tile's corner. */
export function toTilePoint({ zoom, x, y }: Tile, point: Point): Point {
  const scale = 2 ** zoom;
  return [(point[0] * scale - x) * TILE_SIZE, (point[1] * scale - y) * TILE_SIZE];
}

/** Lines in the short notation of vector drawings, in quarters of a screen point. Steps too small to see are left out. */
export function writePath(lines: readonly (readonly Point[])[], isClosed: boolean): string {
  let path = '';
  for (const line of lines) {
    let steps = '';
    let [lastX, lastY] = [0, 0];
    for (const point of line) {
      const x = Math.round(point[0] * STEPS_PER_POINT);
      const y = Math.round(point[1] * STEPS_PER_POINT);
      if (steps && Math.abs(x - lastX) + Math.abs(y - lastY) < SMALLEST_STEP) continue;
      steps += steps ? `l${x - lastX} ${y - lastY}` : `M${x} ${y}`;
      [lastX, lastY] = [x, y];
    }
    // One or two points enclose nothing.
    if (!isClosed) path += steps;
    else if (steps.indexOf('l') !== steps.lastIndexOf('l')) path += `${steps}z`;
  }
  return path;
}
