/*
 * Presses hearts through usePostFavoriteHotel and usePropertyWishlist, on the app's own store and
 * query client, and compares the cached list, the requests sent and the toast. Sign-in and the two
 * loyalty calls are replaced, and timers are faked. The waits are measured against the hooks'
 * delays: retries come 1 s after the first failure and 2 s after the second, and the list is read
 * again 2.5 s after the last change. Store and cache are shared by all tests, so each starts from
 * what beforeEach sets up and keep puts in.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHookAsync } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { getMemberPreferencesQuery } from '@/auth/member/useGetMemberPreferences';
import { signIn } from '@/auth/session/signIn';
import { makeToken, makeTokens, storeSession } from '@/auth/testing/tokens';
import { buildServiceError } from '@/services/errors';
import { loyaltyService } from '@/services/loyaltyService';
import { queryClient } from '@/store/queryClient';
import { clearToast } from '@/store/slices/toastSlice';
import { setUuid } from '@/store/slices/appSlice';
import { clearAuth } from '@/store/slices/authSlice';
import { store } from '@/store/store';

import { wait } from '../../../jest/wait';
import { usePostFavoriteHotel } from './usePostFavoriteHotel';
import { usePropertyWishlist } from './usePropertyWishlist';

jest.mock('@/auth/session/signIn', () => ({ signIn: jest.fn() }));

const memberId = '7001';
const { queryKey: key } = getMemberPreferencesQuery(memberId);
const post = jest.spyOn(loyaltyService, 'postFavoriteHotel');
const read = jest.spyOn(loyaltyService, 'getMemberPreferences');
/**
 * Only watched: invalidating still does its work, which is why beforeEach clears the calls and
 * sets no answer.
 */
const invalidate = jest.spyOn(queryClient, 'invalidateQueries');

const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);
/**
 * Fills the cache as if the preferences had loaded. A test that leaves this out starts without an
 * entry, and the hook then shows nothing early.
 */
const keep = (...codes: string[]) =>
  queryClient.setQueryData(key, {
    FavoriteHotels: codes.map((PropertyId) => ({ PropertyId })),
    FilterCriteria: [{ CorpCode: '1000037915' }],
  });
const sleep = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
/**
 * Undefined means that no preferences are cached, an empty list that the last favourite is gone.
 */
const getCodes = () => queryClient.getQueryData(key)?.FavoriteHotels?.map(({ PropertyId }) => PropertyId);
const add = (propertyId: string) => ({ propertyId, memberId, action: 'ADD' }) as const;
const remove = (propertyId: string) => ({ propertyId, memberId, action: 'DELETE' }) as const;

beforeEach(() => {
  jest.useFakeTimers();
  storeSession(makeTokens(memberId));
  // The answer takes 100 ms, so a look after 50 ms finds the change still under way.
  post.mockReset().mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 100));
    return {};
  });
  // Reads fail unless a test says otherwise, so the list can't vouch for a post whose answer was
  // lost.
  read.mockReset().mockRejectedValue(new Error('no'));
  invalidate.mockClear();
});
afterEach(() => {
  queryClient.clear();
  store.dispatch(clearAuth());
  jest.useRealTimers();
});

test('a second press while the first is under way sends nothing; other hotels go side by side', async () => {
  keep('00001');
  const { result } = await renderHookAsync(() => usePostFavoriteHotel(), { wrapper });
  const { favoriteHotel } = result.current;
  // All four come before a redraw, so the ref has to stop the repeats, as the pending state is
  // still old. The first ADD of 00002 goes out, its DELETE and second ADD are dropped, and 00001
  // isn't held up.
  act(() => void [add('00002'), remove('00002'), add('00002'), remove('00001')].map(favoriteHotel));
  await wait(50);
  expect(getCodes()).toEqual(['00002']);
  expect(['00001', '00002', '00003'].map(result.current.isFavoriteHotelPending)).toEqual([true, true, false]);
  await wait(100);
  expect(post.mock.calls.map(([{ propertyId, action }]) => action + propertyId)).toEqual(['ADD00002', 'DELETE00001']);
  expect(result.current.isFavoriteHotelPending('00002')).toBe(false);
});

test('an answer that was on its way when a heart went out doesn’t light it again', async () => {
  keep('00001');
  const stored = { FavoriteHotels: [{ PropertyId: '00001' }] };
  read.mockReturnValue(new Promise((resolve) => setTimeout(() => resolve(stored), 50)));
  // With a stale time of 0 the list is fetched although keep has just filled it.
  const reading = queryClient.fetchQuery({ ...getMemberPreferencesQuery(memberId), staleTime: 0 });
  reading.catch(() => undefined);
  const { result } = await renderHookAsync(() => usePostFavoriteHotel(), { wrapper });
  act(() => void result.current.favoriteHotel(remove('00001')));
  await wait(200);
  expect(getCodes()).toEqual([]);
});

test.each([
  ['of a member', true],
  ['that begins with a sign-in', false],
])('a heart %s stays lit, whatever list from before comes later', async (_name, isMember) => {
  const stored: { PropertyId: string }[] = [];
  post.mockImplementation(async ({ propertyId }) => {
    await sleep(300);
    stored.push({ PropertyId: propertyId });
    return {};
  });
  read.mockImplementation(async () => {
    // Copied before the delay: the answer shows the list as it was 500 ms earlier, so a read begun
    // while a post is out lacks that heart.
    const FavoriteHotels = [...stored];
    await sleep(500);
    return { FavoriteHotels };
  });
  store.dispatch(setUuid('device-1'));
  if (!isMember) {
    store.dispatch(clearAuth());
    jest.mocked(signIn).mockImplementation(async () => storeSession(makeTokens(memberId)));
  }
  const { result } = await renderHookAsync(() => usePropertyWishlist({ skipInvalidation: !isMember }), { wrapper });
  // A press does nothing while the preferences load, and the first read takes 500 ms.
  if (isMember) await wait(600);
  act(() => void result.current.toggleFavorite('00001'));
  // The first post ends at 300 ms, which sets the next read for 2800. The second press at 2700 is
  // still being sent then, so the read has to be put off.
  await wait(2700);
  act(() => void result.current.toggleFavorite('00002')); // the list is about to be read again
  // Looks every 50 ms for 4 s, as an old list might put a heart out only until the next read.
  for (let step = 0; step < 80; step += 1) {
    // oxlint-disable-next-line no-await-in-loop
    await wait(50);
    expect(['00001', '00002'].map(result.current.isFavorite)).toEqual([true, true]);
  }
  expect(getCodes()).toEqual(['00001', '00002']);
});

test('a change that fails three times is taken back, and no other', async () => {
  keep('00001', '00002');
  post.mockImplementation(async ({ propertyId }) => {
    if (propertyId === '00001') throw new Error('no');
    return {};
  });
  const { result } = await renderHookAsync(() => usePostFavoriteHotel(), { wrapper });
  const onError = jest.fn();
  act(() => void result.current.favoriteHotel(remove('00001')).catch(onError));
  // Just short of the first retry at 1 s, so the other change lands between two attempts.
  await wait(950);
  expect(post).toHaveBeenCalledTimes(1);
  await act(async () => result.current.favoriteHotel(add('00003')));
  expect(getCodes()).toEqual(['00002', '00003']);
  // Now at 3150 ms, past the third attempt at 3 s.
  await wait(2200);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(post).toHaveBeenCalledTimes(4);
  // Only the one hotel is put back into the list as it is now: 00003 stays, and 00001 returns at
  // the end, not to its old place.
  expect(getCodes()).toEqual(['00002', '00003', '00001']);
});

test('a change that waited for a session which is over is not tried again as somebody else', async () => {
  keep('00001');
  post.mockRejectedValue(buildServiceError('Please sign in again.', { errorCode: '401' }));
  const { result } = await renderHookAsync(() => usePostFavoriteHotel(), { wrapper });
  act(() => void result.current.favoriteHotel(remove('00001')).catch(() => undefined));
  // Longer than the 3 s within which both retries would have gone out.
  await wait(4000);
  expect(post).toHaveBeenCalledTimes(1);
  expect(getCodes()).toEqual(['00001']);
});

test.each([
  ['once after a burst', {}, 1],
  ['not at all', { skipInvalidation: true }, 0],
])('reads the preferences again %s', async (_name, options, times) => {
  keep('00001');
  const { result, unmountAsync } = await renderHookAsync(() => usePostFavoriteHotel(options), { wrapper });
  await act(async () => void result.current.favoriteHotel(add('00002')));
  await wait(1000);
  await act(async () => void result.current.favoriteHotel(add('00003')));
  await wait(200);
  // The timer belongs to no screen: the read must still come after the hook is gone.
  await unmountAsync();
  // The second answer at 1100 ms moved the read from 2600 to 3600. At 3500 there is none yet, and
  // 300 ms later there is one.
  await wait(2300);
  expect(invalidate).toHaveBeenCalledTimes(0);
  await wait(300);
  expect(invalidate).toHaveBeenCalledTimes(times);
});

test('preferences that never loaded are read, not made up', async () => {
  const { result } = await renderHookAsync(() => usePostFavoriteHotel({ skipInvalidation: true }), { wrapper });
  await act(async () => void result.current.favoriteHotel(add('00002')));
  await wait(150);
  expect(getCodes()).toBeUndefined();
  // Even with skipInvalidation, since an empty cache is a reason of its own to read.
  expect(invalidate).toHaveBeenCalledWith({ queryKey: key });
});

test.each([
  ['the new member', makeTokens(memberId), [{ ...add('00002') }]],
  ['nobody, when the page was closed', undefined, []],
  ['nobody, when the token names none', { ...makeTokens(memberId), accessToken: makeToken({}) }, []],
])("a guest's heart is kept for %s", async (_name, tokens, sent) => {
  store.dispatch(clearAuth());
  jest
    .mocked(signIn)
    .mockReset()
    .mockImplementation(async () => {
      if (tokens) storeSession(tokens);
      return tokens;
    });
  const { result } = await renderHookAsync(() => usePropertyWishlist(), { wrapper });
  // The second press finds the sign-in already open and is dropped, so there is one sign-in and at
  // most one request.
  act(() => void [1, 2].map(() => result.current.toggleFavorite('00002')));
  await wait(150);
  expect(signIn).toHaveBeenCalledTimes(1);
  expect(post.mock.calls.map(([request]) => request)).toEqual(sent);
});

test('a heart that could not be kept says so, until the next one is pressed', async () => {
  keep('00001');
  post.mockRejectedValue(new Error('no'));
  const { result } = await renderHookAsync(() => usePropertyWishlist(), { wrapper });
  act(() => void result.current.toggleFavorite('00001'));
  await wait(4000);
  expect(result.current.isFavorite('00001')).toBe(true);
  expect(store.getState().toast.toast?.message).toBe("We couldn't change your wishlist. Please try again.");
  post.mockResolvedValue({});
  // The new press clears the message before anything is sent.
  await act(() => result.current.toggleFavorite('00001'));
  expect(store.getState().toast.toast).toBeNull();
});

test('a heart that was kept without an answer stays, and nobody is told otherwise', async () => {
  keep('00001');
  // The toast lives in the shared store, and one from an earlier test would spoil the last check.
  store.dispatch(clearToast());
  post.mockRejectedValue(new Error('no answer'));
  // The list lacks 00001, which is what the DELETE wanted, so the failed post counts as done.
  read.mockResolvedValue({ FavoriteHotels: [] });
  const { result } = await renderHookAsync(() => usePropertyWishlist(), { wrapper });
  act(() => void result.current.toggleFavorite('00001'));
  await wait(4000);
  expect(result.current.isFavorite('00001')).toBe(false);
  expect(store.getState().toast.toast).toBeNull();
});

test("a member's heart goes on and off without a sign-in", async () => {
  keep('00001');
  // Forgets the calls of earlier tests, which would break the last expectation.
  jest.mocked(signIn).mockReset();
  const { result } = await renderHookAsync(() => usePropertyWishlist(), { wrapper });
  expect(['00001', '00002', ''].map(result.current.isFavorite)).toEqual([true, false, false]);
  act(() => void result.current.toggleFavorite('00001'));
  await wait(50);
  expect([result.current.isFavorite('00001'), result.current.isMutating]).toEqual([false, true]);
  await wait(100);
  expect(result.current.isMutating).toBe(false);
  expect(signIn).not.toHaveBeenCalled();
});
