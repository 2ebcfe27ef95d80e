/*
 * Checks the slider's arithmetic on a track where one point equals one unit, so a value lies at
 * its distance from 100.
 */
import { dragThumb, findTouchedThumb, placeThumbs, positionToValue, valueToPosition } from './geometry';

const makeTrack = (minValue: number, maxValue: number, minimumValue = 100, maximumValue = 300) => ({
  minValue,
  maxValue,
  minimumValue,
  maximumValue,
  trackWidth: 200,
});

test.each([
  [50, 150],
  [-20, 100],
  [250, 300],
])('at %i of 200 points lies %i', (position, value) => {
  expect(positionToValue(position, makeTrack(100, 300))).toBe(value);
});

// Values 200 and 201 would put the left edges at 87.5 and 88.5, so the upper thumb moves to 112.5.
// At the end there is no room on the right, and the lower one gives way instead.
test.each([
  ['apart', makeTrack(120, 280), 7.5, 167.5],
  ['side by side', makeTrack(200, 201), 87.5, 112.5],
  ['both at the end', makeTrack(300, 300), 150, 175],
  ['both at the start', makeTrack(100, 100), 0, 25],
])('thumbs lie %s', (_, track, minThumbLeft, maxThumbLeft) => {
  expect(placeThumbs(track, 25)).toEqual({ minThumbLeft, maxThumbLeft });
});

// The thumbs stand at 20 and 180 with a reach of 50. At 100 neither is in reach and the tie goes
// to 'max'.
test.each([
  [30, 'min'],
  [170, 'max'],
  [100, 'max'],
  [90, 'min'],
])('a touch at %i takes the %s thumb', (position, thumb) => {
  expect(findTouchedThumb(position, makeTrack(120, 280), 25)).toBe(thumb);
});

test.each([
  ['min', 80, [180, 280]],
  ['min', 200, [279, 280]],
  ['min', -50, [100, 280]],
  ['max', 0, [120, 121]],
  ['max', 900, [120, 300]],
] as const)('the %s thumb dragged to %i leaves %j', (thumb, position, range) => {
  expect(dragThumb(thumb, position, makeTrack(120, 280))).toEqual(range);
});

test('limits without a span have one position', () => {
  expect(valueToPosition(100, makeTrack(100, 100, 100, 100))).toBe(0);
  expect(positionToValue(120, makeTrack(100, 100, 100, 100))).toBe(100);
});
