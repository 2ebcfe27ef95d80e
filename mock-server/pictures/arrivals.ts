/*
 * Paints three whole scenes: a family arriving at a hotel, a dinner table by a window and an
 * airport hall with a plane outside. Each function draws from back to front on the drawing it is
 * given, so a later call covers an earlier one and the order of calls is part of the picture. The
 * arrival and the dinner take the hotel and a seed; the airport has fixed values and looks the
 * same for every hotel.
 */
import type { Hotel } from '../world/hotels';
import { makeBuilding, paintBuilding } from './buildings';
import { darken, makeClear } from './colour';
import { paintTable } from './dining';
import { ellipse, outline, roundedBox, trace, type Drawing } from './drawing';
import { paintEntrance } from './entrance';
import { paintPendant } from './furniture';
import { openInterior, paintBoards, paintVignette, paintWindow, type Opening } from './interior';
import { paintGround, paintLand, paintSky } from './landscape';
import { lights, shine } from './light';
import { paintTree } from './plants';
import { paintFlowers, paintPerson, paintSuitcase } from './props';
import { createView, turn, type Spot } from './space';

/** A family before the door. */
export function paintArrival(drawing: Drawing, hotel: Hotel, seed: number): void {
  const light = lights.morning;
  const [horizon, eye] = [560, 1.9];
  // Sky, hills and ground share this backdrop's horizon, and the view below is made with the same
  // one, so that the building stands on the painted land.
  const backdrop = { drawing, light, horizon, seed };
  paintSky(backdrop);
  paintLand('hills', backdrop);
  paintGround(drawing, light, horizon, '#e3d3ba');
  const view = turn(createView({ eye, focus: 1020, horizon }), -15, 25, 0.06);
  // The shape and the three storeys are fixed, but the seed still decides whether the lodge is
  // mirrored and which windows it has. The entrance therefore takes its door from the finished
  // building and not from the plan.
  const building = makeBuilding('lodge', 3, seed);
  const sun: Spot = [0.4, -0.85];
  const materials = { main: '#f3e4cf', second: '#d98f6c', dark: '#8b5f4b', trim: '#ffffff', roof: '#6b5a66' };
  paintBuilding({ drawing, light, view, sun, materials, seed }, building);
  paintEntrance({ drawing, light, brand: hotel.brand, view, sun, door: building.door });
  drawing.fill(drawing.fade([shine(light, '#ecdcc4', 1), shine(light, '#d8c0a0', 0.6)]), roundedBox(0, 636, 1200, 170));
  // People, flowers and the suitcase are placed in pixels, not through the building's view. The
  // metre is the scale: at 152, a height of 1.8 comes to about 274 pixels.
  const place = (x: number, y: number, metre = 152) => ({ drawing, light, x, y, metre });
  // The x also serves as the seed, so the two trees are drawn from different seeds.
  for (const [x, size] of [
    [70, 520],
    [1130, 560],
  ] as const)
    paintTree('round', { drawing, light, x, y: 690, size, seed: x });
  paintFlowers(place(170, 712, 90), 3.4, '#f28f9d', 4);
  paintFlowers(place(1040, 712, 90), 3.4, '#f28f9d', 6);
  paintPerson(place(470, 742), { seed: 3, height: 1.8, isSeenFromBehind: true });
  paintPerson(place(720, 744), { seed: 12, height: 1.68, hasCase: true, isSeenFromBehind: true });
  paintPerson(place(560, 750), { seed: 21, height: 1.12, isSeenFromBehind: true });
  paintPerson(place(640, 752), { seed: 34, height: 0.95, isSeenFromBehind: true });
  paintSuitcase(place(392, 744), '#e8b24c');
}

/** An evening for two by the window. */
export function paintDinner(drawing: Drawing, hotel: Hotel, seed: number): void {
  const back = 4.6;
  const window: Opening = [-2.1, 0.5, 4.2, 2.1];
  const interior = openInterior(drawing, hotel, seed, {
    width: 5.6,
    height: 2.9,
    back,
    focus: 190 * back,
    horizon: 262,
    hour: lights.dusk,
    openings: [window],
  });
  paintBoards(interior);
  paintWindow(interior, window, 2);
  // The lamps hang at x -0.5 and 0.5, on both sides of the table's middle at 0, and half a metre
  // farther back than the table.
  for (const x of [-0.5, 0.5]) paintPendant(interior, x, back - 1.2, 2.05, 0.15);
  paintTable(interior, { x: 0, z: back - 1.7, radius: 0.68, seed });
  paintVignette(interior);
}

/** Past the tall panes a plane is climbing. */
export function paintAirport(drawing: Drawing): void {
  const light = lights.golden;
  const backdrop = { drawing, light, horizon: 520, seed: 17 };
  paintSky(backdrop);
  paintLand('hills', backdrop);
  drawing.fill(
    drawing.fade([shine(light, '#b9b3ad', 0.9), shine(light, '#8f8e96', 0.5)]),
    roundedBox(0, 520, 1200, 140),
  );
  drawing.stroke(
    '#ffffffa0',
    5,
    trace([
      [0, 590],
      [1200, 560],
    ]),
  );
  const white = drawing.fade([shine(light, '#ffffff', 1), shine(light, '#c9cfdf', 0.5)]);
  // Tail and far wing come before the white body, which covers their roots; the near wing and the
  // engine come after it and lie on top.
  drawing.fill(shine(light, '#2d6fa3', 0.7), outline([300, 372], [250, 268], [312, 262], [392, 350]));
  drawing.fill(shine(light, '#b9c3d3', 0.5), outline([560, 330], [500, 232], [546, 226], [690, 308]));
  drawing.fill(white, 'M270 392q-6-26 40-34l470-74q96-12 120 18 8 30-84 50l-430 66q-96 14-116-26z');
  drawing.fill(shine(light, '#dfe5ee', 0.6), outline([520, 380], [400, 506], [456, 504], [690, 356]));
  drawing.fill(shine(light, '#59647c', 0.5), ellipse(540, 432, 34, 17));
  // Fifteen short strokes follow the rising body: each starts 28 pixels farther right and 4.4
  // higher, from (390, 358) to (782, 296.4).
  const panes = Array.from({ length: 15 }, (_, index) =>
    trace([
      [390 + index * 28, 358 - index * 4.4],
      [397 + index * 28, 357 - index * 4.4],
    ]),
  );
  drawing.stroke(shine(light, '#44607f', 0.5), 9, ...panes);
  drawing.fill(shine(light, '#44607f', 0.4), outline([838, 292], [880, 292], [892, 304], [842, 308]));
  const frame = shine(light, '#4a4d63', 0.25);
  // The frame is painted after the plane, so the plane appears behind the glass. Its posts are 16
  // wide and start 296 apart, which leaves openings of 280; the last post ends at the right edge,
  // 1184 + 16 = 1200.
  drawing.fill(
    frame,
    ...[0, 296, 592, 888, 1184].map((x) => roundedBox(x, 0, 16, 660)),
    roundedBox(0, 120, 1200, 12),
    roundedBox(0, 640, 1200, 24),
  );
  drawing.fill(
    drawing.fade([shine(light, '#c7b5a5', 0.9), shine(light, '#7d7080', 0.3)]),
    roundedBox(0, 664, 1200, 142),
  );
  // Light falls through the four openings onto the floor. A beam begins at the 280 pixels between
  // two posts and is 300 wide at the bottom. The term with 460 spreads the beams: the first shifts
  // 88.8 pixels to the left, the last 88.8 to the right.
  const beams = [16, 312, 608, 904].map((x) =>
    outline([x, 664], [x + 280, 664], [x + 190 + (x - 460) * 0.2, 806], [x - 110 + (x - 460) * 0.2, 806]),
  );
  drawing.fill(makeClear(light.sun, 0.35), ...beams);
  for (const x of [120, 250, 900, 1030]) {
    drawing.fill(makeClear(darken(light.shade, 0.4), 0.4), ellipse(x + 56, 742, 70, 9));
    drawing.fill(shine(light, '#35506f', 0.5), roundedBox(x, 632, 112, 66, 14), roundedBox(x - 4, 690, 120, 20, 9));
    drawing.fill(shine(light, '#8f95a3', 0.5), roundedBox(x + 12, 708, 8, 34), roundedBox(x + 92, 708, 8, 34));
  }
  paintPerson({ drawing, light, x: 588, y: 748, metre: 150 }, { seed: 5, hasCase: true, isSeenFromBehind: true });
}
