/*
 * Draws the parts of a hotel front that carry the brand: the lit entrance with its canopy, and the
 * upright sign on a wall. Both work in metres on walls of the building and leave it to the walls
 * and the view to turn these into points on the sheet. Shapes cover those added before them, so
 * the order of the calls decides what stands in front.
 */
import { darken, lighten, mixColours } from './colour';
import type { Door } from './buildings';
import type { Drawing } from './drawing';
import { measure, write } from './letters';
import { shine, type Light } from './light';
import { getWords } from './marks';
import { getWalls, makeBase, onGround, onWall, type Spot, type View, type Wall } from './space';
import type { Brand } from '../world/brands';

type Entrance = { drawing: Drawing; light: Light; brand: Brand; view: View; sun: Spot; door: Door };

/** The brand's word on a wall, `height` metres high, its middle at `along`. */
function paintWord({ drawing, light, brand }: Entrance, wall: Wall, along: number, up: number, height: number): void {
  const [word = ''] = getWords(brand);
  const left = along - (measure(word) * height) / 2;
  // The letter height as it appears on the sheet, where y grows downwards; the line width follows
  // it, so distant words get thinner strokes, down to 1.6.
  const size = wall.at(along, up)[1] - wall.at(along, up + height)[1];
  const path = write(word, (x, y) => wall.at(left + x * height, up + y * height, 0.05));
  drawing.stroke(light.lamps > 0.3 ? '#fff3d2' : '#ffffff', Math.max(1.6, size * 0.16), path);
}

/** A lit hall behind glass, and the brand's canopy over the door. */
export function paintEntrance(entrance: Entrance): void {
  const { drawing, light, brand, view, sun, door } = entrance;
  const [x, z, span] = door;
  const left = x - span / 2;
  const [hall] = getWalls(view, makeBase(left, z, span, 1), 0, 3.4, sun);
  if (!hall) return;
  drawing.fill(drawing.fade(['#fff0cd', '#f4b973']), onWall(hall, 0, 0, span, 3.4, 0.1));
  // The first bar starts at 0 and the last ends at the span: for a span of 4 they are 0.64 apart,
  // and the last runs from 3.84 to 4.
  const bars = Array.from({ length: 7 }, (_, index) => onWall(hall, (index * (span - 0.16)) / 6, 0, 0.16, 3.4, 0.12));
  drawing.fill(shine(light, '#4a4550', 0.3), ...bars, onWall(hall, 0, 2.5, span, 0.12, 0.12));
  // The canopy's underside, 3.4 metres up: it reaches 3 metres towards the viewer, where z is
  // smaller, and half a metre past the hall on both sides.
  drawing.fill(shine(light, darken(brand.colour, 0.45), 0.2), onGround(view, left - 0.5, z - 3, span + 1, 3, 3.4));
  for (const wall of getWalls(view, makeBase(left - 0.5, z - 3, span + 1, 3), 3.4, 1.6, sun)) {
    const paint = mixColours(shine(light, brand.colour, 0.35 + wall.light * 0.5), brand.colour, 0.5);
    drawing.fill(drawing.fade([lighten(paint, 0.1), paint]), onWall(wall, 0, 0, wall.width, 1.6));
    // Leaves the word off the canopy's sides, which are 3 metres wide. A long word shrinks to fit:
    // with a span of 5 and a measure of 8, letters are 4 / 8 = 0.5 high instead of 0.85.
    if (wall.width > 4)
      paintWord(entrance, wall, wall.width / 2, 0.4, Math.min(0.85, (span - 1) / measure(getWords(brand)[0] ?? '')));
  }
  drawing.fill(
    shine(light, '#e9e4dc', 0.7),
    onWall(hall, 0, 0, 0.25, 3.4, 2.7),
    onWall(hall, span - 0.25, 0, 0.25, 3.4, 2.7),
  );
}

/** A tall sign that stands out from the building's edge, to be read from down the street. */
export function paintBlade(entrance: Entrance, wall: Wall): void {
  const { drawing, light, brand } = entrance;
  const [word = ''] = getWords(brand);
  const height = Math.min(wall.height * 0.62, measure(word) * 1.6 + 1.4);
  // The 1.2 is a margin of 0.6 at each end. For a measure of 5 on a wall 20 high, the sign is
  // min(12.4, 9.4) = 9.4 high and a letter 8.2 / 5 = 1.64.
  const letter = (height - 1.2) / measure(word);
  const up = wall.height - height - 0.8;
  const along = wall.width * 0.06;
  const wide = letter * 1.9;
  drawing.fill(
    mixColours(shine(light, brand.colour, 0.8), brand.colour, 0.6),
    onWall(wall, along, up, wide, height, 0.4),
  );
  // Turns the word a quarter clockwise: its x runs down the sign from 0.6 below the top, its y
  // runs across, centred on the sign's width.
  const path = write(word, (x, y) =>
    wall.at(along + wide / 2 + (y - 0.5) * -letter * -1, up + height - 0.6 - x * letter, 0.45),
  );
  const size = wall.at(0, 0)[1] - wall.at(0, letter)[1];
  drawing.stroke(light.lamps > 0.3 ? '#fff3d2' : '#ffffff', Math.max(1.6, size * 0.16), path);
}
