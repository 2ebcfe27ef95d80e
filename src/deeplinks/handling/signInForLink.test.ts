/*
 * Runs signInForLink with the real store and sign-in, while the browser, the alerts and the app's
 * state changes are simulated. pressLinkWhileSigningIn brings each test to the same point: a
 * sign-in begun, the app left, and entered again with a link waiting. The tests then count the
 * pages in mockPages, which they can end by hand.
 */
import { AppState, type AppStateStatus, Platform } from 'react-native';

import { logout } from '@/auth/session/session';
import { signIn } from '@/auth/session/signIn';
import { answerWith, makeTokens } from '@/auth/testing/tokens';
import { showAlert } from '@/platform/alert/showAlert';
import { setQuantumMetricSession } from '@/store/slices/quantumMetricSlice';
import { selectOpenSignIn } from '@/store/slices/signInSlice';
import { store } from '@/store/store';

import { signInForLink } from './signInForLink';

jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));

/** The system's part. It shows one page; an iPhone's stays open while the guest is in their mail. */
const mockPages: { address: string; end: (result: object) => void }[] = [];
// Jest lets a hoisted mock refer to outer names that begin with mock. The array is read only when
// a page opens, so it exists by then.
jest.mock('expo-web-browser/build/ExpoWebBrowser', () => ({
  __esModule: true,
  default: {
    openAuthSessionAsync: (address: string) => new Promise((end) => mockPages.push({ address, end })),
    openBrowserAsync: async (address: string) => {
      mockPages.push({ address, end: () => undefined });
      return { type: 'opened' };
    },
  },
}));

const listeners = new Set<(state: AppStateStatus) => void>();

/**
 * Sets the state before telling the listeners, so that both ways of asking agree. The second on
 * the fake clock lets timers and promise chains run on before the test looks.
 */
async function change(state: AppStateStatus) {
  AppState.currentState = state;
  listeners.forEach((listener) => listener(state));
  await jest.advanceTimersByTimeAsync(1000);
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
  jest.mocked(showAlert).mockReset();
  // Emptied in place, since the browser mock keeps pushing to this same array.
  mockPages.length = 0;
  store.dispatch(setQuantumMetricSession({ sessionCookie: 'replay-1', userString: '', replayUrl: '' }));
  await logout();
  await change('active');
});

/** Signs in, looks for the code in the mail, and presses a link there. */
async function pressLinkWhileSigningIn(system: 'android' | 'ios') {
  jest.replaceProperty(Platform, 'OS', system);
  // Not awaited: on an iPhone the page stays open until the test ends it, so waiting here would
  // block the scene.
  void signIn();
  await change('background');
  const onAuthCancelled = jest.fn();
  void signInForLink(() => true, onAuthCancelled);
  await change('active');
  return onAuthCancelled;
}

test('on an iPhone the sign-in from which the guest has come counts for the link too', async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(answerWith(makeTokens('A')));
  const onAuthCancelled = await pressLinkWhileSigningIn('ios');
  // The redirect has to carry the state that the sign-in put into its own address, or the answer
  // wouldn't match the request.
  const state = new URL(mockPages[0]?.address ?? '').searchParams.get('state');
  mockPages[0]?.end({ type: 'success', url: `demo://callback?code=code-1&state=${state}` });
  await jest.advanceTimersByTimeAsync(1000);
  expect(store.getState().auth.user).toMatchObject({ sub: 'id-A' });
  expect(mockPages).toHaveLength(1);
  expect(onAuthCancelled).not.toHaveBeenCalled();
  expect(showAlert).not.toHaveBeenCalled();
});

test('on an iPhone a link opens the sign-in once the guest has closed the one from which they have come', async () => {
  const onAuthCancelled = await pressLinkWhileSigningIn('ios');
  expect(mockPages).toHaveLength(1);
  mockPages[0]?.end({ type: 'cancel' });
  await jest.advanceTimersByTimeAsync(1000);
  expect(mockPages).toHaveLength(2);
  mockPages[1]?.end({ type: 'cancel' });
  await jest.advanceTimersByTimeAsync(1000);
  // Once, not twice: the first cancel ended the earlier sign-in, and only the second ended the one
  // that signInForLink had begun.
  expect(onAuthCancelled).toHaveBeenCalledTimes(1);
});

test('Android closes the sign-in when the guest comes back by a link, which opens it again', async () => {
  const onAuthCancelled = await pressLinkWhileSigningIn('android');
  expect(mockPages).toHaveLength(2);
  expect(onAuthCancelled).not.toHaveBeenCalled();
  expect(selectOpenSignIn(store.getState())).not.toBeNull(); // Android may end the app behind this page too
});
