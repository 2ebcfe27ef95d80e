import { getAppConfigSnapshot } from '@/content/appConfig/getAppConfigSnapshot';
import { bundledAppConfig } from '@/content/appConfig/normalizeAppConfig';
import type { AppConfig } from '@/content/appConfig/types';

type Code = string | null | undefined;

/** Of booked stays the services write the code in any case. */
const holds = (codes: readonly string[], code: Code): boolean =>
  Boolean(code) && codes.some((one) => one.toUpperCase() === code?.toUpperCase());

/** Rate plans that only members get, those of the credit card included. */
export const getMemberRatePlanCodes = ({ corpAndRateCodes }: Pick<AppConfig, 'corpAndRateCodes'>): string[] => [
  ...corpAndRateCodes.memberRatePlanCodes,
  ...corpAndRateCodes.zrccRateCodes,
];

const getCodes = () => getAppConfigSnapshot().corpAndRateCodes;

export const isMemberRate = (appConfig: AppConfig | undefined, code: Code): boolean =>
  holds(getMemberRatePlanCodes(appConfig ?? bundledAppConfig), code);

/** A rate for holders of the programme's credit card. */
export const isZRCCRate = (code: Code): boolean => holds(getCodes().zrccRateCodes, code);

/** A rate of the paid subscription. */
export const isCorviaRate = (code: Code): boolean => holds(getCodes().corviaRatePlanCodes, code);

/** A rate that only the app sells. Editors can't switch these off by leaving the list empty. */
export function isAppExclusiveRate(code: Code): boolean {
  const { channelSpecificRateCodes } = getCodes();
  const isEmpty = channelSpecificRateCodes.length === 0;
  return holds(isEmpty ? bundledAppConfig.corpAndRateCodes.channelSpecificRateCodes : channelSpecificRateCodes, code);
}

/** A rate that holds a room without payment. */
export const isInstantHold = (code: Code): boolean => holds(getCodes().instantHoldRateCodes, code);

export const getPrimaryCorviaCorpCode = (): string => getCodes().corviaCorpCodes[0] ?? '';
