/*
 * Paints a single tree of a requested kind onto a drawing. A table leads from the kind to its
 * painter, and the painters share helpers for trunks, crowns, leaves and fronds. Measures are
 * shares of the tree's height, so a tree keeps its proportions at any distance. Variation comes
 * from the plant's seed alone, which lets the same tree be drawn again unchanged.
 */
import { getChance, mix } from '../world/chance';
import { lighten, makeClear } from './colour';
import { ellipse, outline, round, type Drawing, type Point } from './drawing';
import { grow, shine, type Light } from './light';
import type { Tree } from './places';

/**
 * `x` and `y` mark the foot of the trunk. On the sheet y grows downwards, so the painters subtract
 * to go up.
 */
type Plant = { drawing: Drawing; light: Light; x: number; y: number; size: number; seed: number };

/**
 * `width` is half the width at the foot, and the top keeps 60% of it. With size 100 and height
 * 0.45 the trunk is 9 wide below, 5.4 above and 45 tall.
 */
const paintTrunk = ({ drawing, light, x, y, size }: Plant, height: number, width = 0.045): void =>
  drawing.fill(
    shine(light, '#7a5a48', 0.35),
    outline(
      [x - size * width, y],
      [x + size * width, y],
      [x + size * width * 0.6, y - size * height],
      [x - size * width * 0.6, y - size * height],
    ),
  );

/** A crown of balls: one light runs over all of them, and the upper left ones catch more of it. */
function paintCrown(plant: Plant, leaf: string, balls: readonly (readonly [number, number, number])[]): void {
  const { drawing, light, x, y, size, seed } = plant;
  const place = ([dx, dy, r]: readonly [number, number, number], index: number, part: number, shift: number) => {
    // The shift depends on the seed and the ball's index, so a ball moves by the same amount in
    // both passes below and its highlight stays on it.
    const wobble = (getChance(seed, index + 30) - 0.5) * 0.1;
    return ellipse(x + size * (dx + wobble - shift), y - size * (dy + shift), size * r * part, size * r * part * 0.92);
  };
  drawing.fill(
    drawing.fade([grow(light, leaf, 0.9), grow(light, leaf, 0.45), grow(light, leaf, 0)], [0.2, 0, 0.7, 1]),
    ...balls.map((ball, index) => place(ball, index, 1, 0)),
  );
  // Highlights are 60% as large and sit up and to the left. The first, lowest ball gets none,
  // hence `index + 1`, which restores the index the ball had in the first pass.
  drawing.fill(
    makeClear(grow(light, lighten(leaf, 0.12), 1), 0.45),
    ...balls.slice(1).map((ball, index) => place(ball, index + 1, 0.6, 0.05)),
  );
}

const greens = ['#5f9a5b', '#7aa65a', '#4f8f6c', '#8aa84f'];

/**
 * Each ball is its offset to the right, its height and its radius. The trunk ends at 0.45, the
 * centre of the first ball, so the crown painted afterwards hides its top.
 */
const paintRound = (plant: Plant): void => {
  paintTrunk(plant, 0.45);
  paintCrown(plant, greens[mix(plant.seed, 3) % greens.length] ?? '', [
    [0, 0.45, 0.22],
    [-0.17, 0.56, 0.2],
    [0.16, 0.6, 0.21],
    [-0.03, 0.78, 0.21],
  ]);
};

const paintCherry = (plant: Plant): void => {
  paintTrunk(plant, 0.5);
  paintCrown(plant, '#f0a8bd', [
    [0, 0.5, 0.2],
    [-0.24, 0.55, 0.18],
    [0.24, 0.58, 0.19],
    [-0.08, 0.72, 0.2],
    [0.12, 0.75, 0.17],
  ]);
};

/** One leaf-shaped outline that stands on its tip. */
const leaf = (x: number, y: number, width: number, height: number): string =>
  `M${round(x)} ${round(y)}c${round(-width * 0.7)} 0 ${round(-width * 0.6)} ${round(-height * 0.55)} 0 ${round(-height)}` +
  `c${round(width * 0.6)} ${round(height * 0.45)} ${round(width * 0.7)} ${round(height)} 0 ${round(height)}z`;

/**
 * Builds a painter for tall, narrow trees. The leaf shape starts at 0.08 and is 0.92 high, so its
 * tip lies exactly at the tree's height.
 */
const makeSlender =
  (colour: string, width: number) =>
  (plant: Plant): void => {
    const { drawing, light, x, y, size } = plant;
    paintTrunk(plant, 0.2, 0.03);
    drawing.fill(grow(light, colour, 0.1), leaf(x, y - size * 0.08, size * width, size * 0.92));
    // A lighter leaf of half the width, moved left, serves as the sunny side.
    drawing.fill(
      grow(light, colour, 0.7),
      leaf(x - size * width * 0.16, y - size * 0.12, size * width * 0.5, size * 0.8),
    );
  };

const paintPine = (plant: Plant): void => {
  const { drawing, light, x, y, size } = plant;
  paintTrunk(plant, 0.2, 0.03);
  // Bases lie at 0.12, 0.32, 0.52 and 0.72, with half widths from 0.24 down to 0.09. Each tip is
  // 0.36 above its base, so the first ends at 0.48 and overlaps the next tier without a gap.
  const tiers = [0, 1, 2, 3].map((tier) => ({ up: 0.12 + tier * 0.2, half: 0.24 - tier * 0.05 }));
  const tip = (up: number): Point => [x, y - size * (up + 0.36)];
  drawing.fill(
    grow(light, '#3f7a66', 0.05, 0),
    ...tiers.map(({ up, half }) =>
      outline([x - size * half, y - size * up], [x + size * half, y - size * up], tip(up)),
    ),
  );
  // Covers the left part of each tier and stops just short of the middle, which leaves the right
  // side dark.
  drawing.fill(
    grow(light, '#5c9a78', 0.7, 0),
    ...tiers.map(({ up, half }) =>
      outline([x - size * half, y - size * up], [x - size * 0.02, y - size * (up + 0.03)], tip(up)),
    ),
  );
};

/** A frond bends up and falls again. */
const frond = (x: number, y: number, length: number, rise: number, drop: number, thick: number): string =>
  `M${round(x)} ${round(y)}q${round(length * 0.45)} ${round(-rise)} ${round(length)} ${round(drop)}` +
  `q${round(-length * 0.5)} ${round(-rise * 0.5 - drop * 0.5 + thick)} ${round(-length)} ${round(-drop)}z`;

/**
 * Reach, rise and drop; a negative reach points left, and a negative drop ends above the trunk's
 * top. The first four hang and are painted as the dark back layer, so the order of the rows
 * matters.
 */
const fronds = [
  [1, 0.16, 0.2],
  [-1, 0.16, 0.22],
  [0.78, 0.3, 0.34],
  [-0.8, 0.3, 0.36],
  [0.92, 0.34, -0.02],
  [-0.9, 0.36, -0.04],
  [0.5, 0.42, -0.14],
  [-0.46, 0.42, -0.16],
] as const;

const paintPalm = ({ drawing, light, x, y, size, seed }: Plant): void => {
  // A chance of 0.5 gives a straight trunk; 0.9 moves the top right by 0.088 of the size.
  const lean = (getChance(seed, 5) - 0.5) * size * 0.22;
  const [topX, topY] = [x + lean, y - size * 0.8];
  const width = size * 0.022;
  // Both edges bend through a point near the foot, so the trunk starts upright and leans further
  // up. At size 100 it narrows from 6.6 to 4.4.
  drawing.fill(
    drawing.fade([shine(light, '#b58d6a', 0.9), shine(light, '#8a6650', 0.3)], [0, 0, 1, 0]),
    `M${round(x - width * 1.5)} ${round(y)}Q${round(x + lean * 0.1)} ${round(y - size * 0.45)} ${round(topX - width)} ${round(topY)}` +
      `h${round(width * 2)}Q${round(x + lean * 0.1 + width * 2)} ${round(y - size * 0.45)} ${round(x + width * 1.5)} ${round(y)}z`,
  );
  const paths = fronds.map(([reach, rise, drop]) =>
    frond(topX, topY, reach * size * 0.34, rise * size * 0.55, drop * size * 0.6, size * 0.1),
  );
  // The dark fronds go first, so that the light ones lie over them.
  drawing.fill(shine(light, '#3f7d5a', 0.15), ...paths.filter((_, index) => index < 4));
  drawing.fill(shine(light, '#67a560', 0.75), ...paths.filter((_, index) => index >= 4));
};

const painters: { [Kind in Tree]: (plant: Plant) => void } = {
  round: paintRound,
  cherry: paintCherry,
  palm: paintPalm,
  pine: paintPine,
  cypress: makeSlender('#4a7a58', 0.2),
  poplar: makeSlender('#7d9f55', 0.3),
};

/** `size` is the tree's height; it stands at `x` and `y`. */
export const paintTree = (kind: Tree, plant: Plant): void => painters[kind](plant);
