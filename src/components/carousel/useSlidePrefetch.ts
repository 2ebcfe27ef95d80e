import { useEffect, useState } from 'react';

import { recursivePrefetch } from '@/content/images/recursivePrefetch';

import type { HeroCarouselItem } from './types';

/** Fetches the slides' pictures one after another, again for each new list of slides, and says which are done. */
export function useSlidePrefetch(items: readonly HeroCarouselItem[], isEnabled: boolean): ReadonlySet<string> {
  const [processedImages, setProcessedImages] = useState<ReadonlySet<string>>(new Set());

  useEffect(() => {
    if (!isEnabled) return;
    const token = { cancelled: false };
    void recursivePrefetch(items, setProcessedImages, 0, new Set(), token);
    return () => {
      token.cancelled = true;
    };
  }, [items, isEnabled]);

  return processedImages;
}
