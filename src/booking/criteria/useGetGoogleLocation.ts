import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query';

import { getGoogleLocation } from '@/services/places/getGoogleLocation';
import { QueryKeys } from '@/store/queryKeys';
import type { Destination } from '@/store/types/search';

const MINUTE_MS = 60_000;

/** Ids that the app made itself: of the device's position and of a hotel on the wishlist. */
const ownIdPrefixes = ['current_location_', 'property_'];

/** Whether the map platform knows a place by this id. */
const isResolvableGooglePlaceId = (placeId: string | null | undefined): placeId is string =>
  Boolean(placeId) && !ownIdPrefixes.some((prefix) => placeId?.startsWith(prefix));

type Hints = Partial<Pick<Destination, 'placeId' | 'latitude' | 'longitude'>>;

function getGoogleLocationQuery(language: string, text: string, { placeId, latitude, longitude }: Hints) {
  const resolvableId = isResolvableGooglePlaceId(placeId) ? placeId : undefined;
  return queryOptions({
    queryKey: [QueryKeys.GET_GOOGLE_LOCATION, language, text, resolvableId, latitude, longitude],
    queryFn: () => getGoogleLocation(text, { placeId: resolvableId, latitude, longitude }),
    enabled: text.trim() !== '',
    staleTime: 30 * MINUTE_MS,
    retry: 3,
    retryDelay: MINUTE_MS,
  });
}

/** Where a destination lies. The search form and the results share the answer. */
export function useGetGoogleLocation(language: string, text: string, hints: Hints = {}) {
  const client = useQueryClient();
  const query = getGoogleLocationQuery(language, text, hints);
  const { queryKey } = query;
  const { data, failureReason, isLoading, error, refetch } = useQuery(query);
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
