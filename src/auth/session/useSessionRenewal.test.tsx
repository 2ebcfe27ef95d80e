import { act, renderHookAsync, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { subscribeToAppState } from '@/platform/appState/appState';
import { store } from '@/store/store';

import { answerWith, makeTokens, storeSession } from '../testing/tokens';
import { useAuthState } from '../useAuthState';
import { useCredentials } from '../useCredentials';
import { logout } from './session';
import { useSessionRenewal } from './useSessionRenewal';

jest.mock('@/platform/appState/appState', () => ({ subscribeToAppState: jest.fn(() => () => undefined) }));

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const useSession = () => ({ ...useCredentials(), isValid: useAuthState().isAuthenticated });
const renderApp = () =>
  renderHookAsync(
    () => {
      useSessionRenewal();
      return useSession();
    },
    { wrapper },
  );
const fetchMock = jest.spyOn(globalThis, 'fetch');
const listenToScreens = jest.spyOn(rootNavigationRef, 'addListener');

beforeEach(async () => {
  fetchMock.mockReset();
  await logout();
});

test.each([
  ['comes back to the app', () => jest.mocked(subscribeToAppState).mock.lastCall?.[0]('active')],
  ['opens another screen', () => (listenToScreens.mock.lastCall?.[1] as (() => void) | undefined)?.()],
])('a session that ran out is renewed when the guest %s', async (_name, arrive) => {
  storeSession(makeTokens('A', 2));
  const { result } = await renderApp();
  expect(result.current).toMatchObject({ isAuthenticated: true, isValid: true });
  expect(fetchMock).not.toHaveBeenCalled();

  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  fetchMock.mockImplementation(async () => answerWith(makeTokens('A')));
  await act(async () => arrive());
  await waitFor(() => expect(result.current.isValid).toBe(true));
  expect(fetchMock).toHaveBeenCalledTimes(1);
  now.mockRestore();
});

test('screens that read the session leave it as it is', async () => {
  storeSession(makeTokens('A', 0));
  const { result } = await renderHookAsync(useSession, { wrapper });
  expect(result.current).toMatchObject({ isAuthenticated: true, isValid: false });
  expect(fetchMock).not.toHaveBeenCalled();
});

test('a session without a user, or with a token that is about to end, is none', async () => {
  fetchMock.mockRejectedValue(new TypeError('Network request failed'));
  jest.spyOn(console, 'warn').mockImplementation();
  storeSession(makeTokens('A', 0.3));
  const { result } = await renderApp();
  expect(result.current).toMatchObject({ isAuthenticated: true, isValid: false });
  await act(async () => {
    await logout();
    storeSession({ ...makeTokens('A'), idToken: 'unreadable' });
  });
  expect(result.current).toMatchObject({ isAuthenticated: false, isValid: false });
});
