import { memo, startTransition, useEffect, useState } from 'react';

import { HeroCarousel, type HeroCarouselProps } from '@/components/carousel/HeroCarousel';
import type { CarouselImage } from '@/content/images/types';

interface RestingCarouselProps extends HeroCarouselProps<CarouselImage> {
  isCovered: boolean;
}

/** A carousel that isn't drawn anew while it is covered. */
export const RestingCarousel = memo(
  function RestingCarousel({ isCovered: _isCovered, ...carousel }: RestingCarouselProps) {
    return <HeroCarousel {...carousel} />;
  },
  (_previous, { isCovered }) => isCovered,
);

/** Turns true when the same thing has been shown for a while: what scrolls past never gets so far. */
export function useRest(shown: string, delayMs: number): boolean {
  const [rested, setRested] = useState<string>();
  const hasRested = delayMs === 0 || rested === shown;
  useEffect(() => {
    if (hasRested) return;
    const timer = setTimeout(() => startTransition(() => setRested(shown)), delayMs);
    return () => clearTimeout(timer);
  }, [hasRested, shown, delayMs]);
  return hasRested;
}
