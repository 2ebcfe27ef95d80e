import { queryOptions } from '@tanstack/react-query';

import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';

import { bundledConfig } from './bundledConfig';
import type { DeepLinkConfig } from './types';
import { validateDeepLinkConfig } from './validateDeepLinkConfig';

export const deepLinkConfigQuery = queryOptions({
  queryKey: [QueryKeys.GET_DEEP_LINK_CONFIG],
  /** Only links need it, so its code comes after the first screen's. */
  queryFn: async (): Promise<DeepLinkConfig> => {
    const { deepLinkService } = await import('./deepLinkService');
    return deepLinkService.fetchDeeplinkConfig();
  },
  staleTime: ({ state }) => {
    const seconds = state.data?.cacheTtlSeconds ?? 0;
    return seconds > 0 ? seconds * 1000 : Number.POSITIVE_INFINITY;
  },
  gcTime: 10 * 60_000,
  retry: 1,
  retryDelay: 1000,
  networkMode: 'always',
});

/** The configuration that a link is read by: the last one downloaded, else the built-in one. */
export function getDeepLinkConfig(): DeepLinkConfig {
  const cached = queryClient.getQueryData(deepLinkConfigQuery.queryKey);
  if (cached === undefined) return bundledConfig;
  const { valid, errors } = validateDeepLinkConfig(cached);
  if (valid) return cached;
  console.warn(
    '[DeepLink] Cached config failed validation; removing corrupted cache and using bundled fallback',
    errors,
  );
  queryClient.removeQueries({ queryKey: deepLinkConfigQuery.queryKey });
  return bundledConfig;
}
