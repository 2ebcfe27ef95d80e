import { useQueries, useQuery } from '@tanstack/react-query';

import { useAcceleratorTokenData } from '@/auth/member/useGetAccelerator';
import { useGetServiceNumber } from '@/auth/member/useGetServiceNumber';
import { getPropertySearchKey } from '@/booking/property/useGetPropertySearch';
import { bookingService } from '@/services/bookingService';
import { loyaltyService } from '@/services/loyaltyService';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectApiClientsReady, selectLanguage, selectUuid } from '@/store/slices/appSlice';
import { selectAccessToken, selectRefreshToken, selectUser } from '@/store/slices/authSlice';

const FAVORITES_LIMIT = 5;
const MINUTE_MS = 60_000;
const oneRetry = { retry: 1, retryDelay: 1000 };

/** The member's promotions, preferences, stays and first favourite hotels. An expired token is no reason to wait. */
export function useMemberPrefetch(): void {
  useGetServiceNumber();
  useAcceleratorTokenData(); // loads the member's promotions as well
  const areClientsReady = useAppSelector(selectApiClientsReady);
  const language = useAppSelector(selectLanguage);
  const memberNumber = useAppSelector(selectUser)?.membership_number;
  const hasTokens = [useAppSelector(selectAccessToken), useAppSelector(selectRefreshToken)].every(Boolean);
  const hasUuid = useAppSelector(selectUuid) !== '';
  const isMemberReady = areClientsReady && hasTokens && hasUuid && Boolean(memberNumber);

  const { data: preferences } = useQuery({
    ...oneRetry,
    queryKey: [QueryKeys.GET_MEMBER_PREFERENCES, memberNumber],
    queryFn: () => loyaltyService.getMemberPreferences(memberNumber ?? ''),
    enabled: isMemberReady,
    gcTime: 2 * MINUTE_MS,
    staleTime: Number.POSITIVE_INFINITY,
    notifyOnChangeProps: ['data', 'error'],
  });
  useQuery({
    ...oneRetry,
    queryKey: [QueryKeys.GET_MEMBER_RESERVATIONS, memberNumber],
    queryFn: () => loyaltyService.getMemberReservations(),
    enabled: isMemberReady,
    gcTime: 25 * MINUTE_MS,
    staleTime: 20 * MINUTE_MS,
    notifyOnChangeProps: [],
  });

  const favorites = (preferences?.FavoriteHotels ?? []).slice(0, FAVORITES_LIMIT).map((hotel) => hotel.PropertyId);
  useQueries({
    queries: favorites.filter(Boolean).map((propertyId) => {
      const queryKey = getPropertySearchKey({ propertyId, language, channelId: 'mobile', isOverviewNeeded: true });
      return {
        ...oneRetry,
        queryKey,
        queryFn: () => bookingService.getPropertySearch(queryKey[1]),
        enabled: areClientsReady && Boolean(memberNumber),
        gcTime: 10 * MINUTE_MS,
        staleTime: 5 * MINUTE_MS,
        refetchOnMount: 'always' as const,
        refetchOnReconnect: 'always' as const,
        notifyOnChangeProps: [],
      };
    }),
  });
}
