import { darken, lighten, type Colour } from './colour';
import { Drawing, round, roundedBox } from './drawing';
import { measure, writeAcross } from './letters';
import { symbols } from './symbols';

type Logo = { code: string; colour: Colour; words: readonly string[] };

/** A tile in the brand's colour: the symbol can be told at 30 points, the words can be read at 60. */
export function drawLogo({ code, colour, words }: Logo, size: number): string {
  const drawing = new Drawing();
  const { line = '', fill = '' } = symbols[code] ?? symbols.ZN ?? {};
  drawing.fill(
    drawing.fade([lighten(colour, 0.1), darken(colour, 0.16)], [0, 0, 0.6, 1]),
    roundedBox(0, 0, 100, 100, 22),
  );
  const middle = words.length > 1 ? 33 : words.length ? 39 : 50;
  const height = words.length > 1 ? 10.5 : 14;
  for (const [index, word] of words.entries()) {
    const letter = Math.min(height, 82 / measure(word, 0.28));
    drawing.stroke(
      '#ffffff',
      letter * 0.185,
      writeAcross(word, 50, (words.length > 1 ? 73 : 84) + index * 15.5, letter, 0.28),
    );
  }
  const scale = words.length > 0 ? 1.75 : 2.6;
  drawing.place(fill, 50 - 12 * scale, middle - 12 * scale, scale, '#ffffff');
  drawing.place(line, 50 - 12 * scale, middle - 12 * scale, scale, '#ffffff', 2.2);
  return drawing.toSvg(size, size, '0 0 100 100');
}

/** A pointed leaf that grows from a spot in one direction. */
function growLeaf(x: number, y: number, angle: number, length: number): string {
  const [dx, dy] = [Math.cos(angle) * length, Math.sin(angle) * length];
  const bend = (side: number) => `${round(dx / 2 - side * dy * 0.36)} ${round(dy / 2 + side * dx * 0.36)}`;
  return `M${round(x)} ${round(y)}q${bend(1)} ${round(dx)} ${round(dy)}q${round(-dx / 2 + dy * 0.36)} ${round(-dy / 2 - dx * 0.36)} ${round(-dx)} ${round(-dy)}z`;
}

/** The casino partner's name under a laurel, in black on nothing: apps colour it themselves. */
export function drawCasinoLogo(width: number): string {
  const drawing = new Drawing();
  for (const side of [-1, 1]) {
    for (let leaf = 0; leaf < 6; leaf += 1) {
      const turn = 0.25 + leaf * 0.4;
      const [x, y] = [70 + side * Math.sin(turn) * 14, 18 + Math.cos(turn) * 14];
      const upward = Math.atan2(-Math.sin(turn), side * Math.cos(turn));
      drawing.fill('#000000', growLeaf(x, y, upward - side * 0.5, 8), growLeaf(x, y, upward + side * 0.5, 8));
    }
  }
  drawing.stroke('#000000', 1.7, writeAcross('CAESARS', 70, 51, 10));
  drawing.stroke('#000000', 1, writeAcross('REWARDS', 70, 61, 5.5, 0.6));
  return drawing.toSvg(width, Math.round((width * 64) / 140), '0 0 140 64');
}
