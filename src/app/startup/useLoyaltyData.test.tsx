/*
 * Signs members of a mock company in and out, and checks that what useLoyaltyData copies into the
 * store agrees with what useMemberData gives a screen. Both hooks run in one component and read
 * the same query cache. Answers are changed by wrapping the real service call, so the rest of the
 * profile stays as the company sends it.
 */
import { act, cleanupAsync, renderHookAsync, waitFor } from '@testing-library/react-native';

import { connectToCompany } from '../../../jest/connectToCompany';
import { Providers } from '../../../jest/renderComponent';
import { signInAs } from '../../../jest/signInAs';

import { reloadPointsBalance } from '@/auth/member/reloadPointsBalance';
import { useMemberData } from '@/auth/member/useMemberData';
import { logout } from '@/auth/session/session';
import { loyaltyService } from '@/services/loyaltyService';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import { store } from '@/store/store';

import { useLoyaltyData } from './useLoyaltyData';

const company = connectToCompany();
const getLoyalty = () => store.getState().loyalty;

/** As in the app: a screen reads, and around it one hook writes, whose effects run last. */
const useApp = () => {
  const member = useMemberData();
  useLoyaltyData();
  return member;
};

// The spies go first, then the mounted hooks, so that nothing of the test reacts to the logout
// that empties the session for the next one.
afterEach(async () => {
  jest.restoreAllMocks();
  await cleanupAsync();
  await logout();
});

test("the store holds the signed-in member's figures and nobody else's", async () => {
  await renderHookAsync(useApp, { wrapper: Providers });
  // Greta comes twice in a row: the same answers must fill the store again after a logout has
  // emptied it.
  for (const [email, firstName, points] of [
    ['greta@guests.example', 'Greta', 26_400],
    ['greta@guests.example', 'Greta', 26_400],
    ['pavel@guests.example', 'Pavel', 61_750],
  ] as const) {
    // oxlint-disable no-await-in-loop -- one after the other
    await signInAs(company, email);
    await waitFor(() => expect(getLoyalty().profileTokenData.firstName).toBe(firstName));
    // Needs no waiting, because the effect that writes the first name has dispatched the points
    // just before.
    expect(getLoyalty().availablePoints).toBe(points);
    // The telephone number comes from a query of its own and may arrive later than the profile.
    await waitFor(() => expect(getLoyalty().memberServicesTelephone).toBe('+18005550100'));
    await act(logout);
    expect(getLoyalty()).toMatchObject({ availablePoints: 0, profileTokenData: {}, promotionEndDates: {} });
    // oxlint-enable no-await-in-loop
  }
});

test('a changed profile is loaded again, for screens and for the store', async () => {
  const { result } = await renderHookAsync(useApp, { wrapper: Providers });
  await signInAs(company, 'greta@guests.example');
  await waitFor(() => expect(result.current.memberProfile.firstName).toBe('Greta'));

  // Taken before the spy is set. Looked up inside the mock, it would be the mock itself, which
  // would call itself without end.
  const load = loyaltyService.getMemberProfile;
  const rename = async (...request: Parameters<typeof load>) => ({
    ...(await load(...request)),
    firstName: 'Margarete',
  });
  jest.spyOn(loyaltyService, 'getMemberProfile').mockImplementation(rename);
  // Marks the profile as stale, and since a mounted hook is using it, it is fetched again at once.
  await act(() => queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_PROFILE] }));
  await waitFor(() => expect(result.current.memberProfile.firstName).toBe('Margarete'));
  expect(getLoyalty().profileTokenData.firstName).toBe('Margarete');
});

test('points that were bought meanwhile are counted on all screens', async () => {
  const { result } = await renderHookAsync(useApp, { wrapper: Providers });
  await signInAs(company, 'greta@guests.example');
  await waitFor(() => expect(getLoyalty().availablePoints).toBe(26_400));

  const load = loyaltyService.getMemberProfile;
  jest.spyOn(loyaltyService, 'getMemberProfile').mockImplementation(async (...request) => {
    const profile = await load(...request);
    // Each currency gets the same figure, so the screen's first one and the one that counts for
    // the store must agree.
    const currencies = profile.currencies?.map((currency) => ({ ...currency, available: 30_000 }));
    return { ...profile, currencies };
  });
  await act(reloadPointsBalance);
  await waitFor(() => expect(result.current.memberProfile.currencies?.[0]?.available).toBe(30_000));
  expect(getLoyalty().availablePoints).toBe(30_000);
});
