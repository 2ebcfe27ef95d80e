/*
 * Mounts the renewal hook beside `useCredentials` and watches when it asks for new tokens and what
 * a screen then reads. Time is faked: running the timers stands for an open app, moving only the
 * clock for a sleeping phone. Returning to the app or changing screens is played by calling the
 * handlers that were registered last.
 */
import { act, renderHookAsync } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { subscribeToAppState } from '@/platform/appState/appState';
import { store } from '@/store/store';

import { answerWith, makeTokens, storeSession } from '../testing/tokens';
import { useCredentials } from '../useCredentials';
import { logout } from './session';
import { useSessionRenewal } from './useSessionRenewal';

// Returns an unsubscribe function because the hook calls one when its effect is cleaned up.
jest.mock('@/platform/appState/appState', () => ({ subscribeToAppState: jest.fn(() => () => undefined) }));

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const renderApp = () =>
  renderHookAsync(
    () => {
      useSessionRenewal();
      return useCredentials();
    },
    { wrapper },
  );
const wait = (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * 60_000));
const fetchMock = jest.spyOn(globalThis, 'fetch');
const listenToScreens = jest.spyOn(rootNavigationRef, 'addListener');

beforeEach(async () => {
  jest.useFakeTimers();
  fetchMock.mockReset();
  await logout();
});

test.each([
  ['comes back to the app', () => jest.mocked(subscribeToAppState).mock.lastCall?.[0]('active')],
  ['opens another screen', () => (listenToScreens.mock.lastCall?.[1] as (() => void) | undefined)?.()],
])('a session that ran out is renewed when the guest %s', async (_name, arrive) => {
  // Two minutes are still enough for no renewal to be due at the first render.
  storeSession(makeTokens('A', 2));
  const { result } = await renderApp();
  expect(fetchMock).not.toHaveBeenCalled();

  jest.setSystemTime(Date.now() + 3_600_000); // no timer has run while the phone slept
  // Made after the clock has moved, since `makeTokens` counts the expiry from the current time.
  const fresh = makeTokens('A');
  fetchMock.mockResolvedValue(answerWith(fresh));
  await act(async () => arrive());
  expect(result.current).toMatchObject(fresh);
  expect(fetchMock).toHaveBeenCalledTimes(1);
});

test('a screen that stays open keeps its session, and tries again every minute while that fails', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  storeSession(makeTokens('A', 60));
  const { result } = await renderApp();
  fetchMock.mockRejectedValue(new TypeError('Network request failed'));
  // With 60 minutes to live, the token is left alone at 58.9 and renewed by 59.1, about a minute
  // before its end. The failed attempt is repeated a minute later, and again a minute after that.
  await wait(58.9);
  expect(fetchMock).not.toHaveBeenCalled();
  await wait(0.2);
  expect(fetchMock).toHaveBeenCalledTimes(1);
  await wait(1);
  expect(fetchMock).toHaveBeenCalledTimes(2);
  // Ends in 40 days, more than one timer can hold (about 24.8 days). The hook waits a day at most,
  // so the count stays at three instead of rising at once.
  const fresh = makeTokens('A', 60 * 24 * 40);
  fetchMock.mockResolvedValue(answerWith(fresh));
  await wait(1);
  expect(result.current).toMatchObject({ ...fresh, isAuthenticated: true });
  expect(fetchMock).toHaveBeenCalledTimes(3);
});

test.each([
  ['whose token has run out is still there', { ...makeTokens('A', 0) }, true],
  ['without a user is none', { ...makeTokens('A'), idToken: 'unreadable' }, false],
])('a session %s, and screens that read it leave it as it is', async (_name, tokens, isAuthenticated) => {
  storeSession(tokens);
  // `useSessionRenewal` is left out here, so a request could only come from reading the session.
  const { result } = await renderHookAsync(useCredentials, { wrapper });
  expect(result.current.isAuthenticated).toBe(isAuthenticated);
  expect(fetchMock).not.toHaveBeenCalled();
});
