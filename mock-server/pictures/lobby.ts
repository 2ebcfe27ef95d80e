import { getChance, pick } from '../world/chance';
import type { Hotel } from '../world/hotels';
import { darken, lighten, makeClear, mixColours } from './colour';
import { ellipse, outline, trace, type Drawing } from './drawing';
import { paintPendant, paintPotPlant, paintRoundTable, paintRug, paintSofa } from './furniture';
import {
  onBack,
  openInterior,
  paintBlock,
  paintFootprint,
  paintGlow,
  paintTiles,
  paintVignette,
  paintWindow,
  type Interior,
  type Opening,
} from './interior';
import { measure, write } from './letters';
import { shine } from './light';
import { getWords } from './marks';
import { paintPerson, stand } from './props';

const windows: readonly Opening[] = [
  [-5.1, 0.3, 2.2, 3.3],
  [2.9, 0.3, 2.2, 3.3],
];

/** The wall behind the desk: its own colour, light along its edge, and the brand's word. */
function paintBrandWall(interior: Interior): void {
  const { drawing, light, fabric, hotel, wall, width } = interior;
  const colour = mixColours(hotel.brand.colour, fabric.wood, 0.15);
  const panel: Opening = [-2.5, 0, 5, 3.7];
  paintGlow(interior, wall.at(width / 2, 2.6), 330);
  drawing.fill(
    drawing.fade([shine(light, lighten(colour, 0.08), 1), shine(light, colour, 0.4)]),
    onBack(interior, panel),
  );
  const slats = Array.from({ length: 15 }, (_, index) => onBack(interior, [-2.5 + (index + 1) * 0.3125, 0, 0.04, 3.7]));
  drawing.fill(makeClear(darken(colour, 0.6), 0.35), ...slats);
  const [word = ''] = getWords(hotel.brand);
  const height = Math.min(0.62, 4 / measure(word));
  const left = width / 2 - (measure(word) * height) / 2;
  drawing.stroke(
    '#fff3d6',
    height * 17,
    write(word, (along, up) => wall.at(left + along * height, 2.45 + up * height)),
  );
}

function paintDesk(interior: Interior): void {
  const { drawing, light, fabric, seed, back, view } = interior;
  const z = back - 2.2;
  for (const [index, x] of [-0.9, 0.95].entries())
    paintPerson(stand(drawing, light, view, x, z + 0.9), { seed: seed + index * 3, facing: index ? -1 : 1 });
  paintFootprint(interior, { x: -2.1, z, width: 4.2, depth: 0.8, height: 0 });
  paintBlock(interior, { x: -2.1, z, width: 4.2, depth: 0.8, height: 1.02 }, fabric.wood);
  drawing.fill(
    drawing.fade([makeClear('#ffe2a6', 0.7), makeClear('#ffe2a6', 0)]),
    outline(view(-2.1, 0.97, z), view(2.1, 0.97, z), view(2.1, 0.55, z), view(-2.1, 0.55, z)),
  );
  const ribs = Array.from({ length: 20 }, (_, index) =>
    trace([view(-2 + index * 0.21, 0.06, z), view(-2 + index * 0.21, 0.96, z)]),
  );
  drawing.stroke(makeClear(darken(fabric.wood, 0.6), 0.3), 2, ...ribs);
  paintBlock(interior, { x: -2.2, z: z - 0.08, width: 4.4, depth: 0.95, height: 0.08, up: 1.02 }, '#efe9e0', '#ffffff');
}

/** Flowers in a vase on the desk. */
function paintBouquet({ drawing, light, view, back, fabric, seed }: Interior, x: number): void {
  const place = stand(drawing, light, view, x, back - 2, 1.1);
  const { metre } = place;
  const at = (right: number, up: number) => [place.x + right * metre, place.y - up * metre] as const;
  const spots = Array.from({ length: 9 }, (_, index) =>
    at(((index % 3) - 1) * 0.13 + getChance(seed, 870 + index) * 0.08, 0.32 + Math.floor(index / 3) * 0.12),
  );
  drawing.fill(
    shine(light, '#5f9468', 0.6),
    ...spots.map(([left, y]) => ellipse(left, y + metre * 0.05, metre * 0.11)),
  );
  drawing.fill(
    shine(light, lighten(fabric.accent, 0.25), 1),
    ...spots.map(([left, y]) => ellipse(left, y, metre * 0.065)),
  );
  drawing.fill(shine(light, '#ffffff', 0.85), outline(at(-0.08, 0.26), at(0.08, 0.26), at(0.06, 0), at(-0.06, 0)));
}

/** How high lamps hang over the seats on each side, from the outside in. */
const lampRows = [[3.1], [3.3, 2.9], [2.8, 3.3, 2.95]] as const;

function paintLamps(interior: Interior): void {
  const row = pick(lampRows, interior.hotel.seed, 91);
  for (const side of [-1, 1])
    for (const [index, up] of row.entries())
      paintPendant(interior, side * (3.1 - index * 0.55), interior.back - 3.2, up, 0.36 - row.length * 0.07);
}

export function paintLobby(drawing: Drawing, hotel: Hotel, seed: number): void {
  const back = 9;
  const interior = openInterior(drawing, hotel, seed, {
    width: 11,
    height: 4.3,
    back,
    focus: 82 * back,
    horizon: 345,
    openings: windows,
  });
  const { fabric, light, view } = interior;
  paintTiles(interior);
  for (const opening of windows) paintWindow(interior, opening, 1, false);
  paintBrandWall(interior);
  paintDesk(interior);
  paintBouquet(interior, 1.75);
  paintLamps(interior);
  paintPerson(stand(drawing, light, view, 0.25, back - 3.1), { seed: seed + 9, hasCase: true, isSeenFromBehind: true });
  paintPotPlant(interior, -4.6, back - 1.5, 2);
  paintPotPlant(interior, 4.6, back - 1.5, 2);
  for (const side of [-1, 1]) {
    paintRug(interior, side * 2.75 - 1.35, back - 5.4, 2.7, 2.3);
    paintSofa(interior, {
      x: side * 2.75,
      z: back - 4.3,
      width: 1.9,
      colour: side === 1 ? fabric.accent : mixColours(fabric.wall, '#ffffff', 0.12),
    });
    paintRoundTable(interior, side * 2.6, back - 5, 0.45);
  }
  paintVignette(interior);
}
