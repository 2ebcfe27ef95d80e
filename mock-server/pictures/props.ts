/*
 * Paints the movable things of a scene: cars, people, luggage, garden furniture, flags, flowers
 * and a fountain. A caller turns a spot on the floor into a place, which carries the drawing, the
 * light and the local size of a metre. Painters then work in metres from that place, and small
 * helpers convert these to the sheet. Parts are painted from back to front, usually starting with
 * a shadow on the floor.
 */
import { getChance, mix, pick } from '../world/chance';
import { darken, lighten, makeClear, mixColours, type Colour } from './colour';
import { dash, ellipse, outline, round, roundedBox, trace, type Drawing, type Point } from './drawing';
import { grow, shine, type Light } from './light';
import type { View } from './space';

/** A spot where something stands: `metre` is how large a metre looks there. */
export type Place = { drawing: Drawing; light: Light; x: number; y: number; metre: number };

/**
 * The scale is the height difference between the spot and a point one metre above it. If the floor
 * is at 700 and that point at 640, a metre is 60 there.
 */
export const stand = (drawing: Drawing, light: Light, view: View, x: number, z: number, up = 0): Place => {
  const [left, floor] = view(x, up, z);
  return { drawing, light, x: left, y: floor, metre: floor - view(x, up + 1, z)[1] };
};

/** Turns metres to the right and up into points on the sheet. */
const from =
  ({ x, y, metre }: Place, facing = 1) =>
  (right: number, up: number): Point => [x + right * metre * facing, y - up * metre];

/**
 * `right` and `up` name the lower left corner, while the box is drawn from its upper left one,
 * hence `up + height`. It knows nothing of facing, so callers mirror the offsets themselves.
 */
const boxAt = (place: Place, right: number, up: number, width: number, height: number, corner = 0): string =>
  roundedBox(
    place.x + right * place.metre,
    place.y - (up + height) * place.metre,
    width * place.metre,
    height * place.metre,
    corner * place.metre,
  );

/**
 * Takes the centre of the ball, and like `boxAt` it does not mirror.
 */
const ballAt = (place: Place, right: number, up: number, rx: number, ry = rx): string =>
  ellipse(place.x + right * place.metre, place.y - up * place.metre, rx * place.metre, ry * place.metre);

const paintFloorShadow = (place: Place, width: number): void =>
  place.drawing.fill(
    makeClear(darken(place.light.shade, 0.4), 0.35),
    ballAt(place, width * 0.1, 0, width / 2, width * 0.06),
  );

export function paintCar(place: Place, colour: Colour, facing = 1): void {
  const { drawing, light } = place;
  const at = from(place, facing);
  // The car extends 4.4 metres from its spot in the direction it faces. `at` mirrors by itself,
  // but the body is a box that is always drawn to the right, so facing left it must start at -4.4.
  const shift = facing === 1 ? 0 : -4.4;
  paintFloorShadow({ ...place, x: place.x + 2.2 * place.metre * facing }, 4.9);
  // The cabin starts at 0.8 and the windows at 0.85, while the body painted later reaches 0.94 and
  // so hides their lower edges.
  drawing.fill(
    shine(light, darken(colour, 0.12), 0.5),
    outline(at(0.8, 0.8), at(1.5, 1.46), at(3, 1.46), at(3.8, 0.85)),
  );
  drawing.fill(
    shine(light, '#a9c8d8', 0.8),
    outline(at(1.12, 0.85), at(1.6, 1.34), at(2.2, 1.34), at(2.2, 0.85)),
    outline(at(2.3, 0.85), at(2.3, 1.34), at(2.93, 1.34), at(3.5, 0.85)),
  );
  drawing.fill(
    drawing.fade([shine(light, colour, 1), shine(light, colour, 0.2)]),
    boxAt(place, shift, 0.24, 4.4, 0.7, 0.28),
  );
  // Mirrored by hand for `ballAt`: facing left, the wheels are at -0.95 and -3.45.
  const wheels = [0.95, 3.45].map((right) => right * facing);
  drawing.fill('#262a36', ...wheels.map((right) => ballAt(place, right, 0.32, 0.34)));
  drawing.fill('#b9c0ca', ...wheels.map((right) => ballAt(place, right, 0.32, 0.17)));
}

const skins = ['#f0c6a2', '#c98f68', '#8d5a3f', '#e3ad86'];
const hairs = ['#3a2a28', '#6d4530', '#d9a75f', '#2a2730', '#b9b3b0'];
const clothes = ['#e2694f', '#f3efe6', '#33507a', '#e8b24c', '#5f9a86', '#a6506a', '#7fa3c4'];

export type Figure = { seed: number; height?: number; hasCase?: boolean; isSeenFromBehind?: boolean; facing?: 1 | -1 };

/** Somebody who stands or walks; drawn in the proportions of a grown-up and scaled to the height. */
export function paintPerson(
  spot: Place,
  { seed, height = 1.72, hasCase = false, isSeenFromBehind = false, facing = 1 }: Figure,
): void {
  const { drawing, light } = spot;
  // Scaling the metre resizes the whole figure, including its strokes, shadow and suitcase. At
  // 0.86, half the standard height, a metre of 60 becomes 30.
  const place = { ...spot, metre: (spot.metre * height) / 1.72 };
  const at = from(place, facing);
  // Each choice has its own topic number, 1 to 5, so skin, hair and clothes vary independently,
  // yet a seed gives the same person again.
  const [skin, hair] = [shine(light, pick(skins, seed, 1), 0.8), shine(light, pick(hairs, seed, 2), 0.5)];
  const [top, legs] = [pick(clothes, seed, 3), pick(['#39435a', '#c9b79c', '#5b6475', '#2f3442'], seed, 4)];
  paintFloorShadow(place, 0.8);
  // The far leg and, below, the far arm are darker and come before the torso, which overlaps them.
  // The near arm follows the torso so that it lies in front.
  drawing.fill(shine(light, legs, 0.3), outline(at(-0.02, 0.9), at(0.15, 0.9), at(0.25, 0.03), at(0.14, 0.03)));
  drawing.fill(shine(light, legs, 0.65), outline(at(-0.15, 0.9), at(0.05, 0.9), at(-0.06, 0.03), at(-0.17, 0.03)));
  drawing.stroke(shine(light, top, 0.3), 0.1 * place.metre, trace([at(0.16, 1.36), at(0.24, 1.1), at(0.28, 0.84)]));
  drawing.fill(
    drawing.fade([shine(light, top, 0.95), shine(light, top, 0.35)], [0, 0, 1, 0.5]),
    boxAt(place, -0.2, 0.82, 0.4, 0.62, 0.14),
  );
  drawing.stroke(shine(light, top, 0.7), 0.1 * place.metre, trace([at(-0.17, 1.36), at(-0.23, 1.1), at(-0.2, 0.86)]));
  drawing.fill(skin, boxAt(place, -0.05, 1.4, 0.1, 0.12), ballAt(place, 0, 1.6, 0.115, 0.13));
  // From behind, the hair is a ball slightly wider than the head and hides the face side.
  // Otherwise it is a flat cap, set back a little from the direction faced.
  if (isSeenFromBehind) drawing.fill(hair, ballAt(place, 0, 1.62, 0.125, 0.13));
  else drawing.fill(hair, ballAt(place, -0.03 * facing, 1.67, 0.12, 0.085));
  // Passes on the scaled place, so a child gets a smaller case.
  if (hasCase) paintSuitcase({ ...place, x: place.x + 0.42 * facing * place.metre }, pick(clothes, seed, 5));
}

export function paintSuitcase(place: Place, colour: Colour): void {
  const { drawing, light, metre } = place;
  // The handle comes first, because the case, up to 0.66, covers its lower end and leaves the rest
  // standing out.
  drawing.stroke(shine(light, '#59606e', 0.6), 0.03 * metre, boxAt(place, -0.09, 0.6, 0.18, 0.34, 0.03));
  drawing.fill(
    drawing.fade([shine(light, colour, 0.95), shine(light, colour, 0.3)], [0, 0, 1, 0.4]),
    boxAt(place, -0.19, 0.06, 0.38, 0.6, 0.06),
  );
  drawing.stroke(
    makeClear('#ffffff', 0.35),
    0.02 * metre,
    trace([from(place)(-0.07, 0.14), from(place)(-0.07, 0.58)]),
    trace([from(place)(0.07, 0.14), from(place)(0.07, 0.58)]),
  );
  // Radius and height are both 0.04, so the wheels just touch the floor.
  drawing.fill('#2b2f3b', ballAt(place, -0.13, 0.04, 0.04), ballAt(place, 0.13, 0.04, 0.04));
}

/** A parasol with light and dark segments. */
export function paintParasol(place: Place, colour: Colour, size = 1): void {
  const { drawing, light, metre } = place;
  // `size` stretches the shape through a larger metre, but the pole keeps its thickness.
  const at = from({ ...place, metre: metre * size });
  const tip = at(0, 2.75);
  // Five points along the rim. The first and last have indices divisible by 4 and sit at 2.12,
  // higher than the 2.02 between them, which curves the edge.
  const edge = [-1.5, -0.85, -0.1, 0.75, 1.5].map((right, index) => at(right, index % 4 ? 2.02 : 2.12));
  paintFloorShadow({ ...place, x: place.x + metre * 0.5 }, 2.6 * size);
  drawing.stroke(shine(light, '#efe6d6', 0.6), 0.07 * metre, trace([at(0, 0), at(0, 2.7)]));
  // Five points give four segments, each a triangle from the tip. The last point only ends a
  // segment, so `index + 1` stays within the list.
  for (const [index, start] of edge.slice(0, -1).entries()) {
    const end = edge[index + 1] ?? start;
    const paint = index % 2 ? '#fffaf0' : colour;
    // Brightness falls from 1 to 0.34 from left to right, which makes the cover look round.
    drawing.fill(shine(light, paint, 1 - index * 0.22), outline(tip, start, end));
  }
}

/** A long chair by the water, its head raised at the left, or at the right when `facing` is -1. */
export function paintLounger(place: Place, colour: Colour, facing = 1): void {
  const { drawing, light, metre } = place;
  const at = from(place, facing);
  // The shadow is moved to about the middle of the chair, since the spot itself is at the head
  // end.
  paintFloorShadow({ ...place, x: place.x + metre * 0.9 * facing }, 2.2);
  drawing.stroke(
    shine(light, '#a97f5c', 0.6),
    0.07 * metre,
    trace([at(0.2, 0), at(0.2, 0.3)]),
    trace([at(1.7, 0), at(1.7, 0.3)]),
  );
  drawing.stroke(shine(light, colour, 0.95), 0.16 * metre, trace([at(-0.15, 0.85), at(0.6, 0.4), at(1.9, 0.38)]));
  // A short white strip on the raised end, painted last to lie on top of the cushion.
  drawing.stroke(shine(light, '#ffffff', 0.9), 0.13 * metre, trace([at(-0.08, 0.9), at(0.12, 0.78)]));
}

export function paintLampPost(place: Place): void {
  const { drawing, light, metre } = place;
  const at = from(place);
  drawing.stroke(shine(light, '#4a5160', 0.4), 0.09 * metre, trace([at(0, 0), at(0, 3.6)]));
  const [x, y] = at(0, 3.8);
  // The halo appears once the lamps are above 0.1, and the globe goes over it. Below that the
  // globe takes the daylight instead.
  if (light.lamps > 0.1) drawing.fill(drawing.glow(['#ffe6a8b0', '#ffe6a800']), ellipse(x, y, metre * 1.5));
  drawing.fill(light.lamps > 0.1 ? '#fff1c9' : shine(light, '#f7f5ef', 1), ellipse(x, y, metre * 0.24));
}

export function paintFlag(place: Place, colour: Colour, height = 7): void {
  const { drawing, light, metre } = place;
  const at = from(place);
  const [x, y] = at(0.05, height);
  drawing.stroke(shine(light, '#dfe3e8', 0.7), 0.08 * metre, trace([at(0, 0), at(0, height)]));
  // With a metre of 40 the cloth is 68 by 42. The lower edge runs back through the same two waves
  // as the upper one, so the cloth keeps its depth throughout.
  const [width, drop] = [round(metre * 1.7), round(metre * 1.05)];
  drawing.fill(
    drawing.fade([shine(light, colour, 1), shine(light, colour, 0.35), shine(light, colour, 0.9)], [0, 0, 1, 0]),
    `M${round(x)} ${round(y)}q${width / 4} ${drop / 4} ${width / 2} 0t${width / 2} 0v${drop}q${-width / 4} ${-drop / 4} ${-width / 2} 0t${-width / 2} 0z`,
  );
}

/** Bushes and flowers in a row, `width` metres long. */
export function paintFlowers(
  { drawing, light, x, y, metre }: Place,
  width: number,
  colour: Colour,
  seed: number,
): void {
  // About one bush for every 0.6 metres, but at least 4 and at most 12. A row of 3 metres has 5
  // bushes; one of 12 metres would have 20 and gets 12, each a metre wide.
  const count = Math.min(12, Math.max(4, Math.round(width / 0.6)));
  const step = (width * metre) / count;
  // `x` is the middle of the row, not its start.
  const left = x - (width * metre) / 2;
  const rows = Array.from({ length: count }, (_, index) => 0.45 + getChance(seed, index) * 0.4);
  // A curve of this kind rises to half the height of its control point, so doubling `up` makes the
  // bush that many metres tall above its 0.2 base.
  const crowns = rows.map((up) => `q${round(step / 2)} ${round(-up * 2 * metre)} ${round(step)} 0`);
  drawing.fill(
    drawing.fade([grow(light, '#7fae66', 0.9), grow(light, '#3f7a55', 0.2)]),
    `M${round(left)} ${round(y)}v${round(-metre * 0.2)}${crowns.join('')}v${round(metre * 0.2)}z`,
  );
  // Three blossoms for each bush, near the top, low down and in between. Their heights follow
  // `up`, so they stay on the green. With at most 12 bushes, topics from 40 on do not meet those
  // used for the heights.
  const blossoms = rows.flatMap((up, index) => [
    dash(left + step * (index + 0.5), y - metre * (up + 0.1)),
    dash(left + step * (index + 0.2 + getChance(seed, index + 40) * 0.2), y - metre * (0.15 + up * 0.4)),
    dash(left + step * (index + 0.8), y - metre * up * 0.6),
  ]);
  if (light.season !== 'winter') drawing.stroke(shine(light, colour, 1), metre * 0.19, ...blossoms);
}

export const pickFlower = (seed: number): Colour =>
  pick(['#f28f9d', '#f7c85c', '#ffffff', '#c79be0', '#f0745a'], seed, 90);
/**
 * Has a topic different from the flowers', so one seed can serve both choices.
 */
export const pickPaint = (seed: number): Colour =>
  pick(['#d8573f', '#f4f1ea', '#3f6f8f', '#e8b04a', '#4a5160', '#7fa08a'], seed, 91);

/** Basin and jets. */
export function paintFountain(place: Place): void {
  const { drawing, light, metre } = place;
  const at = from(place);
  const water = mixColours(shine(light, '#7fc4d8', 0.8), light.sky[1], 0.3);
  // The darker ellipse lies lower and shows beneath the bright rim as the basin's wall; the water
  // then fills all but the rim's edge.
  drawing.fill(shine(light, '#e9dfcf', 0.45), ballAt(place, 0, 0.1, 3.2, 0.62));
  drawing.fill(shine(light, '#f7efe2', 0.95), ballAt(place, 0, 0.42, 3.2, 0.6));
  drawing.fill(water, ballAt(place, 0, 0.4, 2.8, 0.46));
  const jets = [-1.4, -0.7, 0, 0.7, 1.4].map((right) => {
    // The middle jet counts as 2.6 and the outer ones as 1.48. The curve peaks at three quarters
    // of that, 1.95 and 1.11 metres, and the outer jets land 1.61 metres from the centre, inside
    // the water's 2.8.
    const height = 2.6 - Math.abs(right) * 0.8;
    const [x, y] = at(right * 0.25, 0.45);
    return `M${round(x)} ${round(y)}q${round(right * metre * 0.35)} ${round(-height * metre * 1.5)} ${round(right * metre * 0.9)} 0`;
  });
  drawing.stroke(makeClear(lighten(water, 0.75), 0.85), metre * 0.09, ...jets);
}

/**
 * An odd mix gives 1 and an even one -1. The same seed and topic lead to the same side again,
 * while another topic allows a separate choice.
 */
export const chooseSide = (seed: number, topic: number): 1 | -1 => (mix(seed, topic) % 2 ? 1 : -1);
