import { RateBadgeRateType } from '../constants';
import { asFilledText, asRecords, asStringArray, asText, isRecord, type UnknownRecord } from '../records';
import type { BrandInfo, RateBadge, SupportedLanguage } from './types';

const rateTypes: readonly unknown[] = Object.values(RateBadgeRateType);

const toRateBadge = ({ rateType, rateCodes, corpCode, labelKey, enabled }: UnknownRecord): RateBadge => ({
  rateType: rateType as RateBadgeRateType,
  rateCodes: asStringArray(rateCodes),
  ...(asFilledText(corpCode) ? { corpCode: asFilledText(corpCode) } : {}),
  labelKey: asText(labelKey) ?? 'search.roomsAndRates.rateBadgeAaa',
  enabled: Boolean(enabled),
});

export const normalizeRateBadges = (list: unknown): RateBadge[] | undefined => {
  const badges = asRecords<UnknownRecord>(list).filter(({ rateType }) => rateTypes.includes(rateType));
  return badges.length > 0 ? badges.map(toRateBadge) : undefined;
};

export const normalizeSupportedLanguages = (list: unknown): SupportedLanguage[] =>
  asRecords<UnknownRecord>(list).flatMap((entry) => {
    const code = asFilledText(entry.code);
    if (!code) return [];
    return {
      code,
      translationKey: asText(entry.translationKey) ?? '',
      fallbackLabel: asText(entry.fallbackLabel) ?? code,
      aemLocale: asText(entry.aemLocale) ?? code.toLowerCase(),
    };
  });

/** Logos come as a path, as an address, or as an asset that holds either. */
const toLogoAddress = (logo: unknown): string | null => {
  if (!isRecord(logo)) return asFilledText(logo) ?? null;
  return asFilledText(logo.path) ?? asFilledText(logo._dmS7Url) ?? null;
};

const toBrandInfo = (entry: unknown): BrandInfo => {
  const brand = isRecord(entry) ? entry : {};
  return {
    ...brand,
    brandLogoAndroid: toLogoAddress(brand.brandLogoAndroid),
    brandLogoIos2x: toLogoAddress(brand.brandLogoIos2x),
    brandLogoIos3x: toLogoAddress(brand.brandLogoIos3x),
  };
};

export const normalizeBrandInfo = (list: unknown): BrandInfo[] => (Array.isArray(list) ? list.map(toBrandInfo) : []);
