import { measurePeople } from './settlement';
import { EARTH_GIRTH_KM, TILE_SIZE, toTilePoint, writePath, type Point, type Tile } from './tile';

/**
 * Close up, no open data of a bearable size says anything. So the company has streets of its own: bent grids, dense where
 * people live close together, the same at every visit. They let a guest see how far and which way the map has moved.
 */

interface Street {
  path: string;
  /** In screen points. */
  width: number;
}

const BLOCK_KM = 0.1;
/** So many blocks lie between two main streets. */
const MAIN = 6;
/** And between two roads where hardly anybody lives. */
const ROAD = 24;
const FIRST_ZOOM = { main: 12, side: 14 };

/** A number from 0 to 1 that always belongs to the same place. */
function draw(...place: number[]): number {
  const mixed =
    Math.sin(place.reduce((sum, part, index) => sum + part * [12.9898, 78.233, 37.719][index]!, 0)) * 43_758.5;
  return mixed - Math.floor(mixed);
}

/** Too gently for streets to cross where they shouldn't. */
const wave = (along: number, across: number): number =>
  1.2 * Math.sin(across / 4 + 0.9 * Math.sin(along / 6)) + 0.15 * Math.sin(across / 1.7 + along / 2.3);
const FARTHEST_BEND = 1.4;

/** Where two streets meet, on the world square. Their numbers count blocks from its corner. */
function locate(column: number, row: number): Point {
  const east = (column + 0.4 * draw(column, 1)) * BLOCK_KM;
  const south = (row + 0.4 * draw(row, 2)) * BLOCK_KM;
  return [(east + wave(east, south)) / EARTH_GIRTH_KM, (south + wave(south, east)) / EARTH_GIRTH_KM];
}

/** Whether a street has its next block: many side streets end at a park, a school or a large house. */
function isBuilt(people: number, street: number, block: number, isUpright: boolean): boolean {
  if (street % MAIN === 0) return people > 0.3 || street % ROAD === 0;
  return people > 0.5 && draw(street, block, Number(isUpright)) > 0.22;
}

/** The stretches of a line whose steps are there. */
function keepSteps(points: readonly Point[], hasStep: (index: number) => boolean): Point[][] {
  const lines: Point[][] = [];
  let isOpen = false;
  points.slice(1).forEach((point, index) => {
    const wasOpen = isOpen;
    isOpen = hasStep(index);
    if (isOpen && wasOpen) lines.at(-1)!.push(point);
    else if (isOpen) lines.push([points[index]!, point]);
  });
  return lines;
}

const isNear = (tile: Tile, point: Point): boolean =>
  toTilePoint(tile, point).every((place) => place > -TILE_SIZE / 2 && place < TILE_SIZE * 1.5);

/** Every so manieth street of one direction. */
function traceStreets(tile: Tile, step: number, isUpright: boolean, getPeople: (place: Point) => number): Point[][] {
  const [across, along] = isUpright ? [tile.x, tile.y] : [tile.y, tile.x];
  /** The numbers of all streets that may bend into the tile. */
  const count = (corner: number, every: number): number[] => {
    const toNumber = (place: number, bend: number) =>
      Math.floor(((place / 2 ** tile.zoom) * EARTH_GIRTH_KM + bend) / BLOCK_KM / every);
    const first = toNumber(corner, -FARTHEST_BEND);
    const total = toNumber(corner + 1, FARTHEST_BEND) - first + 2;
    return Array.from({ length: total }, (_, index) => (first + index) * every);
  };
  const blocks = count(along, 1);
  return count(across, step).flatMap((street) => {
    const points = blocks.map((block) => (isUpright ? locate(street, block) : locate(block, street)));
    return keepSteps(points, (index) => {
      const point = points[index]!;
      return isNear(tile, point) && isBuilt(getPeople(point), street, blocks[index]!, isUpright);
    });
  });
}

const getWidth = (zoom: number, first: number): number => 1.5 * 1.55 ** (zoom - first);

/** Side streets first: the main ones lie over them. */
export function drawStreets(tile: Tile): Street[] {
  const getPeople = measurePeople(tile);
  const toPath = (step: number) =>
    writePath(
      [true, false].flatMap((isUpright) =>
        traceStreets(tile, step, isUpright, getPeople).map((line) => line.map((point) => toTilePoint(tile, point))),
      ),
      false,
    );
  return [
    ...(tile.zoom >= FIRST_ZOOM.side ? [{ path: toPath(1), width: getWidth(tile.zoom, FIRST_ZOOM.side) }] : []),
    ...(tile.zoom >= FIRST_ZOOM.main ? [{ path: toPath(MAIN), width: getWidth(tile.zoom, FIRST_ZOOM.main) }] : []),
  ];
}
