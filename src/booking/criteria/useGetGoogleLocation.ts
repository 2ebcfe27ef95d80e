import { useQuery, useQueryClient } from '@tanstack/react-query';

import { getGoogleLocation } from '@/services/places/getGoogleLocation';
import { QueryKeys } from '@/store/queryKeys';
import type { Destination } from '@/store/types/search';

import { isResolvableGooglePlaceId } from './isResolvableGooglePlaceId';

const MINUTE_MS = 60_000;

/** Where a destination lies. The search form and the results share the answer. */
export function useGetGoogleLocation(
  language: string,
  text: string,
  { placeId, latitude, longitude }: Partial<Pick<Destination, 'placeId' | 'latitude' | 'longitude'>> = {},
) {
  const client = useQueryClient();
  const resolvableId = isResolvableGooglePlaceId(placeId) ? placeId : undefined;
  const queryKey = [QueryKeys.GET_GOOGLE_LOCATION, language, text, resolvableId, latitude, longitude];
  const { data, failureReason, isLoading, error, refetch } = useQuery({
    queryKey,
    queryFn: () => getGoogleLocation(text, { placeId: resolvableId, latitude, longitude }),
    enabled: text.trim() !== '',
    staleTime: 30 * MINUTE_MS,
    retry: 3,
    retryDelay: MINUTE_MS,
  });
  const retry = async () => {
    await client.cancelQueries({ queryKey, exact: true });
    await refetch();
  };
  return {
    data,
    isLoading,
    error,
    /** Set after the first failure already, while further attempts are still to come. */
    failureReason: data ? null : failureReason,
    /** Asks at once, without waiting for the next attempt. */
    retry,
    /** The same, but only when an attempt has failed, perhaps on another screen. */
    retryFailed: async () => {
      if (client.getQueryState(queryKey)?.fetchFailureReason) await retry();
    },
  };
}
