/*
 * Loads the member levels content for the current language and completes it with the app's own
 * texts. What the cache holds is the blocks as read; the filling happens at each render, with the
 * translations of that moment.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';

import { contentService } from '@/content/contentService';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

import { fillMemberLevels, readMemberLevels } from './memberLevelsContent';

const FIVE_MINUTES_MS = 5 * 60_000;

const getMemberLevelsContentQuery = (language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_MEMBER_LEVELS_CONTENT, language],
    // Reading belongs inside the query: when readMemberLevels throws, the query fails like a lost
    // connection, is tried again, and leaves earlier data in place.
    queryFn: async () => readMemberLevels(await contentService.getAboutZRLevelsContent(language)),
    staleTime: FIVE_MINUTES_MS,
    gcTime: Number.POSITIVE_INFINITY,
    retry: 3,
  });

/** Always whole: without an answer it is the app's own, and a refresh that fails changes nothing. */
export function useGetMemberLevelsContent() {
  const { t } = useLocale();
  const { data } = useQuery(getMemberLevelsContentQuery(useAppSelector(selectLanguage)));
  return { data: fillMemberLevels(t, data) };
}
