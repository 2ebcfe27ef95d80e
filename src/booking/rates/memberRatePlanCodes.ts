import type { AppConfig } from '@/content/appConfig/types';

/** Rate plans that only members get, those of the credit card included. */
export const getMemberRatePlanCodes = ({ corpAndRateCodes }: Pick<AppConfig, 'corpAndRateCodes'>): string[] => [
  ...corpAndRateCodes.memberRatePlanCodes,
  ...corpAndRateCodes.zrccRateCodes,
];
