import type { SharedValue } from 'react-native-reanimated';

import { setScale } from './createZoomGesture';
import { clampOffset, getSwipe } from './zoom';

const value = <Value>(initial: Value) => {
  let current = initial;
  const set = (next: Value) => (current = next);
  return { get: () => current, set } as unknown as SharedValue<Value>;
};

test.each([
  [0.5, 1, 0, 0],
  [2, 2, 200, -400],
  [3, 3, 390, -800],
  [9, 4, 390, -900],
])('a picture that is made %d times as large is %d times, and leaves no gap at its sides', (wanted, scale, x, y) => {
  const panStart = value({ x: 0, y: 0, isSwipe: true });
  const values = { scale: value(4), savedScale: value(4), x: value(390), y: value(-900), panStart };
  setScale(values, wanted, { width: 400, height: 800 });
  expect([values.scale.get(), values.x.get(), values.y.get()]).toEqual([scale, x, y].map((end) => expect.closeTo(end)));
});

test('a picture moves as far as its edge', () => {
  expect([500, 200, -20, -500].map((offset) => clampOffset(offset, 2, 400))).toEqual([200, 200, -20, -200]);
});

test.each([
  [-25, -350, 'left'],
  [-25, -200, undefined],
  [-31, 900, 'left'],
  [25, 301, 'right'],
  [31, 0, 'right'],
  [30, 300, undefined],
])('a finger that goes %d points, at last with a speed of %d, swipes %s', (translationX, velocityX, swipe) => {
  expect(getSwipe({ translationX, velocityX })).toBe(swipe);
});
