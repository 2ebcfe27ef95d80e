/*
 * Loads the configuration of the selected environment and language through React Query and offers
 * it to components by context. The address built from both selections is cache key and request
 * target at once, so changing either one reads another entry. `useAppConfig` starts no request: it
 * reads the context, which holds the bundled configuration until a provider sets another.
 */
import { queryOptions, useQuery, useQueryClient, type UseQueryResult } from '@tanstack/react-query';
import { createContext, use } from 'react';

import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectApiClientsReady, selectEnvironment, selectLanguage } from '@/store/slices/appSlice';

import { contentService } from '../contentService';
import { buildMobileAppConfigQueryUrl } from './address';
import { bundledAppConfig } from './normalizeAppConfig';
import type { AppConfig } from './types';

export const getAppConfigQuery = (environment: string, language: string) => {
  const address = buildMobileAppConfigQueryUrl(environment, language);
  return queryOptions({
    queryKey: [QueryKeys.GET_APP_CONFIG, address],
    queryFn: () => contentService.getAppConfig(address),
    staleTime: 60 * 60_000,
    gcTime: Number.POSITIVE_INFINITY,
  });
};

/** `data` is missing only after a first load that failed: read `data ?? bundledAppConfig`, or use `useAppConfig`. */
export const useGetAppConfig = (): UseQueryResult<AppConfig> => {
  const query = getAppConfigQuery(useAppSelector(selectEnvironment), useAppSelector(selectLanguage));
  const cache = useQueryClient();
  return useQuery({
    ...query,
    enabled: useAppSelector(selectApiClientsReady),
    notifyOnChangeProps: ['data'],
    // A placeholder is shown while the entry has no data and is not written to the cache, so
    // bundled values never pass for loaded ones.
    placeholderData: () => cache.getQueryData(query.queryKey) ?? bundledAppConfig,
  });
};

/** Filled by `ContentProvider`. */
export const AppConfigContext = createContext(bundledAppConfig);

export const useAppConfig = (): AppConfig => use(AppConfigContext);
