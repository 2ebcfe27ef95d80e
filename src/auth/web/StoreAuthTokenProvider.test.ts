/*
 * Checks when the provider hands out stored tokens as they are, when it renews them first and how
 * long it waits for that. The tokens lie in the app's one store, the network is a mocked fetch,
 * and fake timers move the clock that the provider reads, so its limits of one minute and 8
 * seconds pass at once.
 */
import { credentialsRefreshFinished } from '@/store/slices/credentialsRefreshSlice';
import { store } from '@/store/store';

import { logout } from '../session/session';
import { defer } from '../testing/defer';
import { answerWith, makeTokens, storeSession } from '../testing/tokens';
import { StoreAuthTokenProvider } from './StoreAuthTokenProvider';

const fetchMock = jest.spyOn(globalThis, 'fetch');

beforeEach(async () => {
  jest.useFakeTimers();
  await logout();
  // The store outlives a test, so a refresh that an earlier one left marked as in flight is ended
  // here.
  store.dispatch(credentialsRefreshFinished(store.getState().credentialsRefresh.inFlightSince ?? 0));
  fetchMock.mockReset();
});

test('tokens that last for a visit are handed out as they are', async () => {
  const tokens = storeSession(makeTokens('A', 31));
  expect(await new StoreAuthTokenProvider().getValidTokens()).toEqual(tokens);
  expect(fetchMock).not.toHaveBeenCalled();
});

test('without a network the old tokens serve, and a refresh is tried once a minute', async () => {
  const tokens = storeSession(makeTokens('A', 10));
  fetchMock.mockRejectedValue(new TypeError('Network request failed'));
  const provider = new StoreAuthTokenProvider();
  expect(await provider.isAuthenticated()).toBe(true);
  jest.advanceTimersByTime(30_000);
  expect(await provider.getValidTokens()).toEqual(tokens);
  expect(fetchMock).toHaveBeenCalledTimes(1);
  // 30 s and 31 s make 61 s since the first try, just past its lifetime of 60 s.
  jest.advanceTimersByTime(31_000);
  await provider.getValidTokens();
  expect(fetchMock).toHaveBeenCalledTimes(2);
});

test('nobody waits longer than 8 s, and a late refresh serves the next page', async () => {
  storeSession(makeTokens('A', 0));
  const answer = defer<Response>();
  fetchMock.mockReturnValue(answer.promise);
  const provider = new StoreAuthTokenProvider();
  const first = provider.getValidTokens();
  await jest.advanceTimersByTimeAsync(8000);
  expect(await first).toBeNull();
  const fresh = makeTokens('A');
  // The provider has stopped waiting, but the refresh itself goes on and still fills the store.
  answer.resolve(answerWith(fresh));
  await jest.advanceTimersByTimeAsync(0);
  expect(await provider.getValidTokens()).toEqual(fresh);
});
