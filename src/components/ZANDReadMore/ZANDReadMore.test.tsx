/*
 * Tests the cutting sum on its own, then the component's whole measuring round with layout events
 * fired by hand. No real layout happens here, so widths and lines are whatever the events say, and
 * their order follows the component: container, hidden copy, then the ending.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { ZANDText } from '@/components/ZANDText/ZANDText';

import { renderComponent } from '../../../jest/renderComponent';
import { cutText } from './cutText';
import { ZANDReadMore } from './ZANDReadMore';

const text = 'x'.repeat(120);
const makeLine = (length: number, width: number) => ({ text: 'x'.repeat(length), width });

// The numbers are lines allowed, width of the ending and characters kept. In the second row a
// character is 50 / 10 = 5 wide and 320 - 50 = 270 is free, more than the ending needs, so just
// the one character that is taken off regardless goes: 50 - 1 = 49. Undefined means uncut, while 0
// is a cut that keeps nothing.
test.each([
  ['room has to be made', [makeLine(40, 310), makeLine(38, 290), makeLine(42, 300)], 2, 70, 65],
  [
    'the last line leaves enough: one character goes',
    [makeLine(40, 310), makeLine(10, 50), makeLine(70, 0)],
    2,
    70,
    49,
  ],
  ['nothing follows', [makeLine(40, 320), makeLine(80, 320)], 1, 0, 33],
  ['more is needed than there is', [makeLine(5, 300), makeLine(115, 300)], 1, 320, 0],
  ['an empty line', [makeLine(0, 0), makeLine(120, 300)], 1, 0, 0],
  ['all fits', [makeLine(40, 310), makeLine(80, 320)], 2, 70, undefined],
])('%s', (_case, lines, numberOfLines, endWidth, kept) => {
  expect(cutText(text, lines, { numberOfLines, containerWidth: 320, endWidth })?.length).toBe(kept);
});

const layOut = (testID: string, width: number) =>
  fireEvent(screen.getByTestId(testID, { includeHiddenElements: true }), 'layout', {
    nativeEvent: { layout: { width } },
  });

test('a text is measured again when it falls into other lines', async () => {
  await renderComponent(
    <ZANDReadMore readMoreComponent={<ZANDText key="more">Read More</ZANDText>}>{text}</ZANDReadMore>,
  );
  // The hidden copy stands before the visible text in the tree, so the first match is the one that
  // listens for lines.
  const measure = (lines: object[]) =>
    fireEvent(screen.getAllByText(text, { includeHiddenElements: true })[0]!, 'textLayout', { nativeEvent: { lines } });

  layOut('zand-read-more-container', 320);
  measure([makeLine(40, 310), makeLine(80, 320)]);
  layOut('zand-read-more-cta-measure', 70);
  expect(screen.getByText(/^x+\.\.\. Read More$/)).toBeOnTheScreen();
  // The new width makes the 320-wide lines void and brings the hidden copy back, ready for the
  // next report.
  layOut('zand-read-more-container', 960);
  measure([makeLine(120, 900)]);
  expect(screen.queryByText(/Read More/)).toBeNull();
  expect(screen.getByText(text)).toBeOnTheScreen();
});
