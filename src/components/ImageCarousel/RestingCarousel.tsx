import { memo } from 'react';

import type { CarouselImage } from '@/booking/images/types';
import { HeroCarousel, type HeroCarouselProps } from '@/components/carousel/HeroCarousel';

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
