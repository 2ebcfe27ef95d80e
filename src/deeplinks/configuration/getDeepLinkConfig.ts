import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';

import { bundledConfig } from './bundledConfig';
import type { DeepLinkConfig } from './types';
import { validateDeepLinkConfig } from './validateDeepLinkConfig';

export const deepLinkConfigKey = [QueryKeys.GET_DEEP_LINK_CONFIG];

/** The configuration that a link is read by: the last one downloaded, else the built-in one. */
export function getDeepLinkConfig(): DeepLinkConfig {
  const cached = queryClient.getQueryData<DeepLinkConfig>(deepLinkConfigKey);
  if (cached === undefined) return bundledConfig;
  const { valid, errors } = validateDeepLinkConfig(cached);
  if (valid) return cached;
  console.warn(
    '[DeepLink] Cached config failed validation; removing corrupted cache and using bundled fallback',
    errors,
  );
  queryClient.removeQueries({ queryKey: deepLinkConfigKey });
  return bundledConfig;
}
