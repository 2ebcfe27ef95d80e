import { useQueries, type UseQueryResult } from '@tanstack/react-query';

import { useGetMemberPreferences } from '@/auth/member/useGetMemberPreferences';
import { bookingService } from '@/services/bookingService';
import type { PropertySearchResponse, PropertySearchResult } from '@/services/search/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { getPropertySearchKey } from '../property/useGetPropertySearch';

const MINUTE_MS = 60_000;

/** Some answers hold the hotels one level deeper. */
type Answer = PropertySearchResponse & { propertyDetails?: { properties?: PropertySearchResult[] } };

const readHotels = (answer: Answer | undefined): PropertySearchResult[] =>
  (answer?.properties ?? answer?.propertyDetails?.properties ?? []).filter(Boolean);

/** Outside the hook, so that the list stays the same until an answer changes. */
const combine = (results: UseQueryResult<PropertySearchResponse>[]) => ({
  propertyDataList: results.flatMap(({ data }) => readHotels(data)),
  isLoading: results.some(({ isLoading }) => isLoading),
});

/** The member's favourite hotels in their order, or the first few. One that can't be loaded is left out. */
export function useGetFavoriteHotels({ limit }: { limit?: number } = {}) {
  const language = useAppSelector(selectLanguage);
  const { data: preferences, isLoading } = useGetMemberPreferences();
  const codes = (preferences?.FavoriteHotels ?? []).map(({ PropertyId }) => PropertyId).filter(Boolean);
  const hotels = useQueries({
    queries: codes.slice(0, limit).map((propertyId) => {
      const queryKey = getPropertySearchKey({ propertyId, language, channelId: 'mobile', isOverviewNeeded: true });
      return {
        queryKey,
        queryFn: () => bookingService.getPropertySearch(queryKey[1]),
        enabled: language !== '',
        staleTime: 5 * MINUTE_MS,
        gcTime: 10 * MINUTE_MS,
        retry: 1,
      };
    }),
    combine,
  });
  return { propertyDataList: hotels.propertyDataList, isLoading: isLoading || hotels.isLoading };
}
