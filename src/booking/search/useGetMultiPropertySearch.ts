import { queryOptions, useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { useFocusCheck } from '@/navigation/useSafeIsFocused';
import { bookingService } from '@/services/bookingService';
import type { MultiPropertySearchItem, MultiPropertySearchRequest } from '@/services/search/types';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectDestination } from '@/store/slices/bookingSlice';

import { useGetGoogleLocation } from '../criteria/useGetGoogleLocation';
import { useStayDates } from '../dates/useStayDates';
import {
  buildMultiPropertySearchRequest,
  checkAnswer,
  isOutsideUS,
  keepWithin,
  readProperties,
} from './multiPropertySearch';

const MINUTE_MS = 60_000;

interface Options {
  /** The guest's own limit, in the unit of the device's region. */
  radius?: number;
  /** No search leaves meanwhile, and the hook says that it is loading: for a change that takes several steps. */
  isPaused?: boolean;
}

const noProperties: MultiPropertySearchItem[] = [];

/** Names the destination too, so that a new one never shows the hotels of the last while its place is looked up. */
const getMultiPropertySearchQuery = (
  destination: readonly unknown[],
  request: MultiPropertySearchRequest | undefined,
) =>
  queryOptions({
    queryKey: [QueryKeys.GET_MULTI_PROPERTY_SEARCH, ...destination, request],
    queryFn: async ({ signal }) => {
      if (!request) throw new Error('A search needs a place');
      return checkAnswer(await bookingService.getMultiPropertySearch(request, { signal }));
    },
    retry: false,
    staleTime: MINUTE_MS,
    gcTime: 0,
  });

/** The hotels around a destination. Every visit searches anew. */
export function useGetMultiPropertySearch(searchTerm: string, { radius, isPaused = false }: Options = {}) {
  const language = useAppSelector(selectLanguage);
  const { placeId, latitude, longitude } = useAppSelector(selectDestination);
  const dates = useStayDates();
  const lookup = useGetGoogleLocation(language, searchTerm, { placeId, latitude, longitude });
  const location = lookup.data;
  // The search form may have failed to find the place a moment ago, and would wait for a minute.
  const askAgain = useEffectEvent(lookup.retryFailed);
  useEffect(() => void askAgain(), []);
  const request = location && buildMultiPropertySearchRequest({ ...dates, language, location, radius });

  const search = useQuery({
    ...getMultiPropertySearchQuery([searchTerm, placeId, latitude, longitude], request),
    enabled: request !== undefined && searchTerm.trim() !== '' && !isPaused,
    refetchOnWindowFocus: useFocusCheck(),
  });

  const found = search.data ? readProperties(search.data) : noProperties;
  const isCut = request !== undefined && location !== undefined && isOutsideUS(location);
  return {
    /** In the unit of the device's region, once the place is known. */
    radius: request && Number(request.radius),
    properties: isCut ? keepWithin(found, Number(request.radius)) : found,
    isLoading: isPaused || search.isLoading || (lookup.isLoading && !lookup.failureReason),
    /** Of the search, or of finding the place: without a place there is nothing to search around. */
    error: search.data ? null : (search.error ?? lookup.failureReason),
    /** The hotels are those of a while ago: they stay when a search fails that the guest hasn't asked for. */
    hasRefreshFailed: search.isRefetchError,
    retry: async () => {
      await (location ? search.refetch() : lookup.retry());
    },
  };
}
