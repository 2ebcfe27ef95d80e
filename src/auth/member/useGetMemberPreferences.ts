import { queryOptions, useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { loyaltyService } from '@/services/loyaltyService';
import type { MemberPreferences } from '@/services/member/types';
import { failOffline } from '@/store/failOffline';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectUuid } from '@/store/slices/appSlice';

import { useAuthState } from '../useAuthState';

/** From the codes of favourite hotels to `true`. */
export type FavoritesMap = Readonly<Record<string, true>>;

export const memberPreferencesUtil = {
  transformFavoritesToMap: (preferences: MemberPreferences | null | undefined): FavoritesMap =>
    Object.fromEntries(
      (preferences?.FavoriteHotels ?? []).flatMap(({ PropertyId }) =>
        PropertyId ? [[PropertyId, true as const]] : [],
      ),
    ),

  getFavoritePropertyFromMap: (favorites: FavoritesMap, propertyId: string): boolean => favorites[propertyId] ?? false,
};

const HOUR_MS = 60 * 60_000;
const noFavorites: FavoritesMap = {};

export const getMemberPreferencesQuery = (memberNumber = '') =>
  queryOptions({
    queryKey: [QueryKeys.GET_MEMBER_PREFERENCES, memberNumber],
    queryFn: () => loyaltyService.getMemberPreferences(memberNumber),
    staleTime: HOUR_MS,
    gcTime: 1.5 * HOUR_MS,
    retry: 1,
    retryDelay: 1000,
    notifyOnChangeProps: ['data', 'error'],
    ...failOffline,
  });

/** The member's favourite hotels, recent searches and room criteria. Without a language nothing is asked for yet. */
export function useGetMemberPreferences(language = 'en-us') {
  const { user, accessToken, refreshToken } = useAuthState();
  const uuid = useAppSelector(selectUuid);
  const memberNumber = user?.membership_number;
  const {
    data = null,
    isLoading,
    isError,
  } = useQuery({
    ...getMemberPreferencesQuery(memberNumber),
    enabled: Boolean(accessToken && refreshToken && memberNumber && uuid && language),
  });
  // Lists of hotels compare the map itself to see whether a heart has changed.
  const favoriteProperties = useMemo(
    () => (data ? memberPreferencesUtil.transformFavoritesToMap(data) : noFavorites),
    [data],
  );
  return {
    data,
    favoriteProperties,
    isLoading,
    /** Nothing is known of what the member prefers: say so, not that it is nothing. */
    hasFailed: data === null && isError,
  };
}
