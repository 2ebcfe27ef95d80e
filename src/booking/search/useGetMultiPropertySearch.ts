import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { bookingService } from '@/services/bookingService';
import type { MultiPropertySearchItem } from '@/services/search/types';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectDestination } from '@/store/slices/bookingSlice';

import { useGetGoogleLocation } from '../criteria/useGetGoogleLocation';
import { useStayDates } from '../dates/useStayDates';
import { buildMultiPropertySearchRequest, isOutsideUS, keepWithin, readProperties } from './multiPropertySearch';

interface Options {
  /** The guest's own limit, in the unit of the device's region. */
  radius?: number;
  /** No search leaves meanwhile, and the hook says that it is loading: for a change that takes several steps. */
  isPaused?: boolean;
}

const noProperties: MultiPropertySearchItem[] = [];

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
    queryKey: [QueryKeys.GET_MULTI_PROPERTY_SEARCH, searchTerm, placeId, latitude, longitude, request],
    queryFn: ({ signal }) => {
      if (!request) throw new Error('A search needs a place');
      return bookingService.getMultiPropertySearch(request, { signal });
    },
    enabled: request !== undefined && searchTerm.trim() !== '' && !isPaused,
    retry: false,
    staleTime: 0,
    gcTime: 0,
  });

  const found = search.data ? readProperties(search.data) : noProperties;
  const isCut = request !== undefined && location !== undefined && isOutsideUS(location);
  return {
    properties: isCut ? keepWithin(found, Number(request.radius)) : found,
    isLoading: isPaused || search.isLoading || (lookup.isLoading && !lookup.failureReason),
    /** Of the search, or of finding the place: without a place there is nothing to search around. */
    error: search.error ?? lookup.failureReason,
    retry: async () => {
      await (location ? search.refetch() : lookup.retry());
    },
  };
}
