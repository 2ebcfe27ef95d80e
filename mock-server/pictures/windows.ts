import { getChance } from '../world/chance';
import { lighten, makeClear, mixColours, type Colour } from './colour';
import { outline, trace, WIDTH, type Drawing } from './drawing';
import { shine, type Light } from './light';
import { onWall, type Wall } from './space';

export type WindowStyle = 'plain' | 'tall' | 'arched' | 'ribbon' | 'glass' | 'balcony' | 'strips' | 'square';

type Pane = readonly [along: number, up: number, width: number, height: number];

export const STOREY = 3.3;

type Pattern = { bay: number; width: number; height: number; sill: number };

/** One window in each bay of each storey, in metres. */
const patterns: { [Style in WindowStyle]: Pattern } = {
  plain: { bay: 3.3, width: 1.7, height: 1.9, sill: 0.7 },
  tall: { bay: 2.7, width: 1.25, height: 2.35, sill: 0.45 },
  arched: { bay: 3.1, width: 1.5, height: 2.1, sill: 0.3 },
  ribbon: { bay: 99, width: 98.4, height: 1.9, sill: 0.8 },
  glass: { bay: 2.4, width: 2.25, height: 3.1, sill: 0.1 },
  balcony: { bay: 4, width: 3, height: 2.4, sill: 0.15 },
  strips: { bay: 2.5, width: 1.2, height: 3.3, sill: 0 },
  square: { bay: 3.8, width: 2.9, height: 2.5, sill: 0.4 },
};

/** A near building reaches beyond the sheet's edges. */
const isOnSheet = ({ at }: Wall, [along, up, width]: Pane): boolean =>
  at(along, up)[1] > 0 && at(along, up)[0] < WIDTH && at(along + width, up)[0] > 0;

function layPanes(wall: Wall, style: WindowStyle): Pane[] {
  const { bay, width, height, sill } = patterns[style];
  const isTall = style === 'strips';
  const storeys = isTall ? 1 : Math.max(1, Math.round(wall.height / STOREY));
  const bays = Math.max(1, Math.floor((wall.width - 0.4) / bay));
  const step = (wall.width - 0.4) / bays;
  const across = Math.min(width, step * (width / bay) * (bays > 1 ? 1 : 1.1), step - 0.1);
  const panes = Array.from({ length: storeys * bays }, (_, index): Pane => [
    0.2 + (index % bays) * step + (step - across) / 2,
    Math.floor(index / bays) * STOREY + sill,
    across,
    isTall ? wall.height - 0.4 : height,
  ]);
  return panes.filter((pane) => isOnSheet(wall, pane));
}

/** A round arch on top of each window. */
const arch = ({ at }: Wall, [along, up, width, height]: Pane): string => {
  const top = up + height;
  const rise = width * 0.5;
  return outline(
    at(along, top),
    at(along + width * 0.15, top + rise * 0.7),
    at(along + width * 0.5, top + rise),
    at(along + width * 0.85, top + rise * 0.7),
    at(along + width, top),
  );
};

function paintBalconies(drawing: Drawing, wall: Wall, light: Light, trim: Colour): void {
  const storeys = Math.round(wall.height / STOREY);
  const floors = Array.from({ length: storeys }, (_, index) => index * STOREY).filter((up) => wall.at(0, up)[1] > 0);
  const under = ({ at }: Wall, up: number) =>
    outline(at(0, up), at(wall.width, up), at(wall.width, up, 1.2), at(0, up, 1.2));
  drawing.fill(
    makeClear(light.shade, 0.45),
    ...floors.slice(1).map((up) => onWall(wall, 0, up - 0.75, wall.width, 0.75)),
  );
  drawing.fill(shine(light, trim, wall.light * 0.5), ...floors.slice(1).map((up) => under(wall, up)));
  drawing.fill(
    makeClear(lighten(light.sky[2], 0.3), 0.5),
    ...floors.map((up) => onWall(wall, 0, up + 0.1, wall.width, 0.9, 1.2)),
  );
  drawing.fill(
    shine(light, trim, 0.3 + wall.light * 0.7),
    ...floors.map((up) => onWall(wall, 0, up - 0.25, wall.width, 0.38, 1.2)),
  );
}

type Look = { style: WindowStyle; trim: Colour; light: Light; seed: number };

/** Glass shows the sky; where somebody is in, a lamp. */
export function paintWindows(drawing: Drawing, wall: Wall, { style, trim, light, seed }: Look): void {
  const panes = layPanes(wall, style);
  const draw = (pane: Pane) => onWall(wall, ...pane) + (style === 'arched' ? arch(wall, pane) : '');
  const isLit = (index: number) => getChance(seed, 800 + index) < light.lamps * (style === 'strips' ? 0.6 : 1);
  const glass = mixColours(shine(light, '#5f86a8', wall.light * 0.5), light.sky[1], 0.3);
  const edge = shine(light, trim, wall.light);
  drawing.frame(
    drawing.fade([mixColours(glass, light.sky[2], 0.55), glass, mixColours(glass, light.shade, 0.45)], [0, 0, 0.35, 1]),
    edge,
    style === 'glass' ? 1 : 2.2,
    ...panes.filter((_, index) => !isLit(index)).map(draw),
  );
  if (light.lamps > 0)
    drawing.frame(
      drawing.fade(['#ffe7ae', '#ffc56f']),
      edge,
      1.4,
      ...panes.filter((_, index) => isLit(index)).map(draw),
    );
  if (style === 'balcony') paintBalconies(drawing, wall, light, trim);
  if (style === 'strips' || style === 'ribbon') paintBands(drawing, wall, edge, style === 'strips' ? 5 : 2);
}

/** A thin ledge at each storey. */
function paintBands(drawing: Drawing, wall: Wall, colour: Colour, width: number): void {
  const storeys = Math.round(wall.height / STOREY);
  const ledges = Array.from({ length: storeys }, (_, index) =>
    trace([wall.at(0, index * STOREY, 0.15), wall.at(wall.width, index * STOREY, 0.15)]),
  );
  drawing.stroke(makeClear(colour, 0.8), width, ...ledges);
}
