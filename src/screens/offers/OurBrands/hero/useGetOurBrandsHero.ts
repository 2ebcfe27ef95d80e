/*
 * Fetches the editors' hero items for the app's language and offers a lookup by tab. The language
 * is part of the key, so each one has its own cache entry.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';

import { contentService } from '@/content/contentService';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

const MINUTE_MS = 60_000;
const LONGEST_DELAY_MS = 10_000;

const getOurBrandsHeroQuery = (language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_OUR_BRANDS_HERO, language],
    queryFn: () => contentService.getOurBrandsHero(language),
    staleTime: 5 * MINUTE_MS,
    gcTime: Number.POSITIVE_INFINITY,
    retry: 2,
    // Failures count from 0, so the two retries wait 1 and 2 seconds.
    retryDelay: (failures) => Math.min(1000 * 2 ** failures, LONGEST_DELAY_MS),
  });

/** What editors say and show above each group of brands. */
export function useGetOurBrandsHero() {
  const { data, isLoading } = useQuery(getOurBrandsHeroQuery(useAppSelector(selectLanguage)));
  // Gives undefined until the items are there, and also for a tab that has none.
  return { getHeroItemForTab: (tab: string) => data?.items.find((item) => item.tab === tab), isLoading };
}
