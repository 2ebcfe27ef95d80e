import { queryOptions, usePrefetchQuery, useQuery } from '@tanstack/react-query';

import { getSearchAlertContent } from '@/content/fetchers/search';
import { DEFAULT_AEM_LOCALE, sanitizeAemLocale } from '@/content/localeCodes';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

import { mapSearchAlertContentToBanners, type SearchAlertContent } from './searchAlertContent';

const MINUTE_MS = 60_000;

function useBannersQuery() {
  const locale = sanitizeAemLocale(useAppSelector(selectLanguage)) || DEFAULT_AEM_LOCALE;
  return queryOptions({
    queryKey: [QueryKeys.GET_SEARCH_ALERTS, locale],
    queryFn: ({ signal }) =>
      getSearchAlertContent<SearchAlertContent>({ brandId: 'zor', locale, caller: 'app' }, { signal }),
    select: mapSearchAlertContentToBanners,
    staleTime: 5 * MINUTE_MS,
    gcTime: 10 * MINUTE_MS,
    retry: 2,
  });
}

export const useGetBanners = () => useQuery(useBannersQuery());

/** Asks while the hotels are still searched for: a banner that came after them would push them down. */
export const usePrefetchBanners = () => usePrefetchQuery(useBannersQuery());
