import { useCredentials } from '@/auth/useCredentials';

import type { SearchResultsBanner } from './searchAlertContent';
import { useGetBanners } from './useGetBanners';

const noBanners: SearchResultsBanner[] = [];

const findPromotion = (banners: readonly SearchResultsBanner[], audiences: readonly string[]) =>
  banners.find(({ type, userState }) => type === 'promo-banner' && audiences.some((name) => userState?.includes(name)));

/** At most one banner: the one for guests or the one for members. */
export function useSearchResultsBanners() {
  const { isAuthenticated } = useCredentials();
  const { data = noBanners, isLoading, error } = useGetBanners();
  return {
    unauthBanner: isAuthenticated ? undefined : findPromotion(data, ['unauthenticated']),
    authBanner: isAuthenticated ? findPromotion(data, ['authenticated', 'authenticated-member']) : undefined,
    isLoading,
    error,
  };
}
