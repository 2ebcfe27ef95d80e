import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CarouselImage } from '@/booking/images/types';
import { CameraPanel } from '@/components/carousel/CameraPanel';
import { HeroCarousel, type HeroCarouselProps } from '@/components/carousel/HeroCarousel';
import { SearchResultsIds } from '@/components/PropertyCard/SearchResultsIds';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { BrandBadge } from './BrandBadge';
import { NoPhotos } from './NoPhotos';
import { useIndexChange } from './useIndexChange';

type PassedOn =
  | 'showCounter'
  | 'centerPagination'
  | 'dotsAdjacentToCounter'
  | 'trackHeroDirection'
  | 'bottomSpacing'
  | 'onPress'
  | 'imageTapExclusionRect'
  | 'prefetchImages';

export interface CarouselProps extends Pick<HeroCarouselProps<CarouselImage>, PassedOn> {
  images: readonly CarouselImage[];
  isLoadingImages?: boolean;
  height?: number;
  /** As wide as its place instead of the window, with a loading panel on each photo. */
  enablePropertyCardImageLoadingState?: boolean;
  /** Lies over the lower left corner. */
  brandIconUrl?: string | null;
  onIndexChange?: (previousIndex: number, index: number) => void;
  /** Replaces the event that a press on a photo sends. */
  onImagePressAnalytics?: () => void;
}

export const CAROUSEL_HEIGHT = 137;

/** A strip of photos to swipe through, with the brand's logo; says so while they load and when there are none. */
export function Carousel({
  images,
  isLoadingImages = false,
  height = CAROUSEL_HEIGHT,
  enablePropertyCardImageLoadingState: isCard = false,
  brandIconUrl,
  onIndexChange,
  onImagePressAnalytics,
  showCounter = false,
  centerPagination = true,
  bottomSpacing = theme.spacing.sm,
  ...others
}: CarouselProps) {
  const { t } = useLocale();
  const [width, setWidth] = useState<number>();
  const [drawnImages, setDrawnImages] = useState<readonly CarouselImage[]>();
  const reportIndex = useIndexChange(onIndexChange);
  const isDrawn = drawnImages === images;

  const loadingPanel = (
    <CameraPanel
      iconTestID={SearchResultsIds.propertyCardCarouselLoadingIcon}
      style={styles.rounded}
      testID={SearchResultsIds.propertyCardCarouselLoading}
      textTestID={SearchResultsIds.propertyCardCarouselLoadingText}
      words={t('common.loading')}
    />
  );
  if (images.length === 0) {
    return (
      <View style={{ height }} testID={SearchResultsIds.propertyCardCarouselContainer}>
        {isLoadingImages ? loadingPanel : <NoPhotos onPress={others.onPress} />}
        {!isLoadingImages && <BrandBadge key={brandIconUrl} uri={brandIconUrl} />}
      </View>
    );
  }
  const isCovered = !isCard && (isLoadingImages || !isDrawn);
  return (
    <View
      onLayout={isCard ? ({ nativeEvent }) => setWidth(nativeEvent.layout.width) : undefined}
      style={{ height }}
      testID={SearchResultsIds.propertyCardCarouselContainer}
    >
      <HeroCarousel
        {...others}
        {...accessibilityKeys}
        bottomSpacing={bottomSpacing}
        centerPagination={centerPagination}
        enablePropertyCardImageLoadingState={isCard}
        height={height}
        horizontalSpacing={isCard ? 0 : theme.spacing['2xl']}
        interpolationParams={{ carouselTitle: t('book.searchResults.carouselTitle') }}
        items={images}
        onFirstImageLoad={() => setDrawnImages(images)}
        onImageTapAnalytics={onImagePressAnalytics}
        onIndexChange={reportIndex}
        showCounter={showCounter}
        width={isCard ? width : undefined}
      />
      {isCovered && loadingPanel}
      {isDrawn && !isCovered && <BrandBadge key={brandIconUrl} uri={brandIconUrl} />}
    </View>
  );
}

const accessibilityKeys = {
  noImagesAvailableKey: 'components.heroCarousel.carousel.noImagesAvailable',
  accessibilityLabelKey: 'components.heroCarousel.carousel.image.altText',
  accessibilityHintKey: 'components.heroCarousel.carousel.image.accessibilityHint',
  containerAccessibilityLabelKey: 'components.heroCarousel.carousel.container.accessibilityLabel',
  containerAccessibilityHintKey: 'components.heroCarousel.carousel.container.accessibilityHint',
  counterAccessibilityLabelKey: 'components.heroCarousel.carousel.counter.accessibilityLabel',
};

const styles = StyleSheet.create({ rounded: { borderRadius: theme.cornerRadius.md } });
