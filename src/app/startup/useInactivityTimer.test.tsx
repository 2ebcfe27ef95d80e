/*
 * Follows tracking codes in the real store through touches, waiting and trips to the background,
 * with a mocked clock and a mocked app state. Time moves in two ways: pass() runs the hook's
 * one-minute check, while sleep() only shifts the clock, so that the next check happens when the
 * app state changes.
 */
import { act, renderHookAsync } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import type { AppStateStatus } from '@/platform/appState/appState';
import { setTrackingParams } from '@/store/slices/deeplinkSlice';
import { store } from '@/store/store';

import { useInactivityTimer } from './useInactivityTimer';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockListeners = new Set<(state: AppStateStatus) => void>();
jest.mock('@/platform/appState/appState', () => ({
  subscribeToAppState: (listener: (state: AppStateStatus) => void) => {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));

const getTracking = () => store.getState().deeplink.trackingParams;
const pass = (minutes: number) => act(async () => jest.advanceTimersByTime(minutes * 60_000));
const sleep = (minutes: number) => jest.setSystemTime(Date.now() + minutes * 60_000); // timers stand still meanwhile
const go = (state: AppStateStatus) => act(async () => mockListeners.forEach((listener) => listener(state)));
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

async function start() {
  const { result } = await renderHookAsync(() => useInactivityTimer(), { wrapper });
  return () => act(async () => result.current.recordActivity());
}

beforeEach(() => {
  jest.useFakeTimers({ now: Date.UTC(2026, 4, 4) });
  // The store is shared by the tests, so each begins with both codes set anew.
  store.dispatch(setTrackingParams({ CID: 'spring', IATA: '123' }));
});

test('tracking codes end after half an hour without a touch', async () => {
  const touch = await start();
  await pass(29);
  expect(getTracking()).toEqual({ CID: 'spring', IATA: '123' });
  await touch();
  await pass(29);
  expect(getTracking()).toEqual({ CID: 'spring', IATA: '123' });
  // The touch came at minute 29, so this is minute 30 after it, and the limit itself counts as
  // expired.
  await pass(1);
  expect(getTracking()).toEqual({});
});

test('the agency code ends with the first trip to the background, the others half an hour after the last touch', async () => {
  const touch = await start();
  await pass(20);
  await touch();
  await go('background');
  expect(getTracking()).toEqual({ CID: 'spring' });
  sleep(29);
  await go('active'); // no activity yet
  expect(getTracking()).toEqual({ CID: 'spring' });
  await go('background');
  // 29 + 1 minutes since the touch. Had either trip counted as activity, the codes would still be
  // there.
  sleep(1);
  await go('active');
  expect(getTracking()).toEqual({});
});

test('a launch after half an hour begins without them', async () => {
  // The codes were set before this, so the check that the hook makes on mounting must already find
  // them expired.
  sleep(31);
  await start();
  expect(getTracking()).toEqual({});
});
