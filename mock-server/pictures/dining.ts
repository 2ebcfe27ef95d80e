/*
 * Paints the hotel's places to eat and drink, and the tableware that goes with them. The room
 * scenes open an interior, paint floor, window and shelves at the back, and then the furniture
 * from far to near. Small things are drawn around a Spot, a point on the picture with a scale in
 * pixels per metre, so the same glass or plate fits a distant table and a close one. Later strokes
 * cover earlier ones, so the calls have to stay in this order.
 */
import { getChance, mix, pick } from '../world/chance';
import type { Hotel } from '../world/hotels';
import { darken, lighten, makeClear, mixColours, type Colour } from './colour';
import { ellipse, outline, round, roundedBox, trace, type Drawing, type Point } from './drawing';
import { paintPendant, paintPotPlant } from './furniture';
import {
  onBack,
  openInterior,
  paintBlock,
  paintBoards,
  paintVignette,
  paintWindow,
  type Interior,
  type Opening,
} from './interior';
import { lights, shine, type Light } from './light';

/**
 * Here x and y are pixels on the picture, and metre tells how many pixels one metre takes at that
 * place.
 */
type Spot = { drawing: Drawing; light: Light; x: number; y: number; metre: number };

/**
 * Turns metres into pixels. Up is positive in metres but smaller in pixels: from (600, 660) at 900
 * a metre, 0.3 right and 0.06 up gives (870, 606).
 */
const at = ({ x, y, metre }: Spot, right: number, up: number): Point => [x + right * metre, y - up * metre];
const oval = (spot: Spot, right: number, up: number, rx: number, ry: number): string =>
  ellipse(...at(spot, right, up), rx * spot.metre, ry * spot.metre);

export function paintGlass(spot: Spot, right: number, up: number, wine: Colour): void {
  const { drawing, metre } = spot;
  const [x, y] = at(spot, right, up);
  const [half, high] = [0.042 * metre, 0.11 * metre];
  drawing.stroke(
    '#ffffffb0',
    0.01 * metre,
    trace([
      [x, y],
      [x, y - high * 0.9],
    ]),
    trace([
      [x - half * 0.8, y],
      [x + half * 0.8, y],
    ]),
  );
  // The two curves meet 0.85 of the height above the foot, whatever the top is. Glass and wine
  // therefore share the same bottom, and the top sets how far each is filled: 1.9 for the bowl,
  // 1.45 for the wine. The stem reaches 0.9 and so touches the bowl.
  const bowl = (top: number) =>
    `M${round(x - half)} ${round(y - high * top)}q0 ${round(high * (top - 0.85))} ${round(half)} ${round(high * (top - 0.85))}t${round(half)} ${round(-high * (top - 0.85))}z`;
  drawing.fill('#ffffff60', bowl(1.9));
  drawing.fill(makeClear(wine, 0.85), bowl(1.45));
}

export function paintCandle(spot: Spot, right: number, up: number): void {
  const { drawing, metre } = spot;
  const [x, y] = at(spot, right, up);
  // The glow comes first, so that candle and flame stand out before it.
  drawing.fill(drawing.glow(['#ffe3a0d0', '#ffc96a50', '#ffc96a00']), ellipse(x, y - metre * 0.16, metre * 0.42));
  drawing.fill('#fff6e2', roundedBox(x - metre * 0.025, y - metre * 0.13, metre * 0.05, metre * 0.13, 2));
  drawing.fill(
    '#ffb347',
    `M${round(x)} ${round(y - metre * 0.22)}q${round(metre * 0.035)} ${round(metre * 0.05)} 0 ${round(metre * 0.08)}q${round(-metre * 0.035)} ${round(-metre * 0.03)} 0 ${round(-metre * 0.08)}z`,
  );
}

/** A plate with something colourful on it. */
export function paintPlate(spot: Spot, right: number, up: number, size: number, seed: number): void {
  const { drawing, light } = spot;
  const food = pick(['#e07a4f', '#7fa85a', '#e8b24c', '#c9566a'], seed, 1);
  // The ovals are flattened to about a third because the plate is seen at a slant. Shadow, rim,
  // hollow and food follow from below to above, and the food's offsets grow with the plate.
  drawing.fill(makeClear(darken(light.shade, 0.4), 0.3), oval(spot, right + 0.01, up - 0.012, size, size * 0.3));
  drawing.fill(shine(light, '#ffffff', 1), oval(spot, right, up, size, size * 0.3));
  drawing.fill(shine(light, '#e6e4e6', 0.9), oval(spot, right, up, size * 0.7, size * 0.19));
  drawing.fill(shine(light, food, 0.9), oval(spot, right - size * 0.12, up + size * 0.07, size * 0.33, size * 0.15));
  drawing.fill(shine(light, '#8db663', 1), oval(spot, right + size * 0.2, up + size * 0.06, size * 0.17, size * 0.1));
}

/** A chair seen from its side, turned towards the table. */
function paintChair(spot: Spot, right: number, facing: number, colour: Colour, wood: Colour): void {
  const { drawing, light, metre } = spot;
  // Facing is 1 or -1 and mirrors the chair. The back lies at -0.27 times facing, on the side away
  // from the table.
  const point = (dx: number, up: number) => at(spot, right + dx * facing, up);
  drawing.stroke(
    shine(light, wood, 0.4),
    metre * 0.04,
    trace([point(-0.2, 0), point(-0.17, 0.45)]),
    trace([point(0.2, 0), point(0.17, 0.45)]),
  );
  drawing.stroke(
    shine(light, colour, 0.65),
    metre * 0.09,
    trace([point(-0.27, 0.95), point(-0.2, 0.47), point(0.2, 0.47)]),
  );
}

type Table = { x: number; z: number; radius: number; seed: number };

/** A round table under a cloth, laid for two. */
export function paintTable(interior: Interior, { x, z, radius, seed }: Table): void {
  const { drawing, light, view, fabric } = interior;
  const [left, floor] = view(x, 0, z);
  // The scale is measured by projecting two points one metre apart at the table's depth, so cloth,
  // chairs and plates shrink together with distance.
  const metre = view(x + 1, 0, z)[0] - left;
  const spot: Spot = { drawing, light, x: left, y: floor, metre };
  const flat = radius * 0.26;
  const [top, hem] = [0.75, 0.2];
  // The chairs are painted before the cloth, which covers whatever reaches under it. The left
  // chair gets facing 1 and the right one -1, so both look at the table.
  for (const side of [-1, 1]) paintChair(spot, side * (radius + 0.22), -side, fabric.accent, fabric.wood);
  drawing.fill(makeClear(darken(light.shade, 0.4), 0.4), oval(spot, 0.06, 0, radius * 1.1, flat * 0.9));
  const [leftX, topY] = at(spot, -radius, top);
  const drop = (top - hem) * metre;
  const [r, sag] = [radius * metre, flat * metre];
  // The cloth drops 0.55 metres and draws in by a tenth of the radius on each side, with a lower
  // edge that curves towards the viewer. Its straight upper edge disappears under the oval of the
  // table top, which is painted later.
  drawing.fill(
    drawing.fade(
      [shine(light, '#ffffff', 0.35), shine(light, '#ffffff', 0.9), shine(light, '#ffffff', 0.25)],
      [0, 0, 1, 0],
    ),
    `M${round(leftX)} ${round(topY)}l${round(r * 0.1)} ${round(drop)}q${round(r * 0.9)} ${round(sag * 1.7)} ${round(r * 1.8)} 0l${round(r * 0.1)} ${round(-drop)}z`,
  );
  // The folds follow the slant of the cloth: their lower ends lie 6% nearer the middle than their
  // upper ones.
  const folds = [-0.6, -0.25, 0.15, 0.55].map((right) =>
    trace([at(spot, right * radius, top - 0.12), at(spot, right * radius * 0.94, hem)]),
  );
  drawing.stroke(makeClear(light.shade, 0.3), 2.5, ...folds);
  drawing.fill(shine(light, '#fffdf8', 1), oval(spot, 0, top, radius, flat));
  for (const side of [-1, 1]) {
    // Adding the side to the seed gives the two plates different draws.
    paintPlate(spot, side * radius * 0.52, top - 0.02, radius * 0.32, seed + side);
    paintGlass(spot, side * radius * 0.22, top + 0.07, side === 1 ? '#a33a4c' : '#f0d27a');
  }
  paintCandle(spot, 0, top);
}

/** Shelves with bottles, lit from behind. */
function paintShelves(interior: Interior, [x, up, width, height]: Opening): void {
  const { drawing, light, fabric, seed } = interior;
  drawing.fill(shine(light, darken(fabric.wood, 0.3), 0.5), onBack(interior, [x, up, width, height]));
  // A shelf is about 0.62 metres high, rounded to a whole number of rows: heights of 1.9 and 1.65
  // both give 3.
  const rows = Math.round(height / 0.62);
  for (let row = 0; row < rows; row += 1) {
    const base = up + 0.08 + (row * height) / rows;
    drawing.fill(
      drawing.fade(['#ffdf9c', '#e79a4f']),
      onBack(interior, [x + 0.07, base, width - 0.14, height / rows - 0.12]),
    );
  }
  // Bottles are collected by colour, so that one fill can paint all of a colour. The three lists
  // match the three colours below by position.
  const bottles: string[][] = [[], [], []];
  for (let index = 0; index < rows * Math.floor(width / 0.2); index += 1) {
    // Counting goes down a column first and then on to the next, 0.2 metres farther. With 3 rows,
    // index 7 stands in row 1 and column 2, so it starts at x + 0.52.
    const row = index % rows;
    const left = x + 0.12 + Math.floor(index / rows) * 0.2;
    const high = 0.24 + getChance(seed, 830 + index) * 0.1;
    const base = up + 0.08 + (row * height) / rows;
    bottles[mix(seed, 830 + index) % 3]?.push(
      onBack(interior, [left, base, 0.1, high]),
      onBack(interior, [left + 0.035, base + high, 0.03, 0.08]),
    );
  }
  for (const [index, paths] of bottles.entries())
    drawing.fill(shine(light, ['#3f6f5a', '#8c3f3a', '#4a5a78'][index] ?? '', 0.5), ...paths);
}

export function paintRestaurant(drawing: Drawing, hotel: Hotel, seed: number): void {
  const back = 7.6;
  // Even seeds put the window on the left and the shelves on the right, odd seeds the reverse. The
  // two must change together: the window ends at 0.4 where the shelves begin at 1, or begins at
  // -0.4 where they end at -1. The plant stands at the end with the shelves.
  const isLeft = seed % 2 === 0;
  const window: Opening = isLeft ? [-3.6, 0.5, 4, 2.4] : [-0.4, 0.5, 4, 2.4];
  const interior = openInterior(drawing, hotel, seed, {
    width: 8.4,
    height: 3.5,
    back,
    focus: 108 * back,
    horizon: 318,
    openings: [window],
  });
  paintBoards(interior);
  paintWindow(interior, window, 3, false);
  paintShelves(interior, isLeft ? [1, 0.9, 2.6, 1.9] : [-3.6, 0.9, 2.6, 1.9]);
  for (const x of [-2.7, 0, 2.7]) paintPendant(interior, x, back - 2.2, 2.45, 0.22);
  paintTable(interior, { x: -2.6, z: back - 1.5, radius: 0.5, seed });
  paintTable(interior, { x: 2.6, z: back - 1.5, radius: 0.5, seed: seed + 3 });
  paintPotPlant(interior, isLeft ? 3.8 : -3.8, back - 0.8, 1.5);
  // The nearest table is painted last because it may cover the two behind it. The seed offsets 0,
  // 3 and 7 keep the six plates on different seeds.
  paintTable(interior, { x: 0, z: back - 3.6, radius: 0.72, seed: seed + 7 });
  paintVignette(interior);
}

/** A long counter with stools before the lit shelves. */
export function paintBar(drawing: Drawing, hotel: Hotel, seed: number): void {
  const back = 6.4;
  const interior = openInterior(drawing, hotel, seed, {
    width: 7.4,
    height: 3.2,
    back,
    focus: 122 * back,
    horizon: 300,
    openings: [],
  });
  const { light, fabric, view } = interior;
  paintBoards(interior);
  paintShelves(interior, [-2.8, 1.15, 5.6, 1.65]);
  // The front of the counter stands 2 metres before the back wall; panels, top, glasses, stools
  // and lamps are measured from it.
  const z = back - 2;
  paintBlock(interior, { x: -3.1, z, width: 6.2, depth: 0.7, height: 1.08 }, mixColours(fabric.wall, fabric.wood, 0.3));
  const panels = Array.from({ length: 12 }, (_, index) =>
    trace([view(-2.85 + index * 0.52, 0.1, z), view(-2.85 + index * 0.52, 1, z)]),
  );
  drawing.stroke(makeClear(darken(fabric.wall, 0.6), 0.35), 3, ...panels);
  // The top lies on the counter at 1.08 and is 0.07 thick. It stands out 0.15 in front and 0.1 at
  // both ends.
  paintBlock(
    interior,
    { x: -3.2, z: z - 0.15, width: 6.4, depth: 0.95, height: 0.07, up: 1.08 },
    lighten(fabric.wood, 0.1),
    lighten(fabric.wood, 0.35),
  );
  // Just above the surface, which lies at 1.08 + 0.07 = 1.15, and a little behind the counter's
  // front.
  const [left, top] = view(0, 1.16, z + 0.1);
  const spot: Spot = { drawing, light, x: left, y: top, metre: view(1, 0, z)[0] - left };
  // The glasses are drawn half as large again. Dividing the position by 1.5 cancels the larger
  // scale, so they stay where the list puts them.
  for (const [index, right] of [-1.9, -0.5, -0.25, 1.2].entries())
    paintGlass(
      { ...spot, metre: spot.metre * 1.5 },
      right / 1.5,
      0,
      ['#e8794f', '#f0c65a', '#c9455c', '#9fc46a'][index] ?? '',
    );
  paintCandle(spot, 0.45, 0);
  paintCandle(spot, -1.2, 0);
  // The stools stand before the counter and so must be painted after it.
  for (const x of [-2.1, -0.7, 0.7, 2.1]) paintStool(interior, x, z - 0.65);
  for (const x of [-2, 0, 2]) paintPendant(interior, x, z, 2.3, 0.2);
  paintVignette(interior);
}

function paintStool({ drawing, light, view, fabric }: Interior, x: number, z: number): void {
  const [left, floor] = view(x, 0, z);
  const spot: Spot = { drawing, light, x: left, y: floor, metre: view(x + 1, 0, z)[0] - left };
  drawing.fill(makeClear(darken(light.shade, 0.4), 0.35), oval(spot, 0.04, 0, 0.28, 0.06));
  // The legs lean inwards, 0.7 times as far apart at the top as on the floor. The seat is painted
  // after them and hides their ends.
  const legs = [-0.2, -0.07, 0.07, 0.2].map((right) => trace([at(spot, right, 0), at(spot, right * 0.7, 0.74)]));
  drawing.stroke(
    shine(light, darken(fabric.wood, 0.2), 0.4),
    spot.metre * 0.035,
    ...legs,
    trace([at(spot, -0.17, 0.24), at(spot, 0.17, 0.24)]),
  );
  // The darker oval 5 centimetres lower shows as the edge of the seat.
  drawing.fill(shine(light, darken(fabric.accent, 0.2), 0.5), oval(spot, 0, 0.75, 0.22, 0.075));
  drawing.fill(shine(light, fabric.accent, 0.95), oval(spot, 0, 0.8, 0.22, 0.07));
}

/** A table by the window, seen from a chair: cup, croissant, juice and fruit. */
export function paintBreakfast(drawing: Drawing, hotel: Hotel, seed: number): void {
  const back = 3.2;
  const window: Opening = [-1.75, 0.75, 3.5, 1.75];
  const interior = openInterior(drawing, hotel, seed, {
    width: 4.6,
    height: 2.8,
    back,
    focus: 235 * back,
    horizon: 300,
    eye: 1.5,
    hour: pick([lights.morning, lights.noon, lights.afternoon], seed, 3),
    openings: [window],
  });
  paintWindow(interior, window, 2);
  const { light, fabric } = interior;
  const wood = lighten(fabric.wood, 0.3);
  // The table is placed in pixels and not through the room's view. The dark oval lies 18 pixels
  // lower than the bright one, which makes the edge of the board.
  drawing.fill(makeClear(darken(light.shade, 0.4), 0.3), ellipse(600, 700, 640, 190));
  drawing.fill(shine(light, darken(wood, 0.3), 0.4), ellipse(600, 690, 620, 180));
  drawing.fill(drawing.fade([shine(light, wood, 1), shine(light, wood, 0.6)]), ellipse(600, 672, 620, 180));
  layBreakfast({ drawing, light, x: 600, y: 660, metre: 900 }, seed);
}

/**
 * All measures are in metres from the spot, so a caller can set the table at another place or size
 * by changing x, y and metre.
 */
export function layBreakfast(spot: Spot, seed: number): void {
  const { drawing, light } = spot;
  const white = drawing.fade([shine(light, '#ffffff', 1), shine(light, '#ffffff', 0.45)], [0, 0, 1, 0]);
  const shadow = (right: number, up: number, size: number) =>
    drawing.fill(makeClear(darken(light.shade, 0.3), 0.3), oval(spot, right + 0.02, up - 0.012, size, size * 0.28));
  // Leaves and blossoms share these offsets, and the blossoms spread 1.6 times as far. The vase is
  // painted after them and covers the lower ones.
  const bunch = [-0.03, 0.02, 0.06, 0, 0.04];
  drawing.fill(
    shine(light, '#6f9f6a', 0.7),
    ...bunch.map((right, index) => oval(spot, right - 0.28, 0.2 + index * 0.035, 0.05, 0.035)),
  );
  drawing.fill(
    shine(light, pick(['#f3a0ac', '#f7cf6a', '#ffffff'], seed, 2), 1),
    ...bunch.map((right, index) => oval(spot, right * 1.6 - 0.29, 0.25 + index * 0.03, 0.026, 0.026)),
  );
  drawing.fill(
    white,
    outline(at(spot, -0.32, 0.2), at(spot, -0.23, 0.2), at(spot, -0.24, 0.04), at(spot, -0.31, 0.04)),
  );
  shadow(0.3, 0.06, 0.07);
  drawing.fill(
    '#ffffff90',
    outline(at(spot, 0.25, 0.27), at(spot, 0.35, 0.27), at(spot, 0.335, 0.05), at(spot, 0.265, 0.05)),
  );
  // The juice lies slightly inside the glass and ends 5 centimetres below its rim; the flat oval
  // is its surface.
  drawing.fill(
    '#f7a53c',
    outline(at(spot, 0.254, 0.22), at(spot, 0.346, 0.22), at(spot, 0.332, 0.06), at(spot, 0.268, 0.06)),
    oval(spot, 0.3, 0.22, 0.046, 0.011),
  );
  paintCroissant(spot);
  shadow(0.16, -0.07, 0.14);
  drawing.fill(shine(light, '#ffffff', 0.95), oval(spot, 0.16, -0.06, 0.14, 0.045));
  // The handle is a ring around 0.25, and the cup reaches to 0.24. Painted first, its inner part
  // disappears behind the cup.
  drawing.stroke(shine(light, '#ffffff', 0.8), spot.metre * 0.014, oval(spot, 0.25, 0.01, 0.03, 0.03));
  const [left, y] = at(spot, 0.08, 0.06);
  const [w, h] = [0.16 * spot.metre, 0.12 * spot.metre];
  drawing.fill(
    white,
    `M${round(left)} ${round(y)}c0 ${round(h)} ${round(w * 0.2)} ${round(h * 1.05)} ${round(w / 2)} ${round(h * 1.05)}s${round(w / 2)} 0 ${round(w / 2)} ${round(-h * 1.05)}z`,
  );
  // The rim is as wide as the cup, 2 * 0.08 = 0.16. The coffee is a little smaller, so a pale
  // border remains, and the foam lies on top.
  drawing.fill(shine(light, '#f4f1ee', 0.8), oval(spot, 0.16, 0.06, 0.08, 0.022));
  drawing.fill('#7a4a2e', oval(spot, 0.16, 0.058, 0.069, 0.017));
  drawing.fill('#d9a878', oval(spot, 0.155, 0.058, 0.03, 0.008));
}

function paintCroissant(spot: Spot): void {
  const { drawing, light } = spot;
  drawing.fill(makeClear(darken(light.shade, 0.3), 0.3), oval(spot, -0.11, -0.042, 0.2, 0.058));
  drawing.fill(shine(light, '#ffffff', 1), oval(spot, -0.13, -0.03, 0.2, 0.058));
  drawing.fill(shine(light, '#e4e6ea', 0.9), oval(spot, -0.13, -0.028, 0.14, 0.038));
  // The pieces go from the two tips inwards. The largest, in the middle, comes last and overlaps
  // its neighbours.
  const parts: readonly (readonly [number, number, number])[] = [
    [-0.22, -0.022, 0.03],
    [-0.19, 0, 0.042],
    [-0.07, 0, 0.042],
    [-0.04, -0.022, 0.03],
    [-0.13, 0.012, 0.052],
  ];
  for (const [right, up, r] of parts)
    drawing.fill(drawing.fade(['#f2bd6b', '#c97c38']), oval(spot, right, up, r, r * 0.78));
  drawing.fill('#d9414e', ...[0.05, 0.085].map((dx) => oval(spot, dx - 0.03 - 0.03, -0.045, 0.016, 0.014)));
}
