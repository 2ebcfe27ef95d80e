/*
 * Drives the stacking page without a device: layout events supply the sizes, scroll events move
 * the page, and the shifts are read from the animated styles. Timers are fake, so each event is
 * followed by `passFrame`, or the style read would be an old one.
 */
import { act, fireEventAsync, renderAsync, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';

import { StackingCardSections } from './StackingCardSections';

const sections = ['blue', 'gold', 'platinum'].map((key) => ({
  key,
  header: <Text>{key}</Text>,
  content: <Text>{`${key} perks`}</Text>,
}));

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask'] }));
afterEach(() => jest.useRealTimers());

const passFrame = () => act(() => jest.advanceTimersByTimeAsync(50));

async function layOut(text: string, y: number, height: number) {
  await fireEventAsync(screen.getByText(text), 'layout', { nativeEvent: { layout: { x: 0, y, width: 390, height } } });
  await passFrame();
}

async function scrollTo(y: number) {
  const page = screen.getByTestId('stacking-card-sections');
  await fireEventAsync.scroll(page, { nativeEvent: { contentOffset: { x: 0, y } } });
  await passFrame();
}

/** How far the box around a text has been moved down. */
function getShift(text: string) {
  // Counts two parents up from the text, so a wrapper added around headers or bodies would make
  // this read the wrong box.
  const box = screen.getByText(text).parent?.parent;
  const { transform } = getAnimatedStyle(box as never) as { transform?: [{ translateY: number }] };
  return transform?.[0].translateY ?? 0;
}
const getShifts = () => sections.map(({ key }) => getShift(key));

/** Headers of 90 points at 300, 690 and 1080, above bodies of 300, on a screen of 700. */
async function show(properties = {}) {
  await renderAsync(<StackingCardSections headerPeek={50} sections={sections} {...properties} />);
  await fireEventAsync(screen.getByTestId('stacking-card-sections'), 'layout', {
    nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 700 } },
  });
  await layOut('blue', 300, 90);
  await layOut('gold', 690, 90);
}

test('headers stop one below the other and go back with the page', async () => {
  await show();
  await scrollTo(500);
  expect(getShifts()).toEqual([0, 0, 0]); // the last one isn't measured yet
  await layOut('platinum', 1080, 90);
  // Headers stick at 300, 690 - 50 = 640 and 1080 - 100 = 980. At 1000 they are therefore shifted
  // by 700, 360 and 20.
  const steps = [300, 640, 700, 1000, 0];
  const shifts = [];
  for (const step of steps) {
    await scrollTo(step);
    shifts.push(getShifts());
  }
  expect(shifts).toEqual([
    [0, 0, 0],
    [340, 0, 0],
    [400, 60, 0],
    [700, 360, 20],
    [0, 0, 0],
  ]);
  expect(getShift('platinum perks')).toBe(0);
});

// The body's end must be in view first, at 1170 + height - 700. For 300 that is 770, so the usual
// 980 holds; for 540 it is 1010, so the header rests in gold's place at 1030; for 800 it is 1270,
// past every place.
test.each([
  ['below the others', 300, 980],
  ['in an earlier one’s place', 540, 1030],
  ['as soon as its end has been seen', 800, 1270],
])('an attached last body stops with its header %s', async (_, height, stickPoint) => {
  await show({ lastSectionAttached: true });
  await layOut('platinum', 1080, 90);
  await layOut('platinum perks', 1170, height);
  await scrollTo(stickPoint);
  expect([getShift('platinum'), getShift('platinum perks')]).toEqual([0, 0]);
  await scrollTo(stickPoint + 7);
  expect([getShift('platinum'), getShift('platinum perks')]).toEqual([7, 7]);
});

// The last header would end 550 below the top, leaving 150 of 700, less than the 160 needed.
test('a pile that would leave nothing to read never forms', async () => {
  await show();
  await layOut('platinum', 1080, 450);
  await scrollTo(1200);
  expect(getShifts()).toEqual([0, 0, 0]);
});
