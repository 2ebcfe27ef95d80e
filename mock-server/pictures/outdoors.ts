import { getChance } from '../world/chance';
import { makeBuilding, paintBuilding } from './buildings';
import { darken, lighten, makeClear, mixColours } from './colour';
import { dash, ellipse, outline, roundedBox, trace, type Drawing, type Point } from './drawing';
import { paintGlints, paintGrove, paintLand, paintSky, paintTown, type Backdrop } from './landscape';
import { lights, shine, type Light } from './light';
import type { Tree } from './places';
import { paintTree } from './plants';
import { paintCar, paintLounger, paintParasol, paintPerson } from './props';
import { createView, turn } from './space';

/** Places of no hotel in particular, for the content platform's texts. */
type Painter = (drawing: Drawing) => void;

const band = (top: number, bottom = 806): string => roundedBox(0, top, 1200, bottom - top);

const setOut = (drawing: Drawing, light: Light, horizon: number, seed: number): Backdrop => {
  const backdrop = { drawing, light, horizon, seed };
  paintSky(backdrop);
  drawing.fill(mixColours(light.sky[2], '#7fa077', 0.6), band(horizon));
  return backdrop;
};

const plant = (
  drawing: Drawing,
  light: Light,
  kind: Tree,
  trees: readonly (readonly [x: number, y: number, size: number])[],
): void => {
  for (const [x, y, size] of trees) paintTree(kind, { drawing, light, x, y, size, seed: x + y });
};

/** Where the water ends; each wave reaches a little farther up. */
const shore = (lift: number): string => `M0 ${540 - lift}c180-46 330 24 560 6s420-66 640-20v290H0z`;

export const paintBeach: Painter = (drawing) => {
  const light = lights.morning;
  const backdrop = setOut(drawing, light, 330, 12);
  paintLand('sea', backdrop);
  const [foam, sand] = ['#ffffffc0', shine(light, '#f3d9b1', 0.95)];
  drawing.fill(makeClear('#8fe0df', 0.5), shore(44));
  drawing.fill(foam, shore(12));
  drawing.fill(drawing.fade([shine(light, '#d9b98d', 0.8), sand, shine(light, '#e2bf92', 0.5)]), shore(0));
  const place = (x: number, y: number, metre: number) => ({ drawing, light, x, y, metre });
  paintParasol(place(640, 690, 92), '#e5694f', 1.1);
  paintLounger(place(430, 704, 100), '#ffffff');
  paintLounger(place(690, 714, 100), '#ffffff');
  plant(drawing, light, 'palm', [
    [1040, 700, 560],
    [1130, 730, 430],
    [110, 720, 470],
  ]);
};

export const paintPier: Painter = (drawing) => {
  const light = lights.golden;
  const backdrop = setOut(drawing, light, 400, 31);
  paintLand('mountains', backdrop);
  paintGrove(backdrop, 410, 34);
  const water = mixColours('#5f9fb8', light.sky[1], 0.45);
  drawing.fill(drawing.fade([light.sky[2], water, darken(water, 0.3)]), band(408));
  const peaks: Point[] = [
    [0, 408],
    [160, 500],
    [330, 430],
    [520, 540],
    [700, 436],
    [880, 516],
    [1060, 430],
    [1200, 480],
    [1200, 408],
  ];
  drawing.fill(makeClear(shine(light, '#5f86a0', 0.4), 0.35), outline(...peaks));
  paintGlints(drawing, makeClear(light.sun, 0.7), 424, 300, 5);
  drawing.fill(
    drawing.fade([shine(light, '#c9986b', 1), shine(light, '#a5744f', 0.5)]),
    outline([572, 470], [628, 470], [850, 810], [350, 810]),
  );
  const boards = Array.from({ length: 16 }, (_, index) => {
    const y = 470 + 336 * (index / 16) ** 1.7;
    const half = 28 + ((y - 470) / 340) * 222;
    return trace([
      [600 - half, y],
      [600 + half, y],
    ]);
  });
  drawing.stroke(makeClear(darken('#a5744f', 0.6), 0.4), 3, ...boards);
  for (const down of [0, 0.16, 0.42, 0.86]) {
    const [y, half, size] = [472 + down * 330, 30 + down * 222, 22 + down * 92];
    drawing.fill(
      shine(light, '#7d5740', 0.4),
      roundedBox(600 - half - size * 0.12, y - size, size * 0.24, size * 1.5, 4),
      roundedBox(600 + half - size * 0.12, y - size, size * 0.24, size * 1.5, 4),
    );
  }
  paintPerson({ drawing, light, x: 590, y: 500, metre: 42 }, { seed: 3, isSeenFromBehind: true });
  paintPerson({ drawing, light, x: 616, y: 502, metre: 42 }, { seed: 8, isSeenFromBehind: true, height: 1.6 });
};

const american = { land: 'plain', trees: ['round'], style: 'american', isCentral: true } as const;

export const paintEvening: Painter = (drawing) => {
  const light = lights.dusk;
  const backdrop = setOut(drawing, light, 520, 44);
  paintTown(backdrop, american, 420);
  const near = { ...backdrop, seed: 9, light: { ...light, sky: [light.sky[0], light.sky[0], '#3b3566'] as const } };
  paintTown(near, american, 260);
  const water = mixColours('#3d3f7a', light.sky[1], 0.35);
  drawing.fill(drawing.fade([mixColours(water, light.sky[2], 0.5), water, darken(water, 0.45)]), band(522));
  const streaks = Array.from({ length: 34 }, (_, index) => {
    const [x, y] = [getChance(3, index) * 1200, 532 + getChance(4, index) * 190];
    return dash(x, y, 16 + getChance(5, index) * 50);
  });
  drawing.stroke('#ffd38f70', 4, ...streaks);
  paintGlints(drawing, makeClear(light.sky[2], 0.35), 530, 240, 8);
};

export const paintRoad: Painter = (drawing) => {
  const light = lights.afternoon;
  const backdrop = setOut(drawing, light, 380, 57);
  paintLand('mountains', backdrop);
  const hill = (d: string, colour: string) =>
    drawing.fill(drawing.fade([shine(light, lighten(colour, 0.15), 1), shine(light, colour, 0.4)]), d);
  hill('M0 430q240-120 560-40t640-50v470H0z', '#8dbb7a');
  const road = shine(light, '#6f7684', 0.7);
  drawing.fill(
    road,
    'M640 392q-150 26-60 62t250 50 20 66q-320 40-420 110t-60 130h520q-190-70 90-140t70-170-290-90 10-60q-60 2-130 32z',
  );
  hill('M0 520q160-40 330 50 70 60 30 240H0z', '#79ac6c');
  hill('M1200 480q-170 40-200 130-20 90 60 200h140z', '#83b26f');
  drawing.stroke('#fff7dfc0', 5, 'M610 770q30-70 170-110', 'M900 610q60-24 40-60');
  plant(drawing, light, 'pine', [
    [60, 590, 190],
    [150, 640, 230],
    [260, 610, 170],
    [1080, 590, 200],
    [1160, 640, 250],
    [980, 452, 84],
    [930, 448, 70],
    [420, 420, 66],
    [370, 428, 80],
  ]);
  paintCar({ drawing, light, x: 640, y: 716, metre: 36 }, '#e5694f');
};

export const paintCabin: Painter = (drawing) => {
  const light = lights.golden;
  const backdrop = setOut(drawing, light, 470, 66);
  paintLand('mountains', backdrop);
  const far = { ...light, air: light.sky[2], airShare: 0.5 };
  plant(
    drawing,
    far,
    'pine',
    Array.from({ length: 16 }, (_, index) => [index * 82 - 20, 520, 210 + ((index * 53) % 90)] as const),
  );
  drawing.fill(
    drawing.fade([shine(light, '#98b671', 1), shine(light, '#5f8a5a', 0.3)]),
    'M0 520q300-40 620 0t580-10v300H0z',
  );
  drawing.stroke('#ffffff60', 26, 'M742 330q-30-50 10-90t0-110');
  drawing.fill(shine(light, '#8d6a5c', 0.4), roundedBox(722, 330, 40, 90));
  const view = turn(createView({ eye: 2.5, focus: 1000, horizon: 520 }), -5.5, 22, 0.3);
  const materials = { main: '#b07a50', second: '#c68f60', dark: '#7d5740', trim: '#f6e6cc', roof: '#5a4a52' };
  const cabin = {
    bodies: [
      {
        base: [
          [0, 0],
          [10, 0],
          [10, 6],
          [0, 6],
        ] as const,
        storeys: 1,
        windows: 'square' as const,
        roof: 'gable' as const,
      },
    ],
    width: 10,
    height: 8,
    depth: 6,
    door: [5, 0, 2] as const,
  };
  paintBuilding({ drawing, light: { ...light, lamps: 1 }, view, sun: [0.5, -0.8], materials, seed: 4 }, cabin);
  drawing.fill(shine(light, '#e9d5b0', 0.9), 'M560 640q60 60-70 168h260q-40-100-110-170z');
  plant(drawing, light, 'pine', [
    [60, 700, 560],
    [200, 640, 420],
    [1000, 650, 470],
    [1140, 720, 600],
    [310, 600, 250],
  ]);
};

const gull = (x: number, y: number): string => `M${x} ${y}q14-14 26 0 12-14 26 0`;

export const paintShip: Painter = (drawing) => {
  const light = lights.afternoon;
  const backdrop = setOut(drawing, light, 470, 71);
  paintLand('sea', backdrop);
  const white = drawing.fade([shine(light, '#ffffff', 1), shine(light, '#ffffff', 0.5)]);
  const decks = [
    [330, 396, 560],
    [370, 356, 500],
    [420, 316, 410],
    [480, 280, 280],
  ] as const;
  drawing.fill(
    white,
    'M230 436h700q50 0 84-24-26 92-90 122H316q-64-10-86-98z',
    ...decks.map(([x, y, width]) => roundedBox(x, y, width, 42, 8)),
  );
  drawing.fill(shine(light, '#1f4f80', 0.6), 'M262 500h716q-24 24-54 34H316q-34-6-54-34z');
  drawing.fill(
    drawing.fade([shine(light, '#e5694f', 1), shine(light, '#b5453a', 0.6)]),
    outline([650, 282], [740, 282], [724, 214], [660, 214]),
  );
  const ports = decks.flatMap(([x, y, width]) =>
    Array.from({ length: Math.floor(width / 26) - 1 }, (_, index) => dash(x + 24 + index * 26, y + 22, 10)),
  );
  drawing.stroke(shine(light, '#3f6f95', 0.5), 10, ...ports);
  drawing.fill('#ffffffa0', 'M210 532q60 16 140 4h560q70 8 120-10-40 34-130 30H300q-60 0-90-24z');
  paintGlints(drawing, makeClear('#ffffff', 0.6), 560, 200, 15);
  drawing.stroke(shine(light, '#5b6a80', 0.5), 4, gull(200, 210), gull(270, 170), gull(960, 240));
};

export const paintWalk: Painter = (drawing) => {
  const light = lights.morning;
  const backdrop = setOut(drawing, light, 330, 88);
  paintLand('sea', backdrop);
  const slope = (d: string, colour: string) =>
    drawing.fill(drawing.fade([shine(light, lighten(colour, 0.1), 1), shine(light, colour, 0.3)]), d);
  slope('M760 400q120-130 250-150t190-70v400q-240 0-440-180z', '#8fb37a');
  drawing.fill(makeClear('#ffffff', 0.6), 'M700 420q160 140 500 160v14q-340-10-500-174z');
  slope('M0 470q260 10 460 100t740 60v190H0z', '#86b06c');
  drawing.fill(shine(light, '#ecd9b8', 1), 'M0 600q320 0 560 70t640 40v60q-420 30-690-46T0 680z');
  for (const [index, x] of [430, 530, 640, 735].entries())
    paintPerson(
      { drawing, light, x, y: 668 + index * 14, metre: 92 },
      { seed: index * 7 + 2, height: [1.74, 1.62, 1.8, 1.66][index] },
    );
  plant(drawing, light, 'cypress', [
    [90, 560, 300],
    [180, 580, 240],
    [1120, 690, 330],
  ]);
};

export const paintNight: Painter = (drawing) => {
  const light = lights.night;
  const backdrop = setOut(drawing, light, 560, 93);
  paintLand('mountains', backdrop);
  drawing.fill(drawing.glow(['#fff6dc', '#fff6dc30', '#fff6dc00']), ellipse(860, 170, 130));
  drawing.fill('#fff8e4', ellipse(860, 170, 38));
  drawing.stroke('#ffffffc0', 3, 'M240 130l120 52');
  paintGrove(backdrop, 600, 60);
  drawing.fill(drawing.fade([shine(light, '#6d9060', 0.9), shine(light, '#3f6650', 0.2)]), band(596));
  const building = makeBuilding('lodge', 3, 5);
  const view = turn(createView({ eye: 2.4, focus: 880, horizon: 570 }), -17, 52, 0.08);
  const materials = { main: '#e9d3b3', second: '#b9694f', dark: '#7d5740', trim: '#fff3dc', roof: '#5a5068' };
  paintBuilding({ drawing, light: { ...light, lamps: 0.8 }, view, sun: [0.4, -0.8], materials, seed: 4 }, building);
  drawing.fill(drawing.glow(['#ffd98f90', '#ffd98f00']), ellipse(600, 640, 360, 70));
  plant(drawing, light, 'pine', [
    [120, 680, 300],
    [230, 650, 210],
    [1000, 660, 250],
    [1110, 700, 340],
  ]);
};

/** Seen from the room: two people at the rail. */
export const paintBalcony: Painter = (drawing) => {
  const light = lights.rose;
  const backdrop = setOut(drawing, light, 400, 104);
  paintLand('sea', backdrop);
  plant(drawing, light, 'palm', [
    [70, 780, 520],
    [1120, 790, 600],
  ]);
  drawing.fill(drawing.fade([shine(light, '#f1dcc4', 0.9), shine(light, '#c9a78c', 0.4)]), band(700));
  for (const [x, height, seed] of [
    [548, 1.8, 3],
    [660, 1.66, 12],
  ] as const)
    paintPerson({ drawing, light, x, y: 748, metre: 236 }, { seed, height, isSeenFromBehind: true });
  drawing.fill(makeClear('#ffffff', 0.22), roundedBox(0, 500, 1200, 210));
  const posts = Array.from({ length: 9 }, (_, index) => roundedBox(index * 150 - 6, 496, 10, 222));
  drawing.fill(shine(light, '#fffaf2', 0.8), ...posts, roundedBox(0, 484, 1200, 18, 6));
};
