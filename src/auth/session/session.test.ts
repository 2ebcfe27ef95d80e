/*
 * Drives the session through its exported functions and reads the result from the store, with
 * `fetch` in the part of the identity provider. The refresh tests put an event between the start
 * of a renewal and its answer, which `holdAnswer` keeps back, to check which session the answer
 * may still touch. The later ones follow a member's data: a sign-out wipes it, whereas a session
 * that ran out leaves the booking until the next sign-in shows who came back. The tests share one
 * store, so `beforeEach` signs out first.
 */
import { QueryObserver } from '@tanstack/react-query';

import { clearAllCookies } from '@/platform/cookies/cookies';
import { getCommonHeaders } from '@/services/http/commonHeaders';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import { clearAuth } from '@/store/slices/authSlice';
import { setPreScreenOutcome } from '@/store/slices/barclaysSlice';
import {
  applyProfileSpecialRate,
  setAdditionalGuestsCount,
  setPaymentMethodDisplay,
  setSelectedRoomAndRate,
  updateAdditionalGuest,
  updateGuestInformation,
} from '@/store/slices/bookingSlice';
import { credentialsRefreshFinished } from '@/store/slices/credentialsRefreshSlice';
import { setAvailablePoints, setPhoneToOptOut, setProfileTokenData } from '@/store/slices/loyaltySlice';
import { recordNotificationHistory } from '@/store/slices/notificationSlice';
import { setSavedPaymentMethod } from '@/store/slices/paymentSlice';
import { setConfirmationNumber } from '@/store/slices/staysSlice';
import { store } from '@/store/store';
import type { SelectedRate, SelectedRoom } from '@/store/types/selection';

import { offerStay } from '../../../jest/offerStay';
import { pendingActionQueue } from '../links/pendingActionQueue';
import { defer } from '../testing/defer';
import { answerWith, makeToken, makeTokens, storeSession } from '../testing/tokens';
import { isAuthError } from './isAuthError';
import { readStoredTokens } from './loyaltyCredentials';
import { isRefreshDue, refreshCredentials, refreshLoyaltyCredentials } from './renewSession';
import { logout, persistLoyaltyCredentials } from './session';
import { setSessionFromExternalTokens } from './setSessionFromExternalTokens';

jest.mock('@/platform/cookies/cookies');

const fetchMock = jest.spyOn(globalThis, 'fetch');

/** An answer that comes when the test says so. */
function holdAnswer() {
  const answer = defer<Response>();
  fetchMock.mockReturnValueOnce(answer.promise);
  return answer.resolve;
}

const refusal = () => Response.json({ error: 'invalid_grant' }, { status: 403 });

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2026-05-04T10:00:00Z') });
  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(clearAllCookies).mockResolvedValue();
  await logout();
  fetchMock.mockReset();
  queryClient.clear();
  // The clock starts at the same instant in each test, so a mark left by an earlier one could look
  // new, and the next refresh would wait up to 15 s for it. The finish carries the stamp found in
  // the store, because one with another stamp leaves the mark alone.
  store.dispatch(credentialsRefreshFinished(store.getState().credentialsRefresh.inFlightSince ?? 0));
});
afterAll(() => queryClient.clear());

describe('refresh', () => {
  test('runs once for all who ask at the same time', async () => {
    storeSession(makeTokens('A', 0));
    const fresh = makeTokens('A');
    const answer = holdAnswer();
    // The first call sets its mark before it awaits anything, so the other two find it and wait.
    // The tokens go to the caller that ran the renewal; `refreshCredentials` returns nothing in
    // any case, and the third call gets null.
    const refreshes = [refreshLoyaltyCredentials(), refreshCredentials(), refreshLoyaltyCredentials()];
    answer(answerWith(fresh));
    expect(await Promise.all(refreshes)).toEqual([fresh, undefined, null]);
    expect(fetchMock).toHaveBeenCalledTimes(1);
    expect(readStoredTokens()).toEqual(fresh);
  });

  test('is overtaken after 15 s, and leaves the mark of the one that runs then', async () => {
    storeSession(makeTokens('A', 0));
    const answerFirst = holdAnswer();
    const first = refreshCredentials();
    // At exactly 15,000 ms the age is no longer below the window, so the second renewal starts
    // beside the first.
    await jest.advanceTimersByTimeAsync(15_000);
    const answerSecond = holdAnswer();
    const second = refreshCredentials();
    expect(fetchMock).toHaveBeenCalledTimes(2);

    answerFirst(refusal());
    await first;
    // The first renewal has finished with its own stamp, which isn't the one in the store. If it
    // cleared the mark nevertheless, a third refresh could start while the second still runs.
    expect(store.getState().credentialsRefresh.inFlightSince).not.toBeNull();

    answerSecond(refusal());
    await second;
    expect(store.getState().credentialsRefresh.inFlightSince).toBeNull();
  });

  test.each([
    ['new tokens', () => answerWith(makeTokens('A'))],
    ['a refusal', refusal],
  ])('that brings %s changes nothing once somebody else is signed in', async (_name, getAnswer) => {
    storeSession(makeTokens('A', 0));
    const answer = holdAnswer();
    const refresh = refreshCredentials();
    await logout();
    // `renew` compares the stored tokens with those it began with. Without that, the answer for A
    // would replace the tokens of B or, as a refusal, end B's session.
    persistLoyaltyCredentials(makeTokens('B'));
    answer(getAnswer());
    await refresh;
    expect(store.getState().auth.user?.membership_number).toBe('B');
  });

  test('that ends after a sign-out does not undo it', async () => {
    storeSession(makeTokens('A', 0));
    const answer = holdAnswer();
    const refresh = refreshCredentials();
    await logout();
    answer(answerWith(makeTokens('A')));
    await refresh;
    expect(readStoredTokens()).toEqual({ accessToken: '', idToken: '', refreshToken: '' });
  });

  // The status alone doesn't decide: a 403 with `invalid_grant` ends the session, but a 403 with a
  // web page in its body keeps it.
  test.each([
    ['a refused token', () => Promise.resolve(refusal()), false],
    ['no network', () => Promise.reject(new TypeError('Network request failed')), true],
    ['a stranger on the way', () => Promise.resolve(new Response('<html>Log in to the WiFi', { status: 403 })), true],
    ['a provider in trouble', () => Promise.resolve(Response.json({ message: 'sorry' }, { status: 500 })), true],
  ])('that meets %s', async (_name, answer, isKept) => {
    storeSession(makeTokens('A', 0));
    fetchMock.mockImplementation(answer);
    await refreshCredentials();
    expect(readStoredTokens().refreshToken !== '').toBe(isKept);
  });

  // With 1.1 minutes left, 66 s, there are 6 s to go until the renewal; with 0.9, 54 s, it has
  // been due for 6 s.
  test('is due a minute before the end', () => {
    expect(isRefreshDue(makeTokens('A', 1.1).accessToken)).toBe(false);
    expect(isRefreshDue(makeTokens('A', 0.9).accessToken)).toBe(true);
  });

  test.each([
    ['an hour behind', 60, 60],
    ['five hours ahead', -300, 60],
    ['right', 0, 60],
    ['right, and tokens are short', 0, 1],
  ])('gives a token its whole life where the clock is %s', async (_name, minutesAhead, life) => {
    storeSession(makeTokens('A', 0));
    // `minutesAhead` is how far the provider's clock is ahead of the phone's. At -300 a token of
    // 60 minutes ended 240 minutes ago by the phone's clock, so its life has to be counted from
    // its arrival.
    const iat = Date.now() / 1000 + minutesAhead * 60;
    const accessToken = makeToken({ iat, exp: iat + life * 60 });
    fetchMock.mockResolvedValue(answerWith({ ...makeTokens('A'), accessToken }));
    await refreshCredentials();
    // A life of 60 minutes gives 59, checked at 58.9 and 59.1. A life of 1 minute gives 0.5, as
    // its half is the smaller margin, checked at 0.4 and 0.6.
    const end = life - Math.min(1, life / 2);
    jest.advanceTimersByTime((end - 0.1) * 60_000);
    expect(isRefreshDue(readStoredTokens().accessToken)).toBe(false);
    jest.advanceTimersByTime(0.2 * 60_000);
    expect(isRefreshDue(readStoredTokens().accessToken)).toBe(true);
  });
});

test('a sign-out leaves nothing of the member', async () => {
  persistLoyaltyCredentials(makeTokens('ANNA-1'));
  queryClient.setQueryData([QueryKeys.GET_MEMBER_PROFILE, {}], { firstName: 'ANNA-1' });
  const card = { offers: [{ placeholderData: { firstName: 'ANNA-1' } }] };
  // The name is in the key here and not in the data, which is why the search below covers the
  // query keys as well.
  queryClient.setQueryData([QueryKeys.GET_CONTENT_FRAGMENTS, 'content-card', card], {});
  queryClient.setQueryData([QueryKeys.GET_DETAIL_RETRIEVE, {}], 'a member price for ANNA-1');
  // This price is being watched, so it has to be asked again and not just removed. Without the
  // endless `staleTime` the observer would fetch by itself on subscribing, and the one call
  // counted below would prove nothing about the sign-out.
  const onScreen = { queryKey: [QueryKeys.GET_SUMMARY_RETRIEVE, {}], staleTime: Infinity } as const;
  queryClient.setQueryData(onScreen.queryKey, 'a member price for ANNA-1');
  const askPrices = jest.fn(async () => 'a price for everybody');
  const leave = new QueryObserver(queryClient, { ...onScreen, queryFn: askPrices }).subscribe(() => undefined);
  store.dispatch(setAvailablePoints(26_400));
  store.dispatch(setProfileTokenData({ firstName: 'ANNA-1' }));
  const rate = { ratePlanName: 'A member rate for ANNA-1' } as SelectedRate;
  store.dispatch(setSelectedRoomAndRate({ room: {} as SelectedRoom, rate, stay: offerStay() }));
  store.dispatch(updateGuestInformation({ firstName: 'ANNA-1' }));
  store.dispatch(setAdditionalGuestsCount(1));
  store.dispatch(updateAdditionalGuest({ index: 0, firstName: 'ANNA-1' }));
  store.dispatch(setConfirmationNumber('ANNA-1'));
  store.dispatch(setPreScreenOutcome({ qualified: true, preScreenId: 'ANNA-1', offerId: '' }));
  store.dispatch(recordNotificationHistory({ id: '', timestamp: 0, source: 'tap', title: 'Your room, ANNA-1' }));
  store.dispatch(setPaymentMethodDisplay({ paymentMethodType: 'creditCard', lastDigits: 'ANNA-1' }));
  store.dispatch(setSavedPaymentMethod({ lastDigits: 'ANNA-1', cardTypeAsset: '' }));

  await logout();
  expect(askPrices).toHaveBeenCalledTimes(1);
  leave();
  const left = [
    store.getState(),
    queryClient
      .getQueryCache()
      .getAll()
      .map(({ state, queryKey }) => [queryKey, state.data]),
  ];
  expect(JSON.stringify(left)).not.toContain('ANNA-1');
  // A number can't carry the marker text, so the search above would miss the points.
  expect(store.getState().loyalty.availablePoints).toBe(0);
  expect(getCommonHeaders().Cookie).not.toContain('token');
  expect(clearAllCookies).toHaveBeenCalled();
});

async function startBookingAndExpire() {
  persistLoyaltyCredentials(makeTokens('A', 0));
  store.dispatch(updateGuestInformation({ firstName: 'Anna' }));
  store.dispatch(setPaymentMethodDisplay({ paymentMethodType: 'creditCard', ccToken: "Anna's card" }));
  fetchMock.mockResolvedValue(refusal());
  // The session ends here by the provider's refusal and not by `logout`, which would take the
  // booking with it.
  await refreshCredentials();
  expect(readStoredTokens().accessToken).toBe('');
}

test("a booking outlives a session that ran out, for the same member only and without the member's card", async () => {
  await startBookingAndExpire();
  // The card is gone before the next sign-in, whoever that may be; the guest's name waits until
  // then.
  expect(store.getState().booking.paymentMethodDisplay).toBeNull();
  persistLoyaltyCredentials(makeTokens('A'));
  expect(store.getState().booking.guestInformation).toEqual({ firstName: 'Anna' });

  await startBookingAndExpire();
  persistLoyaltyCredentials(makeTokens('B'));
  expect(store.getState().booking.guestInformation).toBeNull();
});

test('text messages that a member has not allowed yet are still to be stopped after a session that ran out', async () => {
  for (const [next, left] of [
    ['A', '+14075550142'],
    ['B', ''],
  ] as const) {
    store.dispatch(setPhoneToOptOut('+14075550142'));
    // oxlint-disable-next-line no-await-in-loop
    await startBookingAndExpire();
    persistLoyaltyCredentials(makeTokens(next));
    expect(store.getState().loyalty.phoneToOptOut).toBe(left);
  }
});

test('whoever signs in after a session that ran out keeps what they have entered since', async () => {
  persistLoyaltyCredentials(makeTokens('A', 0));
  store.dispatch(updateGuestInformation({ firstName: 'Anna', email: 'anna@guests.example' }));
  store.dispatch(applyProfileSpecialRate('A-CODE'));
  fetchMock.mockResolvedValue(refusal());
  await refreshCredentials();

  store.dispatch(updateGuestInformation({ firstName: 'Bo' }));
  store.dispatch(setConfirmationNumber('B-STAY'));
  pendingActionQueue.enqueue({ url: 'https://trips.example/rome' });
  persistLoyaltyCredentials(makeTokens('B'));
  const { booking, stays } = store.getState();
  // The first name has changed since A's session ended and stays; the e-mail is still as A left it
  // and goes. The coupon goes for the same reason, while the stay and the pending link were added
  // later and stay.
  expect(booking.guestInformation).toEqual({ firstName: 'Bo' });
  expect(booking.coupon).toBeNull();
  expect(stays.confirmationNumber).toBe('B-STAY');
  expect(pendingActionQueue.hasPending()).toBe(true);
});

test('tokens of a web page begin a session only when all three are there', async () => {
  const tokens = makeTokens('A');
  await setSessionFromExternalTokens({ ...tokens, refreshToken: '' });
  expect(store.getState().auth.user).toBeNull();

  const exchanged = makeTokens('A', 90); // the page's own are for another audience
  // The answer carries no refresh token, so `completeTokens` keeps the one that was sent; the
  // access and id tokens are those of the exchange.
  fetchMock.mockResolvedValue(answerWith({ ...exchanged, refreshToken: undefined }));
  await setSessionFromExternalTokens(tokens);
  expect(readStoredTokens()).toEqual({ ...exchanged, refreshToken: tokens.refreshToken });
  store.dispatch(clearAuth());
});

test.each([
  ['new tokens', () => answerWith(makeTokens('A'))],
  ['a refusal', refusal],
])('%s for a web page that come late leave the member who is signed in by then', async (_name, getAnswer) => {
  const answer = holdAnswer();
  const installing = setSessionFromExternalTokens(makeTokens('A'));
  // B signs in while the exchange for A is still under way. A late refusal must not throw either,
  // since `installing` is awaited without a catch.
  persistLoyaltyCredentials(makeTokens('B'));
  answer(getAnswer());
  await installing;
  expect(store.getState().auth.user?.membership_number).toBe('B');
});

// The provider's code is found inside a longer message and in capitals. A status given as text
// doesn't count, nor does a failure that is a bare string.
test.each([
  [{ message: 'Unknown or INVALID_GRANT' }, true],
  [{ status: 403 }, true],
  [{ status: '401' }, false],
  [new TypeError('Network request failed'), false],
  ['unauthorized', false],
])('%p ends a session: %p', (failure, isEnd) => expect(isAuthError(failure)).toBe(isEnd));
