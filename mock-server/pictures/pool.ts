/*
 * Paints two bathing scenes for a hotel: an outdoor pool before a terraced building, and an indoor
 * spa behind tall windows. Both work from back to front, because later shapes cover earlier ones,
 * and both end with the vignette. They share the water painter and place their props through
 * `stand`, which sizes each one for its depth.
 */
import { getChance, pick } from '../world/chance';
import type { Hotel } from '../world/hotels';
import { makeBuilding, paintBuilding } from './buildings';
import { darken, lighten, makeClear, mixColours } from './colour';
import { outline, round, trace, type Drawing, type Point } from './drawing';
import { pickMaterials } from './facade';
import { paintPendant, paintPotPlant } from './furniture';
import { openInterior, paintTiles, paintVignette, paintWindow, type Opening } from './interior';
import { paintGround, paintGrove, paintLand, paintSky } from './landscape';
import { lights, shine, type Light } from './light';
import { getSurroundings } from './places';
import { paintTree } from './plants';
import { paintLounger, paintParasol, paintPerson, stand } from './props';
import { createView, onGround, turn, type View } from './space';

/** Water between these corners, with its rim and waves. */
function paintWater(
  drawing: Drawing,
  light: Light,
  view: View,
  [left, right]: Point,
  [near, far]: Point,
  seed: number,
): void {
  const water = mixColours(shine(light, '#22b2cc', 0.85), light.sky[1], 0.15);
  // Rim, dark bed and water go on in this order, each covering most of the one before. For a pool
  // from -4.4 to 4.4 and 6.6 to 17, the rim runs from -4.8 to 4.8 and 6.3 to 17.3.
  drawing.fill(
    shine(light, '#fff9ee', 1),
    onGround(view, left - 0.4, near - 0.3, right - left + 0.8, far - near + 0.6),
  );
  drawing.fill(shine(light, '#3f8fa8', 0.4), onGround(view, left, near, right - left, far - near));
  drawing.fill(
    drawing.fade([lighten(water, 0.5), water, darken(water, 0.14)]),
    onGround(view, left, near, right - left, far - near, -0.12),
  );
  // The 26 waves use topics 700 to 725 for depth and 740 to 765 for the side, so the two never
  // share a chance. The margins keep waves off the rim, and they need water wider than 2.4 metres.
  const waves = Array.from({ length: 26 }, (_, index) => {
    const z = near + 0.3 + (far - near - 0.6) * getChance(seed, 700 + index);
    const [x, y] = view(left + 0.4 + (right - left - 2.4) * getChance(seed, 740 + index), -0.1, z);
    // Half a metre as it looks at this depth, so distant waves come out shorter. The path strings
    // two such arcs together, a crest and then a trough.
    const length = (view(1, 0, z)[0] - view(0, 0, z)[0]) * 0.5;
    return `M${round(x)} ${round(y)}q${round(length / 2)} ${round(-length * 0.14)} ${round(length)} 0t${round(length)} 0`;
  });
  drawing.stroke(makeClear('#ffffff', 0.5), 2.5, ...waves);
}

/**
 * Noon is listed twice to give it two places in the draw.
 */
const hours = [lights.noon, lights.morning, lights.afternoon, lights.noon, lights.golden, lights.rose, lights.dusk];

export function paintPool(drawing: Drawing, hotel: Hotel, seed: number): void {
  const light = pick(hours, seed, 95);
  const surroundings = getSurroundings(hotel);
  const horizon = 270;
  const backdrop = { drawing, light, horizon, seed };
  const view = createView({ eye: 3.4, focus: 900, horizon });
  paintSky(backdrop);
  paintLand(surroundings.land, backdrop);
  // By the sea the land painter's view stays open; elsewhere a meadow and a grove cover the ground
  // below the horizon.
  if (surroundings.land !== 'sea') {
    paintGround(drawing, light, horizon, '#9fbf7f');
    paintGrove(backdrop, 372, 84);
  }
  const isLeft = seed % 2 === 0;
  // Even seeds put the building on the left. Its height stops at five floors, however tall the
  // hotel is.
  const building = makeBuilding('terraces', Math.min(5, hotel.floors), seed);
  // Uses the hotel's own seed and not the picture's, so the choice does not change from one pool
  // picture to another.
  const materials = pickMaterials(hotel, surroundings, hotel.seed);
  paintBuilding(
    {
      drawing,
      light,
      view: turn(view, isLeft ? -44 : 4, 36, isLeft ? 0.12 : -0.12),
      sun: [isLeft ? 0.5 : -0.5, -0.8],
      materials,
      seed,
    },
    building,
  );
  // Paving from 2 to 25 metres away. It has to come before the water, which lies inside it.
  drawing.fill(
    drawing.fade([shine(light, '#f1e4cd', 1), shine(light, '#e6d3b6', 0.7)]),
    onGround(view, -60, 2, 120, 23),
  );
  paintWater(drawing, light, view, [-4.4, 4.4], [6.6, 17], seed);
  for (const [x, z, height] of [
    [-15, 24, 6],
    [-9.5, 21.5, 7],
    [10, 21.5, 6.4],
    [15.5, 24, 7],
  ] as const) {
    const { x: left, y, metre } = stand(drawing, light, view, x, z);
    // Adding `x` gives each of the four trees a seed of its own.
    paintTree(surroundings.trees[0] ?? 'palm', { drawing, light, x: left, y, size: metre * height, seed: seed + x });
  }
  const accent = pick([hotel.brand.colour, '#e5694f', '#f0b445', '#2f7f95'], hotel.seed, 96);
  for (const side of [-1, 1])
    for (const z of [17.6, 13.2, 9.6]) {
      if (z < 17) paintParasol(stand(drawing, light, view, side * 7.4, z + 0.7), accent);
      paintLounger(stand(drawing, light, view, side * (z > 17 ? 2.9 : 7.2), z), '#ffffff', side);
    }
  paintSwimmer(drawing, light, view, seed);
  paintVignette({ drawing, light });
}

function paintSwimmer(drawing: Drawing, light: Light, view: View, seed: number): void {
  // Twelve metres away is inside the pool's 6.6 to 17, and the sideways offset is small against
  // its half width of 4.4.
  const { x, y, metre } = stand(drawing, light, view, (getChance(seed, 97) - 0.5) * 4, 12);
  drawing.stroke(
    '#ffffffb0',
    3,
    trace([
      [x - metre * 0.5, y + 4],
      [x + metre * 0.5, y + 4],
    ]),
  );
  drawing.stroke(
    shine(light, '#d9a07c', 0.8),
    metre * 0.13,
    trace([
      [x - metre * 0.3, y],
      [x, y - metre * 0.04],
      [x + metre * 0.42, y - metre * 0.1],
    ]),
  );
  drawing.fill(
    shine(light, '#e5694f', 0.9),
    outline(
      [x - metre * 0.1, y - metre * 0.03],
      [x - metre * 0.07, y - metre * 0.28],
      [x + metre * 0.12, y - metre * 0.28],
      [x + metre * 0.14, y - metre * 0.03],
    ),
  );
}

/** Warm water under a roof, behind tall windows. */
export function paintSpa(drawing: Drawing, hotel: Hotel, seed: number): void {
  const back = 10;
  // Left, bottom, width and height in metres: from -4.2 to 4.2 it is centred, and its top at 3.55
  // stays under the 4.1 metre ceiling.
  const window: Opening = [-4.2, 0.25, 8.4, 3.3];
  const interior = openInterior(drawing, hotel, seed, {
    width: 10,
    height: 4.1,
    back,
    focus: 90 * back,
    horizon: 318,
    eye: 1.9,
    openings: [window],
  });
  const { light, view, fabric } = interior;
  paintTiles(interior, 1.2);
  paintWindow(interior, window, 5, false);
  paintWater(drawing, light, view, [-2.6, 2.6], [3.4, back - 1.5], seed);
  // Four slanted strips of window light. They reach from 8.4 to 5.6 metres, within the water's 3.4
  // to 8.5, and must follow it to stay visible.
  const shine3 = [-2, -0.9, 0.2, 1.3].map((x) =>
    outline(
      view(x, -0.1, back - 1.6),
      view(x + 0.7, -0.1, back - 1.6),
      view(x + 0.5, -0.1, back - 4.4),
      view(x - 0.2, -0.1, back - 4.4),
    ),
  );
  drawing.fill(makeClear(light.sun, 0.3), ...shine3);
  for (const x of [-3.4, 3.4])
    for (const z of [back - 2.2, back - 4]) paintLounger(stand(drawing, light, view, x - 0.8, z), fabric.accent);
  for (const x of [-4.4, 4.4]) paintPotPlant(interior, x, back - 0.8, 2);
  for (const x of [-3.2, 3.2]) paintPendant(interior, x, back - 2, 3, 0.28);
  // Stands at 8.9 metres, between the water's far edge and the window, with the back to us.
  paintPerson(stand(drawing, light, view, 0.6, back - 1.1), { seed, isSeenFromBehind: true });
  paintVignette(interior);
}
