/*
 * Plans hotel buildings and paints them. makeBuilding takes a plan from the table of shapes, lets
 * the seed mirror it and change its windows, and adds the height. paintBuilding then goes through
 * the bodies in their order and paints walls, ledges, sunlight, windows and roof. Shadow and
 * reflection are separate calls on the same Building, so they fit the painted house as long as
 * they get the same view and sun. Nothing is sorted by distance, so the order of the bodies in a
 * plan decides what covers what.
 */
import { getChance, getNumber, pick } from '../world/chance';
import { darken, lighten, makeClear, mixColours, type Colour } from './colour';
import { outline, type Drawing } from './drawing';
import { shine, type Light } from './light';
import { getWalls, makeBase, onWall, type Spot, type View, type Wall } from './space';
import { paintWindows, STOREY, type WindowStyle } from './windows';

export type Roof = 'flat' | 'gable' | 'hip' | 'mansard' | 'garden' | 'crown';

/** One body of a building; metres, from the building's left front corner. */
export type Body = {
  /**
   * The corners go round in one direction: front left, front right, back right, back left for a
   * rectangle. The test for visible sides depends on that direction, and sloping roofs read
   * corners 0 and 2 as opposite ones.
   */
  base: readonly Spot[];
  storeys: number;
  /** The storey on which it begins. */
  from?: number;
  windows: WindowStyle;
  roof?: Roof;
  /** Which of the building's colours it wears. */
  colour?: 'main' | 'second' | 'dark';
};

/** In the middle of `span` metres of glass. */
export type Door = readonly [x: number, z: number, span: number];

/**
 * The height includes the roof. A plan leaves it out, and makeBuilding works it out from the
 * bodies.
 */
export type Building = { bodies: readonly Body[]; width: number; height: number; depth: number; door: Door };

type Maker = (storeys: number, seed: number) => Omit<Building, 'height'>;

/**
 * The arguments are left, front, width and depth: box(18, 4, 15, 12) reaches from 18 to 33 across
 * and from 4 to 16 back.
 */
const box = makeBase;

/** Part of a circle towards the viewer, closed behind. */
const makeRound = (x: number, z: number, radius: number, facets = 7): Spot[] =>
  Array.from({ length: facets * 2 }, (_, index): Spot => {
    // The ring begins at the leftmost point and runs through the front first, in the same
    // direction as the rectangles. With 7 facets the step is a seventh of π, which gives 14
    // corners.
    const angle = Math.PI * (index / facets + 1);
    return [x + radius + radius * Math.cos(angle), z + radius + radius * Math.sin(angle)];
  });

/** The shapes that hotels have; what is farther away stands first. */
export const buildings = {
  // The two lower storeys stand out to z -3, in front of the tower, so the door lies at -3 as
  // well. They come second in the list because they cover the tower's foot.
  tower: (storeys, seed) => {
    const width = getNumber(seed, 31, 16, 22);
    return {
      width: width + 10,
      depth: 16,
      door: [(width + 10) / 2, -3, 14],
      bodies: [
        { base: box(4, 2, width, 14), storeys, windows: 'glass' },
        { base: box(0, -3, width + 10, 12), storeys: 2, windows: 'square', colour: 'second' },
      ],
    };
  },
  // The rear house is three storeys lower but has at least 3: a plan for 5 storeys gives 3 and 5,
  // one for 9 gives 6 and 9.
  twins: (storeys) => ({
    width: 34,
    depth: 16,
    door: [25, 0, 12],
    bodies: [
      { base: box(18, 4, 15, 12), storeys: Math.max(3, storeys - 3), windows: 'strips', colour: 'second' },
      { base: box(0, 0, 17, 14), storeys, windows: 'plain' },
      { base: box(17, 0, 16, 6), storeys: 2, windows: 'square', colour: 'dark' },
    ],
  }),
  // Three bodies step down towards the viewer. Five storeys give 6, 4 and 2 from back to front;
  // eleven are capped at 7, 5 and 2.
  terraces: (storeys) => ({
    width: 40,
    depth: 18,
    door: [20, 0, 14],
    bodies: [
      { base: box(10, 9, 20, 9), storeys: Math.min(7, storeys + 1), windows: 'balcony', roof: 'garden' },
      { base: box(5, 5, 30, 9), storeys: Math.min(5, Math.ceil(storeys * 0.66)), windows: 'balcony', roof: 'garden' },
      { base: box(0, 0, 40, 9), storeys: Math.min(2, Math.ceil(storeys * 0.33)), windows: 'balcony', roof: 'garden' },
    ],
  }),
  drum: (storeys) => ({
    width: 32,
    depth: 20,
    door: [16, 0, 12],
    bodies: [
      { base: makeRound(6, 0, 10), storeys: Math.min(9, Math.max(4, storeys)), windows: 'ribbon', roof: 'crown' },
      { base: box(0, 1, 32, 9), storeys: 2, windows: 'square', colour: 'second' },
    ],
  }),
  palace: (storeys) => ({
    width: 34,
    depth: 14,
    door: [17, 0, 9],
    bodies: [{ base: box(0, 0, 34, 14), storeys: Math.min(6, storeys), windows: 'tall', roof: 'mansard' }],
  }),
  palazzo: (storeys) => ({
    width: 30,
    depth: 16,
    door: [15, 0, 9],
    bodies: [{ base: box(0, 0, 30, 16), storeys: Math.min(5, storeys), windows: 'arched', roof: 'hip' }],
  }),
  houses: (storeys, seed) => {
    // Four narrow houses of 8 metres stand 8.2 apart. Each loses some storeys by its own draw and
    // is then held between 3 and 6, so the row has an uneven skyline. The seed also shifts the row
    // of colours along the houses.
    const bodies = Array.from({ length: 4 }, (_, index): Body => ({
      base: box(index * 8.2, 0, 8, 13),
      storeys: Math.min(6, Math.max(3, storeys - getNumber(seed, 40 + index, 0, 2))),
      windows: 'tall',
      roof: 'gable',
      colour: (['main', 'second', 'dark', 'main'] as const)[(index + seed) % 4],
    }));
    return { width: 33, depth: 13, door: [12.3, 0, 7], bodies };
  },
  lodge: (storeys) => ({
    width: 34,
    depth: 14,
    door: [17, 0, 10],
    bodies: [
      { base: box(0, 3, 34, 11), storeys: Math.min(4, storeys), windows: 'plain', roof: 'hip' },
      { base: box(11, 0, 12, 6), storeys: Math.min(4, storeys), windows: 'square', roof: 'gable', colour: 'second' },
    ],
  }),
  // The front part is one storey higher than the long house behind it, also when the cap of 4
  // applies: six storeys give 4 and 5.
  inn: (storeys) => ({
    width: 38,
    depth: 13,
    door: [13.5, 0, 9],
    bodies: [
      { base: box(0, 2, 38, 11), storeys: Math.min(4, storeys), windows: 'plain' },
      { base: box(8, 0, 11, 6), storeys: Math.min(4, storeys) + 1, windows: 'strips', colour: 'second' },
    ],
  }),
  gallery: (storeys) => ({
    width: 36,
    depth: 12,
    door: [24, 0, 10],
    bodies: [
      { base: box(0, 3, 36, 9), storeys: Math.min(3, storeys), windows: 'balcony' },
      { base: box(18, 0, 12, 12), storeys: Math.min(3, storeys) + 1, windows: 'square', colour: 'second' },
    ],
  }),
  loft: (storeys) => ({
    width: 28,
    depth: 18,
    door: [14, 0, 12],
    bodies: [{ base: box(0, 0, 28, 18), storeys: Math.min(8, Math.max(4, storeys)), windows: 'square', roof: 'crown' }],
  }),
  // The one base that is not a rectangle: 5 metres wide in front and 26 behind. It needs a roof
  // with a plain edge, because the sloping roofs are built from a rectangle between two corners.
  // The door's span equals the narrow front.
  wedge: (storeys) => ({
    width: 26,
    depth: 26,
    door: [11.5, 0, 5],
    bodies: [
      {
        base: [
          [9, 0],
          [14, 0],
          [26, 24],
          [0, 24],
        ],
        storeys: Math.max(5, storeys),
        windows: 'tall',
        roof: 'crown',
      },
    ],
  }),
} satisfies Record<string, Maker>;

export type Shape = keyof typeof buildings;

/**
 * Metres above the top of the walls. The value also chooses the way of painting: below 2 a roof
 * becomes an edge along each wall, above 2 it gets sloping sides. A roof of exactly 2 would get
 * neither.
 */
const roofHeights: { [Kind in Roof]: number } = {
  flat: 0.6,
  garden: 0.6,
  crown: 1.4,
  gable: 4.2,
  hip: 3.2,
  mansard: 4.2,
};

/** The same house seen in a mirror; its first corner stays the left one in front. */
const mirror = (base: readonly Spot[], width: number): Spot[] => {
  // Mirroring turns the direction of the corners round, so the list is reversed to restore it. A
  // rectangle then begins with its back corners, and moving the last two to the front makes it
  // start at the left front corner again. Without this the roofs and the test for visible sides
  // would take the wrong corners.
  const turned = base.map(([x, z]): Spot => [width - x, z]).toReversed();
  return [...turned.slice(-2), ...turned.slice(0, -2)];
};

/** Modern houses change their windows, all change sides. */
const modern: readonly WindowStyle[] = ['plain', 'square', 'strips', 'ribbon', 'glass'];

function dress(body: Body, width: number, seed: number): Body {
  // Low parts of one or two storeys keep the windows of their plan, as do the classic styles. The
  // rest change unless the seed is divisible by 3, and bodies of equal height in one building draw
  // the same style.
  const isModern = modern.includes(body.windows) && body.storeys > 2;
  return {
    ...body,
    base: seed % 2 ? mirror(body.base, width) : body.base,
    windows: isModern && seed % 3 ? pick(modern, seed, 34 + body.storeys) : body.windows,
  };
}

export function makeBuilding(shape: Shape, storeys: number, seed: number): Building {
  // The table keeps the exact type of each maker, some of which take no seed; the cast lets them
  // be called in one way.
  const plan = (buildings[shape] as Maker)(storeys, seed);
  // The heights can be taken before the bodies are dressed, because dressing leaves storeys and
  // roof as they are.
  const heights = plan.bodies.map((body) => body.storeys * STOREY + roofHeights[body.roof ?? 'flat']);
  const [x, z, span] = plan.door;
  return {
    ...plan,
    bodies: plan.bodies.map((body) => dress(body, plan.width, seed)),
    door: [seed % 2 ? plan.width - x : x, z, span],
    height: Math.max(...heights),
  };
}

export type Materials = { main: Colour; second: Colour; dark: Colour; trim: Colour; roof: Colour };

export type BuildingPainter = {
  drawing: Drawing;
  light: Light;
  view: View;
  sun: Spot;
  materials: Materials;
  seed: number;
};

/** How far the roof's upper edge lies inside the lower one: across and along the building. */
function getInset(roof: Roof, width: number, depth: number): readonly [number, number] {
  // A gable's ridge runs along the longer side. A house 8 wide and 13 deep gets [4, 0]: the upper
  // edge shrinks to a line from front to back. A wider house shrinks in depth instead.
  if (roof === 'gable') return width < depth ? [width / 2, 0] : [0, depth / 2];
  // A hip draws in on all four sides. For 34 by 11 metres this gives 5.5 both ways, which leaves a
  // ridge of 23 metres.
  if (roof === 'hip') return [Math.min(width, depth) / 2, depth / 2];
  return [1.4, 1.4];
}

/** A sloping roof over a rectangle: its visible sides, each in its own light. */
function paintSlopes(
  { drawing, light, view, sun, materials }: BuildingPainter,
  { base, roof = 'flat' }: Body,
  top: number,
): void {
  // Corners 0 and 2 are enough to describe the rectangle.
  const [x, z] = base[0] ?? [0, 0];
  const [right, back] = base[2] ?? [0, 0];
  const [insetX, insetZ] = getInset(roof, right - x, back - z);
  const over = 0.5;
  // The eaves stand out half a metre on each side, while the upper edge is measured from the
  // walls.
  const low = makeBase(x - over, z - over, right - x + 2 * over, back - z + 2 * over);
  const high = makeBase(x + insetX, z + insetZ, right - x - 2 * insetX, back - z - 2 * insetZ);
  const up = top + roofHeights[roof];
  for (const { index, light: brightness } of getSides(view, low, top, sun)) {
    const next = (index + 1) % 4;
    const corners = [low[index], low[next], high[next], high[index]].filter((spot) => spot !== undefined);
    // A side whose upper edge has no length is the triangle under a gable. It is wall and not
    // roof, so it takes the main colour.
    const isGableEnd = roof === 'gable' && width(high[index], high[next]) === 0;
    const colour = isGableEnd ? materials.main : materials.roof;
    // The first two corners belong to the lower edge, the other two to the upper one, in the order
    // that makes a closed outline.
    const points = corners.map(([cornerX, cornerZ], corner) => view(cornerX, corner < 2 ? top : up, cornerZ));
    drawing.fill(
      drawing.fade([shine(light, lighten(colour, 0.08), brightness), shine(light, colour, brightness * 0.8)]),
      outline(...points),
    );
  }
}

/**
 * Rounding to whole metres lets two ridge corners that differ by a tiny fraction count as the same
 * point. A missing corner also gives 0.
 */
const width = (one: Spot | undefined, other: Spot | undefined): number =>
  one && other ? Math.round(Math.hypot(one[0] - other[0], one[1] - other[1])) : 0;

const getSides = (view: View, base: readonly Spot[], up: number, sun: Spot) =>
  base.flatMap((spot, index) => {
    const next = base[(index + 1) % base.length] ?? spot;
    // Two equal corners would give a length of 0; the 1 avoids dividing by it.
    const length = Math.hypot(next[0] - spot[0], next[1] - spot[1]) || 1;
    // Compares the way the side faces with the sun; 0.5 is a side that the sun just grazes. With
    // the sun at [0.4, -0.85] a front wall gets 0.925, a right one 0.7 and a left one 0.3.
    const brightness = 0.5 + (0.5 * ((next[1] - spot[1]) * sun[0] - (next[0] - spot[0]) * sun[1])) / length;
    // A side is visible when it runs from left to right on the picture. Seen from behind it runs
    // the other way and is dropped.
    return view(spot[0], up, spot[1])[0] < view(next[0], up, next[1])[0] ? [{ index, light: brightness }] : [];
  });

function paintEdge({ drawing, light, materials }: BuildingPainter, wall: Wall, roof: Roof): void {
  const high = roofHeights[roof];
  const colour = roof === 'crown' ? materials.second : materials.trim;
  drawing.fill(shine(light, colour, wall.light), onWall(wall, -0.2, wall.height, wall.width + 0.4, high, 0.25));
  // A clear dark strip just below the edge serves as its shadow on the wall.
  drawing.fill(makeClear(light.shade, 0.3), onWall(wall, 0, wall.height - 0.35, wall.width, 0.35));
  if (roof !== 'garden') return;
  const bushes = onWall(wall, 0.4, wall.height + high, wall.width - 0.8, 0.9);
  drawing.fill(shine(light, '#6f9f5f', wall.light), bushes);
}

/** The sun reaches the upper part; what stands across the street shades the rest. */
function paintSunlight({ drawing, light, seed }: BuildingPainter, { at, width: across, height }: Wall): void {
  // The border of the light slants across the wall. An odd seed starts it at 15% of the height on
  // the left and ends it at 60% on the right; an even seed does the opposite.
  const [left, right] = seed % 2 ? [0.15, 0.6] : [0.6, 0.15];
  const lit = outline(at(0, height * left), at(across, height * right), at(across, height), at(0, height));
  drawing.fill(makeClear(light.sun, 0.28), lit);
}

/** Windows in the roof. */
function paintDormers({ drawing, light, materials }: BuildingPainter, wall: Wall): void {
  const count = Math.max(2, Math.floor(wall.width / 4.6));
  // The wall is divided into equal parts with one window in the middle of each. The 0.8 is the
  // distance from this starting point to the window's middle: the frame runs from -0.25 to 1.85
  // and the pane from 0.1 to 1.5, both centred on 0.8.
  const places = Array.from({ length: count }, (_, index) => ((index + 0.5) * wall.width) / count - 0.8);
  drawing.fill(
    shine(light, materials.trim, wall.light),
    ...places.map((along) => onWall(wall, along - 0.25, wall.height + 0.5, 2.1, 2.5, -0.4)),
  );
  drawing.fill(
    light.lamps > 0.3 ? '#ffd98f' : mixColours(shine(light, '#5f86a8', 0.3), light.sky[1], 0.3),
    ...places.map((along) => onWall(wall, along + 0.1, wall.height + 0.7, 1.4, 1.9, -0.4)),
  );
}

/** A ledge below the roof and another above the ground floor, which has a colour of its own. */
function paintLedges({ drawing, light, materials }: BuildingPainter, wall: Wall): void {
  const stone = shine(light, mixColours(materials.main, materials.trim, 0.6), wall.light);
  // This covers the wall's paint on the ground floor, and the ledge painted next hides the line
  // where the two colours meet.
  drawing.fill(stone, onWall(wall, 0, 0, wall.width, STOREY + 0.1));
  drawing.fill(
    shine(light, materials.trim, Math.min(1, wall.light + 0.1)),
    onWall(wall, -0.2, wall.height - 0.5, wall.width + 0.4, 0.5, 0.4),
    onWall(wall, -0.1, STOREY, wall.width + 0.2, 0.35, 0.2),
  );
}

function paintBody(painter: BuildingPainter, body: Body): void {
  const { drawing, light, view, sun, materials, seed } = painter;
  const { base, storeys, from = 0, windows, roof = 'flat', colour = 'main' } = body;
  const top = (from + storeys) * STOREY;
  const walls = getWalls(view, base, from * STOREY, storeys * STOREY, sun);
  // The order counts within a wall: ledges and sunlight go on the bare paint, then come the
  // windows, then the roof's edge. Each wall gets a window seed of its own, 977 apart.
  for (const [index, wall] of walls.entries()) {
    const paint = shine(light, materials[colour], wall.light);
    drawing.fill(
      drawing.fade([paint, mixColours(paint, light.shade, 0.16)]),
      onWall(wall, 0, 0, wall.width, wall.height),
    );
    if (windows === 'tall' || windows === 'arched') paintLedges(painter, wall);
    // Above 0.5 the wall faces the sun; walls turned away get no patch of light.
    if (wall.light > 0.5) paintSunlight(painter, wall);
    paintWindows(drawing, wall, { style: windows, trim: materials.trim, light, seed: seed + index * 977 });
    if (roofHeights[roof] < 2) paintEdge(painter, wall, roof);
  }
  if (roofHeights[roof] > 2) paintSlopes(painter, body, top);
  // Dormers come after the slopes, which would otherwise cover them.
  if (roof === 'mansard') for (const wall of walls) paintDormers(painter, wall);
}

export const paintBuilding = (painter: BuildingPainter, { bodies }: Building): void => {
  for (const body of bodies) paintBody(painter, body);
};

/** The building upside down, as still water shows it. */
export function paintReflection({ drawing, light, view, sun, materials }: BuildingPainter, { bodies }: Building): void {
  for (const { base, storeys, colour = 'main' } of bodies)
    for (const wall of getWalls(view, base, 0, -storeys * STOREY, sun)) {
      const paint = mixColours(shine(light, materials[colour], wall.light), light.sky[1], 0.35);
      drawing.fill(
        drawing.fade([makeClear(paint, 0.75), makeClear(paint, 0.15)]),
        onWall(wall, 0, 0, wall.width, wall.height),
      );
    }
}

/** What the building keeps from the sun. */
export function paintShadow({ drawing, light, view, sun }: BuildingPainter, { bodies }: Building): void {
  const reach = 0.55;
  const shadows = bodies.flatMap(({ base, storeys }) => {
    // The shadow falls away from the sun, 0.55 metres for each metre of wall height at full sun
    // length. With the sun at [0.4, -0.85], 10 metres of wall move it 2.2 to the left and about
    // 4.7 back.
    const [dx, dz] = [-sun[0] * storeys * STOREY * reach, -sun[1] * storeys * STOREY * reach];
    return base.map(([x, z], index) => {
      const [nextX, nextZ] = base[(index + 1) % base.length] ?? [x, z];
      // Each side of the base is swept along that distance into a four-cornered piece on the
      // ground.
      return outline(view(x, 0, z), view(nextX, 0, nextZ), view(nextX + dx, 0, nextZ + dz), view(x + dx, 0, z + dz));
    });
  });
  drawing.fill(makeClear(darken(light.shade, 0.3), 0.35), ...shadows);
}

/**
 * In about three of ten cases one floor is taken away, and the result is kept between 2 and 11.
 * Two floors stay 2, and twelve give 11 either way.
 */
export const getStoreys = (floors: number, seed: number): number =>
  Math.min(11, Math.max(2, floors - (getChance(seed, 33) < 0.3 ? 1 : 0)));
