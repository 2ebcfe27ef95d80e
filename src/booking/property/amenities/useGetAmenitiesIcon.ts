/*
 * Loads the list of amenity icons for the app's language and keeps it in the query cache. The raw
 * answer is what is cached; readIcons unwraps it when the query is read.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';

import { type AmenityIcon, getAmenitiesIcon } from '@/content/fetchers/properties';
import { asRecords, getIn } from '@/content/records';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

const MINUTE_MS = 60_000;

/** The list stands at one of three depths. */
export const readIcons = (answer: unknown): AmenityIcon[] =>
  asRecords<AmenityIcon>(
    getIn(answer, 'data', 'amenitiesIconList', 'items') ??
      getIn(answer, 'amenitiesIconList', 'items') ??
      getIn(answer, 'items'),
  );

/**
 * The language is part of the key, so lists in different languages don't replace each other.
 */
export const getAmenitiesIconQuery = (language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_AMENITIES_ICON, language],
    // The signal lets the query abort a request that is no longer wanted.
    queryFn: ({ signal }) => getAmenitiesIcon({ language }, { signal }),
    select: readIcons,
    staleTime: 10 * MINUTE_MS,
    gcTime: 30 * MINUTE_MS,
    retry: 2,
    refetchOnWindowFocus: false,
  });

/** Which icon belongs to which amenity. */
export const useGetAmenitiesIcon = () => useQuery(getAmenitiesIconQuery(useAppSelector(selectLanguage)));
