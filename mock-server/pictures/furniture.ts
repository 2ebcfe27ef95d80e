/*
 * Paints the movable and wall-mounted furnishings of a room, from beds and lamps to a kitchen and
 * a wheelchair. Callers give positions in metres; view projects them, and standing, getMetre and
 * the local `at` helpers turn further lengths into sheet units at one chosen depth. Boxes with
 * visible sides go through paintBlock, the rest are flat shapes. A painter works from shadow to
 * detail and from far to near, because later fills hide earlier ones. Colours come from the room's
 * fabric and light, and some styles from hotel.seed, which keeps them alike across a hotel's
 * pictures.
 */
import { getChance, mix, pick } from '../world/chance';
import { darken, lighten, makeClear, mixColours, type Colour } from './colour';
import { ellipse, outline, round, roundedBox, trace, type Point } from './drawing';
import { onBack, paintBlock, paintFootprint, paintGlow, type Interior, type Opening } from './interior';
import { shine } from './light';
import { onGround } from './space';

/** A box on the sheet whose lower left corner stands at a spot of the room. */
const standing = (
  { view }: Interior,
  x: number,
  up: number,
  z: number,
  width: number,
  height: number,
  corner = 0,
): string => {
  // The box is given by its lower left corner, but roundedBox starts at the top, so the height is
  // taken off y. Corner is in metres as well and shrinks with distance.
  const [left, floor] = view(x, up, z);
  const metre = view(x + 1, up, z)[0] - left;
  return roundedBox(left, floor - height * metre, width * metre, height * metre, corner * metre);
};

/**
 * Measured on the floor between x 0 and 1, so it relies on the scale depending on z and not on x
 * or height.
 */
const getMetre = ({ view }: Interior, z: number): number => view(1, 0, z)[0] - view(0, 0, z)[0];

/**
 * The bed's middle and width are in metres; more than two pillows add a second row behind the
 * white pair.
 */
export type BedPlan = { middle: number; width: number; pillows: number };

function paintHeadboard(interior: Interior, { middle, width }: BedPlan): void {
  const { drawing, light, fabric, hotel, back } = interior;
  const colour = mix(hotel.seed, 85) % 2 ? fabric.wood : mixColours(fabric.accent, fabric.wood, 0.5);
  const paint = shine(light, colour, 0.75);
  // The headboard sticks out 0.18 m on both sides of the bed.
  const [left, wide] = [middle - width / 2 - 0.18, width + 0.36];
  // The shadow is shifted 8 cm to the right and is 8 cm lower, so it shows only along the right
  // side.
  drawing.fill(makeClear(darken(light.shade, 0.4), 0.25), standing(interior, left + 0.08, 0.2, back, wide, 1.12, 0.12));
  drawing.fill(
    drawing.fade([lighten(paint, 0.12), darken(paint, 0.1)]),
    standing(interior, left, 0.2, back, wide, 1.2, 0.12),
  );
  // Seven seams split the width into eight equal panels. They end at 1.34 m, just below the upper
  // edge at 1.4 m.
  const seams = Array.from({ length: 7 }, (_, index) =>
    onBack(interior, [left + ((index + 1) * wide) / 8, 0.5, 0.02, 0.84]),
  );
  drawing.fill(makeClear(darken(colour, 0.6), 0.35), ...seams);
}

function paintPillows(interior: Interior, { middle, width, pillows }: BedPlan): void {
  const { drawing, light, fabric, back } = interior;
  // The 0.14 is a margin of 0.05 at both ends plus 0.04 between the pillows: a bed of 1.6 m gets
  // two of 0.73 m.
  const each = (width - 0.14) / 2;
  // Shrink narrows each pillow around its own middle, so a smaller row stays in line with the one
  // behind it.
  const row = (z: number, up: number, height: number, shrink: number) =>
    [0, 1].map((index) =>
      standing(
        interior,
        middle - width / 2 + 0.05 + index * (each + 0.04) + shrink / 2,
        up,
        z,
        each - shrink,
        height,
        0.13,
      ),
    );
  const white = drawing.fade([shine(light, '#ffffff', 1), shine(light, '#ffffff', 0.45)]);
  // The coloured row reaches 1.18 m and the white one 1.02 m, so it still shows above the white
  // pillows painted over it.
  if (pillows > 2)
    drawing.fill(
      drawing.fade([shine(light, fabric.cloth, 0.9), shine(light, fabric.cloth, 0.4)]),
      ...row(back - 0.15, 0.62, 0.56, 0),
    );
  drawing.fill(white, ...row(back - 0.35, 0.6, 0.42, 0.05));
  drawing.fill(
    drawing.fade([shine(light, fabric.accent, 1), shine(light, fabric.accent, 0.35)]),
    standing(interior, middle - 0.3, 0.6, back - 0.55, 0.6, 0.3, 0.1),
  );
}

/** A made bed, its head against the far wall. */
export function paintBed(interior: Interior, plan: BedPlan): void {
  const { drawing, light, fabric, view, back } = interior;
  const { middle, width } = plan;
  // The foot lies nearer to the viewer than the head, so z starts at the foot and the length runs
  // to the wall.
  const [left, foot, length] = [middle - width / 2, back - 2.05, 2.05];
  paintHeadboard(interior, plan);
  paintFootprint(interior, { x: left, z: foot, width, depth: length, height: 0 });
  paintBlock(
    interior,
    { x: left + 0.05, z: foot + 0.05, width: width - 0.1, depth: length, height: 0.25 },
    darken(fabric.wood, 0.15),
  );
  // The mattress ends at 0.2 + 0.42 = 0.62 m. Runner, sheet and folds lie at 0.625 or 0.63 and the
  // pillows start at 0.6, so these have to change with it.
  paintBlock(interior, { x: left, z: foot, width, depth: length, height: 0.42, up: 0.2 }, '#f4f1ee', '#ffffff');
  const runner = mixColours(fabric.accent, fabric.cloth, 0.25);
  const [near, far] = [foot, foot + 0.62];
  drawing.fill(
    drawing.fade([shine(light, runner, 1), shine(light, runner, 0.8)]),
    onGround(view, left, near, width, far - near, 0.625),
  );
  // A centimetre wider than the bed on both sides, this block makes the runner hang over the
  // edges, from 0.625 down to 0.325 m.
  paintBlock(
    interior,
    { x: left - 0.01, z: near - 0.01, width: width + 0.02, depth: far - near, height: 0.3, up: 0.325 },
    runner,
    runner,
  );
  drawing.fill(shine(light, '#e9ecf2', 0.85), onGround(view, left, back - 0.86, width, 0.14, 0.63));
  // The folds slant by 0.05 of the width and stay on the open cover between the runner and the
  // turned-down sheet.
  const folds = [0.28, 0.55, 0.8].map((share) =>
    trace([view(left + width * share, 0.63, far + 0.1), view(left + width * (share + 0.05), 0.63, back - 0.95)]),
  );
  drawing.stroke(makeClear(light.shade, 0.18), 3, ...folds);
  // Pillows come last because they stand on the sheet and in front of the headboard.
  paintPillows(interior, plan);
}

/** A small table with a lamp on it. */
export function paintNightstand(interior: Interior, middle: number): void {
  const { drawing, light, fabric, view, back, hotel } = interior;
  paintBlock(interior, { x: middle - 0.24, z: back - 0.5, width: 0.48, depth: 0.45, height: 0.52 }, fabric.wood);
  // The lamp stands on the table top, so `at` counts up from 0.52 m. Its base is centred at 0.13
  // with a half height of 0.13, which puts its lower end on the wood.
  const [x, y] = view(middle, 0.52, back - 0.3);
  const metre = getMetre(interior, back - 0.3);
  const at = (right: number, up: number): Point => [x + right * metre, y - up * metre];
  paintGlow(interior, at(0, 0.42), metre * 0.95);
  drawing.fill(
    shine(light, pick(['#c9a15a', '#f3efe8', '#59606b'], hotel.seed, 86), 0.7),
    ellipse(x, at(0, 0.13)[1], 0.09 * metre, 0.13 * metre),
  );
  drawing.fill(
    drawing.fade(['#fff6df', '#ffe3b0']),
    outline(at(-0.13, 0.56), at(0.13, 0.56), at(0.2, 0.26), at(-0.2, 0.26)),
  );
}

/** A lamp that hangs from the ceiling beside the bed. */
export function paintPendant(interior: Interior, x: number, z: number, up: number, size = 0.16): void {
  const { drawing, light, view, height, hotel } = interior;
  const metre = getMetre(interior, z);
  const [left, y] = view(x, up, z);
  // The cord stops at the top of the lamp, one size above its middle, since up names the middle
  // and not the lower edge. paintMeeting hangs these lamps over its table too.
  drawing.stroke(shine(light, '#4b4750', 0.4), 2, trace([view(x, height, z), [left, y - size * metre]]));
  paintGlow(interior, [left, y], metre * size * 5);
  const kind = mix(hotel.seed, 87) % 3;
  const [r, lamp] = [size * metre, '#fff0cc'];
  if (kind === 0) drawing.fill(lamp, ellipse(left, y, r));
  else if (kind === 1) {
    // The bulb goes first and the half circle of 1.3 r hides its upper half, so light shows only
    // under the shade.
    drawing.fill(lamp, ellipse(left, y + r * 0.35, r * 0.7, r * 0.35));
    drawing.fill(
      shine(light, '#b98c4a', 0.8),
      `M${round(left - r * 1.3)} ${round(y + r * 0.35)}a${round(r * 1.3)} ${round(r * 1.3)} 0 0 1 ${round(r * 2.6)} 0z`,
    );
  } else
    drawing.fill(
      drawing.fade(['#fff6df', '#ffdf9f']),
      outline(
        [left - r * 0.7, y - r],
        [left + r * 0.7, y - r],
        [left + r * 1.3, y + r * 0.7],
        [left - r * 1.3, y + r * 0.7],
      ),
    );
}

/** Framed shapes in the hotel's own colours. */
export function paintArt(interior: Interior, [x, up, width, height]: Opening): void {
  const { drawing, light, fabric, seed } = interior;
  drawing.fill(makeClear(darken(light.shade, 0.4), 0.25), onBack(interior, [x + 0.03, up - 0.05, width, height]));
  drawing.fill(shine(light, '#fffaf1', 0.95), onBack(interior, [x, up, width, height]));
  const metre = getMetre(interior, interior.back);
  const [left, low] = interior.view(x, up, interior.back);
  // Takes shares of the picture, not metres: 0 is the left or lower edge and 1 the opposite one.
  const at = (right: number, above: number): Point => [left + right * width * metre, low - above * height * metre];
  const r = Math.min(width, height) * metre * 0.2;
  // The seed moves the disc between 0.35 and 0.65 of the width. Both hills follow and may hide its
  // lower part, and they keep 0.08 free at the sides as a border.
  drawing.fill(shine(light, fabric.accent, 0.85), ellipse(...at(0.35 + getChance(seed, 88) * 0.3, 0.64), r));
  drawing.fill(
    shine(light, fabric.floor, 0.7),
    outline(at(0.08, 0.1), at(0.08, 0.34), at(0.42, 0.5), at(0.92, 0.26), at(0.92, 0.1)),
  );
  drawing.fill(
    shine(light, mixColours(fabric.wall, '#2c3a55', 0.4), 0.6),
    outline(at(0.08, 0.1), at(0.5, 0.14), at(0.92, 0.4), at(0.92, 0.1)),
  );
}

/** A painted arch that the bed stands in. */
export function paintArch(interior: Interior, [x, , width]: Opening): void {
  const { drawing, light, fabric, view, back } = interior;
  const metre = getMetre(interior, back);
  // Only x and width of the opening count; the arch reaches 0.55 m past it on each side.
  const half = width * 0.5 + 0.55;
  const [left, floor] = view(x + width / 2 - half, 0, back);
  const r = half * metre;
  const colour = mixColours(fabric.accent, fabric.wall, 0.35);
  // The sides rise until a half circle of radius r just fits below 2.45 m. A width of 1.6 gives a
  // radius of 1.35 and straight sides of 1.1 m; this works up to a width of 3.8, where the sides
  // shrink to nothing.
  drawing.fill(
    drawing.fade([shine(light, colour, 1), shine(light, colour, 0.7)]),
    `M${round(left)} ${round(floor)}V${round(floor - 2.45 * metre + r)}a${round(r)} ${round(r)} 0 0 1 ${round(2 * r)} 0V${round(floor)}z`,
  );
}

/** Wood from the headboard up to a shelf of light. */
export function paintSlats(interior: Interior, [x, , width]: Opening): void {
  const { drawing, light, fabric } = interior;
  const [left, wide] = [x - 0.5, width + 1];
  drawing.fill(drawing.fade(['#ffe7b400', '#ffe7b4b0']), onBack(interior, [left, 2.1, wide, 0.5]));
  drawing.fill(shine(light, fabric.wood, 0.8), onBack(interior, [left, 0, wide, 2.1]));
  // A slat and its gap take 0.14 m together, with the gap in the last 0.03. Rounding down keeps
  // the gaps on the wood: 2.6 m makes 18.
  const gaps = Array.from({ length: Math.floor(wide / 0.14) }, (_, index) =>
    onBack(interior, [left + index * 0.14 + 0.11, 0, 0.03, 2.1]),
  );
  drawing.fill(makeClear(darken(fabric.wood, 0.6), 0.4), ...gaps);
}

/** A round mirror in a thin frame. */
export function paintMirror(interior: Interior, [x, up, width, height]: Opening): void {
  const { drawing, light, fabric, view, back } = interior;
  const [left, y] = view(x + width / 2, up + height / 2, back);
  // The radius is fixed at 0.42 m; the opening supplies the centre but its size is not used for
  // the glass.
  const r = 0.42 * getMetre(interior, back);
  drawing.fill(makeClear(darken(light.shade, 0.4), 0.25), ellipse(left + 5, y + 7, r + 5));
  drawing.fill(shine(light, '#c79a54', 0.8), ellipse(left, y, r + 5));
  drawing.fill(
    drawing.fade([lighten(light.sky[1], 0.5), mixColours(fabric.side, light.shade, 0.2)], [0, 0, 1, 1]),
    ellipse(left, y, r),
  );
}

/** A pot with long leaves. */
export function paintPotPlant(interior: Interior, x: number, z: number, size = 1.3): void {
  const { drawing, light, view, seed } = interior;
  const [left, floor] = view(x, 0, z);
  // Size is folded into the scale, so leaves, pot and shadow grow together and the figures below
  // are for size 1.
  const metre = getMetre(interior, z) * size;
  drawing.fill(
    makeClear(darken(light.shade, 0.35), 0.3),
    ellipse(left + metre * 0.05, floor, metre * 0.24, metre * 0.05),
  );
  const leaves = Array.from({ length: 11 }, (_, index) => {
    // The angles run a little past both horizontals. Math.abs makes those outer leaves rise as
    // well, and another 0.12 lifts each tip above the root.
    const angle = -0.25 + (index / 10) * (Math.PI + 0.5);
    const reach = metre * (0.42 + getChance(seed, 860 + index) * 0.26);
    const [dx, dy] = [Math.cos(angle) * reach * 0.8, -Math.abs(Math.sin(angle)) * reach - metre * 0.12];
    const [fromX, fromY] = [left, floor - metre * 0.36];
    return `M${round(fromX)} ${round(fromY)}q${round(dx * 0.1 - metre * 0.06)} ${round(dy * 0.8)} ${round(dx)} ${round(dy)}q${round(-dx * 0.2 + metre * 0.06)} ${round(-dy * 0.2)} ${round(-dx)} ${round(-dy)}z`;
  });
  // The leaves start at 0.36, inside the pot that ends at 0.4, so the pot has to be painted after
  // them to hide the roots.
  drawing.fill(shine(light, '#3f7a58', 0.25), ...leaves.filter((_, index) => index % 2 === 0));
  drawing.fill(shine(light, '#6aa36a', 0.8), ...leaves.filter((_, index) => index % 2));
  const pot = pick(['#f4efe6', '#c9795a', '#50596a'], seed, 89);
  const at = (right: number, up: number): Point => [left + right * metre, floor - up * metre];
  drawing.fill(
    drawing.fade([shine(light, pot, 1), shine(light, pot, 0.35)], [0, 0, 1, 0]),
    outline(at(-0.2, 0.4), at(0.2, 0.4), at(0.14, 0), at(-0.14, 0)),
  );
}

/**
 * x is the middle of the seat and z its front edge, both in metres.
 */
type Seat = { x: number; z: number; width: number; colour: Colour };

/** A sofa or, when it is narrow, an armchair; it faces the viewer. */
export function paintSofa(interior: Interior, { x, z, width, colour }: Seat): void {
  const { drawing, light, fabric } = interior;
  const left = x - width / 2;
  const [bright, deep] = [shine(light, colour, 0.95), shine(light, colour, 0.3)];
  paintFootprint(interior, { x: left, z, width, depth: 0.8, height: 0 });
  drawing.fill(drawing.fade([bright, deep]), standing(interior, left + 0.06, 0.3, z + 0.7, width - 0.12, 0.62, 0.14));
  // One cushion for about 0.75 m, and at least one: a width of 2 gives 1.7 / 0.75, so two of 0.83
  // m, while 0.9 gives a single one.
  const seats = Math.max(1, Math.round((width - 0.3) / 0.75));
  const each = (width - 0.34) / seats;
  paintBlock(
    interior,
    { x: left + 0.12, z: z + 0.06, width: width - 0.24, depth: 0.6, height: 0.2, up: 0.12 },
    darken(colour, 0.12),
  );
  const cushions = Array.from({ length: seats }, (_, index) =>
    standing(interior, left + 0.17 + index * each, 0.3, z + 0.05, each - 0.02, 0.18, 0.06),
  );
  drawing.fill(drawing.fade([lighten(bright, 0.15), shine(light, colour, 0.6)]), ...cushions);
  // The arms come after the cushions to cover their outer edges, which reach 1 to 3 cm under them.
  for (const side of [left, left + width - 0.2])
    drawing.fill(drawing.fade([bright, deep]), standing(interior, side, 0.1, z, 0.2, 0.5, 0.08));
  drawing.fill(shine(light, fabric.accent, 0.9), standing(interior, left + 0.24, 0.47, z + 0.2, 0.36, 0.32, 0.08));
  // An armchair keeps one loose cushion; a wider sofa gets a second at the right arm.
  if (width > 1.4)
    drawing.fill(
      shine(light, fabric.cloth, 0.95),
      standing(interior, left + width - 0.62, 0.47, z + 0.2, 0.36, 0.32, 0.08),
    );
}

/** A low round table with something on it. */
export function paintRoundTable(interior: Interior, x: number, z: number, radius = 0.42, height = 0.42): void {
  const { drawing, light, fabric, view } = interior;
  const metre = getMetre(interior, z);
  const [left, floor] = view(x, 0, z);
  const [, top] = view(x, height, z);
  // Flattens the circle as perspective does, by how far one metre of depth moves a point at table
  // height. This stays positive only for a top below eye level.
  const flat = (radius * (top - view(x, height, z + 1)[1])) / 1.1;
  drawing.fill(makeClear(darken(light.shade, 0.35), 0.3), ellipse(left + 6, floor, radius * metre * 0.9, flat));
  drawing.stroke(
    shine(light, darken(fabric.wood, 0.2), 0.4),
    metre * 0.05,
    trace([
      [left - radius * metre * 0.5, floor],
      [left - radius * metre * 0.35, top],
    ]),
    trace([
      [left + radius * metre * 0.5, floor],
      [left + radius * metre * 0.35, top],
    ]),
  );
  // The same ellipse, darker and 3.5 cm lower, shows under the top as its edge.
  drawing.fill(shine(light, darken(fabric.wood, 0.1), 0.5), ellipse(left, top + metre * 0.035, radius * metre, flat));
  drawing.fill(shine(light, lighten(fabric.wood, 0.22), 1), ellipse(left, top, radius * metre, flat));
  drawing.fill(
    shine(light, '#ffffff', 0.95),
    roundedBox(left - metre * 0.2, top - metre * 0.09, metre * 0.1, metre * 0.09, metre * 0.02),
  );
  drawing.fill(
    shine(light, fabric.accent, 0.9),
    roundedBox(left + metre * 0.02, top - metre * 0.03, metre * 0.24, metre * 0.035, 2),
  );
}

export const paintRug = (
  { drawing, light, view, fabric }: Interior,
  x: number,
  z: number,
  width: number,
  depth: number,
): void => {
  // Three rectangles inside each other, where the last repeats the first colour, leave a stripe 6
  // cm wide. Width has to exceed 0.4 and depth 0.36.
  drawing.fill(shine(light, fabric.cloth, 0.85), onGround(view, x, z, width, depth));
  drawing.fill(
    makeClear(shine(light, fabric.accent, 0.8), 0.35),
    onGround(view, x + 0.14, z + 0.12, width - 0.28, depth - 0.24),
  );
  drawing.fill(shine(light, fabric.cloth, 0.9), onGround(view, x + 0.2, z + 0.18, width - 0.4, depth - 0.36));
};

/** Cupboards, a stove, a sink and a refrigerator along the far wall. */
export function paintKitchen(interior: Interior, x: number, width: number): void {
  const { drawing, light, fabric, back, view } = interior;
  const front = mixColours(fabric.wall, '#ffffff', 0.55);
  drawing.fill(shine(light, '#f3f0ea', 0.9), onBack(interior, [x, 0.9, width, 0.6]));
  paintBlock(interior, { x, z: back - 0.36, width, depth: 0.35, height: 0.72, up: 1.5 }, front);
  // The lower cupboards stop 0.72 short to leave the right end to the refrigerator, which is 0.7
  // wide and painted afterwards, so it covers the last centimetre of the worktop.
  paintBlock(interior, { x, z: back - 0.62, width: width - 0.72, depth: 0.6, height: 0.88 }, front);
  paintBlock(
    interior,
    { x: x - 0.03, z: back - 0.65, width: width - 0.66, depth: 0.65, height: 0.05, up: 0.88 },
    '#6c5f5a',
    '#d9d2c8',
  );
  paintBlock(interior, { x: x + width - 0.7, z: back - 0.7, width: 0.7, depth: 0.7, height: 1.85 }, '#c9ced4');
  const metre = getMetre(interior, back - 0.62);
  // Measures from the left end of the kitchen in the plane of the cupboard fronts, so it suits
  // doors and handles.
  const at = (right: number, up: number): Point => {
    const [left, y] = view(x + right, up, back - 0.62);
    return [left, y];
  };
  // Drops door seams that would come too close to the refrigerator: a width of 1.9 keeps 0.6 and
  // loses 1.2.
  const seams = [0.6, 1.2]
    .filter((right) => right < width - 0.8)
    .flatMap((right) => [trace([at(right, 0.1), at(right, 0.84)])]);
  drawing.stroke(
    makeClear(darken(light.shade, 0.3), 0.35),
    2,
    ...seams,
    trace([at(width - 0.6, 1.15), at(width - 0.08, 1.15)]),
  );
  drawing.fill('#3a3d49', standing(interior, x + 0.66, 0.2, back - 0.63, 0.48, 0.4, 0.03));
  drawing.stroke('#ffffffc0', metre * 0.02, trace([at(0.72, 0.66), at(1.08, 0.66)]));
  // The pot stands at 0.93 m, which is the cupboards' 0.88 plus the worktop's 0.05; the tap starts
  // there too.
  drawing.fill(shine(light, fabric.accent, 0.9), standing(interior, x + 0.74, 0.93, back - 0.45, 0.3, 0.2, 0.04));
  drawing.stroke(
    shine(light, '#8b9099', 0.7),
    metre * 0.03,
    trace([at(0.25, 0.93), at(0.25, 1.2), at(0.38, 1.2), at(0.38, 1.13)]),
  );
}

/** Says at a glance that there is room to move. */
export function paintWheelchair(interior: Interior, x: number, z: number): void {
  const { drawing, light, fabric, view } = interior;
  const [left, floor] = view(x, 0, z);
  const metre = getMetre(interior, z);
  const at = (right: number, up: number): Point => [left + right * metre, floor - up * metre];
  const metal = shine(light, '#49505f', 0.5);
  drawing.fill(
    makeClear(darken(light.shade, 0.35), 0.35),
    ellipse(left + metre * 0.12, floor, metre * 0.55, metre * 0.07),
  );
  // The chair faces right: one line runs from the handle down the back, along the seat and out to
  // the footrest, and the other forms the armrest.
  drawing.stroke(
    metal,
    metre * 0.035,
    trace([at(-0.3, 0.98), at(-0.18, 0.95), at(-0.14, 0.48), at(0.34, 0.48), at(0.46, 0.12), at(0.6, 0.12)]),
    trace([at(-0.14, 0.7), at(0.24, 0.7), at(0.28, 0.5)]),
  );
  drawing.stroke(
    shine(light, fabric.accent, 0.9),
    metre * 0.09,
    trace([at(-0.13, 0.92), at(-0.08, 0.53), at(0.32, 0.53)]),
  );
  // Each wheel's centre height is slightly more than its radius, 0.31 to 0.3 and 0.09 to 0.075, so
  // that the thick line stays near the floor.
  drawing.stroke(metal, metre * 0.045, ellipse(...at(0, 0.31), metre * 0.3), ellipse(...at(0.42, 0.09), metre * 0.075));
  // The spokes end about 0.28 from the hub, just inside the rim; the slanted ones use 0.2 both
  // ways, which comes to the same length.
  drawing.stroke(
    makeClear(metal, 0.6),
    metre * 0.015,
    trace([at(-0.28, 0.31), at(0.28, 0.31)]),
    trace([at(0, 0.59), at(0, 0.03)]),
    trace([at(-0.2, 0.11), at(0.2, 0.51)]),
    trace([at(0.2, 0.11), at(-0.2, 0.51)]),
  );
}
