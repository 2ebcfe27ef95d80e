import { useState } from 'react';

import { useCredentials } from '@/auth/useCredentials';

import type { SearchResultsBanner } from './searchAlertContent';
import { useGetBanners } from './useGetBanners';

const noBanners: SearchResultsBanner[] = [];

const findPromotion = (banners: readonly SearchResultsBanner[], audiences: readonly string[]) =>
  banners.find(({ type, userState }) => type === 'promo-banner' && audiences.some((name) => userState?.includes(name)));

/** At most one banner: the one for guests or the one for members. */
export function useSearchResultsBanners() {
  const { isAuthenticated } = useCredentials();
  const { data, isLoading, error } = useGetBanners();
  // One that comes after the hotels waits for the next list: it must not move under the finger that presses a hotel.
  const [isInTime] = useState(data !== undefined);
  const banners = isInTime && data ? data : noBanners;
  return {
    unauthBanner: isAuthenticated ? undefined : findPromotion(banners, ['unauthenticated']),
    authBanner: isAuthenticated ? findPromotion(banners, ['authenticated', 'authenticated-member']) : undefined,
    isLoading,
    error,
  };
}
