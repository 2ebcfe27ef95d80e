/*
 * Fills the query cache with a member's data and returns nothing. The preferences come first,
 * because the hotel queries are built from the favourites in them; until then that list is empty.
 * The stays don't depend on them and load beside them.
 */
import { useQueries, useQuery } from '@tanstack/react-query';

import { getMemberPreferencesQuery } from '@/auth/member/useGetMemberPreferences';
import { getMemberReservationsQuery } from '@/auth/member/memberReservationsQuery';
import { useReadyMember } from '@/auth/member/useReadyMember';
import { getFavoriteHotelQuery } from '@/booking/favourites/useGetFavoriteHotels';
import { useAppSelector } from '@/store/hooks';
import { selectApiClientsReady, selectLanguage } from '@/store/slices/appSlice';

import { useLoyaltyData } from './useLoyaltyData';

const FAVORITES_LIMIT = 5;

/** The member's promotions, preferences, stays and first favourite hotels. */
export function useMemberPrefetch(): void {
  useLoyaltyData();
  const areClientsReady = useAppSelector(selectApiClientsReady);
  const language = useAppSelector(selectLanguage);
  const { memberNumber, isReady: isMemberReady } = useReadyMember();

  const { data: preferences } = useQuery({ ...getMemberPreferencesQuery(memberNumber), enabled: isMemberReady });
  // The empty list keeps this component from rendering again when the stays arrive, as it doesn't
  // use them.
  useQuery({ ...getMemberReservationsQuery(memberNumber), enabled: isMemberReady, notifyOnChangeProps: [] });

  // Cut before empty ids are dropped: of seven favourites with one empty id among the first five,
  // four are fetched.
  const favorites = (preferences?.FavoriteHotels ?? []).slice(0, FAVORITES_LIMIT).map((hotel) => hotel.PropertyId);
  useQueries({
    queries: favorites.filter(Boolean).map((propertyId) => ({
      ...getFavoriteHotelQuery(propertyId, language),
      enabled: areClientsReady && memberNumber !== '',
      refetchOnMount: 'always' as const,
      refetchOnReconnect: 'always' as const,
      notifyOnChangeProps: [],
    })),
  });
}
