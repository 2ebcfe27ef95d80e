import { buildMobileAppConfigQueryUrl } from '@/content/appConfig/address';
import type { AppConfig } from '@/content/appConfig/types';
import { DEFAULT_AEM_LOCALE } from '@/content/localeCodes';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import { store } from '@/store/store';

export interface PaymentCardAccount {
  typeCode?: string | null;
}

/** The Canadian credit card of the programme. */
export const CanadaCCCardTypeCodes: readonly string[] = ['CZC', 'CZP'];

function findFetchedConfig(): AppConfig | undefined {
  const { environment, language } = store.getState().app;
  if (!environment) return undefined;
  const address = buildMobileAppConfigQueryUrl(environment, language || DEFAULT_AEM_LOCALE);
  return queryClient.getQueryData<AppConfig>([QueryKeys.GET_APP_CONFIG, address]);
}

/** Whether the company has said yet which cards bring better rates. */
export const hasFetchedZrccEligibilityCodes = (): boolean => findFetchedConfig() !== undefined;

/** The cards that bring better rates. The built-in list doesn't count: a rate promised by mistake can't be booked. */
export const getZrccEligibilityCodesSnapshot = (): readonly string[] =>
  findFetchedConfig()?.corpAndRateCodes.zrccCodes ?? [];

export const getCardTypeCodes = (accounts: readonly PaymentCardAccount[] | null | undefined): string[] =>
  (accounts ?? []).map(({ typeCode }) => typeCode?.trim() ?? '').filter(Boolean);

export const isCanadaCCCardholder = (
  isAuthenticated: boolean,
  accounts: readonly PaymentCardAccount[] | null | undefined,
): boolean =>
  isAuthenticated && getCardTypeCodes(accounts).some((code) => CanadaCCCardTypeCodes.includes(code.toUpperCase()));
