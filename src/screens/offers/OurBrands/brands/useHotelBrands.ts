import { queryOptions, useQuery } from '@tanstack/react-query';

import { failOffline } from '@/store/failOffline';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

import { getOurBrands, type HotelBrandGroup } from './getOurBrands';

const MINUTE_MS = 60_000;
const LONGEST_DELAY_MS = 30_000;

const getHotelBrandsQuery = (language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_HOTEL_BRANDS, language],
    queryFn: () => getOurBrands(language),
    staleTime: 5 * MINUTE_MS,
    gcTime: Number.POSITIVE_INFINITY,
    retry: 3,
    retryDelay: (failures) => Math.min(1000 * 2 ** failures, LONGEST_DELAY_MS),
    ...failOffline,
  });

const noGroups: HotelBrandGroup[] = [];

/** The company's brands, by group. After a failed refresh those that were there stay. */
export function useHotelBrands() {
  const { data = noGroups, isLoading, error, refetch } = useQuery(getHotelBrandsQuery(useAppSelector(selectLanguage)));
  return {
    // Each group is a tab, and no two tabs may have the same name.
    tabGroups: data.filter(({ id }, index) => id && data.findIndex((group) => group.id === id) === index),
    getGroupForTab: (id: string) => data.find((group) => group.id === id),
    isLoading,
    error,
    refetch,
  };
}
