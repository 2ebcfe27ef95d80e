import { settings } from '@/platform/settings/settings';

/** Brands that are a level of a larger brand, each with that brand. Their hotels have content of their own. */
export const TIER_TO_PARENT_BRAND_CODES: Readonly<Record<string, string>> = Object.fromEntries(
  settings.tierBrands.map((pair) => pair.split(':')),
);

export const TIER_BRAND_CODES: readonly string[] = Object.keys(TIER_TO_PARENT_BRAND_CODES);
export const PARENT_BRAND_CODES: ReadonlySet<string> = new Set(Object.values(TIER_TO_PARENT_BRAND_CODES));
export const UMBRELLA_BRAND_CODE = 'ZAN';
export const EXCLUDED_FROM_CROSS_SELL: ReadonlySet<string> = new Set(['ZAN', 'ZR']);
