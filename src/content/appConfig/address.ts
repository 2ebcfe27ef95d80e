import { Environments } from '@/services/environments/environments';
import { getServiceHosts } from '@/services/environments/serviceHosts';

export const MOBILE_APP_CONFIG_GRAPHQL_PATH = '/graphql/execute.json/zandoro/mobile-app-config';

const withOwnConfig: readonly string[] = [Environments.PROD1, Environments.STAGE, Environments.PROD, Environments.RQA];

/** Where the configuration of an environment is read; all others share that of "dev65". Also its key in the cache. */
export const buildMobileAppConfigQueryUrl = (environment: string | undefined, language: string): string => {
  const host = environment && withOwnConfig.includes(environment) ? environment : Environments.DEV65;
  return `${getServiceHosts(host).endpoint}${MOBILE_APP_CONFIG_GRAPHQL_PATH};lang=${encodeURIComponent(language)}`;
};
