/*
 * Checks that only a text of more than three lines gets a button, and that pressing it lifts and
 * restores the limit. The height comes from a simulated layout event.
 */
import { fireEvent, fireEventAsync, screen } from '@testing-library/react-native';

import { TEST_IDS as ids } from '@/components/testIds';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';

import { renderComponent } from '../../../../../jest/renderComponent';
import { ExpandableText } from './ExpandableText';

test.each([
  [3, false],
  [4, true],
])('of %i lines three are shown: more to read: %s', async (lines, hasMore) => {
  jest.spyOn(console, 'info').mockImplementation();
  jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
  await renderComponent(<ExpandableText text="A long story" />);
  // The copy for measuring is rendered before the visible text, so it is the first match; being
  // hidden, it is found only with this option.
  const [whole] = screen.getAllByText('A long story', { includeHiddenElements: true });
  // At 21 a line, 3 lines make 63 and 4 make 84, on either side of the component's limit of 73.5.
  fireEvent(whole!, 'layout', { nativeEvent: { layout: { height: lines * 21 } } });
  expect(screen.getByTestId(ids.expandable_text_content)).toHaveProp('numberOfLines', 3);
  expect(screen.queryAllByRole('button', { name: 'Read More' })).toHaveLength(hasMore ? 1 : 0);
  if (!hasMore) return;

  await fireEventAsync.press(screen.getByRole('button', { name: 'Read More' }));
  expect(screen.getByTestId(ids.expandable_text_content)).not.toHaveProp('numberOfLines');
  await fireEventAsync.press(screen.getByRole('button', { name: 'Read Less' }));
  expect(screen.getByTestId(ids.expandable_text_content)).toHaveProp('numberOfLines', 3);
});
