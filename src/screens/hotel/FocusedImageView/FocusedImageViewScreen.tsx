import { type RouteProp, useFocusEffect, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getPictureAddress } from '@/components/carousel/getPictureAddress';
import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { theme } from '@/components/theme/theme';
import { ZANDBlurButton } from '@/components/ZANDBlurButton/ZANDBlurButton';
import type { CarouselImage } from '@/content/images/types';
import { useLocale } from '@/content/useLocale';
import { useGoBackWith } from '@/navigation/handBack';
import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { getAdjustableProps } from '@/platform/adjustable/getAdjustableProps';
import { prefetchImages } from '@/platform/imageCache/imageCache';
import { letPhoneTurn } from '@/platform/orientation/orientation';

import { PictureFooter } from './PictureFooter';
import { ZoomableImage } from './ZoomableImage';

const nothing = { images: [], currentIndex: 0 };

/** One picture of a list, as large as the screen. The phone may be turned. */
export function FocusedImageViewScreen() {
  const { t } = useLocale();
  const { top, left } = useSafeAreaInsets();
  const { images, currentIndex: openedIndex } =
    useRoute<RouteProp<RouteParams, typeof Screens.FocusedImageView>>().params ?? nothing;
  const [index, setIndex] = useState(openedIndex);
  const goBackWith = useGoBackWith(Screens.FocusedImageView);
  const image = images[index];

  useFocusEffect(letPhoneTurn);
  useEffect(() => fetchNeighbours(images, index), [images, index]);

  const step = (distance: number) => setIndex((last) => (images[last + distance] ? last + distance : last));
  const showNext = () => step(1);
  const showPrevious = () => step(-1);
  const close = () => goBackWith({ currentIndex: openedIndex });

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar style="light" />
      <ZANDBlurButton
        accessibilityLabel={t('components.zandBlurButton.accessibilityLabel', {
          description: t('book.propertyOverview.imageGallery.focusedImageView.backButtonAccessibilityLabel'),
        })}
        icon="chevronLeft"
        iconStroke={theme.color.background.default.lightest}
        onPress={close}
        style={{ left: left + theme.spacing.md, top: top + theme.spacing.lg }}
      />
      <View
        {...getAdjustableProps({
          label: image?.altText || image?.title || '',
          value: index + 1,
          count: images.length,
          valueText: `${index + 1} / ${images.length}`,
          incrementLabel: t('components.heroCarousel.carousel.next'),
          decrementLabel: t('components.heroCarousel.carousel.previous'),
          onIncrement: showNext,
          onDecrement: showPrevious,
        })}
        style={styles.picture}
      >
        <ZoomableImage
          onClose={close}
          onSwipeLeft={showNext}
          onSwipeRight={showPrevious}
          testID="focused-image"
          uri={image?.asset._dmS7Url ?? ''}
        />
      </View>
      <PictureFooter count={images.length} index={index} title={image?.title} />
    </View>
  );
}

/** So that a swipe shows the next picture at once. */
function fetchNeighbours(images: readonly CarouselImage[], index: number) {
  const addresses = [images[index + 1], images[index - 1]].flatMap((image) =>
    image ? getPictureAddress(image.asset._dmS7Url) : [],
  );
  prefetchImages(addresses).catch(() => undefined);
}

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.global.black['100%'], flex: 1 },
  picture: { flex: 1 },
});
