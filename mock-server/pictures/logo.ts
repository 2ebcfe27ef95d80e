import { darken, lighten, type Colour } from './colour';
import { Drawing, roundedBox } from './drawing';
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
