/*
 * Tests what the hooks and helpers around a signed-in member return. The hook tests render with
 * the app's own store and query client, sign in through signInAs and wait until the hook's result
 * shows the member's data. The helpers for promotions, addresses and text tokens are called
 * directly with small made-up records. Store, session and cache outlive a single test, so each one
 * relies on the cleanup that runs after the test before it.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, cleanupAsync, renderHookAsync, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { loyaltyService } from '@/services/loyaltyService';
import type { MemberAddress, MemberPromotion } from '@/services/member/types';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import { setLanguage } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../jest/connectToCompany';
import { signInAs } from '../../../jest/signInAs';
import { logout } from '../session/session';
import { extractProfileData } from './memberProfile';
import { getAcceleratorTokenData, useGetAccelerator } from './useGetAccelerator';
import { useGetMemberPreferences } from './useGetMemberPreferences';
import { calculatePromotionsSummary } from './useGetMemberPromotions';
import { useGetServiceNumber } from './useGetServiceNumber';
import { useMemberData } from './useMemberData';

const company = connectToCompany();

/**
 * The same store and query client that the tests import, so a dispatched language reaches the
 * mounted hooks and getLevels reads the entries those hooks made.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);

// Hooks are unmounted before logout and clear, so none is still mounted to react to the lost
// session or the emptied cache.
afterEach(async () => {
  jest.restoreAllMocks();
  store.dispatch(setLanguage('en-us'));
  await cleanupAsync();
  await logout();
  queryClient.clear();
});

// Greta comes twice in a row to show that a logout doesn't keep the same member from loading
// again; Pavel then shows that the next member gets a profile of their own.
test('a mounted screen drops the member at once, and knows the same one again', async () => {
  const { result } = await renderHookAsync(() => useMemberData(), { wrapper });
  expect(result.current.isZandoroRewardsCorvia).toBeUndefined();

  for (const [email, firstName] of [
    ['greta@guests.example', 'Greta'],
    ['greta@guests.example', 'Greta'],
    ['pavel@guests.example', 'Pavel'],
  ] as const) {
    // oxlint-disable no-await-in-loop -- one after the other
    await signInAs(company, email);
    await waitFor(() => expect(result.current.memberProfile.firstName).toBe(firstName));
    await act(logout);
    // Without waitFor, because the profile has to be gone as soon as logout has finished, not some
    // time later.
    expect(result.current.memberProfile).toEqual({});
    // oxlint-enable no-await-in-loop
  }
});

test('a profile that comes again with the same content is the same record', async () => {
  const { result } = await renderHookAsync(() => useMemberData(), { wrapper });
  await signInAs(company, 'greta@guests.example');
  await waitFor(() => expect(result.current.memberProfile.firstName).toBe('Greta'));
  const before = result.current.memberProfile;
  await act(() => result.current.refetch());
  // toBe compares identity: a new object with equal fields would fail here.
  expect(result.current.memberProfile).toBe(before);
});

test('a profile that fails to come in another language leaves the last one', async () => {
  const { result } = await renderHookAsync(() => useMemberData(), { wrapper });
  await signInAs(company, 'greta@guests.example');
  await waitFor(() => expect(result.current.memberProfile.firstName).toBe('Greta'));
  const before = result.current.memberProfile;
  // Rejects every call from here on, so a retry fails as well and the query ends in its error
  // state.
  jest.spyOn(loyaltyService, 'getMemberProfile').mockRejectedValue(new Error('No network'));
  await act(async () => store.dispatch(setLanguage('de-de')));
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(result.current.memberProfile).toBe(before);
});

/**
 * Pairs of level and number from the cache; the level is the second part of the query key.
 */
const getLevels = () =>
  queryClient
    .getQueriesData({ queryKey: [QueryKeys.GET_SERVICE_NUMBER] })
    .map(([[, level], number]) => [level, number]);

test('the number of member services is that of the level and country, as soon as the profile tells them', async () => {
  const { result } = await renderHookAsync(() => [useGetServiceNumber(), useMemberData()] as const, { wrapper });
  await waitFor(() => expect(result.current[0].data).toBe('+18005550100'));
  await signInAs(company, 'greta@guests.example');
  // The number before sign-in is the same as Greta's, so it alone wouldn't show that her level was
  // used. The key does.
  await waitFor(() => expect(getLevels()).toContainEqual(['Gold', '+18005550100']));
  await waitFor(() => expect(result.current[0].data).toBe('+18005550100'));
  await signInAs(company, 'odile@guests.example'); // Gold too, but in Canada
  await waitFor(() => expect(result.current[0].data).toBe('+18005550103'));
});

test('favourites are asked for once a member is there, and all askers share one empty map before', async () => {
  const { result } = await renderHookAsync(() => [useGetMemberPreferences(), useGetMemberPreferences('fr-ca')], {
    wrapper,
  });
  expect(result.current[0]?.data).toBeNull();
  // The two hooks differ in language, yet without data both must return the very same map object.
  expect(result.current[0]?.favoriteProperties).toBe(result.current[1]?.favoriteProperties);
  await signInAs(company, 'greta@guests.example');
  await waitFor(() => expect(result.current[0]?.data).not.toBeNull());
  // The key holds the member's number but not the language, so both hooks fill one entry. Entries
  // without data, such as that from before the sign-in, are left out.
  expect(
    queryClient
      .getQueryCache()
      .getAll()
      .filter(({ state }) => state.data),
  ).toHaveLength(1);
});

test('only promotions that the member has registered for are counted, ended ones too, with the days to the next end', () => {
  jest.useFakeTimers({ now: new Date('2026-05-04T10:00:00Z') });
  const ends = ['2026-05-03T10:00:00Z', '2026-05-07T15:00:00Z', '2026-05-14T10:00:00Z', 'soon', undefined];
  const promotions = [
    ...ends.map((registerEndDateTime) => ({ promotionCode: 'X', registerEndDateTime, registered: true })),
    { promotionCode: 'Y', registerEndDateTime: '2026-05-05T10:00:00Z', registered: false },
    { promotionCode: 'GOLDCHAL26', registerEndDateTime: '2026-05-05T10:00:00Z', registered: true },
  ];
  // Five X promotions count, whatever their end. The past, unreadable and missing ends give no
  // days; May 7 at 15:00 is 3 days and 5 hours away, so 3. Y is not registered and GOLDCHAL26 is a
  // challenge, so their nearer end on May 5 doesn't make it 1.
  expect(calculatePromotionsSummary(promotions)).toEqual({ registeredCount: 5, soonestExpiryDays: 3 });
  // Only the promotion that ended on May 3: still counted, but no end lies ahead.
  expect(calculatePromotionsSummary(promotions.slice(0, 1))).toEqual({ registeredCount: 1, soonestExpiryDays: null });
  jest.useRealTimers();
});

test('a member is in the challenge that was registered for, not in the one that only invites', async () => {
  // Both have counters and the invitation stands first, so only its registered: false rules it
  // out. The other has no such field, which is enough to pass.
  const [invitation, own] = ['DIACHAL26', 'PLATCHAL26'].map((promotionCode) => ({ promotionCode, counters: {} }));
  const promotions = [{ ...invitation, registered: false }, own] as MemberPromotion[];
  jest.spyOn(loyaltyService, 'getMemberPromotions').mockResolvedValue(promotions);
  const { result } = await renderHookAsync(() => useGetAccelerator(), { wrapper });
  await signInAs(company, 'greta@guests.example');
  await waitFor(() => expect(result.current.acceleratorLevel).toBe('PLATINUM'));
});

test('a booking begins with the home address, also when that of the office stands first', () => {
  // The city repeats the type code, so the result tells which address was taken; falling back to
  // the first would give Business.
  const addresses = ['Business', 'Home'].map((typeCode) => ({ typeCode, city: typeCode }) as MemberAddress);
  expect(extractProfileData({ addresses }).city).toBe('Home');
});

test('texts name the challenge in the language of the guest', () => {
  const challenge = {
    promotionCode: 'GOLDCHAL26',
    registerEndDateTime: '2025-12-31T12:00:00',
    counters: { target: 5, remaining: 2, progress: 3 },
  };
  expect(getAcceleratorTokenData(challenge, 'en-us')).toEqual({
    acceleratorLevel: 'GOLD',
    acceleratorTotalNights: '5',
    acceleratorNightsNeeded: '2',
    promoNightsStayed: '3',
    acceleratorExpirationDate: '12/31/2025',
    programNightsNeeded: '5',
  });
  expect(getAcceleratorTokenData(challenge, 'de-de').acceleratorExpirationDate).toBe('31/12/2025');
  // Without a challenge each token is an empty text, so the set of values shrinks to one.
  expect(new Set(Object.values(getAcceleratorTokenData(null, 'en-us')))).toEqual(new Set(['']));
});
