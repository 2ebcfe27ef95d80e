import { round, trace, type Point } from './drawing';

/**
 * The alphabet of signs and logos, drawn as lines: a picture on a phone can't count on any font, and a line of letters
 * can stand on a wall that runs away from the viewer. A letter is one high; up is positive.
 */
type Line = readonly Point[];
type Letter = { width: number; lines: readonly Line[] };

/** From one angle to another, anticlockwise from the right, in quarters of a circle. */
const arc = (x: number, y: number, rx: number, ry: number, from: number, to: number): Point[] =>
  Array.from({ length: Math.ceil(Math.abs(to - from) * 4) + 1 }, (_, index) => {
    const steps = Math.ceil(Math.abs(to - from) * 4);
    const angle = ((from + ((to - from) * index) / steps) * Math.PI) / 2;
    return [x + rx * Math.cos(angle), y + ry * Math.sin(angle)];
  });

const letter = (width: number, ...lines: Line[]): Letter => ({ width, lines });

const letters: Readonly<Record<string, Letter>> = {
  A: letter(
    0.8,
    [
      [0, 0],
      [0.4, 1],
      [0.8, 0],
    ],
    [
      [0.14, 0.34],
      [0.66, 0.34],
    ],
  ),
  B: letter(
    0.62,
    [[0.36, 0.54], [0, 0.54], [0, 1], [0.32, 1], ...arc(0.32, 0.77, 0.23, 0.23, 1, -1)],
    [[0, 0.54], [0, 0], [0.36, 0], ...arc(0.36, 0.27, 0.26, 0.27, -1, 1)],
  ),
  C: letter(0.8, arc(0.5, 0.5, 0.5, 0.5, 0.5, 3.5)),
  D: letter(0.74, [[0, 0], [0, 1], [0.28, 1], ...arc(0.28, 0.5, 0.46, 0.5, 1, -1), [0, 0]]),
  E: letter(
    0.56,
    [
      [0.56, 1],
      [0, 1],
      [0, 0],
      [0.56, 0],
    ],
    [
      [0, 0.52],
      [0.48, 0.52],
    ],
  ),
  F: letter(
    0.54,
    [
      [0.54, 1],
      [0, 1],
      [0, 0],
    ],
    [
      [0, 0.5],
      [0.46, 0.5],
    ],
  ),
  G: letter(0.88, [...arc(0.5, 0.5, 0.5, 0.5, 0.5, 4), [0.6, 0.5]]),
  H: letter(
    0.7,
    [
      [0, 0],
      [0, 1],
    ],
    [
      [0.7, 0],
      [0.7, 1],
    ],
    [
      [0, 0.52],
      [0.7, 0.52],
    ],
  ),
  I: letter(0, [
    [0, 0],
    [0, 1],
  ]),
  K: letter(
    0.66,
    [
      [0, 0],
      [0, 1],
    ],
    [
      [0.62, 1],
      [0, 0.4],
    ],
    [
      [0.2, 0.6],
      [0.66, 0],
    ],
  ),
  L: letter(0.52, [
    [0, 1],
    [0, 0],
    [0.52, 0],
  ]),
  M: letter(0.86, [
    [0, 0],
    [0, 1],
    [0.43, 0.35],
    [0.86, 1],
    [0.86, 0],
  ]),
  N: letter(0.72, [
    [0, 0],
    [0, 1],
    [0.72, 0],
    [0.72, 1],
  ]),
  O: letter(1, arc(0.5, 0.5, 0.5, 0.5, 0, 4)),
  P: letter(0.6, [[0, 0], [0, 1], [0.32, 1], ...arc(0.32, 0.72, 0.28, 0.28, 1, -1), [0, 0.44]]),
  R: letter(
    0.64,
    [[0, 0], [0, 1], [0.32, 1], ...arc(0.32, 0.73, 0.27, 0.27, 1, -1), [0, 0.46]],
    [
      [0.3, 0.46],
      [0.64, 0],
    ],
  ),
  S: letter(0.6, [...arc(0.3, 0.74, 0.27, 0.26, 0.4, 3), ...arc(0.3, 0.25, 0.3, 0.25, 1, -1.6)]),
  T: letter(
    0.68,
    [
      [0, 1],
      [0.68, 1],
    ],
    [
      [0.34, 1],
      [0.34, 0],
    ],
  ),
  U: letter(0.7, [[0, 1], ...arc(0.35, 0.35, 0.35, 0.35, 2, 4), [0.7, 1]]),
  V: letter(0.76, [
    [0, 1],
    [0.38, 0],
    [0.76, 1],
  ]),
  W: letter(1.08, [
    [0, 1],
    [0.28, 0],
    [0.54, 0.85],
    [0.8, 0],
    [1.08, 1],
  ]),
  Y: letter(
    0.72,
    [
      [0, 1],
      [0.36, 0.48],
      [0.72, 1],
    ],
    [
      [0.36, 0.48],
      [0.36, 0],
    ],
  ),
  Z: letter(0.66, [
    [0, 1],
    [0.66, 1],
    [0, 0],
    [0.66, 0],
  ]),
  9: letter(0.62, [...arc(0.31, 0.68, 0.31, 0.32, 0, 4), [0.6, 0.45], [0.34, 0]]),
  ' ': letter(0.3),
};

const GAP = 0.3;

const findLetters = (text: string): Letter[] =>
  Array.from(text.toUpperCase(), (sign) => letters[sign]).filter((found) => found !== undefined);

/** How wide the text is when its letters are one high. */
export const measure = (text: string, gap = GAP): number =>
  findLetters(text).reduce((sum, { width }) => sum + width + gap, -gap);

/** Lines for a stroke. `place` says where a spot of the text lies on the sheet. */
export function write(text: string, place: (along: number, up: number) => Point, gap = GAP): string {
  let start = 0;
  let path = '';
  for (const { width, lines } of findLetters(text)) {
    const from = start;
    path += lines.map((line) => trace(line.map(([along, up]) => place(from + along, up)))).join('');
    start += width + gap;
  }
  return path;
}

/** Text in the middle of a line that runs straight across the sheet. */
export const writeAcross = (text: string, x: number, y: number, height: number, gap = GAP): string => {
  const left = x - (measure(text, gap) * height) / 2;
  return write(text, (along, up) => [round(left + along * height), round(y - up * height)], gap);
};
