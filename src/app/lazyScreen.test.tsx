import { act, fireEventAsync, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text } from 'react-native';

import { renderComponent } from '../../jest/renderComponent';

import { ErrorBoundary } from './errors/ErrorBoundary';
import { lazyScreen, loadScreensAhead } from './lazyScreen';

const Hotels = () => <Text>Hotels</Text>;

test('a screen whose code cannot be loaded says so, and opens when the guest tries again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const load = jest.fn().mockRejectedValueOnce(new Error('No connection')).mockResolvedValue(Hotels);
  const Screen = lazyScreen(load);
  await renderComponent(
    <ErrorBoundary>
      <Suspense fallback={<Text>Loading</Text>}>
        <Screen />
      </Suspense>
    </ErrorBoundary>,
  );
  const retry = await screen.findByText('Try Again');
  expect(load).toHaveBeenCalledTimes(1);
  await act(() => new Promise((resolve) => setTimeout(resolve, 1100)));
  await fireEventAsync.press(retry);
  expect(await screen.findByText('Hotels')).toBeTruthy();
});

test('a screen that was loaded ahead opens without a spinner', async () => {
  const Screen = lazyScreen(async () => Hotels);
  await loadScreensAhead();
  await renderComponent(
    <Suspense fallback={<Text>Loading</Text>}>
      <Screen />
    </Suspense>,
  );
  expect(screen.getByText('Hotels')).toBeTruthy();
});
