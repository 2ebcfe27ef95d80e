/*
 * Draws screens whose loaders the tests control, and checks what the guest sees while the code is
 * missing and after it has come. A failed load is shown once by a plain error boundary and once by
 * the navigator's screen layout, and each is followed by a retry that succeeds. A load made ahead
 * has to leave nothing to wait for.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEventAsync, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text } from 'react-native';

import { renderComponent } from '../../jest/renderComponent';

import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary';
import { lazyScreen, loadScreensAhead } from '@/navigation/lazyScreen';
import { renderScreenLayout } from './stackLayout';

const Stack = createNativeStackNavigator();
const Hotels = () => <Text>Hotels</Text>;

test('a screen whose code cannot be loaded says so, and opens when the guest tries again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  // The first call fails and later ones succeed, so Hotels can appear only through a second load.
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
  // Real time has to pass: the failed component is replaced only after a pause, and a press before
  // that would draw it again.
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
  // `getByText` doesn't wait, so a fallback still on show would fail the test.
  expect(screen.getByText('Hotels')).toBeTruthy();
});

test('a browser without a network says so in place of the screen, and loads it when the guest tries again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  // Metro's runtime gives this name to the error of a bundle that couldn't be fetched.
  const failure = Object.assign(new Error('Loading module failed'), { name: 'AsyncRequireError' });
  const Screen = lazyScreen(jest.fn().mockRejectedValueOnce(failure).mockResolvedValue(Hotels));
  await renderComponent(
    <NavigationContainer>
      <Stack.Navigator screenLayout={renderScreenLayout}>
        <Stack.Screen component={Screen} name="Search Results" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await screen.findByText('No connection');
  await act(() => new Promise((resolve) => setTimeout(resolve, 1100)));
  await fireEventAsync.press(screen.getByText('Retry'));
  expect(await screen.findByText('Hotels')).toBeTruthy();
});
