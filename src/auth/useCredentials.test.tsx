/*
 * Renders `useCredentials` and `useAuthState` in one component over the real store, and compares
 * what they report as the session changes. Sessions are put straight into the store, the network
 * is mocked, and `logout` empties the shared store before each test.
 */
import { act, renderHookAsync, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { subscribeToAppState } from '@/platform/appState/appState';
import { store } from '@/store/store';

import { logout } from './session/session';
import { answerWith, makeTokens, storeSession } from './testing/tokens';
import { useAuthState } from './useAuthState';
import { useCredentials } from './useCredentials';

jest.mock('@/platform/appState/appState', () => ({ subscribeToAppState: jest.fn(() => () => undefined) }));

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
/**
 * `isValid` is the answer of `useAuthState`, renamed so that it doesn't overwrite the
 * `isAuthenticated` of `useCredentials`.
 */
const renderSession = () =>
  renderHookAsync(() => ({ ...useCredentials(), isValid: useAuthState().isAuthenticated }), { wrapper });
const fetchMock = jest.spyOn(globalThis, 'fetch');

beforeEach(async () => {
  fetchMock.mockReset();
  await logout();
});

test('a session that ran out while the app was away is renewed when the guest is back', async () => {
  storeSession(makeTokens('A', 2));
  const { result } = await renderSession();
  expect(result.current).toMatchObject({ isAuthenticated: true, isValid: true });
  expect(fetchMock).not.toHaveBeenCalled();

  // The argument is worked out before the mock takes effect, so the clock stands still one hour
  // ahead of the real time.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  // Builds the answer at the time of the request, so its expiry is counted from the moved clock.
  fetchMock.mockImplementation(async () => answerWith(makeTokens('A')));
  await act(async () => jest.mocked(subscribeToAppState).mock.lastCall?.[0]('active'));
  await waitFor(() => expect(result.current.isValid).toBe(true));
  expect(fetchMock).toHaveBeenCalledTimes(1);
  now.mockRestore();
});

test('a session without a user, or with a token that is about to end, is none', async () => {
  fetchMock.mockRejectedValue(new TypeError('Network request failed'));
  jest.spyOn(console, 'warn').mockImplementation();
  storeSession(makeTokens('A', 0.3));
  const { result } = await renderSession();
  expect(result.current).toMatchObject({ isAuthenticated: true, isValid: false });
  await act(async () => {
    await logout();
    // The text is there but yields no user, and `hasCredentials` wants the user as well as the
    // three tokens.
    storeSession({ ...makeTokens('A'), idToken: 'unreadable' });
  });
  expect(result.current).toMatchObject({ isAuthenticated: false, isValid: false });
});
