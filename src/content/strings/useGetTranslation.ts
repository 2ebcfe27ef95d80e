import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query';

import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectApiClientsReady, selectLanguage } from '@/store/slices/appSlice';

import { contentService } from '../contentService';
import { bundledTranslations } from './bundledTranslations';

export const getTranslationsQuery = (language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_TRANSLATIONS, language],
    queryFn: () => contentService.getTranslations(language),
    staleTime: 30 * 60_000,
    retry: 1,
    retryDelay: 1000,
  });

/**
 * The labels of the current language. A load that fails leaves the labels that are there, from this run or an earlier
 * one; the built-in English ones show only where there are none.
 */
export const useGetTranslation = () => {
  const language = useAppSelector(selectLanguage);
  const areClientsReady = useAppSelector(selectApiClientsReady);
  const cache = useQueryClient();
  const query = getTranslationsQuery(language);
  const { data, isLoading, error } = useQuery({
    ...query,
    enabled: areClientsReady && language !== '',
    notifyOnChangeProps: ['data'], // hundreds of components read this
    placeholderData: () => cache.getQueryData(query.queryKey) ?? bundledTranslations,
  });
  return { data: data ?? bundledTranslations, isLoading, error };
};
