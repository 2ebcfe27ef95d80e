/*
 * Checks the claim page from the outside, through a fake web view whose props show what the page
 * would get, and through mocked cookie functions that record each call. Session, store and query
 * client are the real ones, so signing in or out reaches the screen as it does in the app. The
 * tests follow the session's preparation, the change of members, the refresh on leaving, the ways
 * to fail, and who receives the token as a header.
 */
import { act, cleanupAsync, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { logout, persistLoyaltyCredentials } from '@/auth/session/session';
import { defer } from '@/auth/testing/defer';
import { makeTokens, storeSession } from '@/auth/testing/tokens';
import { Screens } from '@/navigation/screens';
import { getBuildExtras } from '@/platform/appInfo/buildExtras';
import { clearAllCookies, setCookie } from '@/platform/cookies/cookies';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import { setEnvironment } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { webPage } from '../../../../jest/FakeWebView';
import { renderScreen } from '../../../../jest/renderScreen';
import { ClaimPointsIds } from './ClaimPointsIds';
import { ClaimPointsScreen } from './ClaimPointsScreen';
import { getSessionHeaders } from './claimPointsPage';

// The factory loads the fake itself, because Jest hoists `jest.mock` above the imports and an
// imported name would not be ready yet.
jest.mock('@/platform/webView/WebView', () => ({
  WebView:
    jest.requireActual<typeof import('../../../../jest/FakeWebView')>('../../../../jest/FakeWebView').FakeWebView,
}));
jest.mock('@/platform/cookies/cookies', () => ({ clearAllCookies: jest.fn(), setCookie: jest.fn() }));
jest.mock('@/platform/appInfo/buildExtras', () => ({
  ...jest.requireActual<object>('@/platform/appInfo/buildExtras'),
  getBuildExtras: jest.fn(() => ({ appVariant: 'prod' })),
}));

const clear = jest.mocked(clearAllCookies);
const set = jest.mocked(setCookie);
const open = (voucherNumber?: string) => renderScreen(ClaimPointsScreen, Screens.ClaimPoints, { voucherNumber });
const findPage = () => screen.findByTestId(ClaimPointsIds.claimPointsScreen);

// `logout` runs before the calls are forgotten, so cookie calls it may cause do not count in a
// test. `clearAllMocks` forgets calls only; the resolved values set above it stay.
beforeEach(async () => {
  clear.mockResolvedValue();
  set.mockResolvedValue();
  store.dispatch(setEnvironment('prod'));
  await logout();
  jest.clearAllMocks();
});

test('a guest gets the page without a session, a voucher’s number as it is', async () => {
  await open('A&B 1');
  await findPage();
  const { source, injectedJavaScriptBeforeContentLoaded } = webPage.props;
  // The ampersand and the space must arrive encoded, or "B 1" would be read as a parameter of its
  // own.
  expect(source).toEqual({ uri: 'https://www.zandoro.example/zandoro-rewards/claim-points?voucherNumber=A%26B%201' });
  expect(injectedJavaScriptBeforeContentLoaded).toContain('localStorage.clear()');
  // Even a guest's page waits for the cookies to be cleared, as someone may have been signed in
  // before.
  expect(clear).toHaveBeenCalledTimes(1);
  expect(set).not.toHaveBeenCalled();
});

test('a member gets it signed in, and anew for another member only: new tokens leave it as it is', async () => {
  const first = storeSession(makeTokens('A'));
  await open();
  await findPage();
  expect(set.mock.calls.map(([, { name, value }]) => [name, value])).toEqual([
    ['access_token', first.accessToken],
    ['refresh_token', first.refreshToken],
    ['id_token', first.idToken],
    ['ZRAuthenticated', 'true'],
  ]);
  const { source } = webPage.props;
  // Same member, new tokens: the membership number stays equal, so nothing is prepared again and
  // the four cookies set at first remain the only ones.
  await act(async () => persistLoyaltyCredentials(makeTokens('A', 61)));
  expect(webPage.props.source).toEqual(source);
  expect(set).toHaveBeenCalledTimes(4);

  // Two members follow each other while clearing is still pending. B's pass ends first but is no
  // longer the latest, so the screen must go on loading until C's pass ends.
  const [older, newest] = [defer(), defer()];
  clear.mockReturnValueOnce(older.promise).mockReturnValueOnce(newest.promise);
  await act(async () => persistLoyaltyCredentials(makeTokens('B')));
  await act(async () => persistLoyaltyCredentials(makeTokens('C')));
  await act(async () => older.resolve());
  expect(screen.getByTestId(ClaimPointsIds.claimPointsLoading)).toBeOnTheScreen();
  await act(async () => newest.resolve());
  await findPage();
});

test('whoever comes back from the page finds the new balance, and what it is made of', async () => {
  // Both entries need data beforehand, since a query that is not in the cache has no state to be
  // marked as invalidated.
  const families = [[QueryKeys.GET_MEMBER_PROFILE], [QueryKeys.GET_MEMBER_ACTIVITY]] as const;
  for (const family of families) queryClient.setQueryData(family, {});
  await open();
  await findPage();
  // Unmounting runs the focus effect's cleanup, which does the invalidating.
  await cleanupAsync();
  expect(families.map((family) => queryClient.getQueryState(family)?.isInvalidated)).toEqual([true, true]);
});

test('nobody gets the page while an earlier member’s cookies may be there', async () => {
  // Rejects once only, so the pass started by Retry finds clearing to work again. The same button
  // is then reached by the two other ways to fail: a load error, and an HTTP status of 503.
  clear.mockRejectedValueOnce(new Error());
  await open();
  const retry = await screen.findByRole('button', { name: 'Retry' });
  expect(screen.queryByTestId(ClaimPointsIds.claimPointsScreen)).not.toBeOnTheScreen();
  fireEvent.press(retry);
  await findPage();
  await act(async () => webPage.props.onError?.({ nativeEvent: { url: '', description: '' } }));
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  await findPage();
  await act(async () => webPage.props.onHttpError?.({ nativeEvent: { url: '', description: '', statusCode: 503 } }));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Retry' })).toBeOnTheScreen());
});

// Only the first row meets both conditions, the mock flavour and the local company's origin. The
// paths play no part, since origins are compared.
test.each([
  ['mock', 'http://10.0.2.2:8080/claim', true],
  ['mock', 'https://www.zandoro.example/claim', false],
  ['prod', 'http://10.0.2.2:8080/claim', false],
])('in the %s flavour %s is told the token: %s', (appVariant, address, isTold) => {
  // This value outlasts a test, because clearing mocks does not undo it; each row therefore sets
  // its own flavour.
  jest.mocked(getBuildExtras).mockReturnValue({ appVariant });
  expect(getSessionHeaders(address, 'token')).toEqual(isTold ? { Authorization: 'Bearer token' } : undefined);
});
