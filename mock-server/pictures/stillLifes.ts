import { brands } from '../world/brands';
import { darken, lighten, makeClear, mixColours, type Colour } from './colour';
import { ellipse, outline, roundedBox, trace, type Drawing } from './drawing';
import { lights, shine } from './light';
import { symbols } from './symbols';

/** Single things on a plain ground. */
type Painter = (drawing: Drawing) => void;

function setTable(drawing: Drawing, wall: Colour, table: Colour): void {
  drawing.fill(drawing.fade([lighten(wall, 0.25), wall], [0, 0, 0.8, 1]), roundedBox(0, 0, 1200, 560));
  drawing.fill(makeClear('#ffffff', 0.22), outline([120, 0], [520, 0], [980, 560], [560, 560]));
  drawing.fill(drawing.fade([lighten(table, 0.18), darken(table, 0.1)]), roundedBox(0, 556, 1200, 250));
}

/** Half of the bow. */
const loop = (side: number): string =>
  `M600 314c${side * 30}-90 ${side * 150}-120 ${side * 160}-50s${side * -90} 62 ${side * -160} 50z`;

const spark = (x: number, y: number, r: number): string =>
  `M${x} ${y - r}q${r * 0.15} ${r * 0.85} ${r} ${r}-${r * 0.85} ${r * 0.15}-${r} ${r}-${r * 0.15}-${r * 0.85}-${r}-${r} ${r * 0.85}-${r * 0.15} ${r}-${r}z`;

export const paintGift: Painter = (drawing) => {
  setTable(drawing, '#f3c9a8', '#e8a987');
  drawing.fill(makeClear('#6d3a4a', 0.28), ellipse(640, 664, 260, 34));
  const [box, ribbon] = ['#0f5c8f', '#ffd27a'];
  drawing.fill(
    drawing.fade([lighten(box, 0.14), darken(box, 0.14)], [0, 0, 1, 0.6]),
    roundedBox(420, 380, 360, 280, 10),
  );
  drawing.fill(makeClear('#0b2f55', 0.35), roundedBox(420, 380, 360, 20));
  drawing.fill(drawing.fade([lighten(box, 0.26), box], [0, 0, 1, 0.6]), roundedBox(398, 312, 404, 76, 10));
  drawing.fill(drawing.fade([lighten(ribbon, 0.3), '#f0b04a']), roundedBox(570, 312, 60, 348));
  drawing.fill(drawing.fade(['#ffe3a6', '#f0ab42']), loop(1), loop(-1));
  drawing.fill('#d98f35', ellipse(600, 304, 26, 22));
  drawing.fill('#fffdf4', spark(330, 250, 34), spark(890, 210, 44), spark(840, 470, 22), spark(280, 440, 20));
};

export const paintDelivery: Painter = (drawing) => {
  const light = lights.afternoon;
  drawing.fill(drawing.fade([shine(light, '#e9dcc8', 1), shine(light, '#d6c3a8', 0.7)]), roundedBox(0, 0, 1200, 620));
  drawing.fill(shine(light, '#f8f2e8', 1), roundedBox(372, 40, 456, 584));
  drawing.fill(
    drawing.fade([shine(light, '#4f7f86', 1), shine(light, '#3a646d', 0.6)], [0, 0, 1, 0.4]),
    roundedBox(396, 64, 408, 560),
  );
  drawing.stroke(makeClear('#ffffff', 0.25), 5, roundedBox(440, 110, 320, 190, 6), roundedBox(440, 340, 320, 240, 6));
  drawing.fill('#e8c27a', roundedBox(742, 340, 30, 70, 8), roundedBox(700, 366, 62, 14, 7));
  drawing.fill(
    drawing.fade([shine(light, '#b4654f', 0.9), shine(light, '#8a4a45', 0.5)]),
    roundedBox(0, 620, 1200, 190),
  );
  drawing.fill(shine(light, '#f2e6d2', 0.9), roundedBox(0, 600, 372, 22), roundedBox(828, 600, 372, 22));
  drawing.fill(makeClear('#3a2238', 0.35), ellipse(620, 716, 170, 22));
  drawing.fill('#7fb069', ellipse(560, 456, 46, 34), ellipse(640, 448, 40, 36));
  drawing.fill('#f0b35a', roundedBox(596, 400, 32, 90, 14), roundedBox(650, 416, 28, 80, 13));
  drawing.fill(
    drawing.fade(['#e2b482', '#c08a58'], [0, 0, 1, 0.3]),
    outline([480, 470], [720, 470], [708, 714], [492, 714]),
  );
  drawing.fill(makeClear('#8d5f3a', 0.3), outline([660, 470], [720, 470], [708, 714], [672, 714]));
  drawing.stroke('#a8744a', 9, 'M550 474q0-64 50-64t50 64');
  drawing.fill('#ffffffe0', ellipse(590, 590, 46));
  drawing.stroke(
    '#c96f4a',
    7,
    trace([
      [576, 566],
      [576, 614],
    ]),
    trace([
      [604, 566],
      [604, 614],
    ]),
    'M564 566v14q0 10 12 10t12-10v-14',
  );
};

const makeCard =
  (colour: Colour, ground: Colour): Painter =>
  (drawing) => {
    drawing.fill(drawing.fade([lighten(ground, 0.3), ground], [0, 0, 1, 1]), roundedBox(0, 0, 1200, 806));
    drawing.fill(makeClear(darken(colour, 0.4), 0.25), roundedBox(288, 214, 648, 412, 36));
    drawing.fill(
      drawing.fade([lighten(colour, 0.18), colour, darken(colour, 0.3)], [0, 0, 1, 1]),
      roundedBox(276, 194, 648, 412, 34),
    );
    drawing.fill(makeClear('#ffffff', 0.1), 'M276 470c160-150 330 40 648-190v292q0 34-34 34H310q-34 0-34-34z');
    drawing.fill(drawing.fade(['#ffe8ae', '#d9a650'], [0, 0, 1, 1]), roundedBox(340, 342, 92, 70, 12));
    drawing.stroke('#a97c36a0', 3, 'M340 366h30M340 388h30M402 366h30M402 388h30M370 342v70M402 342v70');
    drawing.stroke('#ffffffc0', 6, 'M462 354q14 23 0 46M480 344q22 33 0 66M498 334q30 43 0 86');
    drawing.fill('#ffffff90', roundedBox(340, 500, 210, 16, 8), roundedBox(340, 532, 130, 12, 6));
    drawing.fill(mixColours(colour, '#ffffff', 0.55), outline([846, 494], [880, 528], [846, 562], [812, 528]));
    const { fill = '' } = symbols.ZH ?? {};
    drawing.place(fill, 786, 208, 5, '#ffffff');
  };

const company = brands.find(({ code }) => code === 'ZH')?.colour ?? '#004b87';
export const paintBlueCard = makeCard(company, '#d3e3ee');
export const paintRedCard = makeCard('#b3303c', '#f1d9d4');
