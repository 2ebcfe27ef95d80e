import { towns } from '../places/gazetteer';
import { traceContours } from './contours';
import { EARTH_GIRTH_KM, TILE_SIZE, toPoint, toTilePoint, toWidth, writePath, type Point, type Tile } from './tile';

/** Where people live, from the number of people in each town: darker the closer they live together. */

/** Large towns are built more closely: a hundred times the people take up only five times the width. */
const getRadiusKm = (population: number): number => 2.4 * (population / 15_000) ** 0.36;
const LEVELS = [0.3, 0.45, 0.65, 0.95, 1.35, 1.8, 2.4, 3.2, 4.2];

/** Smaller towns would be mere specks. */
const SMALLEST_RADIUS = 4;
/** In screen points. */
const GRID_STEP = 4;
const MARGIN_STEPS = 8;
const GRID_WIDTH = TILE_SIZE / GRID_STEP + 2 * MARGIN_STEPS + 1;

const settlements = towns
  .filter(({ population }) => population > 0)
  .map(({ longitude, latitude, population }) => ({
    centre: toPoint(longitude, latitude),
    radius: toWidth(getRadiusKm(population), latitude),
  }));

const toScreen = (steps: number): number => (steps - MARGIN_STEPS) * GRID_STEP;
const toGrid = (distance: number): number => distance / GRID_STEP + MARGIN_STEPS;

const wave = (along: number, across: number): number =>
  1.1 * Math.sin(across / 1.9 + 1.3 * Math.sin(along / 2.7)) + 0.45 * Math.sin(across / 0.7 + along / 1.1);

const FARTHEST_BEND = 1.6;

/** Nobody settles in perfect circles: bends the ground, the same way at every zoom. `kilometre` is one in grid steps. */
function bendGrid(tile: Tile, kilometre: number) {
  const [x, y] = [new Float32Array(GRID_WIDTH * GRID_WIDTH), new Float32Array(GRID_WIDTH * GRID_WIDTH)];
  for (let cell = 0; cell < x.length; cell += 1) {
    const east = ((cell % GRID_WIDTH) - MARGIN_STEPS + (tile.x * TILE_SIZE) / GRID_STEP) / kilometre;
    const south = (Math.floor(cell / GRID_WIDTH) - MARGIN_STEPS + (tile.y * TILE_SIZE) / GRID_STEP) / kilometre;
    x[cell] = wave(east, south) * kilometre;
    y[cell] = wave(south, east) * kilometre;
  }
  return { x, y };
}

/** Closer up, each district counts for less ground, or a whole city would be of one colour. */
const FIRST_NARROWED_ZOOM = 9;
const getNarrowing = (zoom: number): number => 0.78 ** Math.max(0, zoom - FIRST_NARROWED_ZOOM);

function measureDensity(tile: Tile): Float32Array {
  const density = new Float32Array(GRID_WIDTH * GRID_WIDTH);
  const scale = (TILE_SIZE / GRID_STEP) * 2 ** tile.zoom;
  const kilometre = scale / EARTH_GIRTH_KM;
  const bends = bendGrid(tile, kilometre);
  for (const { centre, radius } of settlements) {
    const reach = radius * scale * getNarrowing(tile.zoom);
    if (reach * GRID_STEP < SMALLEST_RADIUS) continue;
    const [x, y] = toTilePoint(tile, centre).map(toGrid) as [number, number];
    const far = 2 * reach + FARTHEST_BEND * kilometre;
    for (let row = Math.max(0, Math.ceil(y - far)); row <= Math.min(GRID_WIDTH - 1, y + far); row += 1) {
      for (let column = Math.max(0, Math.ceil(x - far)); column <= Math.min(GRID_WIDTH - 1, x + far); column += 1) {
        const cell = row * GRID_WIDTH + column;
        const [right, down] = [column + bends.x[cell]! - x, row + bends.y[cell]! - y];
        density[cell]! += Math.exp(-(right ** 2 + down ** 2) / reach ** 2);
      }
    }
  }
  return density;
}

/** How many people live near a place of the tile: 0 where nobody does, 1 and more in the middle of a town. */
export function measurePeople(tile: Tile): (place: Point) => number {
  const size = 1 / 2 ** tile.zoom;
  const middle: Point = [(tile.x + 0.5) * size, (tile.y + 0.5) * size];
  const near = settlements.filter(
    ({ centre, radius }) => Math.hypot(centre[0] - middle[0], centre[1] - middle[1]) < 2 * radius + size,
  );
  return ([x, y]) =>
    near.reduce(
      (sum, { centre, radius }) => sum + Math.exp(-((x - centre[0]) ** 2 + (y - centre[1]) ** 2) / radius ** 2),
      0,
    );
}

export function drawSettlement(tile: Tile): string[] {
  const density = measureDensity(tile);
  return LEVELS.map((level) => {
    const rings = traceContours(density, GRID_WIDTH, level);
    return writePath(
      rings.map((ring) => ring.map(([x, y]) => [toScreen(x), toScreen(y)] as const)),
      true,
    );
  });
}
