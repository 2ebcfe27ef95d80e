import { useQuery, useQueryClient } from '@tanstack/react-query';

import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectApiClientsReady, selectLanguage } from '@/store/slices/appSlice';

import { contentService } from '../contentService';
import { bundledTranslations } from './bundledTranslations';
import type { Translations } from './types';

/**
 * The labels of the current language. A load that fails leaves the labels that are there, from this run or an earlier
 * one; the built-in English ones show only where there are none.
 */
export const useGetTranslation = () => {
  const language = useAppSelector(selectLanguage);
  const areClientsReady = useAppSelector(selectApiClientsReady);
  const cache = useQueryClient();
  const queryKey = [QueryKeys.GET_TRANSLATIONS, language];
  const { data, isLoading, error } = useQuery({
    queryKey,
    queryFn: () => contentService.getTranslations(language),
    enabled: areClientsReady && language !== '',
    staleTime: 30 * 60_000,
    retry: 3,
    retryDelay: 60_000,
    notifyOnChangeProps: ['data'], // hundreds of components read this
    placeholderData: () => cache.getQueryData<Translations>(queryKey) ?? bundledTranslations,
  });
  return { data: data ?? bundledTranslations, isLoading, error };
};
