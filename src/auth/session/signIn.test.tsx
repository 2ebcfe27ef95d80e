/*
 * Runs the real sign-in against the real store, with only the browser page, the alert, the digest
 * and the network replaced. A test calls `expectPage` first, then `signIn`, waits for the address
 * that the app has built, and lets the page return or close. What follows is read from the stored
 * tokens, the requests, the alerts and the queue of pending links. The store and the queue are
 * shared by the tests, so what one leaves behind reaches the next unless it is reset.
 */
import { createHash } from 'node:crypto';

import { act, renderHookAsync } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { showAlert } from '@/platform/alert/showAlert';
import { openAuthPage } from '@/platform/authSession/authPage';
import type { AuthPageResult } from '@/platform/authSession/types';
import { setEnvironment } from '@/store/slices/appSlice';
import { setQuantumMetricSession } from '@/store/slices/quantumMetricSlice';
import { store } from '@/store/store';

import { pendingActionQueue } from '../links/pendingActionQueue';
import { defer } from '../testing/defer';
import { answerWith, makeTokens } from '../testing/tokens';
import { useCredentials } from '../useCredentials';
import { readStoredTokens } from './loyaltyCredentials';
import { logout } from './session';
import { signIn } from './signIn';

jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/authSession/authPage', () => ({
  ...jest.requireActual<object>('@/platform/authSession/authPage'),
  openAuthPage: jest.fn(),
}));

jest.mock('expo-crypto', () => ({
  ...jest.requireActual<object>('expo-crypto'),
  // Jest lifts this mock above the imports, so the factory fetches `node:crypto` itself instead of
  // using the imported `createHash`. The algorithm asked for is ignored: the result is a SHA-256
  // digest in base64.
  digestStringAsync: async (_algorithm: string, text: string) =>
    jest.requireActual<typeof import('node:crypto')>('node:crypto').createHash('sha256').update(text).digest('base64'),
}));

const fetchMock = jest.spyOn(globalThis, 'fetch');

/**
 * Title and message in the order in which `showAlert` takes them, so the array can be compared
 * with a recorded call.
 */
const failure = ['Sign-In Failed', "We couldn't sign you in. Please try again."];

/** The identity provider's page: its address, and the guest's way back. */
function expectPage() {
  // Two promises let a test stop while the page is open: `address` settles once the app has built
  // its request, `result` when the guest comes back. The implementation serves one call, so each
  // `expectPage` needs its own `signIn`; one left over would answer a later test.
  const address = defer<URL>();
  const result = defer<AuthPageResult>();
  jest.mocked(openAuthPage).mockImplementationOnce(async (makeAddress) => {
    address.resolve(new URL(await makeAddress()));
    return result.promise;
  });
  // Echoes the `state` of the request, so the answer counts as the awaited one unless `change`
  // overrides it. The `#_` at the end makes the app read the parameters from an address that also
  // has a fragment.
  const complete = async (change: Record<string, string> = {}) => {
    const { searchParams } = await address.promise;
    const answer = new URLSearchParams({ code: 'code-1', state: searchParams.get('state') ?? '', ...change });
    result.resolve({ type: 'returned', address: `${searchParams.get('redirect_uri')}?${answer.toString()}#_` });
  };
  return { address: address.promise, complete, close: () => result.resolve({ type: 'closed' }) };
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  fetchMock.mockReset();
  jest.mocked(showAlert).mockReset();
  await logout();
});

test('a member signs in with a code that only this app can redeem', async () => {
  store.dispatch(setQuantumMetricSession({ sessionCookie: 'replay-1', userString: '', replayUrl: '' }));
  const tokens = makeTokens('A');
  fetchMock.mockResolvedValue(answerWith(tokens));
  const page = expectPage();
  // Not awaited yet: the promise settles only after the page has come back, which the test brings
  // about below.
  const result = signIn();
  const { origin, searchParams } = await page.address;
  await page.complete();
  expect(await result).toEqual(tokens);
  expect(readStoredTokens()).toEqual(tokens);

  expect(origin).toBe('https://login.zandoro.example');
  // Challenge and state differ from one sign-in to the next and are taken out; the rest must match
  // exactly, so an additional parameter fails the test too.
  const { code_challenge: challenge, state: _state, ...asked } = Object.fromEntries(searchParams);
  expect(asked).toEqual({
    client_id: store.getState().app.environmentConfig.auth0ClientId,
    redirect_uri: 'demo://login.zandoro.example/android/example.zandoro.guest/callback',
    response_type: 'code',
    scope: 'openid profile offline_access',
    audience: 'https://login.zandoro.example/api/v2/loyalty',
    code_challenge_method: 'S256',
    prompt: 'login',
    ui_locales: 'en',
    'ext-QMSessionID': 'replay-1',
  });
  const sent = JSON.parse(fetchMock.mock.calls[0]?.[1]?.body as string) as { code_verifier: string };
  expect(sent).toMatchObject({ grant_type: 'authorization_code', code: 'code-1', redirect_uri: asked.redirect_uri });
  // Ties the two requests together: the verifier sent with the code must hash to the challenge
  // sent with the page. The mocked digest is plain base64, so this also covers the change to
  // base64url, where `+` becomes `-`, `/` becomes `_` and the padding goes.
  expect(createHash('sha256').update(sent.code_verifier).digest('base64url')).toBe(challenge);
});

test('whoever needs minutes for a password gets what was pressed, and buttons that work meanwhile', async () => {
  const tokens = makeTokens('A');
  fetchMock.mockResolvedValue(answerWith(tokens));
  const page = expectPage();
  pendingActionQueue.enqueue({ url: 'https://trips.example/' });
  const { result } = await renderHookAsync(useCredentials, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  let completion: ReturnType<typeof signIn> | undefined;
  await act(async () => {
    // Only kept, not awaited: `act` would otherwise wait for a page that is completed further
    // down.
    completion = result.current.signIn();
    await page.address;
  });
  expect(result.current.isSigningIn).toBe(true);
  // Five minutes, far beyond the 45 seconds of `SIGN_IN_LIMIT_MS`: the button is free again
  // although the page is still open and its result is still to come.
  await act(() => jest.advanceTimersByTimeAsync(300_000));
  expect(result.current.isSigningIn).toBe(false);
  expect(pendingActionQueue.hasPending()).toBe(true);
  await act(() => page.complete());
  expect(await completion).toEqual(tokens);
  expect(readStoredTokens()).toEqual(tokens);
});

// A closed page ends without a word, while a refusal and a foreign `state` each throw inside the
// sign-in and lead to one alert. None of them gets as far as exchanging a code, hence no request.
test.each<[string, (page: ReturnType<typeof expectPage>) => Promise<void>, string[][]]>([
  ['a closed page', async (page) => page.close(), []],
  ['a refusal', (page) => page.complete({ code: '', error: 'access_denied' }), [failure]],
  ['an answer to another request', (page) => page.complete({ state: 'another' }), [failure]],
])('%s changes nothing', async (_name, comeBack, alerts) => {
  const page = expectPage();
  const result = signIn();
  await page.address;
  await comeBack(page);
  expect(await result).toBeUndefined();
  expect(fetchMock).not.toHaveBeenCalled();
  expect(readStoredTokens().accessToken).toBe('');
  expect(jest.mocked(showAlert).mock.calls).toEqual(alerts);
});

test('a sign-in that ends in another environment begins no session there', async () => {
  // The exchange itself succeeds, so it is the comparison of environments after it that keeps the
  // tokens out of the store.
  fetchMock.mockResolvedValue(answerWith(makeTokens('A')));
  const page = expectPage();
  const result = signIn();
  await page.address;
  store.dispatch(setEnvironment('preview')); // has the same identity provider
  await page.complete();
  expect(await result).toBeUndefined();
  expect(readStoredTokens().accessToken).toBe('');
  // The store outlives this test, so the environment is put back for those that follow.
  store.dispatch(setEnvironment('prod'));
});

test('a link waits until the last sign-in page has been given up', async () => {
  const pages = [expectPage(), expectPage()];
  pendingActionQueue.enqueue({ url: 'https://trips.example/' });
  const results = pages.map(() => signIn());
  const left = [];
  for (const [index, page] of pages.entries()) {
    page.close();
    // oxlint-disable-next-line no-await-in-loop -- one after the other
    await results[index];
    // `signIn` attaches its own page count to the same promise before returning it, so the count
    // is up to date here. It goes from 2 to 1, which keeps the link, then from 1 to 0, which drops
    // it.
    left.push(pendingActionQueue.hasPending());
  }
  expect(left).toEqual([true, false]);
});
