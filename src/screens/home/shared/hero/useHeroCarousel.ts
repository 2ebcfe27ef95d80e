/*
 * Loads the hero's slides in the current language once the API clients are ready, and prefetches
 * whichever slides it returns. The built-in slides stand in while the request is pending, and
 * again if it fails with nothing to show.
 */
import { useQuery } from '@tanstack/react-query';

import { useSlidePrefetch } from '@/components/carousel/useSlidePrefetch';
import { getHeroCarouselQuery } from '@/content/contentQueries';
import { FALLBACK_CAROUSEL_ITEMS } from '@/content/fallbackCarousel';
import type { HeroCarouselContentItem } from '@/content/types';
import { useAppSelector } from '@/store/hooks';
import { selectApiClientsReady, selectLanguage } from '@/store/slices/appSlice';

/**
 * One shared array keeps the same identity between renders.
 */
const NO_SLIDES: HeroCarouselContentItem[] = [];

/** The slides of the home page's hero. They are never missing because a request has failed. */
export function useHeroCarousel() {
  const { data, isLoading, error } = useQuery({
    ...getHeroCarouselQuery(useAppSelector(selectLanguage)),
    enabled: useAppSelector(selectApiClientsReady),
    placeholderData: FALLBACK_CAROUSEL_ITEMS,
    refetchOnReconnect: true,
  });
  const loaded = data?.items ?? NO_SLIDES;
  // The placeholder covers only a pending query, so a failed one needs its own fallback. An empty
  // list without an error stays empty.
  const items = error && loaded.length === 0 ? FALLBACK_CAROUSEL_ITEMS.items : loaded;
  return { data: items, isLoading, error, processedImages: useSlidePrefetch(items, true) };
}
