/*
 * Runs useDeviceCountry with the location module mocked and fake timers, to show that the hook
 * stops waiting and reports no country when the position stays out.
 */
import { renderHookAsync } from '@testing-library/react-native';

import { getCurrentPosition, getLocationPermission, isLocationSwitchedOn } from '@/platform/location/location';

import { Providers } from '../../../jest/renderComponent';
import { wait } from '../../../jest/wait';
import { useDeviceCountry } from './useDeviceCountry';

jest.mock('@/platform/location/location');

test('a device that finds no position keeps no page waiting for ever', async () => {
  jest.useFakeTimers();
  jest.mocked(getLocationPermission).mockResolvedValue('granted');
  jest.mocked(isLocationSwitchedOn).mockResolvedValue(true);
  // This promise never settles, so nothing but the time limit can end the wait.
  jest.mocked(getCurrentPosition).mockReturnValue(new Promise(() => undefined));
  const { result } = await renderHookAsync(() => useDeviceCountry(true), { wrapper: Providers });
  // One second is short of the limit of 5000 ms; the five that follow go past it.
  await wait(1000);
  expect(result.current.isLocating).toBe(true);
  await wait(5000);
  expect(result.current).toEqual({ deviceCountry: null, isLocating: false });
  jest.useRealTimers();
});
