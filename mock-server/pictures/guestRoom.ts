/*
 * Turns the data of one hotel room into a picture. The features and the first bed entry choose a
 * fixed layout, whose plan opens the interior; floor, window, furniture and shade follow roughly
 * from back to front, so that what stands in front covers what is behind it. Positions are in
 * metres, x from the middle of the room and z from the viewer. The furniture is drawn through the
 * shared `Interior`, so opening it has to come first.
 */
import { mix, pick } from '../world/chance';
import type { Hotel } from '../world/hotels';
import type { Room } from '../world/rooms';
import type { Drawing } from './drawing';
import {
  paintArch,
  paintArt,
  paintBed,
  paintKitchen,
  paintMirror,
  paintNightstand,
  paintPendant,
  paintPotPlant,
  paintRoundTable,
  paintRug,
  paintSlats,
  paintSofa,
  paintWheelchair,
  type BedPlan,
} from './furniture';
import {
  openInterior,
  paintBoards,
  paintVignette,
  paintWindow,
  type Interior,
  type Opening,
  type Plan,
} from './interior';

const bedWidths: Readonly<Record<string, number>> = { King: 2, Queen: 1.6, Double: 1.38 };

/** The beds of the first bedroom, side by side from `left`, with room for a small table between them. */
function placeBeds({ beds }: Room, middle: number): BedPlan[] {
  // Further entries are ignored. An unknown or missing name gives a bed 1.6 wide, and a quantity
  // other than exactly 2 gives a single bed.
  const [bed] = beds;
  const width = bedWidths[bed?.name ?? ''] ?? 1.6;
  const pillows = bed?.name === 'King' ? 4 : 2;
  if (bed?.quantity !== 2) return [{ middle, width, pillows }];
  // Half a bed plus 0.32 to either side leaves 0.64 for the table: two Queens around 0 stand at
  // -1.12 and 1.12.
  const half = width / 2 + 0.32;
  return [middle - half, middle + half].map((each) => ({ middle: each, width, pillows }));
}

type Layout = { plan: Plan; window: Opening; bedsAt: number };

const has = ({ features }: Room, ...words: readonly string[]): boolean => words.some((word) => features.includes(word));

const isSuite = (room: Room): boolean => has(room, 'Living Room', 'Full Kitchen', 'Separate Sitting Area');

const makeLayout = (width: number, metre: number, back: number, window: Opening, bedsAt: number): Layout => ({
  plan: { width, height: 2.75, back, focus: metre * back, openings: [window] },
  window,
  bedsAt,
});

/** Suites are wide, rooms with a view have a wall of glass, all others a window beside the bed. */
function layOut(room: Room): Layout {
  // The order of the tests decides: a suite stays a suite even with a view, and a view wins over
  // two beds.
  const hasTwoBeds = room.beds[0]?.quantity === 2;
  if (isSuite(room) && hasTwoBeds) return makeLayout(7.4, 126, 6, [1.0, 0.5, 0.9, 1.85], -1.2);
  if (isSuite(room)) return makeLayout(7.4, 138, 6, [0.3, 0.5, 1.5, 1.85], -1.6);
  if (has(room, 'City View', 'Balcony', 'Patio')) return makeLayout(5.6, 165, 5.4, [-2.5, 0.35, 5, 2.15], 0);
  if (hasTwoBeds) return makeLayout(6.2, 152, 5.7, [1.72, 0.5, 1.05, 1.85], -0.42);
  return makeLayout(5.6, 170, 5.4, [1.15, 0.45, 1.35, 1.9], -0.62);
}

/** What each hotel hangs or paints over its beds. */
function paintDecor(interior: Interior, { middle, width }: BedPlan): void {
  const decor = pick([paintArt, paintArch, paintSlats, paintMirror], interior.hotel.seed, 98);
  // The cap keeps decor within the bed's width: a King gets 1.1, a Double about 0.76.
  const wide = Math.min(width * 0.55, 1.1);
  decor(interior, [middle - wide / 2, 1.6, wide, 0.74]);
}

function furnish(interior: Interior, room: Room, { bedsAt, window }: Layout): void {
  const { fabric, back, width } = interior;
  const beds = placeBeds(room, bedsAt);
  // Among the layouts just the wall of glass, 5 wide, passes this limit. Decor and pendants are
  // left out there, as they would hang in front of the view.
  const hasGlassWall = window[2] > 4;
  if (!hasGlassWall) for (const bed of beds) paintDecor(interior, bed);
  const [first, last] = [beds[0], beds.at(-1)];
  if (!first || !last) return;
  // Two beds share one table between them, a single bed has one on each side: a King at -0.62 gets
  // them at -2 and 0.76.
  const edges =
    beds.length === 2
      ? [(first.middle + last.middle) / 2]
      : [first.middle - first.width / 2 - 0.38, last.middle + last.width / 2 + 0.38];
  for (const edge of edges) paintNightstand(interior, edge);
  if (beds.length === 1 && mix(interior.hotel.seed, 90) % 2 && !hasGlassWall)
    for (const edge of edges) paintPendant(interior, edge, back - 0.3, 1.75, 0.1);
  paintRug(
    interior,
    first.middle - first.width / 2 - 0.35,
    back - 2.75,
    last.middle - first.middle + first.width + 0.7,
    1.7,
  );
  for (const bed of beds) paintBed(interior, bed);
  // Suites are tested first, so an accessible suite gets suite furniture and no wheelchair.
  if (isSuite(room)) furnishSuite(interior, room);
  else if (room.isAccessible) paintWheelchair(interior, 1.5, back - 1.5);
  else if (!hasGlassWall && beds.length === 1)
    paintSofa(interior, { x: 1.85, z: back - 1.3, width: 0.85, colour: fabric.accent });
  if (!isSuite(room) && !room.isAccessible) paintPotPlant(interior, width / 2 - 0.3, back - 0.5, 1.1);
}

function furnishSuite(interior: Interior, room: Room): void {
  const { fabric, back } = interior;
  if (has(room, 'Full Kitchen')) paintKitchen(interior, 1.95, 1.75);
  else paintPotPlant(interior, 3.2, back - 0.6, 1.5);
  if (!has(room, 'Living Room', 'Sofa Bed')) {
    paintRoundTable(interior, 1.4, back - 1.5, 0.45, 0.72);
    return;
  }
  paintRug(interior, 0.15, back - 2.8, 2.6, 1.9);
  paintSofa(interior, { x: 1.4, z: back - 1.5, width: 2, colour: fabric.accent });
  paintRoundTable(interior, 1.4, back - 2.4, 0.46);
}

export function paintRoom(drawing: Drawing, hotel: Hotel, seed: number, room: Room): void {
  const layout = layOut(room);
  const interior = openInterior(drawing, hotel, seed, layout.plan);
  paintBoards(interior);
  // The limit of 4 is the one in `furnish`; change both together.
  paintWindow(interior, layout.window, layout.window[2] > 4 ? 3 : 1);
  furnish(interior, room, layout);
  paintVignette(interior);
}
