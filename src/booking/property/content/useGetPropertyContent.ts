/*
 * Loads a hotel's editorial content through React Query and keeps it for ten minutes. The
 * parameters are both the request and the cache key, so each combination of hotel, brand and
 * language has its own entry. `useSelectedPropertyContent` fills them from the store and hands
 * them to `useGetPropertyContent`, which holds the request back until they are complete.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';

import { getPropertyContent } from '@/content/fetchers/properties';
import { withLog } from '@/content/fetchers/request';
import { isMockEnvironment } from '@/services/environments/environments';
import { failOffline } from '@/store/failOffline';
import { QueryKeys } from '@/store/queryKeys';
import { store } from '@/store/store';

import { useSelectedHotel } from './useSelectedHotel';

const TEN_MINUTES_MS = 10 * 60_000;

export interface PropertyContentParams {
  propertyCode: string;
  /** As `getBrandData` gives it. */
  brandCode: string;
  locale: string;
  caller: 'app';
}

function fetchPropertyContent(params: PropertyContentParams, signal?: AbortSignal) {
  // Read when the request runs, outside React, so the endpoint is the one the store holds at that
  // moment.
  const { environment, environmentConfig } = store.getState().app;
  return withLog('Error fetching property content:', () =>
    getPropertyContent(params, {
      baseURL: environmentConfig.endpoint,
      headers: { mocks: String(isMockEnvironment(environment)) },
      signal,
    }),
  );
}

export const getPropertyContentQuery = (params: PropertyContentParams) =>
  queryOptions({
    queryKey: [QueryKeys.GET_PROPERTY_CONTENT, params],
    queryFn: ({ signal }) => fetchPropertyContent(params, signal),
    staleTime: TEN_MINUTES_MS,
    gcTime: TEN_MINUTES_MS,
    retry: 1,
    refetchOnWindowFocus: false,
    ...failOffline,
  });

/** What editors write about a hotel: its notices, its restaurants and meeting rooms, an offer. */
export function useGetPropertyContent(params: PropertyContentParams) {
  // `useSelectedHotel` gives an empty code while no hotel is chosen, and one empty value is enough
  // to hold the query. `refetch` doesn't heed `enabled`, so callers shouldn't use it before then.
  const isComplete = Object.values(params).every((value) => value !== '');
  const { data, isLoading, error, refetch } = useQuery({ ...getPropertyContentQuery(params), enabled: isComplete });
  return { data, isLoading, error, refetch };
}

/** The same of the chosen hotel. */
export function useSelectedPropertyContent() {
  const { hotelCode, brandCode, language } = useSelectedHotel();
  return useGetPropertyContent({ propertyCode: hotelCode, brandCode, locale: language, caller: 'app' });
}
