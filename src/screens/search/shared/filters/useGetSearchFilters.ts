import { queryOptions, useQuery } from '@tanstack/react-query';

import { contentService } from '@/content/contentService';
import type { SearchFiltersContent } from '@/content/types';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

const MINUTE_MS = 60_000;

export type SearchFilters = SearchFiltersContent;

const getSearchFiltersQuery = (language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_SEARCH_FILTERS, language],
    queryFn: () => contentService.getSearchFilters(language),
    staleTime: 30 * MINUTE_MS,
    gcTime: 60 * MINUTE_MS,
    retry: 3,
  });

/** The amenities, brands, points tiers and distances by which hotels can be filtered. */
export function useGetSearchFilters(): { data?: SearchFilters; isLoading: boolean; error: Error | null } {
  const language = useAppSelector(selectLanguage);
  const { data, isLoading, error } = useQuery(getSearchFiltersQuery(language));
  return { data, isLoading, error };
}
