/*
 * Fetches the guest's location through a query kept per language and copies the answer into the
 * app's store. The query waits for the API clients, because geoService sends its request through
 * one of them.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectApiClientsReady, selectLanguage, setGeoLocation } from '@/store/slices/appSlice';

import { geoService } from './geoService';

const getGeoLocationQuery = (language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_GEO_LOCATION, language],
    queryFn: () => geoService.fetchGeoLocation(language),
    retry: 1,
    staleTime: Infinity,
    gcTime: Infinity,
  });

/** Learns the guest's country once for each language; every later request then carries it. */
export function useGetGeoLocation(): void {
  const dispatch = useAppDispatch();
  const language = useAppSelector(selectLanguage);
  const isReady = useAppSelector(selectApiClientsReady);
  const { data } = useQuery({ ...getGeoLocationQuery(language), enabled: isReady });
  // While the answer for a new language is pending, data is undefined and the location already in
  // the store stays.
  useEffect(() => {
    if (data) dispatch(setGeoLocation(data));
  }, [data, dispatch]);
}
