import { findBrandInfoByBrandId } from '@/content/appConfig/brands';
import { getAppConfigSnapshot } from '@/content/appConfig/getAppConfigSnapshot';
import { TIER_BRAND_CODES } from '@/services/search/brandCodes';

/** The brand under which a hotel's content, pictures and logo are kept: its tier's, when that has content of its own. */
export function getBrandData(brand: string, brandTier: string): string {
  if (!TIER_BRAND_CODES.includes(brandTier.trim().toUpperCase())) return brand;
  return findBrandInfoByBrandId(getAppConfigSnapshot().brandInfo, brandTier) ? brandTier : brand;
}
