/*
 * Builds a room in perspective and supplies the parts that room pictures share: shell, floor,
 * window, blocks, glow and shade. `openInterior` has to run first: it settles light, view and
 * colours, paints the outlook and then the shell around the openings, and returns the `Interior`
 * that most other functions here draw with. Colours follow the hotel's seed, while the hour and
 * the slant of the sunlight follow the picture's seed. Sizes are in metres until the view turns
 * them into points of the drawing.
 */
import { getChance, pick } from '../world/chance';
import type { Hotel } from '../world/hotels';
import { darken, lighten, makeClear, mixColours, type Colour } from './colour';
import { HEIGHT, outline, roundedBox, trace, WIDTH, type Drawing, type Point } from './drawing';
import { paintGround, paintGrove, paintLand, paintSky, paintTown } from './landscape';
import { goInside, lights, shine, type Light } from './light';
import { getSurroundings } from './places';
import { createView, getWalls, onGround, onWall, type Spot, type View, type Wall } from './space';

/** A rectangle on the far wall: metres from the room's middle and from the floor. */
export type Opening = readonly [x: number, up: number, width: number, height: number];

/**
 * Base colours before any light falls on them; the painters pass them through `shine`. `wall` is
 * for the far wall alone, `side` for the side walls and part of the ceiling.
 */
export type Fabric = { wall: Colour; side: Colour; floor: Colour; wood: Colour; cloth: Colour; accent: Colour };

export type Interior = {
  drawing: Drawing;
  hotel: Hotel;
  /**
   * The picture's own seed, apart from `hotel.seed`: use this one for what may differ between two
   * pictures of a hotel, the other for what must stay the same.
   */
  seed: number;
  /** The light inside. */
  light: Light;
  /**
   * Takes metres from the middle, metres above the floor and the distance from the viewer, in that
   * order, and gives a point of the drawing.
   */
  view: View;
  width: number;
  height: number;
  /** How far away the far wall is. */
  back: number;
  /** The far wall, from its left end. */
  wall: Wall;
  fabric: Fabric;
  /**
   * Taken from the light outdoors, which is not kept here; it decides on sun patches and on warm
   * lamp colours.
   */
  isEvening: boolean;
};

/** Walls, floors and cloth that go together. */
const fabrics: readonly Fabric[] = [
  { wall: '#7f9c8a', side: '#f0f0e6', floor: '#c08d5f', wood: '#8f5f3e', cloth: '#eee4d2', accent: '#d9784f' },
  { wall: '#2c4a68', side: '#e8ebef', floor: '#b07c52', wood: '#83553a', cloth: '#d9e0e6', accent: '#e2a33f' },
  { wall: '#d08f6f', side: '#fbf0e4', floor: '#cda277', wood: '#945f40', cloth: '#f5e6d3', accent: '#2f6f78' },
  { wall: '#e2d3ba', side: '#faf5ec', floor: '#9a6a47', wood: '#6f4a35', cloth: '#eadcc6', accent: '#b5493a' },
  { wall: '#6f8fb3', side: '#f1f4f7', floor: '#c9a377', wood: '#a06f47', cloth: '#e4ebf1', accent: '#e9b44c' },
  { wall: '#7a4a62', side: '#f6ebe8', floor: '#b3835e', wood: '#72473a', cloth: '#f0dcd6', accent: '#e58f77' },
  { wall: '#3f6354', side: '#eef1e6', floor: '#b98755', wood: '#85583a', cloth: '#e6e6d2', accent: '#e0b255' },
  { wall: '#b9a48c', side: '#f7f1e8', floor: '#7f5f4b', wood: '#5c4236', cloth: '#e6dccf', accent: '#3f7f8c' },
  { wall: '#e3b7a6', side: '#fcf3ee', floor: '#d3ac84', wood: '#b07a55', cloth: '#fff0e6', accent: '#51708f' },
  { wall: '#4c5566', side: '#eceef0', floor: '#a77b58', wood: '#7d563d', cloth: '#dfe2e4', accent: '#c96f5a' },
];

/**
 * Morning stands here twice, so it holds two of the seven places.
 */
const hours = [lights.morning, lights.noon, lights.afternoon, lights.morning, lights.golden, lights.dusk, lights.night];

/** A hotel keeps its colours in all of its rooms; the hour changes from picture to picture. */
export const pickFabric = (hotel: Hotel): Fabric => pick(fabrics, hotel.seed, 81);

/** What lies outside, as seen from an upper floor. */
export function paintOutlook(drawing: Drawing, hotel: Hotel, light: Light, horizon: number, seed: number): void {
  const surroundings = getSurroundings(hotel);
  const backdrop = { drawing, light, horizon, seed };
  paintSky(backdrop);
  paintLand(surroundings.land, backdrop);
  // The sea already fills what lies below the horizon, so town, ground and trees would cover the
  // water.
  if (surroundings.land === 'sea') return;
  if (surroundings.isCentral) paintTown(backdrop, surroundings, 190);
  paintGround(drawing, light, horizon, '#9fb583');
  paintGrove(backdrop, horizon + 90, 70);
}

export type Plan = {
  width: number;
  height: number;
  back: number;
  /**
   * Height of the viewer's eye above the floor, 1.45 if left out.
   */
  eye?: number;
  focus: number;
  /**
   * Where the horizon lies in the drawing, in its own units and not in metres.
   */
  horizon?: number;
  /**
   * Fixes the hour; without it the picture's seed picks one.
   */
  hour?: Light;
  /**
   * Gaps left in the far wall. `paintWindow` adds just frame, sun and curtains, so a window
   * missing here would have plain wall behind its bars.
   */
  openings: readonly Opening[];
};

export function openInterior(drawing: Drawing, hotel: Hotel, seed: number, plan: Plan): Interior {
  const { width, height, back, eye = 1.45, focus, horizon = 312, hour, openings } = plan;
  const outside = hour ?? pick(hours, seed, 83);
  // Two lights are in use: `outside` for the outlook and `isEvening`, `light` for the surfaces
  // indoors.
  const light = goInside(outside);
  // Lists crop the edges: what is worth seeing fills the middle.
  const view = createView({ eye, focus: focus * 1.13, horizon });
  // The far wall is the front of a block one metre deep, with its front edge first and from left
  // to right. That is why `onBack` adds half the width: in a room 5.6 wide, x = 1.15 lies 3.95
  // from the wall's left end.
  const base: Spot[] = [
    [-width / 2, back],
    [width / 2, back],
    [width / 2, back + 1],
    [-width / 2, back + 1],
  ];
  const [wall] = getWalls(view, base, 0, height, [0.2, -0.9]);
  if (!wall) throw new Error('The far wall cannot be seen');
  // Must come before the shell, which leaves the openings free so that this shows through them.
  paintOutlook(drawing, hotel, outside, horizon, seed);
  const interior = {
    drawing,
    hotel,
    seed,
    light,
    view,
    width,
    height,
    back,
    wall,
    fabric: pickFabric(hotel),
    isEvening: outside.lamps > 0.3,
  };
  paintShell(interior, openings);
  return interior;
}

/** A rectangle on the far wall. */
export const onBack = ({ wall, width }: Interior, [x, up, wide, high]: Opening, out = 0): string =>
  onWall(wall, x + width / 2, up, wide, high, out);

function paintShell(interior: Interior, openings: readonly Opening[]): void {
  const { drawing, light, view, width, height, back, fabric } = interior;
  const half = width / 2;
  // Here `x` is a side, -1 for left and 1 for right, not a distance in metres.
  const corner = (x: number, up: number): Point => view(x * half, up, back);
  const [lowLeft, lowRight, highRight, highLeft] = [corner(-1, 0), corner(1, 0), corner(1, height), corner(-1, height)];
  // The near ends lie 0.9 in front of the eye and not at 0, where perspective has no finite point.
  const near = (x: number, up: number): Point => view(x * half, up, 0.9);
  const paint = shine(light, fabric.wall, 0.85);
  drawing.fillAround(
    drawing.fade([lighten(paint, 0.08), darken(paint, 0.08)]),
    onBack(interior, [-half, 0, width, height]),
    ...openings.map((opening) => onBack(interior, opening)),
  );
  // Both side walls get darker towards the viewer, and the right one is darker than the left at
  // either end, which sets the two apart.
  const [bright, dim] = [shine(light, fabric.side, 1), shine(light, fabric.side, 0.55)];
  drawing.fill(drawing.fade([dim, bright], [0, 0, 1, 0]), outline(lowLeft, highLeft, near(-1, height), near(-1, 0)));
  drawing.fill(
    drawing.fade([shine(light, fabric.side, 0.75), shine(light, fabric.side, 0.35)], [0, 0, 1, 0]),
    outline(lowRight, highRight, near(1, height), near(1, 0)),
  );
  drawing.fill(
    drawing.fade([dim, shine(light, '#ffffff', 0.95)]),
    outline(highLeft, highRight, near(1, height), near(-1, height)),
  );
  drawing.fill(
    drawing.fade([shine(light, fabric.floor, 0.95), shine(light, fabric.floor, 0.4)]),
    outline(lowLeft, lowRight, near(1, 0), near(-1, 0)),
  );
  paintCeiling(interior);
}

/** A raised part in its middle, with light along the edge. */
function paintCeiling({ drawing, light, view, width, height, back, isEvening }: Interior): void {
  const [half, far] = [width * 0.36, back - 0.5];
  const edge = outline(
    view(-half, height, far),
    view(half, height, far),
    view(half, height, 1),
    view(-half, height, 1),
  );
  // Painted whole, then covered by the smaller panel below, so that just a rim of light is left:
  // in a room 5.6 wide, 0.084 at the sides and 0.12 at the back. Both shapes end at 1, so there is
  // no rim in front.
  drawing.fill(makeClear(isEvening ? '#ffdf9f' : '#ffffff', 0.75), edge);
  const inner = half - width * 0.015;
  const [deep, open] = [shine(light, '#f6f2ea', 0.8), shine(light, '#ffffff', 1)];
  drawing.fill(
    drawing.fade([open, deep]),
    outline(
      view(-inner, height, far - 0.12),
      view(inner, height, far - 0.12),
      view(inner, height, 1),
      view(-inner, height, 1),
    ),
  );
}

/** Boards that run towards the viewer. */
export function paintBoards({ drawing, light, view, width, back, fabric }: Interior, gap = 0.45): void {
  const lines: string[] = [];
  // Starts one gap in from the left wall. The gap must be above zero, or the loop never ends.
  for (let x = -width / 2 + gap; x < width / 2; x += gap) lines.push(trace([view(x, 0, back), view(x, 0, 1.6)]));
  drawing.stroke(makeClear(shine(light, darken(fabric.floor, 0.4), 0.3), 0.3), 2, ...lines);
}

export function paintTiles(interior: Interior, gap = 1.2): void {
  const { drawing, light, view, width, back } = interior;
  // The boards' lines, set wider, serve as the joints that run into the depth; the loop below adds
  // those across.
  paintBoards(interior, gap);
  const lines: string[] = [];
  // With `back` 6 and the usual gap, joints lie at about 4.8, 3.6 and 2.4. Here too the gap must
  // be above zero.
  for (let z = back - gap; z > 2; z -= gap) lines.push(trace([view(-width / 2, 0, z), view(width / 2, 0, z)]));
  drawing.stroke(makeClear(light.shade, 0.3), 2, ...lines);
}

/** Frame, bars, curtains, and by day the light that falls in. */
export function paintWindow(interior: Interior, opening: Opening, bars = 1, hasCurtains = true): void {
  const { drawing, light, fabric, view, back, isEvening } = interior;
  const [x, up, width, height] = opening;
  const frame = shine(light, lighten(fabric.wood, 0.75), 0.9);
  // The two sides of the frame count as posts, hence `bars + 2`. Three bars in an opening 5 wide
  // put a post every 1.25; taking off 0.035 centres each on its place.
  const posts = Array.from({ length: bars + 2 }, (_, index) =>
    onBack(interior, [x + (index * width) / (bars + 1) - 0.035, up, 0.07, height]),
  );
  drawing.fill(
    frame,
    ...posts,
    onBack(interior, [x - 0.04, up + height - 0.04, width + 0.08, 0.08]),
    onBack(interior, [x - 0.08, up - 0.08, width + 0.16, 0.1]),
  );
  // The patch lies on the floor from 0.4 to 2.6 before the wall and leans 0.7 to one side. Paint
  // the floor first, or it covers the patch.
  if (!isEvening) {
    const shift = getChance(interior.seed, 84) < 0.5 ? -0.7 : 0.7;
    const patch = outline(
      view(x, 0, back - 0.4),
      view(x + width, 0, back - 0.4),
      view(x + width + shift, 0, back - 2.6),
      view(x + shift, 0, back - 2.6),
    );
    drawing.fill(makeClear(light.sun, 0.42), patch);
  }
  // Each curtain is 0.5 wide and hides 0.16 of the opening. It hangs from 0.2 above the opening to
  // 0.6 below it, but stops 0.04 above the floor: an opening at 0.45 and 1.9 high gets cloth from
  // 0.04 to 2.55.
  if (hasCurtains)
    for (const side of [-1, 1])
      paintCurtain(
        interior,
        side === -1 ? x - 0.34 : x + width - 0.16,
        Math.max(up - 0.6, 0.04),
        0.5,
        height + Math.min(up, 0.6) + 0.16,
      );
}

function paintCurtain(interior: Interior, x: number, up: number, width: number, height: number): void {
  const { drawing, light, fabric } = interior;
  const cloth = mixColours(fabric.cloth, '#ffffff', 0.25);
  drawing.fill(
    drawing.fade([shine(light, cloth, 0.95), shine(light, cloth, 0.5)], [0, 0, 1, 0.1]),
    onBack(interior, [x, up, width, height]),
  );
  // Shares of the cloth's width. At 0.5 wide the last fold ends at 0.475, still on the cloth.
  const folds = [0.18, 0.42, 0.68, 0.88].map((share) => onBack(interior, [x + width * share, up, 0.035, height]));
  drawing.fill(makeClear(light.shade, 0.35), ...folds);
}

/** A piece of furniture with straight sides, its left front corner at `x` and `z`. */
export type Block = { x: number; z: number; width: number; depth: number; height: number; up?: number };

/**
 * `z` is the front, and `depth` leads away from the viewer. It needs no full `Interior`, just
 * drawing, light and view.
 */
export function paintBlock(
  { drawing, light, view }: Pick<Interior, 'drawing' | 'light' | 'view'>,
  { x, z, width, depth, height, up = 0 }: Block,
  colour: Colour,
  top = lighten(colour, 0.18),
): void {
  for (const wall of getWalls(
    view,
    [
      [x, z],
      [x + width, z],
      [x + width, z + depth],
      [x, z + depth],
    ],
    up,
    height,
    [0.3, -0.6],
  )) {
    const paint = shine(light, colour, wall.light * 0.9);
    drawing.fill(drawing.fade([paint, darken(paint, 0.12)]), onWall(wall, 0, 0, wall.width, height));
  }
  // Points further down the drawing have a larger second value. The top shows just when its front
  // edge lies lower than its back edge, that is, when it is below the eye: at an eye height of
  // 1.45, a top at 0.72 is painted and one at 2 is not.
  const [, edge] = view(0, up + height, z);
  if (edge > view(0, up + height, z + depth)[1])
    drawing.fill(shine(light, top, 1), onGround(view, x, z, width, depth, up + height));
}

/** What furniture keeps from the light, on the floor. */
export const paintFootprint = ({ drawing, light, view }: Interior, { x, z, width, depth }: Block): void =>
  drawing.fill(
    makeClear(darken(light.shade, 0.35), 0.3),
    onGround(view, x - 0.08, z - 0.12, width + 0.3, depth + 0.12),
  );

/** Light from a lamp, as a soft ball. */
export const paintGlow = ({ drawing, isEvening }: Interior, [x, y]: Point, size: number): void =>
  drawing.fill(
    drawing.glow(isEvening ? ['#ffe2a6c0', '#ffd28a40', '#ffd28a00'] : ['#fff3d470', '#fff3d400']),
    roundedBox(x - size, y - size, size * 2, size * 2),
  );

/** Text lies over the lower part of pictures: it stays calm and a little darker. */
export const paintVignette = ({ drawing, light }: { drawing: Drawing; light: Light }): void => {
  const shade = darken(light.shade, 0.4);
  // Starts fully clear, so no edge shows where it begins, and runs 6 past the bottom of the
  // picture.
  drawing.fill(
    drawing.fade([makeClear(shade, 0), makeClear(shade, 0.28)]),
    roundedBox(0, HEIGHT * 0.8, WIDTH, HEIGHT * 0.2 + 6),
  );
};
