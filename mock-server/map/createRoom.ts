/**
 * Hands out places on a surface, first come, first served. Each box is given by its middle and
 * half its size, and is filed under every square cell that it reaches. A new box is thus compared
 * only with those filed under its own cells, and is filed itself only if it touches none of them.
 */
interface Box {
  x: number;
  y: number;
  halfWidth: number;
  halfHeight: number;
}

const CELL = 160;

function listCells({ x, y, halfWidth, halfHeight }: Box): number[] {
  const cells: number[] = [];
  for (let row = Math.floor((y - halfHeight) / CELL); row <= (y + halfHeight) / CELL; row += 1) {
    for (let column = Math.floor((x - halfWidth) / CELL); column <= (x + halfWidth) / CELL; column += 1) {
      // One number for each cell: row 2, column 3 gives 2 * 2 ** 24 + 3. Rows can't mix while
      // columns stay below 2 ** 23 on either side of zero.
      cells.push(row * 2 ** 24 + column);
    }
  }
  return cells;
}

/**
 * Strict, so boxes that merely share an edge don't touch.
 */
const touches = (one: Box, other: Box): boolean =>
  Math.abs(one.x - other.x) < one.halfWidth + other.halfWidth &&
  Math.abs(one.y - other.y) < one.halfHeight + other.halfHeight;

/** A surface on which boxes find a place if none before them touches it. Only neighbours are compared. */
export function createRoom() {
  const taken = new Map<number, Box[]>();
  return {
    take: (box: Box): boolean => {
      const cells = listCells(box);
      if (cells.some((cell) => taken.get(cell)?.some((other) => touches(box, other)))) return false;
      for (const cell of cells) {
        const neighbours = taken.get(cell);
        if (neighbours) neighbours.push(box);
        else taken.set(cell, [box]);
      }
      return true;
    },
  };
}
