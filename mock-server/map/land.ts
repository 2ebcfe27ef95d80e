import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

import { feature, mesh } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';

import { TILE_SIZE, toPoint, toTilePoint, writePath, type Point, type Tile } from './tile';

/** Coasts and borders, cut out for one tile at a time. */

type World = Topology<{ countries: GeometryCollection; land: GeometryCollection }>;
type Line = readonly Point[];

/** What lies just outside a tile is drawn with it, so that neighbours meet without a seam. */
const MARGIN = 32 / TILE_SIZE;
/** Corners of the coast lie about a kilometre apart: from here on they would show. */
const ROUNDED_ZOOM = 7;
const ROUNDINGS = 3;

const toLine = (positions: readonly number[][]): Line =>
  positions.map((position) => toPoint(position[0]!, position[1]!));

function readWorld() {
  const file = join(createRequire(join(process.cwd(), 'package.json')).resolve('world-atlas/countries-10m.json'));
  const world = JSON.parse(readFileSync(file, 'utf8')) as World;
  const land = feature(world, world.objects.land).features.flatMap(({ geometry }) =>
    geometry.type === 'MultiPolygon'
      ? geometry.coordinates.flat()
      : geometry.type === 'Polygon'
        ? geometry.coordinates
        : [],
  );
  const borders = mesh(world, world.objects.countries, (one, other) => one !== other).coordinates;
  return { land: land.map(toLine), borders: borders.map(toLine) };
}

let world: ReturnType<typeof readWorld> | undefined;
const getWorld = () => (world ??= readWorld());

const getBox = ({ zoom, x, y }: Tile) => {
  const size = 1 / 2 ** zoom;
  return {
    west: (x - MARGIN) * size,
    east: (x + 1 + MARGIN) * size,
    north: (y - MARGIN) * size,
    south: (y + 1 + MARGIN) * size,
  };
};

type Box = ReturnType<typeof getBox>;

/** Keeps what lies on one side of a straight cut. */
function cutAlong(line: Line, axis: 0 | 1, limit: number, sign: 1 | -1): Line {
  const kept: Point[] = [];
  let previous = line.at(-1);
  for (const point of line) {
    const isInside = (point[axis] - limit) * sign >= 0;
    if (previous && (previous[axis] - limit) * sign >= 0 !== isInside) {
      const share = (limit - previous[axis]) / (point[axis] - previous[axis]);
      const across = previous[1 - axis]! + (point[1 - axis]! - previous[1 - axis]!) * share;
      kept.push(axis === 0 ? [limit, across] : [across, limit]);
    }
    if (isInside) kept.push(point);
    previous = point;
  }
  return kept;
}

function cutRing(ring: Line, { west, east, north, south }: Box): Line {
  const upright = cutAlong(cutAlong(ring, 0, west, 1), 0, east, -1);
  return cutAlong(cutAlong(upright, 1, north, 1), 1, south, -1);
}

/** Whether the tile was cut out here. */
const isOnCut = ([x, y]: Point, { west, east, north, south }: Box): boolean =>
  x === west || x === east || y === north || y === south;

/** Cuts off the corners of a coast, but not those where a tile was cut out. */
function roundCorners(ring: Line, box: Box): Line {
  return ring.flatMap((point, index) => {
    if (isOnCut(point, box)) return [point];
    const before = ring.at(index - 1) ?? point;
    const after = ring[(index + 1) % ring.length] ?? point;
    const approach = (other: Point): Point => [
      point[0] + (other[0] - point[0]) / 4,
      point[1] + (other[1] - point[1]) / 4,
    ];
    return [approach(before), approach(after)];
  });
}

const getParent = ({ zoom, x, y }: Tile): Tile => ({ zoom: zoom - 1, x: x >> 1, y: y >> 1 });

/** Only the few zooms that hold the long coasts are worth keeping. */
const cuts = new Map<string, readonly Line[]>();

function cutLand(tile: Tile): readonly Line[] {
  if (tile.zoom === 0) return getWorld().land;
  const key = `${tile.zoom}/${tile.x}/${tile.y}`;
  const known = cuts.get(key);
  if (known) return known;
  const box = getBox(tile);
  let land = cutLand(getParent(tile))
    .map((ring) => cutRing(ring, box))
    .filter((ring) => ring.length > 2);
  if (tile.zoom === ROUNDED_ZOOM) {
    for (let round = 0; round < ROUNDINGS; round += 1) land = land.map((ring) => roundCorners(ring, box));
  }
  if (tile.zoom <= ROUNDED_ZOOM) cuts.set(key, land);
  return land;
}

/** A ring without the stretches that only follow the edge of the tile. */
function openRing(ring: Line, box: Box): Line[] {
  const lines: Point[][] = [[]];
  let previous = ring.at(-1);
  for (const point of ring) {
    if (previous && isOnCut(previous, box) && isOnCut(point, box)) lines.push([]);
    lines.at(-1)!.push(point);
    previous = point;
  }
  // The ring closes in the middle of a stretch of coast, unless it does so on the edge.
  const [start] = ring;
  if (start && previous && !(isOnCut(previous, box) && isOnCut(start, box))) lines.at(-1)!.push(start);
  return lines.filter((line) => line.length > 1);
}

/** The parts of the borders that touch a tile. */
function cutBorders(tile: Tile): Line[] {
  const { west, east, north, south } = getBox(tile);
  const isNear = ([x, y]: Point) => x > west && x < east && y > north && y < south;
  return getWorld().borders.flatMap((line) => {
    const first = line.findIndex(isNear);
    const last = line.findLastIndex(isNear);
    return first < 0 ? [] : [line.slice(Math.max(0, first - 1), last + 2)];
  });
}

const toTile = (tile: Tile, lines: readonly Line[]) =>
  lines.map((line) => line.map((point) => toTilePoint(tile, point)));

export function drawLand(tile: Tile) {
  const land = cutLand(tile);
  const coast = land.flatMap((ring) => openRing(ring, getBox(tile)));
  return { land: writePath(toTile(tile, land), true), coast: writePath(toTile(tile, coast), false) };
}

export const drawBorders = (tile: Tile): string => writePath(toTile(tile, cutBorders(tile)), false);

/** Whether a point of the world square is dry: a line to the right then meets the coast an odd number of times. */
export function isOnLand([x, y]: Point): boolean {
  const count = 2 ** ROUNDED_ZOOM;
  const tile = { zoom: ROUNDED_ZOOM, x: Math.floor(x * count), y: Math.floor(y * count) };
  let isDry = false;
  for (const ring of cutLand(tile)) {
    let last = ring.at(-1)!;
    for (const point of ring) {
      const isBetween = point[1] > y !== last[1] > y;
      const share = (y - point[1]) / (last[1] - point[1]);
      if (isBetween && x < point[0] + share * (last[0] - point[0])) isDry = !isDry;
      last = point;
    }
  }
  return isDry;
}
