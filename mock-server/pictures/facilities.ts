/*
 * Paints three rooms of a hotel: a meeting room, a gym and a bathroom. Each exported painter calls
 * openInterior for the shared Interior, then adds surfaces, furniture and, last, the vignette.
 * Nothing is sorted by depth here: a later fill covers an earlier one, so the order of calls
 * decides what stands in front. Positions are in metres, with x counted from the middle of the
 * room and z growing towards the back wall; view and getSpot turn them into points on the sheet.
 * The seed mirrors the meeting room and the gym, while some bathroom fittings follow hotel.seed.
 */
import { mix, pick } from '../world/chance';
import type { Hotel } from '../world/hotels';
import type { Room } from '../world/rooms';
import { darken, lighten, makeClear, mixColours, type Colour } from './colour';
import { ellipse, outline, round, roundedBox, trace, type Drawing, type Point } from './drawing';
import { paintPendant, paintPotPlant } from './furniture';
import {
  onBack,
  openInterior,
  paintBlock,
  paintBoards,
  paintFootprint,
  paintGlow,
  paintTiles,
  paintVignette,
  paintWindow,
  type Interior,
  type Opening,
} from './interior';
import { shine } from './light';
import { onGround } from './space';

/** Meeting rooms, gyms and bathrooms. */

const getSpot = ({ view }: Interior, x: number, z: number, floor = 0) => {
  // The scale is measured at one depth, between x and x + 1, so whatever is drawn through `at` is
  // a flat cut-out standing at that z. Up is subtracted because y grows downwards on the sheet:
  // with a metre of 100 and a spot at (400, 600), at(-0.2, 1) gives (380, 500). A floor above 0
  // makes up count from a table or worktop instead.
  const [left, y] = view(x, floor, z);
  const metre = view(x + 1, floor, z)[0] - left;
  return { metre, at: (right: number, up: number): Point => [left + right * metre, y - up * metre] };
};

/** An office chair, from behind when it stands on the near side. */
function paintOfficeChair(interior: Interior, x: number, z: number, colour: Colour): void {
  const { drawing, light } = interior;
  const { metre, at } = getSpot(interior, x, z);
  // The back starts 0.23 left of the middle and is 0.46 wide, which centres it. It hangs from 1 m
  // down to 0.48 m, and the seat begins at 0.5 m, so the two overlap and leave no gap.
  const [left, top] = at(-0.23, 1);
  drawing.fill(makeClear(darken(light.shade, 0.4), 0.3), ellipse(...at(0.03, 0), metre * 0.3, metre * 0.06));
  drawing.stroke(
    shine(light, '#596070', 0.5),
    metre * 0.04,
    trace([at(0, 0.05), at(0, 0.45)]),
    trace([at(-0.2, 0.03), at(0, 0.1), at(0.2, 0.03)]),
  );
  drawing.fill(
    drawing.fade([shine(light, colour, 0.95), shine(light, colour, 0.4)]),
    roundedBox(left, top, metre * 0.46, metre * 0.52, metre * 0.1),
    roundedBox(left - metre * 0.02, top + metre * 0.5, metre * 0.5, metre * 0.09, metre * 0.04),
  );
}

/**
 * The opening is the lit area alone; the dark frame adds 5 cm on each side of it. What is shown
 * inside is placed by shares of width and height, so it scales with the screen.
 */
function paintScreen(interior: Interior, [x, up, width, height]: Opening): void {
  const { drawing, fabric } = interior;
  drawing.fill('#2b303c', onBack(interior, [x - 0.05, up - 0.05, width + 0.1, height + 0.1]));
  drawing.fill(
    drawing.fade([lighten(fabric.accent, 0.35), fabric.accent], [0, 0, 1, 1]),
    onBack(interior, [x, up, width, height]),
  );
  // The bars start at 0.5, 0.6, 0.7 and 0.8 of the width and the last ends at 0.86. From their
  // foot at 0.16 the tallest reaches 0.84 of the height.
  const bars = [0.3, 0.5, 0.42, 0.68].map((high, index) =>
    onBack(interior, [x + width * (0.5 + index * 0.1), up + height * 0.16, width * 0.06, height * high]),
  );
  drawing.fill(
    '#ffffffd0',
    ...bars,
    onBack(interior, [x + width * 0.1, up + height * 0.72, width * 0.3, height * 0.08]),
  );
  drawing.fill(
    '#ffffff80',
    ...[0.56, 0.44, 0.32].map((high) =>
      onBack(interior, [x + width * 0.1, up + height * high, width * 0.24, height * 0.05]),
    ),
  );
}

export function paintMeeting(drawing: Drawing, hotel: Hotel, seed: number): void {
  const back = 7.4;
  // Window and screen swap sides together so that they do not overlap. An odd seed puts the window
  // at 1.15 to 3.45 and the screen at -2.4 to 0.3, an even one mirrors both, and the potted plant
  // goes to the side without the window. Move one of them and the others have to follow.
  const window: Opening = seed % 2 ? [1.15, 0.6, 2.3, 2] : [-3.45, 0.6, 2.3, 2];
  const interior = openInterior(drawing, hotel, seed, {
    width: 7.4,
    height: 3,
    back,
    focus: 116 * back,
    horizon: 296,
    eye: 1.75,
    openings: [window],
  });
  const { light, fabric } = interior;
  paintBoards(interior, 0.8);
  paintWindow(interior, window, 2, false);
  paintScreen(interior, seed % 2 ? [-2.4, 1.05, 2.7, 1.5] : [-0.3, 1.05, 2.7, 1.5]);
  // The table runs from 3.3 to 5.9 m deep. Chairs, legs, places and laptops are all placed from
  // these two values, so they move with it.
  const [near, far] = [back - 4.1, back - 1.5];
  // Far chairs come first so that nearer ones cover them, and all of them come before the table,
  // which is painted over whatever they overlap.
  for (const z of [far - 0.2, far - 1, far - 1.8])
    for (const side of [-1, 1]) paintOfficeChair(interior, side * 1.35, z, fabric.accent);
  paintFootprint(interior, { x: -0.95, z: near, width: 1.9, depth: far - near, height: 0 });
  for (const z of [far - 0.5, near + 0.4])
    paintBlock(interior, { x: -0.3, z, width: 0.6, depth: 0.15, height: 0.7 }, darken(fabric.wood, 0.2));
  // The top ends at 0.7 + 0.07 = 0.77 m. The plant, the places and the laptops use heights from
  // 0.77 to 0.785 and have to change with it.
  paintBlock(
    interior,
    { x: -0.95, z: near, width: 1.9, depth: far - near, height: 0.07, up: 0.7 },
    fabric.wood,
    lighten(fabric.wood, 0.32),
  );
  for (const z of [far - 0.5, far - 1.25, far - 2])
    for (const side of [-1, 1]) layPlace(interior, side * 0.62, z, side);
  // side + 1 is 0 or 2, so the left laptop lies at far - 0.2 and the right one 1.5 m nearer to the
  // viewer.
  for (const side of [-1, 1]) paintLaptop(interior, side * 0.5, far - 0.2 - (side + 1) * 0.75, side);
  const plant = getSpot(interior, 0, far - 1.2, 0.77);
  // The leaves come before the pot because it has to hide their lower end: they reach down to 0.06
  // m and the pot up to 0.11 m.
  drawing.fill(shine(light, '#6b9f6b', 0.8), ellipse(...plant.at(0, 0.16), plant.metre * 0.15, plant.metre * 0.1));
  drawing.fill(
    shine(light, '#ffffff', 0.9),
    roundedBox(plant.at(-0.09, 0)[0], plant.at(0, 0.11)[1], plant.metre * 0.18, plant.metre * 0.11, 3),
  );
  for (const x of [-0.75, 0, 0.75]) paintPendant(interior, x, far - 0.4, 2.62, 0.11);
  paintPotPlant(interior, seed % 2 ? -3.2 : 3.2, back - 0.6, 1.5);
  paintVignette(interior);
}

/** A notebook, a pen and a glass of water. */
function layPlace({ drawing, light, view, fabric }: Interior, x: number, z: number, side: number): void {
  drawing.fill(shine(light, '#ffffff', 0.95), onGround(view, x - 0.14, z, 0.28, 0.24, 0.775));
  // The strip lies on the edge nearer the middle of the table: at x 0.62 and side 1 it covers 0.48
  // to 0.52, and side -1 mirrors that.
  drawing.fill(shine(light, fabric.accent, 0.8), onGround(view, x + (side > 0 ? -0.14 : 0.1), z, 0.04, 0.24, 0.776));
  const [left, y] = view(x - side * 0.25, 0.77, z + 0.2);
  // The glass is a fixed 10 by 18 on the sheet, so unlike the notebook it does not shrink with
  // distance.
  drawing.fill('#e6f2f8c0', roundedBox(left - 5, y - 18, 10, 18, 2));
}

/** An open laptop, seen from its side. */
function paintLaptop({ drawing, light, view }: Interior, x: number, z: number, side: number): void {
  // The base reaches 0.2 m towards the middle of the table, and the screen rises from that inner
  // edge, leaning 0.07 m further in. onGround wants the left edge, hence Math.min: side 1 at x 0.5
  // gives 0.3, side -1 at x -0.5 stays at -0.5.
  const to = x - side * 0.2;
  drawing.fill(shine(light, '#9aa3b0', 0.8), onGround(view, Math.min(x, to), z, 0.2, 0.32, 0.785));
  drawing.fill(
    shine(light, '#3d4656', 0.6),
    outline(
      view(to, 0.785, z),
      view(to, 0.785, z + 0.32),
      view(to - side * 0.07, 1.02, z + 0.32),
      view(to - side * 0.07, 1.02, z),
    ),
  );
}

/** A treadmill from behind; whoever runs looks out of the window. */
function paintTreadmill(interior: Interior, x: number, z: number): void {
  const { drawing, light, fabric, view } = interior;
  paintFootprint(interior, { x: x - 0.4, z, width: 0.8, depth: 1.7, height: 0 });
  paintBlock(interior, { x: x - 0.4, z, width: 0.8, depth: 1.7, height: 0.16 }, '#525a69', '#2e333f');
  drawing.fill(
    shine(light, '#7d8697', 0.8),
    onGround(view, x - 0.4, z, 0.08, 1.7, 0.17),
    onGround(view, x + 0.32, z, 0.08, 1.7, 0.17),
  );
  // Posts and console are flat shapes at z + 1.6, near the far end of the 1.7 m deck, and come
  // after it so that they rise in front of its surface.
  const { metre, at } = getSpot(interior, x, z + 1.6);
  drawing.stroke(
    shine(light, '#d4d9e0', 0.8),
    metre * 0.06,
    trace([at(-0.36, 0.1), at(-0.34, 1.15), at(-0.3, 1.2)]),
    trace([at(0.36, 0.1), at(0.34, 1.15), at(0.3, 1.2)]),
  );
  // The console hangs from 1.42 down to 1.12 m and so covers the post tops, which end at 1.2 m.
  const [left, top] = at(-0.38, 1.42);
  drawing.fill('#2e333f', roundedBox(left, top, metre * 0.76, metre * 0.3, metre * 0.05));
  drawing.fill(
    lighten(fabric.accent, 0.25),
    roundedBox(left + metre * 0.2, top + metre * 0.05, metre * 0.36, metre * 0.17, metre * 0.02),
  );
}

function paintDumbbells(interior: Interior, x: number, z: number): void {
  const { drawing, light, fabric } = interior;
  const { metre, at } = getSpot(interior, x, z);
  drawing.fill(makeClear(darken(light.shade, 0.4), 0.3), ellipse(...at(0, 0), metre * 0.95, metre * 0.09));
  drawing.stroke(
    shine(light, '#434a59', 0.5),
    metre * 0.06,
    trace([at(-0.75, 0), at(-0.65, 0.95)]),
    trace([at(0.75, 0), at(0.65, 0.95)]),
  );
  // For up 0.65 the rail lies at 0.58 and the weights run from 0.57 to 0.72, so they appear to
  // rest on it. Rail and weights both depend on the same 0.07.
  for (const up of [0.35, 0.65, 0.95]) {
    drawing.stroke(shine(light, '#717b8d', 0.6), metre * 0.05, trace([at(-0.8, up - 0.07), at(0.8, up - 0.07)]));
    // Each of the four places gets two blocks 0.1 m apart, the two ends of one dumbbell: around
    // 0.2 they cover 0.08 to 0.16 and 0.26 to 0.34.
    const weights = [-0.6, -0.2, 0.2, 0.6].flatMap((right) =>
      [-0.12, 0.06].map((dx) =>
        roundedBox(at(right + dx, 0)[0], at(0, up + 0.07)[1], metre * 0.08, metre * 0.15, metre * 0.02),
      ),
    );
    drawing.fill(up > 0.9 ? shine(light, fabric.accent, 0.9) : '#2b303c', ...weights);
  }
}

export function paintGym(drawing: Drawing, hotel: Hotel, seed: number): void {
  const back = 7;
  const window: Opening = [-3.3, 0.35, 6.6, 2.3];
  const interior = openInterior(drawing, hotel, seed, {
    width: 7.6,
    height: 3.1,
    back,
    focus: 114 * back,
    horizon: 312,
    openings: [window],
  });
  const { light, fabric } = interior;
  paintTiles(interior, 1);
  paintWindow(interior, window, 4, false);
  // Mirrors the room: the x positions below are multiplied by side, so treadmills at -0.2, 1.15
  // and 2.5 become 0.2, -1.15 and -2.5, while rack, mat and ball move to the other half.
  const side = seed % 2 ? 1 : -1;
  for (const x of [-0.2, 1.15, 2.5]) paintTreadmill(interior, x * side, back - 2.6);
  paintDumbbells(interior, -2.3 * side, back - 1.1);
  // Half the width is taken off after mirroring because onGround starts at the left edge. Inside
  // the product it would shift the mat off its middle for side -1.
  drawing.fill(
    shine(light, fabric.accent, 0.9),
    onGround(interior.view, -1.6 * side - 0.4, back - 4.2, 0.8, 1.7, 0.01),
  );
  const ball = getSpot(interior, -2.6 * side, back - 3);
  drawing.fill(
    makeClear(darken(light.shade, 0.4), 0.35),
    ellipse(...ball.at(0.03, 0), ball.metre * 0.33, ball.metre * 0.07),
  );
  const colour = mixColours(fabric.accent, fabric.wall, 0.6);
  // Radius and centre height are both 0.34, so the ball just touches the floor; change them
  // together.
  drawing.fill(
    drawing.fade([shine(light, lighten(colour, 0.35), 1), shine(light, colour, 0.2)], [0.2, 0, 0.7, 1]),
    ellipse(...ball.at(0, 0.34), ball.metre * 0.34),
  );
  paintVignette(interior);
}

/**
 * The width of a wall tile in metres; rows are half as high.
 */
const TILE = 0.42;

function paintWallTiles(interior: Interior, [x, up, width, height]: Opening): void {
  const { drawing, light, view, back } = interior;
  const lines: string[] = [];
  // Joints start one tile in and stop before the far edge, so the border gets none and the last
  // tile may be cut: a width of 1.5 gives joints at 0.42, 0.84 and 1.26.
  for (let along = x + TILE; along < x + width; along += TILE)
    lines.push(trace([view(along, up, back), view(along, up + height, back)]));
  for (let high = up + TILE / 2; high < up + height; high += TILE / 2)
    lines.push(trace([view(x, high, back), view(x + width, high, back)]));
  drawing.stroke(makeClear('#ffffff', light.air === light.sun ? 0.28 : 0.14), 2, ...lines);
}

function paintVanity(interior: Interior, middle: number, isAccessible: boolean): void {
  const { drawing, light, fabric, back, hotel } = interior;
  const mirror = getSpot(interior, middle, back);
  paintGlow(interior, mirror.at(0, 1.75), mirror.metre * 1.15);
  // Taken from the hotel's seed, not the picture's, so that another picture of the same hotel
  // shows the same mirror. The metal of the tap is chosen likewise.
  const isRound = mix(hotel.seed, 92) % 2 === 0;
  // One outline serves rim and glass, widened by grow on all sides. Filling it with 0.045 and then
  // with 0 leaves a bright rim of 4.5 cm.
  const shape = (grow: number) =>
    isRound
      ? ellipse(...mirror.at(0, 1.72), mirror.metre * (0.5 + grow))
      : roundedBox(
          mirror.at(-0.62 - grow, 0)[0],
          mirror.at(0, 2.25 + grow)[1],
          mirror.metre * (1.24 + 2 * grow),
          mirror.metre * (1.05 + 2 * grow),
          mirror.metre * 0.1,
        );
  drawing.fill('#fff4d8', shape(0.045));
  drawing.fill(
    drawing.fade(
      [lighten(light.sky[1], 0.45), lighten(fabric.side, 0.2), mixColours(fabric.side, light.shade, 0.25)],
      [0, 0, 1, 1],
    ),
    shape(0),
  );
  // Without the cupboard there is room for knees under an accessible washstand. Otherwise it fills
  // 0.38 to 0.8 m, right up to the underside of the top.
  if (!isAccessible)
    paintBlock(
      interior,
      { x: middle - 0.8, z: back - 0.55, width: 1.6, depth: 0.5, height: 0.42, up: 0.38 },
      fabric.wood,
    );
  paintBlock(
    interior,
    { x: middle - 0.85, z: back - 0.6, width: 1.7, depth: 0.58, height: 0.07, up: 0.8 },
    '#e8e4de',
    '#ffffff',
  );
  const basin = getSpot(interior, middle, back - 0.35, 0.87);
  // The bowl starts on its left rim and sinks 0.15 m over the first half of its 0.6 m. The t
  // command mirrors the control point, so the right half matches the left without a curve of its
  // own.
  drawing.fill(
    drawing.fade([shine(light, '#ffffff', 1), shine(light, '#ffffff', 0.4)]),
    `M${round(basin.at(-0.3, 0.13)[0])} ${round(basin.at(0, 0.13)[1])}q${round(basin.metre * 0.05)} ${round(basin.metre * 0.15)} ${round(basin.metre * 0.3)} ${round(basin.metre * 0.15)}t${round(basin.metre * 0.3)} ${round(-basin.metre * 0.15)}z`,
  );
  drawing.fill(shine(light, '#dfe4ea', 0.9), ellipse(...basin.at(0, 0.13), basin.metre * 0.3, basin.metre * 0.045));
  drawing.stroke(
    pick(['#b9924e', '#8d95a1', '#3c414d'], hotel.seed, 93),
    basin.metre * 0.035,
    trace([basin.at(0, 0.18), basin.at(0, 0.36), basin.at(0.01, 0.38), basin.at(0.01, 0.3)]),
  );
  drawing.fill(
    shine(light, fabric.accent, 0.85),
    roundedBox(basin.at(0.45, 0)[0], basin.at(0, 0.1)[1], basin.metre * 0.3, basin.metre * 0.05, 4),
    roundedBox(basin.at(0.47, 0)[0], basin.at(0, 0.16)[1], basin.metre * 0.26, basin.metre * 0.05, 4),
  );
}

function paintTub(interior: Interior, x: number): void {
  const { drawing, light, back } = interior;
  const { metre, at } = getSpot(interior, x, back - 0.9);
  const [left, top] = at(-0.85, 0.6);
  const [w, h] = [1.7 * metre, 0.56 * metre];
  drawing.fill(makeClear(darken(light.shade, 0.4), 0.35), ellipse(...at(0.05, 0.02), metre * 0.72, metre * 0.09));
  // The parts of the outline take 0.22, 0.56 and 0.22 of the width, and the last climbs by the
  // full h, so the path ends level with its start. Rim and water are then laid over that straight
  // upper edge.
  drawing.fill(
    drawing.fade([shine(light, '#ffffff', 1), shine(light, '#ffffff', 0.3)]),
    `M${round(left)} ${round(top)}c${round(w * 0.03)} ${round(h * 0.85)} ${round(w * 0.12)} ${round(h)} ${round(w * 0.22)} ${round(h)}h${round(w * 0.56)}c${round(w * 0.1)} 0 ${round(w * 0.19)} ${round(-h * 0.15)} ${round(w * 0.22)} ${round(-h)}z`,
  );
  drawing.fill(shine(light, '#e9edf1', 0.9), ellipse(...at(0, 0.6), metre * 0.86, metre * 0.1));
  drawing.fill(
    mixColours(shine(light, '#8fd0da', 0.9), light.sky[2], 0.2),
    ellipse(...at(0, 0.585), metre * 0.76, metre * 0.07),
  );
  drawing.stroke('#9a8355', metre * 0.04, trace([at(0.98, 0), at(0.98, 0.95), at(0.8, 0.95), at(0.8, 0.85)]));
}

function paintShower(interior: Interior, x: number, isAccessible: boolean): void {
  const { drawing, light, view, back, fabric } = interior;
  const wall = getSpot(interior, x, back);
  // This wall covers part of the tile band that paintBathroom lays, and then gets joints of its
  // own, so the shower has to come after the band.
  drawing.fill(shine(light, mixColours(fabric.wall, '#ffffff', 0.25), 0.9), onBack(interior, [x - 0.75, 0, 1.5, 2.75]));
  paintWallTiles(interior, [x - 0.75, 0, 1.5, 2.75]);
  drawing.stroke(
    '#8d95a1',
    wall.metre * 0.035,
    trace([wall.at(-0.3, 1), wall.at(-0.3, 2.2), wall.at(0.05, 2.2), wall.at(0.05, 2.12)]),
  );
  drawing.fill('#8d95a1', ellipse(...wall.at(0.05, 2.1), wall.metre * 0.2, wall.metre * 0.035));
  // The drops start between -0.09 and 0.18 and end between -0.2 and 0.28, so they spread as they
  // fall.
  const drops = Array.from({ length: 7 }, (_, index) =>
    trace([wall.at(-0.09 + index * 0.045, 2), wall.at(-0.2 + index * 0.08, 0.5)]),
  );
  drawing.stroke('#ffffff70', 2, ...drops);
  // The accessible shower gets a rail and a seat, then returns before the glass pane, which leaves
  // its side open.
  if (isAccessible) {
    drawing.stroke(
      '#59616f',
      wall.metre * 0.045,
      trace([wall.at(0.12, 0.95), wall.at(0.66, 0.95)]),
      trace([wall.at(0.62, 0.95), wall.at(0.62, 1.6)]),
    );
    paintBlock(interior, { x: x + 0.05, z: back - 0.42, width: 0.55, depth: 0.4, height: 0.06, up: 0.5 }, '#ffffff');
    return;
  }
  drawing.fill(
    makeClear('#dff1f5', 0.3),
    outline(
      view(x - 0.75, 0, back),
      view(x - 0.75, 2.2, back),
      view(x - 0.75, 2.2, back - 1),
      view(x - 0.75, 0, back - 1),
    ),
  );
  drawing.stroke(
    '#ffffffa0',
    3,
    trace([view(x - 0.75, 0, back - 1), view(x - 0.75, 2.2, back - 1), view(x - 0.75, 2.2, back)]),
  );
}

export function paintBathroom(drawing: Drawing, hotel: Hotel, seed: number, room: Room | undefined): void {
  const back = 4.3;
  const isAccessible = room?.isAccessible ?? false;
  // An accessible bathroom never gets a tub. Otherwise the room's feature is enough, and failing
  // that the hotel's seed decides, so a tub can also appear without the feature or without a room.
  const hasTub = !isAccessible && (room?.features.includes('Bathtub') || mix(hotel.seed, 94) % 3 === 0);
  const window: Opening = [-2.25, 1.15, 0.95, 1.25];
  const interior = openInterior(drawing, hotel, seed, {
    width: 4.9,
    height: 2.75,
    back,
    focus: 200 * back,
    openings: [window],
  });
  paintTiles(interior, 0.7);
  // The band covers the full 4.9 m from -2.45 and ends at 1.1 m, just below the window at 1.15 m.
  paintWallTiles(interior, [-2.45, 0, 4.9, 1.1]);
  paintWindow(interior, window, 0, false);
  paintShower(interior, 1.65, isAccessible);
  if (hasTub) paintTub(interior, -1.45);
  else paintPotPlant(interior, -1.95, back - 0.5, 1.1);
  paintVanity(interior, 0, isAccessible);
  // This rail stands 0.1 m left of the washstand top, which begins at -0.85, and runs back to the
  // wall.
  if (isAccessible)
    drawing.stroke(
      '#59616f',
      9,
      trace([
        interior.view(-0.95, 0.5, back - 0.6),
        interior.view(-0.95, 0.95, back - 0.6),
        interior.view(-0.95, 0.95, back),
      ]),
    );
  paintVignette(interior);
}
