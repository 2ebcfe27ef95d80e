/** Below the resting headers there must be room to read, or none rests: on low screens, and with large letters. */
const LEAST_READING_ROOM = 160;

interface StackedHeaders {
  /** Their tops within the scrolled content. */
  headerYs: readonly number[];
  headerHeights: readonly number[];
  /** How much of a header stays in view under the next one; without it, `peekHeight` does. */
  headerPeek?: number;
  peekHeight: number;
}

interface Stack extends StackedHeaders {
  screenHeight: number;
  /** Of the last section's body, when it stops with its header. */
  attachedHeight?: number;
}

/** How far the page has scrolled when a header comes to rest: just below a strip of each earlier one. */
export function computeHeaderStickPoint(
  index: number,
  { headerYs, headerHeights, headerPeek, peekHeight }: StackedHeaders,
): number {
  const strips = headerHeights.slice(0, index).map((height) => Math.min(height, headerPeek ?? peekHeight));
  const restingPlace = strips.reduce((sum, strip) => sum + strip, 0);
  return Math.max(0, (headerYs[index] ?? 0) - restingPlace);
}

/** The stick point of every header; none where the pile would leave too little to read. */
export function getStickPoints({ screenHeight, attachedHeight, ...headers }: Stack): readonly number[] {
  const { headerYs, headerHeights } = headers;
  const points = headerYs.map((_, index) => computeHeaderStickPoint(index, headers));
  const lastY = headerYs.at(-1) ?? 0;
  const lastEnd = lastY + (headerHeights.at(-1) ?? 0);
  const lastPoint = points.pop();
  if (lastPoint === undefined || screenHeight - (lastEnd - lastPoint) < LEAST_READING_ROOM) return [];
  if (attachedHeight === undefined) return [...points, lastPoint];
  // What stops with its header can't be scrolled any more, so its end must have come into view. A high last card
  // therefore rests further up, in the place of an earlier one if that is enough.
  const endPoint = lastEnd + attachedHeight - screenHeight;
  const inEarlierPlaces = points.map((point, index) => lastY - ((headerYs[index] ?? 0) - point));
  return [...points, [...inEarlierPlaces, lastPoint].findLast((point) => point >= endPoint) ?? endPoint];
}
