/*
 * Paints the ground between a building and the lower edge of the sheet in one of six styles, which
 * share the Forecourt argument and are looked up in the forecourts table. Objects are placed by
 * the sheet position of their feet; standAt adds the scale that holds there, and trees and props
 * are sized by it. Within a painter the ground comes first and the objects follow, broadly from
 * far to near, since later fills cover earlier ones. paintWater and paintFrame are layers of their
 * own that a caller has to add.
 */
import { getChance, mix, pick } from '../world/chance';
import { darken, lighten, makeClear, mixColours, type Colour } from './colour';
import { ellipse, outline, round, roundedBox, trace, type Drawing, type Point } from './drawing';
import { paintGlints } from './landscape';
import { grow, shine, type Light } from './light';
import type { Surroundings, Tree } from './places';
import { paintTree } from './plants';
import {
  chooseSide,
  paintCar,
  paintFlag,
  paintFlowers,
  paintFountain,
  paintLampPost,
  paintLounger,
  paintParasol,
  paintPerson,
  pickFlower,
  pickPaint,
  type Place,
} from './props';

/** The ground before a building, down to the lower edge of the sheet. */
export type Forecourt = {
  drawing: Drawing;
  light: Light;
  surroundings: Surroundings;
  seed: number;
  accent: Colour;
  /**
   * The height of the eye on the sheet. standAt divides the distance from here down to the feet by
   * eye: with a horizon at 400 and an eye of 2 m, feet at 600 get 100 units a metre. Feet have to
   * lie below it, or the scale becomes zero or negative.
   */
  horizon: number;
  /** How high the viewer's eye is, in metres. */
  eye: number;
  /** Where the building meets the ground, on the sheet. */
  floor: number;
  /** Where the door is. */
  door: number;
};

/**
 * Grounds end here and the joints measure their perspective from here, so a change also moves
 * kerbs, paths and the pool.
 */
const BOTTOM = 806;

/** Where somebody stands whose feet are at this point of the sheet. */
export const standAt = ({ drawing, light, horizon, eye }: Forecourt, x: number, y: number): Place => ({
  drawing,
  light,
  x,
  y,
  metre: (y - horizon) / eye,
});

const band = (top: number, bottom: number): string => roundedBox(0, top, 1200, bottom - top);

/** A strip that runs from the door towards the viewer. */
const path = ({ horizon, door, floor }: Forecourt, half: number): string => {
  // Slides a point along the line that meets the others at the door's x on the horizon, so the
  // strip widens towards the viewer. With horizon 400, floor 600 and half 60, the half width at
  // 806 is 60 * 406 / 200, about 122. The floor must not lie on the horizon, as that divides by
  // zero.
  const edge = (x: number, y: number): Point => [door + ((x - door) * (y - horizon)) / (floor - horizon), y];
  return outline(
    edge(door - half, floor),
    edge(door + half, floor),
    edge(door + half, BOTTOM),
    edge(door - half, BOTTOM),
  );
};

export function paintTreeAt(
  court: Forecourt,
  x: number,
  y: number,
  height: number,
  kind: Tree = court.surroundings.trees[0] ?? 'round',
): void {
  const { drawing, light, seed } = court;
  const { metre } = standAt(court, x, y);
  // The spot itself goes into the seed, so trees of one picture differ in size and shape, yet a
  // tree that stays put looks the same each time.
  const own = mix(seed, Math.round(x * 7 + y));
  paintTree(kind, { drawing, light, x, y, size: metre * height * (0.9 + getChance(own, 1) * 0.25), seed: own });
}

const lawns = ['#9dbb78', '#8fb37d', '#a9bd74'];
const pavings = ['#e3d7c3', '#d9d3ca', '#e9cfb2'];

const paintLawn = ({ drawing, light, seed }: Forecourt, from: number): void => {
  const green = pick(lawns, seed, 94);
  drawing.fill(drawing.fade([grow(light, green, 0.95, 0.15), grow(light, green, 0.35, 0.15)]), band(from, BOTTOM));
};

const paintPaving = ({ drawing, light, seed }: Forecourt, from: number): void => {
  const stone = pick(pavings, seed, 95);
  drawing.fill(drawing.fade([shine(light, stone, 1), shine(light, stone, 0.5)]), band(from, BOTTOM));
};

/** Joints that run to the horizon, and others across. */
function paintJoints(court: Forecourt, from: number, gap = 3): void {
  const { drawing, light, horizon, eye } = court;
  // The scale at the lower edge of the sheet, where the joints are spaced evenly.
  const metre = (BOTTOM - horizon) / eye;
  const lines: string[] = [];
  // Starts a whole number of gaps left of 600, so one joint runs straight up the middle. With a
  // metre of 100 and a gap of 3 it starts at -300. The range exceeds the sheet because outer
  // joints slant into view further up. Gap and metre have to be positive, or x would not advance.
  for (let x = 600 - Math.ceil(900 / metre / gap) * gap * metre; x < 1500; x += gap * metre) {
    const top = 600 + ((x - 600) * (from - horizon)) / (BOTTOM - horizon);
    lines.push(
      trace([
        [top, from],
        [x, BOTTOM],
      ]),
    );
  }
  for (let share = 1; share < 12; share += 1) {
    // Equal steps in distance shrink on the sheet as they near the horizon: with a gap of 3 the
    // first joints lie at 0.75, 0.60 and 0.50 of the way from the horizon down to BOTTOM.
    const y = horizon + (BOTTOM - horizon) / (1 + share * gap * 0.11);
    // Skips joints that would fall on the building or crowd the upper edge of the paving.
    if (y > from + 3)
      lines.push(
        trace([
          [0, y],
          [1200, y],
        ]),
      );
  }
  drawing.stroke(makeClear(light.shade, 0.22), 2, ...lines);
}

function paintStreet(court: Forecourt): void {
  const { drawing, light, floor, seed } = court;
  const kerb = floor + (BOTTOM - floor) * 0.42;
  // The paving starts 6 units above the building line so that no strip stays bare between the two.
  paintPaving(court, floor - 6);
  paintJoints(court, floor - 6, 4);
  drawing.fill(drawing.fade([shine(light, '#8d8f9c', 0.7), shine(light, '#7b7f90', 0.35)]), band(kerb, BOTTOM));
  drawing.fill(shine(light, '#fbf5ea', 0.95), band(kerb - 5, kerb));
  // Each stripe is 34 wide at the kerb and 50 at the bottom. The factor 0.25 pushes the lower ends
  // apart, which makes the crossing fan out towards the viewer.
  const stripes = [0, 1, 2, 3, 4, 5, 6].map((index) => {
    const x = court.door - 210 + index * 62;
    return outline(
      [x, kerb + 12],
      [x + 34, kerb + 12],
      [x + 34 + (x - 540) * 0.25, BOTTOM],
      [x - 6 + (x - 580) * 0.25, BOTTOM],
    );
  });
  drawing.fill(makeClear('#ffffff', light.lamps > 0.3 ? 0.25 : 0.55), ...stripes);
  for (const x of [40, 150, 1050, 1165]) paintTreeAt(court, x, kerb - 12, 6.5);
  for (const x of [235, 965]) paintLampPost(standAt(court, x, kerb - 10));
  // Both people use the same choice of side with opposite signs, so they stand on different sides
  // of the door.
  paintPerson(standAt(court, court.door + 130 * chooseSide(seed, 1), kerb - 16), { seed, hasCase: true });
  paintPerson(standAt(court, court.door - 190 * chooseSide(seed, 1), kerb - 12), { seed: seed + 5, facing: -1 });
  paintCar(standAt(court, seed % 2 ? 60 : 800, BOTTOM - 40), pickPaint(seed));
}

function paintDrive(court: Forecourt): void {
  const { drawing, light, floor, door, seed, accent } = court;
  const middle = floor + (BOTTOM - floor) * 0.4;
  const gravel = shine(light, '#e6d8c2', 0.95);
  paintLawn(court, floor - 4);
  for (const x of [60, 190, 1030, 1150]) paintTreeAt(court, x, floor + 16, 7);
  // The oval reaches above the building line, as its half height is 1.25 times the distance from
  // floor to middle; thus the gravel meets the door. The lawn that follows covers its centre and
  // leaves a ring to drive on.
  drawing.fill(gravel, ellipse(door, middle, 400, (middle - floor) * 1.25), path(court, 60));
  drawing.fill(grow(light, '#93b273', 0.9, 0.15), ellipse(door, middle + 4, 230, (middle - floor) * 0.56));
  // paintFlowers takes its width in metres, so the lawn's 230 units are divided by the scale at
  // that height.
  paintFlowers(standAt(court, door, middle + 10), 230 / standAt(court, door, middle).metre, pickFlower(seed), seed);
  // The flags go to the half of the sheet that the door is not in, to keep the entrance clear.
  const poles = door > 600 ? [210, 262, 314] : [850, 902, 954];
  for (const [index, x] of poles.entries())
    paintFlag(standAt(court, x, floor + 22), index === 1 ? accent : '#ffffff', 6.5);
  paintCar(standAt(court, door + 250 * chooseSide(seed, 2) - 80, middle + 34), pickPaint(seed));
  paintFlowers(standAt(court, 130, BOTTOM - 14), 4, pickFlower(seed + 1), seed + 1);
  paintFlowers(standAt(court, 1080, BOTTOM - 14), 4, pickFlower(seed + 1), seed + 2);
}

function paintPlaza(court: Forecourt): void {
  const { floor, door, seed } = court;
  paintPaving(court, floor - 6);
  paintJoints(court, floor - 6, 3);
  const middle = floor + (BOTTOM - floor) * 0.45;
  for (const x of [30, 140, 1060, 1170]) paintTreeAt(court, x, floor + 22, 7);
  paintPerson(standAt(court, door - 200, middle - 8), { seed: seed + 3 });
  paintPerson(standAt(court, door - 172, middle - 6), { seed: seed + 4, facing: -1 });
  paintFountain(standAt(court, door + 40 * chooseSide(seed, 3), middle + 20));
  paintPerson(standAt(court, door + 260, middle + 30), { seed: seed + 6, hasCase: true });
  for (const x of [210, 1010]) paintLampPost(standAt(court, x, middle + 24));
}

/** Water up to a quay before the building. */
export function paintWater(court: Forecourt): void {
  // This fills everything from the building line down, so it has to come before paintQuay, which
  // lays its quay and boat on top and paints no water itself.
  const { drawing, light, floor } = court;
  const water = mixColours(shine(light, '#3f93b0', 0.5), light.sky[1], 0.4);
  drawing.fill(drawing.fade([lighten(water, 0.2), water, darken(water, 0.18)]), band(floor, BOTTOM));
}

function paintQuay(court: Forecourt): void {
  const { drawing, light, floor, seed } = court;
  const edge = floor + 24;
  paintGlints(drawing, makeClear(lighten(light.sky[2], 0.3), 0.45), edge + 24, 120, seed);
  // The darker band is the front of the quay, 14 units high; the light one above it is the surface
  // that trees, lamps and people stand on.
  drawing.fill(shine(light, '#b9a995', 0.25), band(edge, edge + 14));
  drawing.fill(shine(light, '#eadfcd', 0.95), band(floor - 8, edge));
  for (const x of [40, 150, 1050, 1165]) paintTreeAt(court, x, floor + 10, 8);
  for (const x of [300, 905]) paintLampPost(standAt(court, x, edge - 4));
  paintPerson(standAt(court, court.door + 120, edge - 6), { seed });
  paintPerson(standAt(court, court.door - 130, edge - 5), { seed: seed + 8, hasCase: true, facing: -1 });
  paintBoat(court, 250 + getChance(seed, 96) * 600, edge + 84);
}

function paintBoat({ drawing, light, accent }: Forecourt, x: number, y: number): void {
  drawing.fill(makeClear(darken(light.shade, 0.3), 0.3), ellipse(x + 4, y + 3, 78, 7));
  // The hull has a fixed size and is not scaled by standAt. Its curves add up to zero in both
  // directions, so the outline ends where it began, at the left tip.
  drawing.fill(
    drawing.fade([shine(light, '#ffffff', 1), shine(light, accent, 0.5)]),
    `M${round(x - 80)} ${round(y - 22)}q80 14 164-6q-14 26-34 30h-100q-22-4-30-24z`,
  );
  drawing.fill(shine(light, '#c89a6d', 0.8), roundedBox(x - 34, y - 34, 54, 18, 6));
}

/** The pool lies between the viewer and the house. */
function paintPoolside(court: Forecourt): void {
  const { drawing, light, floor, seed, accent } = court;
  paintPaving(court, floor - 6);
  const [top, bottom] = [floor + 34, BOTTOM - 26];
  for (const x of [50, 170, 1030, 1150]) paintTreeAt(court, x, floor + 18, 7.5);
  const water = shine(light, '#35b5c9', 0.75);
  // The rim is the same shape as the water but larger on all sides, so filling it first leaves a
  // border that is wider near the viewer, 22 units against 12.
  drawing.fill(
    shine(light, '#fffaf0', 1),
    outline([240, top - 6], [960, top - 6], [1130, bottom + 8], [70, bottom + 8]),
  );
  drawing.fill(
    drawing.fade([lighten(water, 0.45), water, darken(water, 0.12)]),
    outline([252, top], [948, top], [1108, bottom], [92, bottom]),
  );
  // With draws from 0 to 1 a wave starts between 250 and 850 and is 80 long, so it ends by 930.
  // That fits the narrow far edge of the pool, and hence the wider rows below it as well.
  const waves = Array.from({ length: 12 }, (_, index) => {
    const down = getChance(seed, 960 + index);
    const x = 250 + getChance(seed, 980 + index) * 600;
    return `M${round(x)} ${round(top + 10 + down * (bottom - top - 24))}q20-7 40 0t40 0`;
  });
  drawing.stroke(makeClear('#ffffff', 0.55), 3, ...waves);
  for (const x of [205, 905]) paintParasol(standAt(court, x + 40, top - 8), accent, 0.95);
  for (const x of [290, 360, 790, 860]) paintLounger(standAt(court, x, top - 10), '#ffffff');
}

/** Two rows of trees and a path between them. */
function paintAvenue(court: Forecourt): void {
  const { drawing, light, floor, door, horizon, seed } = court;
  paintLawn(court, floor - 4);
  drawing.fill(drawing.fade([shine(light, '#efe2cd', 1), shine(light, '#dccab0', 0.6)]), path(court, 70));
  for (const down of [0.06, 0.24, 0.62]) {
    const y = floor + (BOTTOM - floor) * down;
    // Widens the rows in step with the path: with horizon 400 and floor 600, the 250 units at the
    // building become about 410 at the nearest pair. The three depths run from far to near, so
    // closer trees cover those behind.
    const spread = (250 * (y - horizon)) / (floor - horizon);
    for (const side of [-1, 1]) {
      paintFlowers(standAt(court, door + side * spread * 0.62, y + 6), 3, pickFlower(seed), seed + side);
      paintTreeAt(court, door + side * spread * 1.35, y, 6.5);
    }
  }
  paintPerson(standAt(court, door + 26, floor + 50), { seed, hasCase: true, isSeenFromBehind: true });
}

/** Leaves close to the eye, dark against the light, in one lower corner. */
export function paintFrame({ drawing, light, seed }: Forecourt): void {
  // Side 1 means the lower left corner and otherwise the right one. The same sign turns the leaves
  // inwards, so corner and direction cannot disagree.
  const side = chooseSide(seed, 6);
  const x = side === 1 ? -20 : 1220;
  const leaves = Array.from({ length: 9 }, (_, index) => {
    const reach = 90 + getChance(seed, 880 + index) * 110;
    // Spreads the nine leaves from 0.1 to 1.45 radians, from almost flat to almost upright.
    const angle = (index / 8) * 1.35 + 0.1;
    const [dx, dy] = [side * Math.cos(angle) * reach, -Math.sin(angle) * reach];
    const bend = 26 * side;
    // The second curve leads back by exactly dx and dy, so each leaf closes at its root, which
    // lies below the ground's lower edge.
    return `M${x} 815q${round(dx * 0.5 - bend)} ${round(dy * 0.6)} ${round(dx)} ${round(dy)}q${round(-dx * 0.3 + bend)} ${round(-dy * 0.3)} ${round(-dx)} ${round(-dy)}z`;
  });
  // The dark leaves go first so that the lighter ones lie over them and the bunch gains depth.
  drawing.fill(shine(light, '#2f5f4e', 0.1), ...leaves.filter((_, index) => index % 2));
  drawing.fill(shine(light, '#4b8562', 0.4), ...leaves.filter((_, index) => index % 2 === 0));
}

export const forecourts = {
  street: paintStreet,
  drive: paintDrive,
  plaza: paintPlaza,
  quay: paintQuay,
  poolside: paintPoolside,
  avenue: paintAvenue,
} satisfies Record<string, (court: Forecourt) => void>;

/**
 * The table is checked with satisfies, which keeps its keys exact, so this type is the union of
 * the six names and grows with each new entry.
 */
export type ForecourtKind = keyof typeof forecourts;
