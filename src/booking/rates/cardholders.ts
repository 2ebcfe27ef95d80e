import { findFetchedAppConfig } from '@/content/appConfig/getAppConfigSnapshot';
import { settings } from '@/platform/settings/settings';

export interface PaymentCardAccount {
  typeCode?: string | null;
}

/** The Canadian credit card of the programme. */
export const CanadaCCCardTypeCodes: readonly string[] = settings.canadaCardTypes;

/** Whether the company has said yet which cards bring better rates. */
export const hasFetchedZrccEligibilityCodes = (): boolean => findFetchedAppConfig() !== undefined;

/** The cards that bring better rates. The built-in list doesn't count: a rate promised by mistake can't be booked. */
export const getZrccEligibilityCodesSnapshot = (): readonly string[] =>
  findFetchedAppConfig()?.corpAndRateCodes.zrccCodes ?? [];

export const getCardTypeCodes = (accounts: readonly PaymentCardAccount[] | null | undefined): string[] =>
  (accounts ?? []).map(({ typeCode }) => typeCode?.trim() ?? '').filter(Boolean);

export const isCanadaCCCardholder = (
  isAuthenticated: boolean,
  accounts: readonly PaymentCardAccount[] | null | undefined,
): boolean =>
  isAuthenticated && getCardTypeCodes(accounts).some((code) => CanadaCCCardTypeCodes.includes(code.toUpperCase()));
