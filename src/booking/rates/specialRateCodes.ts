import type { AppConfig } from '@/content/appConfig/types';
import { SpecialRateType } from '@/content/constants';

interface SpecialRateCode {
  rateType: SpecialRateType;
  rateCode?: string;
  promotionCode?: string;
}

/** Special rates with fixed codes. For corporate and group rates the guest types the code. */
export const SPECIAL_RATE_CODES: readonly SpecialRateCode[] = [
  { rateType: SpecialRateType.STANDARD },
  { rateType: SpecialRateType.AAA, rateCode: 'S3A', promotionCode: '1000008323' },
  { rateType: SpecialRateType.GOVERNMENT_PER_DIEM, rateCode: 'SGV', promotionCode: '1000011084' },
  { rateType: SpecialRateType.VETERAN_MILITARY, rateCode: 'SML', promotionCode: '1000022313' },
  { rateType: SpecialRateType.SENIOR, rateCode: 'SSR', promotionCode: '1000011086' },
  { rateType: SpecialRateType.AARP_AFFILIATE, rateCode: 'AARP', promotionCode: '8000000046' },
];

export const getSpecialRateByRateType = (type: string): SpecialRateCode | undefined =>
  SPECIAL_RATE_CODES.find(({ rateType }) => rateType === type);

export const getPromotionCodeByRateType = (type: string): string => getSpecialRateByRateType(type)?.promotionCode ?? '';

export const getRateCodeByRateType = (type: string): string => getSpecialRateByRateType(type)?.rateCode ?? '';

/** The codes that a request carries in the end. Nothing adds any to those of the special rate yet. */
export const getSpecialRateCorporateCodes = (
  _appConfig: AppConfig | undefined,
  promotionCode?: string | null,
  groupCode?: string | null,
) => ({ promotionCode: promotionCode ?? '', groupCode: groupCode ?? '', additionalPromotionCodes: '' });

/** The two codes of a special rate; at most one of them is filled. */
export function getSpecialRateRequestCodes(type: string, coupon: string, appConfig: AppConfig | undefined) {
  const isCorporate = type === SpecialRateType.CORPORATE_CODE;
  const promotionCode = isCorporate ? coupon : getPromotionCodeByRateType(type);
  const groupCode = type === SpecialRateType.GROUP_CODE ? coupon : '';
  return getSpecialRateCorporateCodes(appConfig, promotionCode, groupCode);
}

/** Adds the special rate's code to the parameters of a price request. */
export function getSpecialRatesParams<T extends object>(
  params: T,
  specialRateType: string,
  appConfig: AppConfig | undefined,
  coupon?: string | null,
): T & { promotionCode?: string; invBlockCode?: string } {
  const { promotionCode, groupCode } = getSpecialRateRequestCodes(specialRateType, coupon ?? '', appConfig);
  if (promotionCode) return { ...params, promotionCode };
  return groupCode ? { ...params, invBlockCode: groupCode } : { ...params };
}

const successKeys: Readonly<Record<string, string>> = {
  [SpecialRateType.CORPORATE_CODE]: 'corporateCodeApplied',
  [SpecialRateType.GROUP_CODE]: 'groupCodeApplied',
  [SpecialRateType.STANDARD]: 'standardRateApplied',
};

/** The text's key for the toast after prices at a special rate have come. */
export const getSuccessToastMessage = (specialRateType: string): string =>
  `components.toast.specialRates.${successKeys[specialRateType] ?? 'specialRateApplied'}`;
