import { useEffect, useState } from 'react';

import { getAuthSplashImageFromCarousel } from '@/content/splashPictures';
import { useHeroCarousel } from '@/screens/home/shared/hero/useHeroCarousel';

import { checkImageCache } from './checkImageCache';
import { useGetSplashScreen } from './useGetSplashScreen';

/** Found while the intro plays, for the screen that follows it: no picture changes before the guest's eyes. */
const found = new Map<string, string>();

function useCachedImage(address?: string): string | undefined {
  const [image, setImage] = useState(() => address && found.get(address));
  useEffect(() => {
    if (!address) return;
    let isStale = false;
    void checkImageCache(address).then((path) => {
      found.set(address, path);
      if (!isStale) setImage(path);
    });
    return () => {
      isStale = true;
    };
  }, [address]);
  return address && image;
}

/** The pictures of both splash screens, from the device whenever it has them. */
export function useSplashScreenWrapper() {
  const { data: slides, isLoading } = useHeroCarousel();
  const { unAuthImageUrl } = useGetSplashScreen();
  const authImageUrl = getAuthSplashImageFromCarousel(slides);
  return {
    authImageUrl,
    unAuthImageUrl,
    cachedAuthImage: useCachedImage(authImageUrl),
    cachedUnAuthImage: useCachedImage(unAuthImageUrl),
    isLoading,
  };
}
