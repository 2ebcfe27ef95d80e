import { queryOptions, useQuery } from '@tanstack/react-query';

import { getAllBadges } from '@/content/fetchers/properties';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

const MINUTE_MS = 60_000;

export const getAllBadgesQuery = (language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_ALL_BADGES, language],
    queryFn: async ({ signal }) => {
      const badges = await getAllBadges({ language }, { signal });
      return Array.isArray(badges) ? badges : [];
    },
    staleTime: 5 * MINUTE_MS,
    gcTime: 10 * MINUTE_MS,
    retry: 2,
    refetchOnWindowFocus: false,
  });

/** All programmes and awards of the company. Which of them a hotel has follows from its amenity codes. */
export const useGetAllBadges = () => useQuery(getAllBadgesQuery(useAppSelector(selectLanguage)));
