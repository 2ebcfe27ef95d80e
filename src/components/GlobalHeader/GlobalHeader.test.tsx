import { NavigationContainer } from '@react-navigation/native';
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEventAsync, renderAsync, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { type ScreenOptions, screenOptions } from '@/navigation/screenOptions';
import { moveScreenReaderTo } from '@/platform/screenReader/moveScreenReaderTo';
import { share } from '@/platform/share/share';
import { queryClient } from '@/store/queryClient';
import { store } from '@/store/store';

import { CloseButton } from './CloseButton';
import { GlobalHeader } from './GlobalHeader';

jest.mock('@/platform/screenReader/moveScreenReaderTo', () => ({ moveScreenReaderTo: jest.fn() }));
jest.mock('@/platform/share/share', () => ({ share: jest.fn() }));

const previous = { title: '', href: undefined };
const show = (options: ScreenOptions, back?: NativeStackHeaderProps['back']) =>
  renderAsync(
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <NavigationContainer>
          <GlobalHeader back={back} options={screenOptions(options)} />
        </NavigationContainer>
      </QueryClientProvider>
    </Provider>,
  );
const getButtons = () => screen.queryAllByRole('button').map((button) => String(button.props.accessibilityLabel));

afterEach(() => queryClient.clear());

test.each<[string, ScreenOptions, NativeStackHeaderProps['back'], string[]]>([
  ['the first screen has no buttons', {}, undefined, []],
  ['a screen above another leads back', {}, previous, ['Back']],
  ['a close button needs no screen below', { headerLeftPreset: 'close' }, undefined, ['Close']],
  ["a screen's own left side wins", { headerLeftPreset: 'close', headerLeft: () => <Text>X</Text> }, previous, []],
  ['an edit button without a text says what it does', { headerRightPreset: 'editButton' }, undefined, ['Edit']],
  [
    'one with a text says that',
    { headerRightPreset: 'accountButton', headerRightText: 'Join' },
    previous,
    ['Back', 'Join'],
  ],
])('%s', async (_name, options, back, buttons) => {
  await show(options, back);
  expect(getButtons()).toEqual(buttons);
});

test.each<[string, ScreenOptions]>([
  ['Back', { headerRightPreset: 'share' }],
  ['Close', { headerLeft: () => <CloseButton /> }],
])('a screen reader begins at the button %s of a new screen', async (button, options) => {
  jest.mocked(moveScreenReaderTo).mockClear();
  await show(options, previous);
  await waitFor(() => expect(moveScreenReaderTo).toHaveBeenCalled());
  expect(jest.mocked(moveScreenReaderTo).mock.lastCall?.[0].props).toMatchObject({ accessibilityLabel: button });
});

test('a share that fails leaves the screen as it is', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(share).mockRejectedValue(new Error('no share sheet'));
  await show({ title: 'Your stay', headerRightPreset: 'share' });
  await fireEventAsync.press(screen.getByRole('button', { name: 'Share' }));
  expect(share).toHaveBeenCalledWith({ message: '' });
  expect(log).toHaveBeenCalledWith('Error sharing:', new Error('no share sheet'));
  expect(screen.getByRole('header', { name: 'Your stay' })).toBeOnTheScreen();
});
