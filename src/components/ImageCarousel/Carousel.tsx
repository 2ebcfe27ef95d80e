import { useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CameraPanel } from '@/components/carousel/CameraPanel';
import type { HeroCarouselProps } from '@/components/carousel/HeroCarousel';
import { photoTexts } from '@/components/carousel/photoTexts';
import { SearchResultsIds } from '@/components/PropertyCard/SearchResultsIds';
import { theme } from '@/components/theme/theme';
import type { CarouselImage } from '@/content/images/types';
import { useLocale } from '@/content/useLocale';

import { BrandBadge } from './BrandBadge';
import { FirstPhoto } from './FirstPhoto';
import { NoPhotos } from './NoPhotos';
import { RestingCarousel, useRest } from './RestingCarousel';
import { useIndexChange } from './useIndexChange';

type PassedOn =
  | 'showCounter'
  | 'centerPagination'
  | 'dotsAdjacentToCounter'
  | 'trackHeroDirection'
  | 'bottomSpacing'
  | 'horizontalSpacing'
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
/** Rows that scroll past never get a carousel, which costs more than all the rest of a card. */
const CARD_REST_MS = 500;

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
  horizontalSpacing = isCard ? 0 : theme.spacing['2xl'],
  ...others
}: CarouselProps) {
  const { t } = useLocale();
  const [width, setWidth] = useState(0);
  const [drawnImages, setDrawnImages] = useState<readonly CarouselImage[]>();

  const [firstPhoto] = images;
  const firstAddress = firstPhoto?.asset._dmS7Url ?? '';
  const reportIndex = useIndexChange(firstAddress, onIndexChange);
  // Lists put another hotel into a row that has left the screen.
  const hasRested = useRest(firstAddress, isCard ? CARD_REST_MS : 0);
  // Taking away the carousel of the row's last hotel costs as much, and waits until the new hotel can be seen.
  const hasCarousel = useDeferredValue(hasRested) || hasRested;
  const isDrawn = drawnImages === images;
  const markAsDrawn = () => setDrawnImages(images);
  const press = () => {
    onImagePressAnalytics?.();
    others.onPress?.();
  };
  const isCovered = firstPhoto ? !isCard && (isLoadingImages || !isDrawn) : isLoadingImages;
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={{ height }}
      testID={SearchResultsIds.propertyCardCarouselContainer}
    >
      {firstPhoto && isCard && (
        <FirstPhoto
          image={firstPhoto}
          onLoad={markAsDrawn}
          onPress={press}
          style={[styles.card, hasCarousel && !hasRested && styles.cover]}
        />
      )}
      {firstPhoto && hasCarousel && width > 0 ? (
        <RestingCarousel
          {...others}
          {...photoTexts}
          bottomSpacing={bottomSpacing}
          centerPagination={centerPagination}
          enablePropertyCardImageLoadingState={isCard}
          height={height}
          horizontalSpacing={horizontalSpacing}
          isCovered={!hasRested}
          interpolationParams={{ carouselTitle: t('book.searchResults.carouselTitle') }}
          items={images}
          onFirstImageLoad={markAsDrawn}
          onImageTapAnalytics={onImagePressAnalytics}
          onIndexChange={reportIndex}
          showCounter={showCounter}
          style={isCard && styles.card}
          width={isCard ? width : undefined}
        />
      ) : null}
      {!firstPhoto && !isLoadingImages && <NoPhotos onPress={others.onPress} style={isCard && styles.card} />}
      {isCovered && (
        <CameraPanel
          iconTestID={SearchResultsIds.propertyCardCarouselLoadingIcon}
          style={isCard ? styles.card : styles.panel}
          testID={SearchResultsIds.propertyCardCarouselLoading}
          textTestID={SearchResultsIds.propertyCardCarouselLoadingText}
          words={t('common.loading')}
        />
      )}
      {!isCovered && (isDrawn || !firstPhoto) && <BrandBadge key={brandIconUrl} uri={brandIconUrl} />}
    </View>
  );
}

const { md: borderRadius } = theme.cornerRadius;

const styles = StyleSheet.create({
  card: { borderTopLeftRadius: borderRadius, borderTopRightRadius: borderRadius, overflow: 'hidden' },
  cover: { zIndex: 1 },
  panel: { borderRadius },
});
