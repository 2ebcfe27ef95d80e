import { useQueries, type UseQueryOptions } from '@tanstack/react-query';

import type { DeepLinkConfig } from '@/deeplinks/configuration/types';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectApiClientsReady } from '@/store/slices/appSlice';

const deepLinkConfigQuery: UseQueryOptions<DeepLinkConfig> = {
  queryKey: [QueryKeys.GET_DEEP_LINK_CONFIG],
  /** Only links need it, so its code comes after the first screen's. */
  queryFn: async () => {
    const { deepLinkService } = await import('@/deeplinks/configuration/deepLinkService');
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
  refetchOnMount: 'always',
  refetchOnReconnect: 'always',
  notifyOnChangeProps: [],
};

/** Each launch fetches it anew. A query that is only switched on later would not, as long as the kept copy is fresh. */
export function useDeepLinkConfigPrefetch(): void {
  const areClientsReady = useAppSelector(selectApiClientsReady);
  useQueries({ queries: [deepLinkConfigQuery].filter(() => areClientsReady) });
}
