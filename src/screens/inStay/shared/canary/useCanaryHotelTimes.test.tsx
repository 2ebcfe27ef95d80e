/*
 * Checks how the hotel's hours travel from the guest-messaging vendor, through the query cache, to
 * the hook, and when the vendor is started. The vendor and its application ids are mocked, while
 * the store, the queries and the start logic are real. The start that canaryQueries remembers
 * outlives a test, so the order of the tests matters: each one that needs a new start has to bring
 * another configuration than the one before it.
 */
import { act, renderHookAsync, waitFor } from '@testing-library/react-native';

import type { GuestMessaging, GuestMessagingSettings } from '@/platform/guestMessaging/types';
import { queryClient } from '@/store/queryClient';
import { setEnvironment } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { Providers } from '../../../../../jest/renderComponent';
import { askCanary } from './canaryQueries';
import { useCanaryHotelTimes } from './useCanaryHotelTimes';

const mockStart = jest.fn<Promise<void>, Parameters<GuestMessaging['start']>>(async () => undefined);
const mockGetHotel = jest.fn<ReturnType<GuestMessaging['getHotel']>, [string]>(async () => ({ checkInTime: '1500' }));

// Jest lifts this call above the imports, so the factory can run before the two mocks have their
// values. The arrow functions read them only when the vendor is called.
jest.mock('@/platform/guestMessaging/guestMessaging', () => ({
  guestMessaging: {
    start: (config: GuestMessagingSettings) => mockStart(config),
    getHotel: (hotelSlug: string) => mockGetHotel(hotelSlug),
  },
}));
// canaryConfig reads both ids while it loads, so they have to be replaced here and not inside a
// test.
jest.mock('@/platform/settings/settings', () => {
  const { settings } =
    jest.requireActual<typeof import('@/platform/settings/settings')>('@/platform/settings/settings');
  const guestMessaging = { productionAppId: 'production-id', stagingAppId: 'staging-id' };
  return { settings: { ...settings, guestMessaging } };
});

const ask = (code?: string) => renderHookAsync(() => useCanaryHotelTimes(code), { wrapper: Providers });

test('the vendor starts once for each of its two applications, and knows the hotels of each by other names', async () => {
  // Four environments make two configurations and two hotel names. The second of each pair finds
  // the hotel in the cache, where it never grows stale, and the vendor already running, hence two
  // calls of each kind and not four.
  for (const environment of ['prod', 'prod1', 'stage', 'preview'] as const) {
    await act(async () => void store.dispatch(setEnvironment(environment)));
    const { result } = await ask('06929');
    await waitFor(() => expect(result.current).toMatchObject({ checkInTime: '1500', isSettled: true }));
  }
  const shared = { environment: 'production', flavor: 'aspen', logLevel: 'off' };
  expect(mockStart.mock.calls).toEqual([[{ appId: 'production-id', ...shared }], [{ appId: 'staging-id', ...shared }]]);
  expect(mockGetHotel.mock.calls).toEqual([['zandoro-06929'], ['staging-zandoro-06929']]);
});

test('a vendor that fails leaves the hours to others, and is asked again the next time', async () => {
  // Without this the answer of the first test would be served from the cache. The change from
  // preview to prod also changes the configuration, so the vendor has to start again and meets the
  // failure below.
  queryClient.clear();
  await act(async () => void store.dispatch(setEnvironment('prod')));
  mockStart.mockRejectedValueOnce(new Error('offline'));
  const { result, unmountAsync } = await ask('06929');
  await waitFor(() => expect(result.current.isSettled).toBe(true));
  expect(result.current.checkInTime).toBeUndefined();
  await unmountAsync();
  const { result: next } = await ask('06929');
  await waitFor(() => expect(next.current.checkInTime).toBe('1500'));
});

const never = () => new Promise<never>(() => undefined);

test('a vendor that never gets ready is started anew, but not one that is slow to answer', async () => {
  jest.useFakeTimers();
  mockStart.mockClear().mockImplementationOnce(never);
  mockGetHotel.mockResolvedValueOnce({ checkInTime: '1500' }).mockImplementationOnce(never);
  const config = { appId: 'another', environment: 'production', flavor: 'aspen', logLevel: 'off' };
  // The cast leaves out skipToken, which askCanary returns when there is no vendor or no lookup;
  // both are given here.
  const askVendor = askCanary(
    config,
    async (vendor) => (await vendor.getHotel('x')).checkInTime,
  ) as () => Promise<unknown>;
  const told: unknown[] = [];
  // Each question takes 10 seconds, the limit for an answer. The first two share one start, which
  // reaches its own limit of 20 seconds as the second ends and is then forgotten. The third starts
  // the vendor again and gets its answer. The fourth is never answered, yet the fifth needs no
  // third start, because a slow answer doesn't end a start that succeeded. The first two never
  // reach getHotel, so its prepared answers fall to the third and fourth.
  for (let question = 0; question < 5; question += 1) {
    const answer = askVendor().catch(() => 'none');
    // oxlint-disable-next-line no-await-in-loop
    await jest.advanceTimersByTimeAsync(10_000);
    // oxlint-disable-next-line no-await-in-loop
    told.push([mockStart.mock.calls.length, await answer]);
  }
  expect(told).toEqual([
    [1, 'none'],
    [1, 'none'],
    [2, '1500'],
    [2, 'none'],
    [2, '1500'],
  ]);
  jest.useRealTimers();
});

test('without a hotel nobody is asked', async () => {
  mockGetHotel.mockClear();
  // A disabled query is pending but not loading, which counts as settled. toEqual passes over the
  // two hours, which are undefined.
  expect((await ask()).result.current).toEqual({ isSettled: true });
  expect(mockGetHotel).not.toHaveBeenCalled();
});
