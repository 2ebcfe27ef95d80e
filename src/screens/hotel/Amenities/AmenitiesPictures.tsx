/*
 * Shows the hotel's pictures in a carousel that opens a full gallery when pressed. Both are fed
 * from one list, and a picture that fails in either is reported back to useLoadableImages, which
 * drops it from both.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';

import { HeroCarousel } from '@/components/carousel/HeroCarousel';
import { ImageGalleryBottomSheet } from '@/components/ImageGallery/ImageGalleryBottomSheet';
import { useImageGallery } from '@/components/ImageGallery/useImageGallery';
import { useGutter } from '@/components/PropertyCard/useGutter';
import { theme } from '@/components/theme/theme';
import type { CarouselImage } from '@/content/images/types';

import { AmenitiesScreenIds } from './AmenitiesScreenIds';
import { useLoadableImages } from './useLoadableImages';

const texts = 'book.propertyOverview.amenities.upscaleImageCarousel';

/** The pool, the spa, the restaurants: from edge to edge, above the words. */
export function AmenitiesPictures({ images: given }: { images: readonly CarouselImage[] }) {
  // The carousel is square until that takes more than 60% of the window's height: 400 by 800 gives
  // a height of 400, while 1000 by 800 gives 480.
  const { width, height } = useWindowDimensions();
  // The carousel's side margins are negative by the gutter, or by the medium spacing where that is
  // larger, which draws it out beyond the column around it.
  const gutter = useGutter();
  const { images, markImageFailed } = useLoadableImages(given);
  // The gallery takes the filtered list, not the given one, so that its positions match the
  // carousel's slides.
  const { openGallery, galleryProps } = useImageGallery(images);
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (images.length === 0) return null;
  return (
    <>
      <HeroCarousel
        accessibilityHintKey={`${texts}.accessibilityHint`}
        accessibilityLabelKey={`${texts}.altText`}
        bottomSpacing={theme.spacing.md}
        containerAccessibilityHintKey={`${texts}.container.accessibilityHint`}
        containerAccessibilityLabelKey={`${texts}.container.accessibilityLabel`}
        counterAccessibilityLabelKey={`${texts}.counter.accessibilityLabel`}
        height={Math.min(width, height * 0.6)} // on a wide screen a square would hide the words
        items={images}
        noImagesAvailableKey={`${texts}.noImagesAvailable`}
        onCounterPress={openGallery}
        onPress={openGallery}
        onSlideLoadError={markImageFailed}
        showCounter
        style={[styles.pictures, { marginHorizontal: -Math.max(gutter, spacing.md) }]}
        testID={AmenitiesScreenIds.imageCarousel}
        trackHeroDirection
        width={width}
      />
      <ImageGalleryBottomSheet {...galleryProps} onImageLoadError={markImageFailed} />
    </>
  );
}

const { color, spacing } = theme;

const styles = StyleSheet.create({
  pictures: {
    backgroundColor: color.background.default.subtle,
    marginBottom: spacing.base,
    marginTop: -spacing.base,
  },
});
