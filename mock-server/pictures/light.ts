import { mix, pick } from '../world/chance';
import { mixColours, type Colour } from './colour';

/** An hour of a day in a season: one light falls on everything in a picture, so that its colours belong together. */
export type Light = {
  /** From the top down to the horizon. */
  sky: readonly [Colour, Colour, Colour];
  sun: Colour;
  shade: Colour;
  /** What the air does to everything, and how much. */
  air: Colour;
  airShare: number;
  /** Share of windows with a lamp on. */
  lamps: number;
  /** Summer where nothing is said. */
  season?: 'autumn' | 'winter';
};

export const lights = {
  morning: {
    sky: ['#7fb2dc', '#f3d6c8', '#ffeedd'],
    sun: '#fff0d6',
    shade: '#6c7db0',
    air: '#ffe0c8',
    airShare: 0.06,
    lamps: 0,
  },
  noon: {
    sky: ['#3d8bd1', '#83c0ea', '#dcf0f8'],
    sun: '#fffdf2',
    shade: '#4f74a8',
    air: '#d8ecff',
    airShare: 0.03,
    lamps: 0,
  },
  afternoon: {
    sky: ['#4f95cb', '#a5d2e6', '#f6efdc'],
    sun: '#fff6dc',
    shade: '#5a6fa0',
    air: '#fff0d0',
    airShare: 0.03,
    lamps: 0,
  },
  golden: {
    sky: ['#7f9cc9', '#f3cba6', '#ffe9c0'],
    sun: '#ffd79a',
    shade: '#6d5788',
    air: '#ffb877',
    airShare: 0.1,
    lamps: 0.15,
  },
  rose: {
    sky: ['#8094cd', '#e8b7c4', '#ffe3d2'],
    sun: '#ffd0bd',
    shade: '#5e5a92',
    air: '#f0a0b0',
    airShare: 0.1,
    lamps: 0.2,
  },
  dusk: {
    sky: ['#232c5e', '#7a5b97', '#f5a67f'],
    sun: '#e7a596',
    shade: '#23264f',
    air: '#3b3a72',
    airShare: 0.42,
    lamps: 0.55,
  },
  night: {
    sky: ['#0d1a3a', '#1f3566', '#54709f'],
    sun: '#8fa5cf',
    shade: '#10183a',
    air: '#1c2b58',
    airShare: 0.55,
    lamps: 0.6,
  },
} satisfies Record<string, Light>;

/** As often as they look well in a list: mostly day, now and then an evening. */
const outdoors: readonly (keyof typeof lights)[] = [
  'morning',
  'noon',
  'noon',
  'noon',
  'afternoon',
  'afternoon',
  'morning',
  'golden',
  'golden',
  'rose',
  'dusk',
  'dusk',
  'night',
];

export const pickLight = (seed: number): Light => lights[pick(outdoors, seed, 1)];

/** Autumn and winter come to temperate places only. */
export const changeSeason = (light: Light, seed: number, isTemperate: boolean): Light => {
  const chance = isTemperate ? mix(seed, 3) % 10 : 9;
  return chance < 2 ? { ...light, season: 'autumn' } : chance < 3 ? { ...light, season: 'winter' } : light;
};

/** How leaves of this green look in this season and light; `turning` says how far autumn takes them. */
export const grow = (light: Light, green: Colour, brightness: number, turning = 0.7): Colour => {
  if (light.season === 'winter') return shine(light, mixColours(green, '#f4f8ff', 0.82), brightness);
  return shine(light, light.season === 'autumn' ? mixColours(green, '#e0853a', turning) : green, brightness);
};

/** How a colour looks in this light: `brightness` is 0 in the shade and 1 in full sun. */
export const shine = (light: Light, colour: Colour, brightness: number): Colour => {
  const seen = mixColours(colour, light.air, light.airShare);
  return mixColours(mixColours(seen, light.shade, 0.55), mixColours(seen, light.sun, 0.16), brightness);
};

/** Far things take on the colour of the sky behind them. */
export const recede = (light: Light, colour: Colour, distance: number): Colour =>
  mixColours(shine(light, colour, 0.5), light.sky[2], distance);

/** The same hour inside: walls keep their colours by day, and lamps warm them after dark. */
export const goInside = (light: Light): Light =>
  light.lamps > 0.3
    ? { ...light, sun: '#ffe0ae', shade: '#4b4066', air: '#e9a56a', airShare: 0.14 }
    : { ...light, sun: '#fff8ea', shade: '#8584ab', air: light.sun, airShare: 0.05 };
