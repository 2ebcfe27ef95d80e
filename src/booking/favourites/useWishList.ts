import { useQueries } from '@tanstack/react-query';

import { useGetMemberPreferences } from '@/auth/member/useGetMemberPreferences';
import { bookingService } from '@/services/bookingService';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { getPropertySearchKey } from '../property/useGetPropertySearch';

const MINUTE_MS = 60_000;

/** The names of the member's first favourite hotels, as far as they have loaded. */
export function useWishList(limit?: number) {
  const language = useAppSelector(selectLanguage);
  const { data } = useGetMemberPreferences();
  const codes = (data?.FavoriteHotels ?? []).map(({ PropertyId }) => PropertyId).filter(Boolean);
  const wishlistProperties = useQueries({
    queries: codes.slice(0, limit).map((propertyId) => {
      const queryKey = getPropertySearchKey({ propertyId, language, channelId: 'mobile', isOverviewNeeded: true });
      return {
        queryKey,
        queryFn: () => bookingService.getPropertySearch(queryKey[1]),
        staleTime: 5 * MINUTE_MS,
        gcTime: 10 * MINUTE_MS,
        retry: 1,
      };
    }),
    combine: (answers) => answers.flatMap(({ data: answer }) => answer?.properties ?? []),
  });
  return {
    wishlistPropertiesSimple: wishlistProperties.map((hotel) => ({
      id: hotel.id,
      name: hotel.hotelName || hotel.name,
    })),
  };
}
