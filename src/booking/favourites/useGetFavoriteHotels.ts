import { type QueryClient, useQueries, type UseQueryResult } from '@tanstack/react-query';

import { useGetMemberPreferences } from '@/auth/member/useGetMemberPreferences';
import type { PropertySearchResponse, PropertySearchResult } from '@/services/search/types';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

import { getPropertySearchQuery } from '../property/useGetPropertySearch';
import { useHasWaited } from '../property/useHasWaited';

/** Some answers hold the hotels one level deeper. */
type Answer = PropertySearchResponse & { propertyDetails?: { properties?: PropertySearchResult[] } };

const readHotels = (answer: Answer | undefined): PropertySearchResult[] =>
  (answer?.properties ?? answer?.propertyDetails?.properties ?? []).filter(Boolean);

/** Outside the hook, so that the list stays the same until an answer changes. */
function combine(results: UseQueryResult<PropertySearchResponse>[]) {
  const propertyDataList = results.flatMap(({ data }) => readHotels(data));
  const isEmpty = propertyDataList.length === 0;
  return {
    propertyDataList,
    // One that failed before and is asked for again doesn't hide the others.
    isLoading: results.some(({ isLoading, isFetched }) => isLoading && (isEmpty || !isFetched)),
    hasFailed: isEmpty && results.some(({ isError }) => isError),
  };
}

/** A favourite as all lists of them ask for it. */
export const getFavoriteHotelQuery = (propertyId: string, language: string) =>
  getPropertySearchQuery({ propertyId, language, channelId: 'mobile', isOverviewNeeded: true });

/** The member's favourite hotels in their order, or the first few. One that can't be loaded is left out. */
export function useGetFavoriteHotels({ limit }: { limit?: number } = {}) {
  const language = useAppSelector(selectLanguage);
  const { data: preferences, isLoading, hasFailed } = useGetMemberPreferences();
  const hasWaited = useHasWaited();
  const codes = (preferences?.FavoriteHotels ?? []).map(({ PropertyId }) => PropertyId).filter(Boolean);
  const hotels = useQueries({
    queries: codes
      .slice(0, limit)
      .map((propertyId) => ({ ...getFavoriteHotelQuery(propertyId, language), enabled: language !== '' })),
    combine,
  });
  return {
    propertyDataList: hotels.propertyDataList,
    // One that hangs doesn't hide the others.
    isLoading: isLoading || (hotels.isLoading && (!hasWaited || hotels.propertyDataList.length === 0)),
    /** There may be favourites, but none could be loaded. */
    hasFailed: hasFailed || hotels.hasFailed,
  };
}

const families: readonly unknown[] = [QueryKeys.GET_MEMBER_PREFERENCES, QueryKeys.GET_PROPERTY_SEARCH];

/** Asks again for the favourites that couldn't be loaded, and for nothing else. */
export const retryFavoriteHotels = (client: QueryClient) =>
  client.refetchQueries({
    type: 'active',
    predicate: ({ queryKey: [family], state }) => state.status === 'error' && families.includes(family),
  });
