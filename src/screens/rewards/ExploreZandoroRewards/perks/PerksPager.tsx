/*
 * Shows slides one screen width at a time, with dots below and an invisible layer above that makes
 * the row adjustable without a swipe. The shared progress value moves the dots, while the state
 * holds the index of the slide last snapped to and feeds the adjustable layer. A step from that
 * layer scrolls the carousel, and the snap that follows updates the state.
 */
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Carousel, type CarouselRef } from 'react-native-reanimated-carousel';

import { HeroCarouselPagination } from '@/components/carousel/pagination/HeroCarouselPagination';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { getAdjustableProps } from '@/platform/adjustable/getAdjustableProps';
import { countSlowSwipes } from '@/platform/swipe/countSlowSwipes';
import { swipeTouchAction } from '@/platform/swipe/swipeTouchAction';

import { PerksSlideCard } from './PerksSlideCard';
import type { PerksSlide } from './usePerksSlides';

/**
 * A fixed height, passed to the carousel along with the width, so a slide's content has to fit
 * into it.
 */
const MEMBER_PERKS_CAROUSEL_HEIGHT = 344;
/**
 * Limits how many slides the carousel renders at a time.
 */
const MOUNTED_SLIDES = 3;

interface PerksPagerProps {
  slides: PerksSlide[];
  /**
   * Read at mount only: the shared value and the state take it as their first value. A later
   * change needs a new mount, which a new key brings.
   */
  startIndex: number;
  testID: string;
}

/** One level for each page, and the dots that say how many there are. */
export function PerksPager({ slides, startIndex, testID }: PerksPagerProps) {
  const { width } = useWindowDimensions();
  const carousel = useRef<CarouselRef>(null);
  // Follows the drag in fractions without rendering React again. The state below holds whole
  // places and changes on a snap.
  const progress = useSharedValue(startIndex);
  const [currentIndex, setCurrentIndex] = useState(startIndex);

  // Scrolls without setting currentIndex, so that the state has one source, the carousel's own
  // snap.
  const adjustable = useAdjustableLevels(slides, currentIndex, (index) =>
    carousel.current?.scrollTo({ index, animated: true }),
  );
  return (
    <View style={styles.pager} testID={testID}>
      <View>
        <Carousel
          data={slides}
          defaultIndex={startIndex}
          itemSize={width}
          loop={false}
          onConfigurePanGesture={(pan) => {
            // Beyond these, the touch is a swipe, or leaves the page to scroll.
            pan.activeOffsetX([-10, 10]).failOffsetY([-5, 5]);
            pan.config.touchAction = swipeTouchAction;
            countSlowSwipes(pan);
          }}
          onSnapToItem={setCurrentIndex}
          progress={progress}
          ref={carousel}
          renderItem={({ item }) => <PerksSlideCard slide={item} testID={`${testID}-slide-${item.tierCode}`} />}
          renderWindowSize={MOUNTED_SLIDES}
          scrollEnabled={slides.length > 1}
          style={{ height: MEMBER_PERKS_CAROUSEL_HEIGHT, width }}
          testID={`${testID}-carousel`}
        />
        <View {...adjustable} style={styles.adjustable} />
      </View>
      <HeroCarouselPagination
        activeDotStyle={styles.activeDot}
        dotStyle={styles.dot}
        length={slides.length}
        progress={progress}
        testID={`${testID}-pagination`}
      />
    </View>
  );
}

/** For screen readers and the keyboard. */
function useAdjustableLevels(slides: PerksSlide[], currentIndex: number, show: (index: number) => void) {
  const { t } = useLocale();
  // Undefined when there are no slides; the label then becomes an empty string.
  const current = slides[currentIndex];
  const moveTo = (index: number) => {
    // Stops at both ends: from place 0 a step back asks for slides[-1], which is undefined, so
    // nothing scrolls.
    if (slides[index]) show(index);
  };
  // Places are told from one: index 0 of four slides reads as value 1 with count 4.
  return getAdjustableProps({
    label: [current?.title, current?.subtitle].filter(Boolean).join('. '),
    value: currentIndex + 1,
    count: slides.length,
    incrementLabel: t('components.heroCarousel.carousel.next'),
    decrementLabel: t('components.heroCarousel.carousel.previous'),
    onIncrement: () => moveTo(currentIndex + 1),
    onDecrement: () => moveTo(currentIndex - 1),
  });
}

const { cornerRadius, global, spacing } = theme;

const styles = StyleSheet.create({
  pager: { alignItems: 'center', gap: spacing.base },
  adjustable: {
    ...StyleSheet.absoluteFill,
    borderRadius: cornerRadius.lg,
    marginHorizontal: spacing.base,
    pointerEvents: 'none',
  },
  dot: { backgroundColor: global.white['35%'], height: 6, width: 6 },
  activeDot: { backgroundColor: global.white['100%'], borderRadius: 4, height: 8, width: 8 },
});
