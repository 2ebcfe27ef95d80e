import { queryOptions } from '@tanstack/react-query';

import { QueryKeys } from '@/store/queryKeys';

import { contentService } from './contentService';

const MINUTE_MS = 60_000;

/** What editors write for the home page. Its offers follow a booking, too. Whoever reads it adds no more than a selection. */
export const homeScreenQueryOptions = (language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_HOME_SCREEN, language],
    queryFn: () => contentService.getHomeScreen(language),
    staleTime: 5 * MINUTE_MS,
    gcTime: 10 * MINUTE_MS,
    retry: 2,
    retryDelay: (failures) => Math.min(1000 * 2 ** failures, 30_000),
  });
