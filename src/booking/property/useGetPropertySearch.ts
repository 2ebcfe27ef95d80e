/*
 * Looks up one hotel in the search index. `getPropertySearchQuery` holds the key, the request and
 * the default timing, while `useGetPropertySearch` runs it with shorter timing and only once the
 * parameters are complete.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';

import { bookingService } from '@/services/bookingService';
import type { PropertySearchResponse } from '@/services/search/types';
import { failOffline } from '@/store/failOffline';
import { QueryKeys } from '@/store/queryKeys';

const MINUTE_MS = 60_000;

export interface PropertySearchParams {
  propertyId: string;
  language: string;
  /** "mobile". */
  channelId: string;
  isOverviewNeeded?: boolean;
  isRoomAmenitiesNeeded?: boolean;
  isAmenitiesNeeded?: boolean;
}

/**
 * A shared constant, so `data` stays the same object between renders while there is no answer.
 */
const emptyAnswer: Partial<PropertySearchResponse> = {};

export function getPropertySearchQuery(given: PropertySearchParams) {
  // Defaults go into the key as well: leaving a flag out and passing false share one entry.
  // Passing undefined explicitly would override the default.
  const params = { isOverviewNeeded: false, isRoomAmenitiesNeeded: false, isAmenitiesNeeded: false, ...given };
  return queryOptions({
    queryKey: [QueryKeys.GET_PROPERTY_SEARCH, params],
    queryFn: () => bookingService.getPropertySearch(params),
    staleTime: 5 * MINUTE_MS,
    gcTime: 10 * MINUTE_MS,
    retry: 1,
    retryDelay: 1000,
    ...failOffline,
  });
}

/** Everything that the search index knows of one hotel; `data.properties` is missing until it has come. */
export function useGetPropertySearch(params: PropertySearchParams, { enabled = true } = {}) {
  // Options after the spread win: this hook doesn't retry, whereas others who use the query
  // directly get one retry after a second.
  const { data, isLoading, isSuccess, isError, refetch } = useQuery({
    ...getPropertySearchQuery(params),
    enabled: enabled && Boolean(params.propertyId && params.language && params.channelId),
    retry: false,
    staleTime: 3 * MINUTE_MS,
    gcTime: 2 * MINUTE_MS,
  });
  return { data: data ?? emptyAnswer, isLoading, isSuccess, isError, refetch };
}
