/*
 * Sends requests through the interceptors and `sessionRenewal` with both far ends replaced:
 * `fetch` plays the identity provider, and an adapter on `apiClient` plays the services. A test
 * stores a session, sets `answer` and what `renew` returns, sends requests, and compares what the
 * services were shown with the number of renewals. Time is faked, since the rules turn on seconds:
 * a request waits for 8 s, and a failure holds off the next attempt for a minute.
 */
import { onlineManager } from '@tanstack/react-query';
import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

import { ServiceError } from '@/services/errors';
import { setupInterceptors } from '@/services/http/interceptors';
import { isUnanswered } from '@/services/http/isUnanswered';
import { apiClient, initApiClients } from '@/services/http/registry';
import { credentialsRefreshFinished } from '@/store/slices/credentialsRefreshSlice';
import { store } from '@/store/store';

import { defer } from '../testing/defer';
import { answerWith, makeTokens, storeSession } from '../testing/tokens';
import { sessionRenewal } from './renewSession';
import { logout, persistLoyaltyCredentials } from './session';

const booking = '/TQRServices/services/booking/confirmReservation';
const profile = '/ZORServices/loyalty/V4/member/profile';

const renew = jest.spyOn(globalThis, 'fetch');
const refusal = () => Response.json({ error: 'invalid_grant' }, { status: 403 });

/** The tokens that the services were shown, in their order. */
let shown: unknown[];
let sent: InternalAxiosRequestConfig[];
let answer: (request: InternalAxiosRequestConfig) => { status: number; data?: unknown };

/** Lets in whoever shows another token than the old one. */
const refuse =
  (old: string, refused = { status: 401, data: {} }) =>
  ({ headers }: InternalAxiosRequestConfig) =>
    String(headers.get('Authorization')).endsWith(old) ? refused : { status: 200 };

const order = () => apiClient.post(booking, 'room=1', { headers: { 'X-Order-Id': 'order-1' } });
const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
const bearer = ({ accessToken }: { accessToken: string }) => `Bearer ${accessToken}`;

/**
 * Kept outside `beforeEach` so that it grows from test to test. `failedAt` in renewSession
 * outlives a test, and with one fixed start time a failure could keep the requests of the next
 * test from waiting for a renewal.
 */
let now = Date.UTC(2026, 4, 4);

beforeEach(async () => {
  now += 24 * 3_600_000; // what one test has met is long over in the next
  jest.useFakeTimers({ now });
  jest.spyOn(console, 'warn').mockImplementation();
  renew.mockReset();
  await logout();
  store.dispatch(credentialsRefreshFinished(store.getState().credentialsRefresh.inFlightSince ?? 0));
  initApiClients({ apiEnv: 'prod', dataEnv: 'prod' });
  setupInterceptors(sessionRenewal);
  shown = [];
  sent = [];
  answer = () => ({ status: 200 });
  apiClient.getHttpInstance().defaults.adapter = async (config) => {
    sent.push(config);
    shown.push(config.headers.get('Authorization') ?? undefined);
    const response: AxiosResponse = { data: {}, statusText: '', headers: {}, config, ...answer(config) };
    if (response.status < 400) return response;
    // An adapter has to reject by itself: without this a 401 would reach the interceptors as a
    // success.
    throw new AxiosError('refused', 'ERR_BAD_REQUEST', config, undefined, response);
  };
});

// The token has 0.9 minutes left, less than the minute at which a renewal is due. The first
// request starts the renewal and the other two wait for its mark to leave the store, while the
// badges go out with the old token.
test('one renewal serves all requests that wait for it, and others don’t wait', async () => {
  const old = storeSession(makeTokens('A', 0.9));
  const fresh = makeTokens('A');
  const provider = defer<Response>();
  renew.mockReturnValue(provider.promise);
  const requests = [apiClient.get(profile), order(), apiClient.get(profile)];
  await apiClient.get('/api/v1/badges');
  expect(shown).toEqual([bearer(old)]);
  provider.resolve(answerWith(fresh));
  await Promise.all(requests);
  expect(shown.slice(1)).toEqual([fresh, fresh, fresh].map(bearer));
  expect(renew).toHaveBeenCalledTimes(1);
});

// The first two refusals reach the interceptors as errors, the third as a success with status 200,
// so both ways have to lead to a renewal.
test.each([
  ['the status', { status: 401, data: {} }],
  ['a code in the body alone', { status: 400, data: { status: 'Error', errorCode: '401' } }],
  ['a code in the body of a success', { status: 200, data: { Status: 'Error', InternalErrorCode: 401 } }],
])('an order that is refused for its token by %s goes once more, as the same order', async (_name, refused) => {
  const old = storeSession(makeTokens('A'));
  const fresh = makeTokens('A', 61);
  renew.mockResolvedValue(answerWith(fresh));
  answer = refuse(old.accessToken, refused);
  await expect(order()).resolves.toMatchObject({ status: 200, data: {} });
  expect(shown).toEqual([old, fresh].map(bearer));
  expect(sent.map(({ headers, data }) => [headers.get('X-Order-Id'), data as string])).toEqual([
    ['order-1', 'room=1'],
    ['order-1', 'room=1'],
  ]);
  expect(renew).toHaveBeenCalledTimes(1);
});

// The confirmation outweighs the code 401 beside it: sending the order again could book the room
// twice.
test('an order that was confirmed goes once, whatever code stands beside the confirmation', async () => {
  storeSession(makeTokens('A'));
  answer = () => ({ status: 200, data: { roomDetails: [{ confirmation: 'C1' }], errorCode: '401' } });
  await order();
  expect(sent).toHaveLength(1);
});

test('a refusal that stays is told after the second time', async () => {
  storeSession(makeTokens('A'));
  renew.mockImplementation(async () => answerWith(makeTokens('A', 61)));
  answer = () => ({ status: 401 });
  await expect(order()).rejects.toMatchObject({ response: { status: 401 } });
  expect(sent).toHaveLength(2);
});

test('a token that has been replaced meanwhile is only sent again', async () => {
  const old = storeSession(makeTokens('A'));
  const fresh = makeTokens('A', 61);
  // The new tokens arrive while the request is under way, so `replace` finds another token in the
  // store than the refused one and returns true without asking the provider.
  answer = (request) => {
    persistLoyaltyCredentials(fresh);
    return refuse(old.accessToken)(request);
  };
  await order();
  expect(shown).toEqual([old, fresh].map(bearer));
  expect(renew).not.toHaveBeenCalled();
});

test('a refusal of a token that is younger than a minute renews nothing', async () => {
  const young = makeTokens('A');
  // Stored by `persistLoyaltyCredentials` and not by `storeSession`, whose tokens don't count as
  // just arrived: in other tests a refusal renews them at once.
  persistLoyaltyCredentials(young);
  renew.mockResolvedValue(answerWith(makeTokens('A', 61)));
  answer = refuse(young.accessToken);
  await wait(59);
  await expect(order()).rejects.toMatchObject({ response: { status: 401 } });
  expect(renew).not.toHaveBeenCalled();
  await wait(1);
  // At 60 s the token is old enough. Set back by 180 s, the clock reads 120 s before the token's
  // arrival, and such a negative age must not pass for a young one.
  jest.setSystemTime(Date.now() - 3 * 60_000); // somebody sets the clock back
  await order();
  expect(renew).toHaveBeenCalledTimes(1);
});

test('a request waits for 8 s at most, and after that none for a minute', async () => {
  const old = storeSession(makeTokens('A', 0));
  renew.mockReturnValue(new Promise(() => undefined));
  answer = () => ({ status: 401 });
  const first = order().catch((error: unknown) => error);
  await wait(7.9);
  expect(shown).toEqual([]);
  await wait(0.1);
  expect(await first).toMatchObject({ response: { status: 401 } });
  expect(shown).toEqual([bearer(old)]);

  answer = () => ({ status: 200 });
  // The limit was hit at 8 s, which set `failedAt`. At 67 s only 59 s have passed, so the order
  // doesn't wait; at 68 s the minute is full, and the first renewal, older than 15 s, no longer
  // blocks a second.
  await wait(59);
  await order();
  expect(renew).toHaveBeenCalledTimes(1);
  await wait(1);
  renew.mockResolvedValue(answerWith(makeTokens('A')));
  await order();
  expect(renew).toHaveBeenCalledTimes(2);
});

test('a renewal that fails is no failure of the request, and for a minute none waits for the next', async () => {
  const old = storeSession(makeTokens('A', 0.9));
  renew.mockRejectedValue(new TypeError('Network request failed'));
  await order();
  await wait(59);
  await order();
  expect(shown).toEqual([old, old].map(bearer));
  expect(renew).toHaveBeenCalledTimes(1);
  await wait(1);
  await order();
  expect(renew).toHaveBeenCalledTimes(2);
  // The last failure was at 60 s, and the clock now reads 0 s. The distance is taken without its
  // sign, 60 s, so a renewal may start; a plain difference of -60 s would hold it off for two more
  // minutes.
  jest.setSystemTime(Date.now() - 60_000); // somebody sets the clock back
  await order();
  expect(renew).toHaveBeenCalledTimes(3);
  for (const isOnline of [false, true]) onlineManager.setOnline(isOnline); // the network is back
  await order();
  expect(renew).toHaveBeenCalledTimes(4);
});

/**
 * The first event does nothing itself: there the provider's refusal ends the session.
 */
const events: [string, () => Promise<void>][] = [
  ['the session ends', async () => undefined],
  ['the member signs out', logout],
  ['another member signs in', async () => persistLoyaltyCredentials(makeTokens('B'))],
];

// Each event meets an order at two moments. With 0 minutes left it waits before it is sent, so the
// service never sees it; with 60 it is sent, refused and then held, so the service sees it once.
test.each(
  events.flatMap(([name, happen]) => [
    { name, happen, waiting: 'before it is sent', minutes: 0, times: 0 },
    { name, happen, waiting: 'to go again', minutes: 60, times: 1 },
  ]),
)('when $name while a change waits $waiting, it is refused', async ({ happen, minutes, times }) => {
  const provider = defer<Response>();
  renew.mockReturnValue(provider.promise);
  answer = refuse(storeSession(makeTokens('A', minutes)).accessToken);
  const failure = order().catch((error: unknown) => error as Error);
  const reading = apiClient.get(profile).catch(() => undefined);
  await wait(1);
  await happen();
  provider.resolve(refusal());
  const error = (await failure) as Error;
  expect(error).toEqual(new ServiceError('Your session has ended. Please sign in again.'));
  expect(isUnanswered(error)).toBe(false);
  expect(sent.filter(({ url }) => url?.endsWith(booking))).toHaveLength(times);
  await reading;
  // The answer would be kept as that of the last member.
  expect(shown).not.toContain(bearer(store.getState().auth));
});

test('what guests may ask too is answered to a guest when the session ends', async () => {
  const old = storeSession(makeTokens('A'));
  renew.mockResolvedValue(refusal());
  answer = refuse(old.accessToken);
  await apiClient.get('/ZORServices/hotel/availability/detailRetrieve');
  // Once the provider's refusal has ended the session, the request goes out again without a token.
  expect(shown).toEqual([bearer(old), undefined]);
  expect(store.getState().auth.user).toBeNull();
});

test('without a refresh token nothing is renewed', async () => {
  // With 0 minutes left a renewal would be tried before sending and again after the 401; the empty
  // refresh token stops both.
  const { accessToken } = storeSession({ ...makeTokens('A', 0), refreshToken: '' });
  answer = refuse(accessToken);
  await expect(order()).rejects.toMatchObject({ response: { status: 401 } });
  expect(sent).toHaveLength(1);
  expect(renew).not.toHaveBeenCalled();
});
