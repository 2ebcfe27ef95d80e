/*
 * Runs useAskAgain against a mock company whose services fail on demand, and checks which failed
 * queries get an answer later and which are left alone. Each test makes its trouble first, then
 * mounts a small hook that holds the queries active, and moves fake time on by whole pauses. The
 * pauses are 2, 4, 8, 16, 32 and then 60 seconds, and the lengths passed to pass() follow from
 * them. The query client is shared with the app's code, so results can be read from its cache as
 * well as from the hook.
 */
import { focusManager, useQuery } from '@tanstack/react-query';
import { act, renderHookAsync } from '@testing-library/react-native';

import { connectToCompany } from '../../../jest/connectToCompany';
import { endTrouble, makeTrouble } from '../../../jest/makeTrouble';
import { Providers } from '../../../jest/renderComponent';
import { signInAs } from '../../../jest/signInAs';

import { getMemberPreferencesQuery } from '@/auth/member/useGetMemberPreferences';
import { getMemberPromotionsQuery } from '@/auth/member/useGetMemberPromotions';
import { useMemberData } from '@/auth/member/useMemberData';
import { homeScreenQueryOptions } from '@/content/homeScreenQueryOptions';
import { mobileLanguagesQuery } from '@/content/languageOptions';
import { useAJO } from '@/content/offers/useAJO';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { loyaltyService } from '@/services/loyaltyService';
import { queryClient } from '@/store/queryClient';

import { useAskAgain } from './useAskAgain';
import { usePrefetch } from './usePrefetch';

const company = connectToCompany();
/**
 * The async form lets promises settle between timers. A pause that is planned only after an answer
 * has come can thus still run out within the same call.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(() => {
  jest.useFakeTimers();
  for (const level of ['error', 'info'] as const) jest.spyOn(console, level).mockImplementation();
});
afterEach(async () => {
  await endTrouble(company);
  // A forced focus would outlast the test, since the manager is shared. With undefined it finds
  // out for itself again.
  focusManager.setFocused(undefined);
  jest.useRealTimers();
});

const useLanguages = () => useQuery(mobileLanguagesQuery);
const usePreferences = () => useQuery(getMemberPreferencesQuery('1'));

// The last column follows isPassing: 503 is 500 or more, and 429 and 401 are on its list, while
// 404 and 400 are neither and so are never planned.
test.each([
  ['comes once the service is well', useLanguages, { status: 503 }, true],
  ['comes once the service is less busy', useLanguages, { status: 429 }, true],
  ['comes once the session is renewed', useLanguages, { status: 401 }, true],
  ['is not asked for again when the service has refused it', useLanguages, { status: 404 }, false],
  [
    'is not asked for again when the service has said why not',
    usePreferences,
    { status: 400, body: { ErrorMessage: 'Unknown member' } },
    false,
  ],
])('what the start has asked for in vain %s', async (_, useAnswer, answer, isThere) => {
  await signInAs(company, 'greta@guests.example');
  for (const path of ['/api/v1/languages', '/ZORServices/loyalty/V4/member/preferences'])
    await makeTrouble(company, { path, kind: 'httpError', times: 4, ...answer });
  const seen: string[] = [];
  const useStart = () => {
    useAskAgain();
    const { data, status } = useAnswer();
    // Only changes are noted. A second 'pending' would show that asking again had reset the query
    // and taken away what a screen shows for an error.
    if (seen.at(-1) !== status) seen.push(status);
    return data;
  };
  const { result, unmountAsync } = await renderHookAsync(useStart, { wrapper: Providers });
  await pass(2); // the first two tries
  // In the background the timers go on and the pauses double, but nothing is asked.
  focusManager.setFocused(false);
  await pass(30);
  expect(result.current).toBeUndefined();
  focusManager.setFocused(true);
  // After 30 seconds in the background the next pause may be 32 seconds and the one after it 60,
  // which together still fit into these 120.
  await pass(120);
  expect(result.current !== undefined).toBe(isThere);
  expect(seen).toEqual(isThere ? ['pending', 'error', 'success'] : ['pending', 'error']);
  await unmountAsync();
});

function usePromotions() {
  useAskAgain();
  useQuery(getMemberPromotionsQuery('1'));
}

// Both rows count as a refused session, by the HTTP status or by the code in the body. Renewing
// the session doesn't help here, so the asking has to end by itself.
test.each([
  ['the status', { status: 401 }],
  ['a code in the body alone', { status: 200, body: { InternalErrorCode: '401' } }],
])('a service that refuses everybody by %s isn’t asked for ever, with a new session each time', async (_, answer) => {
  await signInAs(company, 'greta@guests.example');
  await makeTrouble(company, { path: '/ZORServices/loyalty/V4/member/promotions', kind: 'httpError', ...answer });
  const ask = jest.spyOn(loyaltyService, 'getMemberPromotions');
  const { unmountAsync } = await renderHookAsync(usePromotions, { wrapper: Providers });
  // The pauses add up to 2 + 4 + 8 + 16 + 32 + 60 = 122 seconds. A refusal after the 60-second one
  // is the last, so 200 seconds see the end of it.
  await pass(200);
  // Forgets the calls made so far, so that the next ten minutes must pass without a single one.
  ask.mockClear();
  await pass(600);
  expect(ask).not.toHaveBeenCalled();
  await unmountAsync();
});

test('what the member’s session is needed for comes as soon as that can be renewed, however late', async () => {
  await company.request('/mock/tokens', { method: 'POST', body: JSON.stringify({ seconds: 90 }) });
  await signInAs(company, 'greta@guests.example');
  // Moves the clock past the life of the tokens without running any timer, so a renewal is due
  // before the first request.
  jest.setSystemTime(Date.now() + 90_000);
  const askProvider = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'));
  jest.spyOn(console, 'warn').mockImplementation();
  const { unmountAsync } = await renderHookAsync(usePromotions, { wrapper: Providers });
  // Far beyond the 122 seconds after which a refused query is given up. It isn't here, because a
  // renewal is still missing.
  await pass(600);
  const { queryKey } = getMemberPromotionsQuery('1');
  expect(queryClient.getQueryData(queryKey)).toBeUndefined();
  askProvider.mockImplementation(async (...request) => company.request(...request));
  // By now the pauses are 60 seconds long, so at least one of them ends in this time whenever the
  // last one began.
  await pass(130);
  expect(queryClient.getQueryData(queryKey)).toBeDefined();
  await unmountAsync();
  askProvider.mockRestore();
});

function useWholeStart() {
  useAskAgain();
  usePrefetch();
  useMemberData();
  useQuery(homeScreenQueryOptions('en-us'));
}

/** All that a start has brought in the end. Trouble is over after ten seconds. */
async function begin() {
  const { unmountAsync } = await renderHookAsync(useWholeStart, { wrapper: Providers });
  await pass(10);
  await endTrouble(company);
  await pass(60);
  // Read before the cache is cleared. A query that never got an answer is in the map too, with
  // undefined, and so differs from the usual start.
  const queries = queryClient.getQueryCache().getAll();
  const answers = Object.fromEntries(queries.map(({ queryHash, state }) => [queryHash, state.data]));
  await unmountAsync();
  // The second start must not find the answers of the first.
  queryClient.clear();
  return answers;
}

test('a gateway that begins the day with pages in place of all answers keeps nothing away for long', async () => {
  await signInAs(company, 'greta@guests.example');
  // Runs before any trouble is made, as the measure for the second start.
  const usual = await begin();
  // The status is 200, so a request fails only because its body makes no sense. isPassing takes a
  // status below 400 for trouble that will pass.
  const page = { kind: 'httpError', status: 200, body: '<html>We are working on it</html>' } as const;
  for (const path of ['/ZORServices', '/TQRServices', '/api', '/graphql', '/content/zan'])
    await makeTrouble(company, { path, ...page });
  expect(await begin()).toEqual(usual);
});

const useOffers = () => {
  useAskAgain();
  return useAJO(['card']).isSuccess;
};

test('personal offers come once their platform, which is asked in a way of its own, is in reach', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(experiencePlatform, 'updatePropositions').mockResolvedValue();
  const read = jest.spyOn(experiencePlatform, 'getPropositions').mockResolvedValue({});
  // Goes before the lasting answer for one call only. The error has no HTTP status, so isPassing
  // treats it as a 500.
  read.mockRejectedValueOnce(new TypeError('Network request failed'));
  const { result, unmountAsync } = await renderHookAsync(useOffers, { wrapper: Providers });
  await pass(1);
  expect(result.current).toBe(false);
  await pass(5);
  expect(result.current).toBe(true);
  await unmountAsync();
});
