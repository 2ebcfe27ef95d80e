import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { loyaltyService } from '@/services/loyaltyService';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectUuid } from '@/store/slices/appSlice';

import { useCredentials } from '../useCredentials';
import { type FavoritesMap, memberPreferencesUtil } from './memberPreferencesUtil';

const HOUR_MS = 60 * 60_000;
const noFavorites: FavoritesMap = {};

/** The member's favourite hotels, recent searches and room criteria. Without a language nothing is asked for yet. */
export function useGetMemberPreferences(language = 'en-us') {
  const { user, accessToken, refreshToken } = useCredentials();
  const uuid = useAppSelector(selectUuid);
  const memberNumber = user?.membership_number;
  const { data = null, isLoading } = useQuery({
    queryKey: [QueryKeys.GET_MEMBER_PREFERENCES, memberNumber],
    queryFn: () => loyaltyService.getMemberPreferences(memberNumber ?? ''),
    enabled: Boolean(accessToken && refreshToken && memberNumber && uuid && language),
    staleTime: HOUR_MS,
    gcTime: 1.5 * HOUR_MS,
    retry: 1,
    retryDelay: 1000,
    notifyOnChangeProps: ['data', 'error'],
  });
  // Lists of hotels compare the map itself to see whether a heart has changed.
  const favoriteProperties = useMemo(
    () => (data ? memberPreferencesUtil.transformFavoritesToMap(data) : noFavorites),
    [data],
  );
  return { data, favoriteProperties, isLoading };
}
