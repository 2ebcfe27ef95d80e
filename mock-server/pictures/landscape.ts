/*
 * Paints the scenery behind a picture as flat layers, from the sky through land and town to ground
 * and trees. Callers choose the layers and must paint them from far to near, since the feet of one
 * are hidden by the next. Distance is shown by mixing colours with the sky and by making farther
 * shapes paler. Shapes vary by chances looked up with the seed and a number for each question, so
 * a new question needs numbers that are not yet taken.
 */
import { getChance, getNumber } from '../world/chance';
import { darken, lighten, makeClear, mixColours, type Colour } from './colour';
import { dash, DOWN, ellipse, HEIGHT, outline, round, roundedBox, WIDTH, type Drawing, type Point } from './drawing';
import { grow, recede, shine, type Light } from './light';
import type { Land, Surroundings } from './places';

/** Everything that lies behind: the sky and what rises from the horizon. */
export type Backdrop = { drawing: Drawing; light: Light; horizon: number; seed: number; left?: number; right?: number };

const box = (x: number, y: number, width: number, height: number): string => roundedBox(x, y, width, height);

/** Long and thin, as wind leaves them. */
const cloud = (x: number, y: number, width: number, height: number): string =>
  `M${round(x)} ${round(y)}q${round(width * 0.25)} ${round(-height)} ${round(width * 0.55)} ${round(-height * 0.7)}` +
  `t${round(width * 0.45)} ${round(height * 0.7)}q${round(-width * 0.5)} ${round(height * 0.5)} ${round(-width)} 0z`;

function paintClouds({ drawing, light, horizon, seed }: Backdrop): void {
  // The chances for place, height and width start at 11, 15 and 19, which leaves room for four
  // clouds before two questions share a number.
  const clouds = Array.from({ length: getNumber(seed, 10, 1, 3) }, (_, index) => {
    const x = getChance(seed, 11 + index) * 1000 - 100;
    // Between 0.16 and 0.66 of the way down to the horizon: about 50 to 206 for a horizon at 312.
    const y = horizon * (0.16 + getChance(seed, 15 + index) * 0.5);
    const width = 220 + getChance(seed, 19 + index) * 260;
    return (
      cloud(x, y, width, 44) +
      cloud(x + width * 0.45, y + 22, width * 0.8, 26) +
      cloud(x - width * 0.3, y + 30, width * 0.6, 18)
    );
  });
  const colour = lighten(light.sky[2], 0.5);
  // Once lamps are lit, clouds are faint, so that they do not glow white in a dark sky.
  const opacity = light.lamps > 0.3 ? 0.2 : 0.75;
  drawing.fill(drawing.fade([makeClear(colour, opacity), makeClear(colour, opacity * 0.25)]), ...clouds);
}

function paintStars({ drawing, horizon, seed }: Backdrop): void {
  // The numbers from 300 and from 340 hold exactly 40 stars; with more, the place of one star
  // would depend on the height of another.
  const stars = Array.from({ length: 40 }, (_, index) =>
    dash(getChance(seed, 300 + index) * WIDTH, getChance(seed, 340 + index) * horizon * 0.75),
  );
  // Thirty small stars, then ten bright ones.
  drawing.stroke('#ffffffa0', 2.2, ...stars.slice(10));
  drawing.stroke('#ffffffe0', 3.6, ...stars.slice(0, 10));
}

export function paintSky(backdrop: Backdrop): void {
  const { drawing, light, horizon, seed } = backdrop;
  // Reaches 4 below the horizon, so no gap opens between the sky and what begins there.
  drawing.fill(drawing.fade(light.sky), box(0, 0, WIDTH, horizon + 4));
  // The sun stands well to the left or right, never in the middle.
  const x = getChance(seed, 8) < 0.5 ? 250 : 950;
  const y = horizon * (0.45 + getChance(seed, 9) * 0.4);
  drawing.fill(drawing.glow([makeClear(light.sun, 0.75), makeClear(light.sun, 0)]), ellipse(x, y, 420));
  // Stars need more lamplight than the 0.3 that dims the clouds, so dusk can come without them.
  // They go before the clouds, which then pass over them.
  if (light.lamps > 0.58) paintStars(backdrop);
  paintClouds(backdrop);
}

/** A ridge whose slopes towards the sun are lighter. */
function paintRidge(backdrop: Backdrop, height: number, distance: number, colour: string, topic: number): void {
  const { drawing, light, horizon, seed } = backdrop;
  const peaks: Point[] = [];
  // Begins and ends outside the picture, so the ridge has no visible end. Steps are 70 to 160
  // wide.
  for (let x = -60, index = 0; x < WIDTH + 160; index += 1) {
    // Even points are peaks at 0.65 to 1 of the height, odd ones dips at 0.35 to 0.6. For a height
    // of 250, peaks rise at least 162 and dips at most 150, so the line goes up and down in turn.
    const up = index % 2 ? 0.35 + getChance(seed, topic + index) * 0.25 : 0.65 + getChance(seed, topic + index) * 0.35;
    peaks.push([x, horizon - height * up]);
    x += 70 + getChance(seed, topic + 20 + index) * 90;
  }
  const base = recede(light, colour, distance);
  drawing.fill(
    drawing.fade([base, mixColours(base, light.sky[2], 0.45)]),
    outline([-60, horizon + 4], ...peaks, [WIDTH + 160, horizon + 4]),
  );
  // Lights the face to the right of a peak, down to the next dip. Dips are skipped, and so is a
  // last peak with no dip after it.
  const slopes = peaks.flatMap(([x, y], index) => {
    const next = peaks[index + 1];
    if (index % 2 || !next) return [];
    const foot: Point = [x + (next[0] - x) * 0.15, y + (horizon - y) * 0.7];
    return [outline([x, y], next, [next[0] - 16, next[1] + (horizon - next[1]) * 0.35], foot)];
  });
  drawing.fill(makeClear(light.sun, 0.3), ...slopes);
}

/** Rounded hills. */
function paintHill(backdrop: Backdrop, height: number, distance: number, colour: string, topic: number): void {
  const { drawing, light, horizon, seed } = backdrop;
  const shift = getChance(seed, topic) * 240;
  // Gives a place in the drawing, not a height: the smaller the value, the higher the hill. A
  // height of 150 rises between 67.5 and 150 above the horizon.
  const up = (index: number) => round(horizon - height * (0.45 + getChance(seed, topic + index) * 0.55));
  const base = recede(light, colour, distance);
  drawing.fill(
    drawing.fade([base, mixColours(base, light.sky[2], 0.3)]),
    `M-260 ${horizon + 4}C${round(shift - 200)} ${up(1)} ${round(shift + 120)} ${up(1)} ${round(shift + 330)} ${up(2)}` +
      `S${round(shift + 760)} ${up(3)} ${round(shift + 980)} ${up(4)}S1500 ${up(5)} 1500 ${horizon + 4}z`,
  );
}

/** Large flakes near the eye, small ones behind. */
export function paintSnowfall(drawing: Drawing, seed: number): void {
  // The first 45 flakes are drawn small, the other 25 large and over them.
  const flakes = Array.from({ length: 70 }, (_, index) =>
    dash(getChance(seed, 1100 + index) * WIDTH, getChance(seed, 1200 + index) * HEIGHT),
  );
  drawing.stroke('#ffffffb0', 5, ...flakes.slice(0, 45));
  drawing.stroke('#ffffffe0', 9, ...flakes.slice(45));
}

/** Light on water: far away thin and close together. */
export function paintGlints(drawing: Drawing, colour: Colour, top: number, height: number, seed: number): void {
  const glints = Array.from({ length: 18 }, (_, index) => {
    // The power crowds the glints towards the top: the tenth of 18 is just about 0.35 of the way
    // down. Width grows with the same value, from 24 to nearly 200.
    const down = (index / 18) ** 1.5;
    const width = 24 + down * 190;
    return dash(getChance(seed, 520 + index) * (WIDTH + 100) - width / 2, top + down * height, width);
  });
  drawing.stroke(colour, 2, ...glints.slice(0, 9));
  drawing.stroke(colour, 4, ...glints.slice(9));
}

function paintSea({ drawing, light, horizon, seed }: Backdrop): void {
  const water = mixColours(shine(light, '#2f8fb5', 0.5), light.sky[1], 0.25);
  // Begins 2 above the horizon and so covers the foot of the far coast, which reaches 4 below it.
  drawing.fill(drawing.fade([lighten(water, 0.25), water, darken(water, 0.12)]), box(0, horizon - 2, WIDTH, 402));
  paintGlints(drawing, makeClear(light.sun, 0.5), horizon + 4, 150, seed);
}

/**
 * The type asks for an entry for each `Land`, so a new kind does not compile until it is painted
 * here. Within an entry the farther layer comes first.
 */
const lands: { [Kind in Land]: (backdrop: Backdrop) => void } = {
  mountains: (backdrop) => {
    paintRidge(backdrop, 250, 0.5, '#7089b5', 400);
    paintRidge(backdrop, 150, 0.25, '#5f86a0', 440);
  },
  hills: (backdrop) => {
    paintHill(backdrop, 150, 0.55, '#7fa58f', 400);
    paintHill(backdrop, 90, 0.25, '#6f9f72', 440);
  },
  desert: (backdrop) => {
    paintRidge(backdrop, 120, 0.5, '#c98b6a', 400);
    paintHill(backdrop, 60, 0.2, '#dcae7c', 440);
  },
  plain: (backdrop) => paintHill(backdrop, 60, 0.4, '#6f9f78', 440),
  sea: (backdrop) => {
    // A shifted seed gives the coast another outline than the far hills of the same seed, which
    // use the same numbers from 400.
    paintHill({ ...backdrop, seed: backdrop.seed + 1 }, 60, 0.55, '#7f9fb0', 400);
    paintSea(backdrop);
  },
};

export const paintLand = (land: Land, backdrop: Backdrop): void => lands[land](backdrop);

/** Roofs of an old town: gables, now and then a tower. */
function makeOldHouse(x: number, y: number, width: number, height: number, chance: number): string {
  // `x` is the middle of the house. Towers are narrower, 0.6 of the width, and reach 2.9 times the
  // height instead of 1.4.
  if (chance < 0.12) {
    const half = width * 0.3;
    return outline(
      [x - half, y],
      [x - half, y - height * 2],
      [x, y - height * 2.9],
      [x + half, y - height * 2],
      [x + half, y],
    );
  }
  return outline(
    [x - width / 2, y],
    [x - width / 2, y - height],
    [x, y - height * 1.4],
    [x + width / 2, y - height],
    [x + width / 2, y],
  );
}

/**
 * Here `x` is the left edge, unlike in `makeOldHouse`. A chance below 0.25 gives a pointed roof,
 * otherwise a flat one.
 */
const makeTower = (x: number, y: number, width: number, height: number, chance: number): string =>
  chance < 0.25
    ? outline([x, y], [x, y - height], [x + width * 0.5, y - height * 1.18], [x + width, y - height], [x + width, y])
    : box(x, y - height, width, height);

/** A row of far houses. `rise` is how high the highest stand. */
function paintRow(backdrop: Backdrop, isOld: boolean, rise: number, distance: number, topic: number): void {
  const { drawing, light, horizon, seed } = backdrop;
  const shapes: string[] = [];
  const lamps: string[] = [];
  for (let x = -30, index = 0; x < WIDTH; index += 1) {
    const chance = getChance(seed, topic + index);
    const width = isOld ? 46 + chance * 40 : 34 + chance * 52;
    // The power makes low houses more common than high ones. With `rise` 190 they stand 57 to 190
    // high, old ones half that.
    const height = rise * (0.3 + getChance(seed, topic + 60 + index) ** 1.5 * 0.7) * (isOld ? 0.5 : 1);
    // Draws a second value out of the same chance, so that shape is not tied to width: 0.3 becomes
    // 0.1, which makes a tower in an old town.
    shapes.push((isOld ? makeOldHouse : makeTower)(x, horizon + 4, width, height, (chance * 7) % 1));
    if (light.lamps > 0.3)
      for (let lamp = 0; lamp < 2; lamp += 1)
        lamps.push(
          dash(
            x + 8 + getChance(seed, topic + lamp * 31 + index) * (width - 20),
            horizon - height * (0.25 + lamp * 0.4),
            3,
          ),
        );
    // Old houses follow each other without a gap, newer ones leave up to 14 between them.
    x += width + (isOld ? 0 : (chance * 13) % 14);
  }
  const base = recede(light, isOld ? '#b08a80' : '#7f93b5', distance);
  drawing.fill(drawing.fade([base, mixColours(base, light.sky[2], 0.5)], DOWN), ...shapes);
  drawing.stroke('#ffdf9ea0', 4, ...lamps);
}

/** The town as it is seen from afar. */
export function paintTown(backdrop: Backdrop, { style }: Surroundings, rise = 230): void {
  const isOld = style === 'northern' || style === 'southern';
  // The far row is higher and paler and goes first; the near one has 0.65 of its rise, so far
  // roofs can show above it.
  paintRow(backdrop, isOld, rise, 0.62, 600);
  paintRow({ ...backdrop, seed: backdrop.seed + 7 }, isOld, rise * 0.65, 0.38, 700);
}

/** Crowns close together: what stands behind a house at the height of its first floors. */
export function paintGrove({ drawing, light, seed }: Backdrop, floor: number, height: number): void {
  // The back row is full height and half sky colour; the front row has 0.62 of the height and
  // keeps more of its green.
  for (const [row, share] of [0.5, 0.2].entries()) {
    const leaf = mixColours(grow(light, row ? '#6d9c66' : '#7fa588', 0.5), light.sky[2], share);
    let path = `M-40 ${floor}`;
    for (let x = -40, index = 0; x < WIDTH + 40; index += 1) {
      const step = 44 + getChance(seed, 970 + row * 50 + index) * 56;
      const up = height * (row ? 0.62 : 1) * (0.7 + getChance(seed, 990 + row * 50 + index) * 0.5);
      // The first crown sets the level for the whole row, and later ones are arches that return to
      // it. A curve reaches half of its control point, so each arch rises about 0.275 of its own
      // `up`.
      path += index === 0 ? `V${round(floor - up)}` : `q${round(step / 2)} ${round(-up * 0.55)} ${round(step)} 0`;
      x += step;
    }
    drawing.fill(drawing.fade([leaf, mixColours(leaf, light.shade, 0.35)]), `${path}V${floor}z`);
  }
}

/** Everything below the horizon, in one colour that fades towards the viewer. */
export const paintGround = (drawing: Drawing, light: Light, horizon: number, colour: string): void =>
  drawing.fill(
    drawing.fade([
      mixColours(grow(light, colour, 0.5, 0.15), light.sky[2], 0.25),
      grow(light, colour, 0.6, 0.15),
      grow(light, colour, 0.3, 0.15),
    ]),
    box(0, horizon, WIDTH, HEIGHT - horizon),
  );
