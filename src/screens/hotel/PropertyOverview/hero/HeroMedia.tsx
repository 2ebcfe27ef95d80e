import { HeroCarousel } from '@/components/carousel/HeroCarousel';
import { photoTexts } from '@/components/carousel/photoTexts';
import { ImageGalleryBottomSheet } from '@/components/ImageGallery/ImageGalleryBottomSheet';
import { PropertyOverviewIds } from '@/components/PropertyOverviewIds';
import { theme } from '@/components/theme/theme';
import type { CarouselImage } from '@/content/images/types';
import { useLocale } from '@/content/useLocale';

import { useHeroMedia } from './useHeroMedia';

interface HeroMediaProps {
  photos: readonly CarouselImage[];
  height: number;
  isScreenFocused: boolean;
  onFirstImageLoad: () => void;
}

/** The photos to swipe through, with the gallery and the film behind them. */
export function HeroMedia({ photos, isScreenFocused, ...props }: HeroMediaProps) {
  const { t } = useLocale();
  const { carouselProps, galleryProps } = useHeroMedia(photos, isScreenFocused);
  return (
    <>
      <HeroCarousel
        {...photoTexts}
        {...carouselProps}
        {...props}
        bottomSpacing={theme.spacing['2xl'] + theme.spacing.xs}
        dotsAdjacentToCounter
        interpolationParams={{ carouselTitle: t('book.propertyOverview.carouselTitle') }}
        isScreenFocused={isScreenFocused}
        items={photos}
        prefetchImages={false}
        showCounter
        testID={PropertyOverviewIds.image}
        trackHeroDirection
      />
      <ImageGalleryBottomSheet {...galleryProps} />
    </>
  );
}
