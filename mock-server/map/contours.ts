import type { Point } from './tile';

type Side = 'top' | 'right' | 'bottom' | 'left';

/** How a contour runs through a cell of the grid, by which corners lie above the level: 1, 2, 4 and 8, clockwise. */
const crossings: readonly (readonly (readonly [from: Side, to: Side])[])[] = [
  [],
  [['left', 'top']],
  [['top', 'right']],
  [['left', 'right']],
  [['right', 'bottom']],
  [
    ['left', 'top'],
    ['right', 'bottom'],
  ],
  [['top', 'bottom']],
  [['left', 'bottom']],
  [['bottom', 'left']],
  [['bottom', 'top']],
  [
    ['top', 'right'],
    ['bottom', 'left'],
  ],
  [['bottom', 'right']],
  [['right', 'left']],
  [['right', 'top']],
  [['top', 'left']],
  [],
];

/** Rings around everything above a level, on a square grid of heights. The grid's rim counts as below it. */
export function traceContours(heights: Float32Array, width: number, level: number): Point[][] {
  const getHeight = (column: number, row: number): number =>
    column % (width - 1) === 0 || row % (width - 1) === 0 ? 0 : heights[row * width + column]!;

  // Each side between two cells has one number: twice that of the corner where it begins, plus one if it leads down.
  const getSide = (column: number, row: number, side: Side): number =>
    ({
      top: 2 * (row * width + column),
      left: 2 * (row * width + column) + 1,
      bottom: 2 * ((row + 1) * width + column),
      right: 2 * (row * width + column + 1) + 1,
    })[side];

  const next = new Map<number, number>();
  for (let row = 0; row < width - 1; row += 1) {
    for (let column = 0; column < width - 1; column += 1) {
      const corners =
        Number(getHeight(column, row) > level) +
        2 * Number(getHeight(column + 1, row) > level) +
        4 * Number(getHeight(column + 1, row + 1) > level) +
        8 * Number(getHeight(column, row + 1) > level);
      for (const [from, to] of crossings[corners]!) next.set(getSide(column, row, from), getSide(column, row, to));
    }
  }

  const locate = (side: number): Point => {
    const corner = side >> 1;
    const [column, row] = [corner % width, Math.floor(corner / width)];
    const start = getHeight(column, row);
    const end = side % 2 ? getHeight(column, row + 1) : getHeight(column + 1, row);
    const share = (level - start) / (end - start);
    return side % 2 ? [column, row + share] : [column + share, row];
  };

  const rings: Point[][] = [];
  for (const start of next.keys()) {
    const ring: Point[] = [];
    for (let side: number | undefined = start; side !== undefined && next.has(side);) {
      ring.push(locate(side));
      const following: number | undefined = next.get(side);
      next.delete(side);
      side = following;
    }
    if (ring.length > 0) rings.push(ring);
  }
  return rings;
}
