import { useQuery, useQueryClient, type UseQueryResult } from '@tanstack/react-query';
import { createContext, use } from 'react';

import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectEnvironment, selectLanguage } from '@/store/slices/appSlice';

import { contentService } from '../contentService';
import { buildMobileAppConfigQueryUrl } from './address';
import { bundledAppConfig } from './normalizeAppConfig';
import type { AppConfig } from './types';

/** `data` is missing only after a first load that failed: read `data ?? bundledAppConfig`, or use `useAppConfig`. */
export const useGetAppConfig = (): UseQueryResult<AppConfig> => {
  const address = buildMobileAppConfigQueryUrl(useAppSelector(selectEnvironment), useAppSelector(selectLanguage));
  const queryKey = [QueryKeys.GET_APP_CONFIG, address];
  const cache = useQueryClient();
  return useQuery({
    queryKey,
    queryFn: () => contentService.getAppConfig(address),
    staleTime: 60 * 60_000,
    gcTime: Number.POSITIVE_INFINITY,
    notifyOnChangeProps: ['data'],
    placeholderData: () => cache.getQueryData<AppConfig>(queryKey) ?? bundledAppConfig,
  });
};

/** Filled by `ContentProvider`. */
export const AppConfigContext = createContext(bundledAppConfig);

export const useAppConfig = (): AppConfig => use(AppConfigContext);
