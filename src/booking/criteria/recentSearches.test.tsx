/*
 * Checks how a search is turned into a recent search and how a member's list of them is kept. The
 * first test calls the builder alone; the second signs a member in against a started company and
 * saves through the hook, using the app's own store and query client. The list is then read twice,
 * from the hook and straight from the loyalty service, so the cached copy and the saved one must
 * agree.
 */
import { startCompany } from '../../../jest/startCompany';

import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHookAsync, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { useGetMemberPreferences } from '@/auth/member/useGetMemberPreferences';
import { mockSignIn } from '@/auth/session/mockSignIn';
import { loyaltyService } from '@/services/loyaltyService';
import { queryClient } from '@/store/queryClient';
import { setUuid } from '@/store/slices/appSlice';
import { store } from '@/store/store';
import type { SearchCriteria } from '@/store/types/search';

import { buildRecentSearch } from './recentSearch';
import { useSetMemberPreferences } from './useSetMemberPreferences';

const criteria: SearchCriteria = {
  destination: { description: 'Lisbon, Portugal', mainText: 'Lisbon', secondaryText: 'Portugal', placeId: 'p1' },
  startDate: '2027-03-30',
  endDate: '2027-04-02',
  adults: 2,
  children: 2,
  childrenAges: [5, null],
  bringingPets: true,
  roomCount: 1,
  specialRate: 'Corporate Code',
  specialRateType: 'corporate-code',
  coupon: '1000037915',
  bookWithPoints: false,
};

const useSearches = () => ({ ...useSetMemberPreferences(), preferences: useGetMemberPreferences().data });

const Providers = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);

test('a saved search carries what it was for, and nothing that is unknown', () => {
  // The unknown second age is dropped while the count stays: two children with ages [5, null] give
  // ChildCount 2 and ChildAge [5]. The coupon lands in CorporateCode because the rate type is
  // corporate-code.
  expect(buildRecentSearch(criteria, { lat: 38.7, lng: -9.1 })).toEqual({
    longitude: -9.1,
    latitude: 38.7,
    LatLong: '38.7,-9.1',
    GoogleLocation: { MainText: 'Lisbon', SecondaryText: 'Portugal' },
    AdultCount: 2,
    ChildCount: 2,
    ChildAge: [5],
    CheckInDate: '2027-03-30',
    CheckOutDate: '2027-04-02',
    RoomCount: 1,
    RateCode: 'Corporate Code',
    CorporateCode: '1000037915',
    GroupCode: '',
    Location: 'Lisbon, Portugal',
    PlaceId: 'p1',
  });
  const { placeId: _, ...destination } = criteria.destination;
  const unplaced = buildRecentSearch({ ...criteria, destination, coupon: '' });
  // Looks for the keys themselves, since toEqual would also accept a key whose value is undefined.
  expect(['longitude', 'LatLong', 'PlaceId', 'CorporateCode'].filter((field) => field in unplaced)).toEqual([]);
});

test("a member's latest four searches come first, each once", async () => {
  const company = await startCompany();
  store.dispatch(setUuid('device'));
  await mockSignIn('blake@guests.example');
  const { result, unmountAsync } = await renderHookAsync(useSearches, { wrapper: Providers });
  // The mutation extends a cached entry and merely invalidates when there is none, so the
  // preferences have to be loaded before the first save.
  await waitFor(() => expect(result.current.preferences).toBeTruthy());
  const favorites = result.current.preferences?.FavoriteHotels;

  for (const day of ['01', '02', '03', '04', '05', '03']) {
    // oxlint-disable-next-line no-await-in-loop
    await act(async () => {
      const search = { ...criteria, startDate: `2027-03-${day}` };
      await result.current.setMemberPreferences(buildRecentSearch(search));
    });
  }
  const readDays = () => result.current.preferences?.RecentSearches?.map(({ CheckInDate }) => CheckInDate);
  // Newest first: after day 05 the order is 05, 04, 03, 02, and saving 03 again moves it to the
  // front instead of listing it twice. Day 01 falls off.
  const latest = ['2027-03-03', '2027-03-05', '2027-03-04', '2027-03-02'];
  await waitFor(() => expect(readDays()).toEqual(latest));
  expect(result.current.preferences?.FavoriteHotels).toEqual(favorites);

  await unmountAsync();
  queryClient.clear();
  const kept = await loyaltyService.getMemberPreferences(String(store.getState().auth.user?.membership_number));
  // Just the first four are compared here, so the service may hold more; the hook's list above
  // must be exactly these four.
  expect(kept.RecentSearches?.slice(0, 4).map(({ CheckInDate }) => CheckInDate)).toEqual(latest);
  await company.stop();
});
