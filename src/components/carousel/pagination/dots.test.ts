/*
 * Checks the arithmetic behind the dots with plain numbers, without rendering a carousel. The
 * cases concentrate on the edges: the ends of the row, the seam of a loop, and an empty list.
 */
import {
  buildMetrics,
  calculateLayout,
  getCenteredIndex,
  getEffectiveDotIndex,
  getVisibleOffset,
  isLastToFirstWrap,
  normalizeProgress,
} from './dots';

const dot = { width: 6, height: 6, borderRadius: 3, backgroundColor: 'grey' };

// With ten slides and five dots the shift is the slide less 2, held between 0 and 5, so 3.5 gives
// 1.5. Four slides in a window of four leave nothing to shift.
test('the window follows the active dot in the third place until the row ends', () => {
  const slides = [0, 1, 2, 3, 3.5, 4, 5, 6, 7, 8, 9];
  expect(slides.map((slide) => getVisibleOffset(slide, 10, 5))).toEqual([0, 0, 0, 1, 1.5, 2, 3, 4, 5, 5, 5]);
  expect(slides.map((slide) => getVisibleOffset(slide, 4, 4))).toEqual(slides.map(() => 0));
});

test.each([
  [-1, 4],
  [7.25, 2.25],
  [5, 0],
])('position %d of a loop of five is %d', (progress, normalized) => {
  expect(normalizeProgress(progress, 5)).toBe(normalized);
});

// For dot 0 at 4.7, 4.7 / 5 rounds to one full turn, which puts the dot at 5 and not at 0.
test.each([
  [0, 4.7, 5],
  [4, -0.8, -1],
  [2, 6.9, 7],
])('dot %d is the active one nearest %d at %d', (index, progress, position) => {
  expect(getEffectiveDotIndex(index, progress, 5)).toBe(position);
});

test.each([
  [4.98, 0.02, true],
  [0.02, 4.98, false],
  [3, 4, false],
])('from %d to %d wraps: %p', (previous, next, isWrap) => {
  expect(isLastToFirstWrap(previous, next, 5)).toBe(isWrap);
});

// The active dot is 2 wider than the base, so the window takes 5 * 10 - 4 + 2 = 48 and the row 10
// * 10 - 4 + 2 = 98.
test('an active dot keeps what its style leaves out, and has room in the window', () => {
  const active = buildMetrics([{ width: 8 }, { height: 10 }], dot);
  expect(active).toEqual({ width: 8, height: 10, borderRadius: 3, backgroundColor: 'grey' });
  expect(calculateLayout(10, { base: dot, active }, 5, 4)).toEqual({
    containerWidth: 48,
    containerHeight: 10,
    trackWidth: 98,
    dotFullWidth: 10,
    visibleCount: 5,
  });
});

// A half rounds up, and results outside the list are held at its ends: 4.7 rounds to 5 but gives
// 4.
test.each([
  [2.5, 5, 3],
  [-0.4, 5, 0],
  [4.7, 5, 4],
  [1.2, 0, 0],
])('at %d of %d slides, slide %d is in the middle', (progress, length, index) => {
  expect(getCenteredIndex(progress, length)).toBe(index);
});
