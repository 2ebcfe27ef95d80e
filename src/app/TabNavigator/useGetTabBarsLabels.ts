import { queryOptions, useQuery } from '@tanstack/react-query';

import { contentService } from '@/content/contentService';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectApiClientsReady, selectLanguage } from '@/store/slices/appSlice';

import { builtInTabItems, mergeWithMockData } from './tabItems';

export const getTabBarsLabelsQuery = (language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_TAB_BARS_LABELS, language],
    queryFn: () => contentService.getTabBarsLabels(language),
    staleTime: 60 * 60_000,
    gcTime: Number.POSITIVE_INFINITY,
  });

/** The tabs in the guest's language; the built-in ones while the content platform gives none that the app has. */
export function useGetTabBarsLabels() {
  const language = useAppSelector(selectLanguage);
  const areClientsReady = useAppSelector(selectApiClientsReady);
  const { data, isError } = useQuery({ ...getTabBarsLabelsQuery(language), enabled: areClientsReady });
  const items = mergeWithMockData(data ?? []);
  const hasTabs = items.some(({ key, visible }) => visible && builtInTabItems.some((tab) => tab.key === key));
  return { isFallback: data ? !hasTabs : isError, items: hasTabs ? items : builtInTabItems };
}
