import { queryClient } from '@/store/queryClient';
import { store } from '@/store/store';

import { DEFAULT_AEM_LOCALE } from '../localeCodes';
import { bundledAppConfig } from './normalizeAppConfig';
import type { AppConfig } from './types';
import { getAppConfigQuery } from './useGetAppConfig';

/** What the company has sent, in this run or an earlier one. */
export function findFetchedAppConfig(): AppConfig | undefined {
  const { environment, language } = store.getState().app;
  if (!environment) return undefined;
  return queryClient.getQueryData(getAppConfigQuery(environment, language || DEFAULT_AEM_LOCALE).queryKey);
}

/** The configuration as it stands, for code outside components. Never asks the network. */
export const getAppConfigSnapshot = (): AppConfig => findFetchedAppConfig() ?? bundledAppConfig;
