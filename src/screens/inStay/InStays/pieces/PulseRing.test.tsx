import { act, screen } from '@testing-library/react-native';
import { getAnimatedStyle } from 'react-native-reanimated';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';

import { renderScreen } from '../../../../../jest/renderScreen';
import { PULSE_RING_A, PulseRing } from './PulseRing';

const Ring = () => <PulseRing {...PULSE_RING_A} delayMs={0} testID="ring" />;

async function readOpacity() {
  await act(async () => jest.advanceTimersByTime(500));
  const ring = screen.getByTestId('ring', { includeHiddenElements: true });
  return getAnimatedStyle(ring)['opacity'];
}

test('a ring rests while another screen covers it, and begins anew', async () => {
  jest.useFakeTimers();
  await renderScreen(Ring, Screens.InStays, undefined, [Screens.Rooms]);
  const opacity = await readOpacity();
  expect(opacity).toBeGreaterThan(0);
  await act(async () => rootNavigationRef.navigate(Screens.Rooms));
  expect(await readOpacity()).toBe(0);
  await act(async () => rootNavigationRef.goBack());
  expect(await readOpacity()).toBeCloseTo(Number(opacity));
});
