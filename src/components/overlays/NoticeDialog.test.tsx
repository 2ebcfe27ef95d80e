import { renderAsync, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text, View } from 'react-native';

import { useArePagesCovered } from '@/platform/screenReader/useCoversPages';

import { wait } from '../../../jest/wait';
import { NoticeDialog } from './NoticeDialog';

const Pages = () => <Text>{useArePagesCovered() ? 'left alone' : 'read'}</Text>;

const show = (...notices: string[]) => (
  <View>
    <Pages />
    {notices.map((notice) => (
      <NoticeDialog key={notice}>
        <Text>{notice}</Text>
      </NoticeDialog>
    ))}
  </View>
);

test('a screen reader moves into a notice, and back to the pages only after the last one', async () => {
  jest.useFakeTimers();
  const move = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();
  await renderAsync(show());
  expect(screen.getByText('read')).toBeOnTheScreen();
  for (const notices of [['Offer'], ['Offer', 'Its terms'], ['Offer']]) {
    // oxlint-disable-next-line no-await-in-loop
    await screen.rerenderAsync(show(...notices));
    expect(screen.getByText('left alone', { includeHiddenElements: true })).toBeOnTheScreen();
  }
  await wait(300);
  expect(move).toHaveBeenCalledTimes(1);
  await screen.rerenderAsync(show());
  expect(screen.getByText('read')).toBeOnTheScreen();
  jest.useRealTimers();
});
