import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig } from '@/store/slices/appSlice';

import { resolveAssetUrl } from '../images/imageAddresses';
import { findBrandInfoByBrandId } from './brands';
import { useAppConfig } from './useGetAppConfig';

/** The address of a brand's logo, as `getSingleBrandIconUrl` gives it outside components. */
export function useBrandIconUrl(brandCode?: string | null): string | null {
  const { brandInfo } = useAppConfig();
  const { endpoint } = useAppSelector(selectEnvironmentConfig);
  return resolveAssetUrl(findBrandInfoByBrandId(brandInfo, brandCode)?.brandLogoAndroid, endpoint) ?? null;
}
