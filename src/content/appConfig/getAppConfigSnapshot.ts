import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import { store } from '@/store/store';

import { DEFAULT_AEM_LOCALE } from '../localeCodes';
import { buildMobileAppConfigQueryUrl } from './address';
import { bundledAppConfig } from './normalizeAppConfig';
import type { AppConfig } from './types';

/** The configuration as it stands, for code outside components. Never asks the network. */
export const getAppConfigSnapshot = (): AppConfig => {
  const { environment, language } = store.getState().app;
  if (!environment) return bundledAppConfig;
  const address = buildMobileAppConfigQueryUrl(environment, language || DEFAULT_AEM_LOCALE);
  return queryClient.getQueryData<AppConfig>([QueryKeys.GET_APP_CONFIG, address]) ?? bundledAppConfig;
};
