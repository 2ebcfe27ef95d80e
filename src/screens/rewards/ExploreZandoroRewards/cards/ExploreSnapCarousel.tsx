/*
 * Lays its children out as equally wide slides in a horizontally snapping row and reports the
 * direction when the row comes to rest on another slide. One computed width serves as the slide's
 * size, the snapping interval and the divisor that turns an offset into an index. The last index
 * is kept in a ref, so updating it causes no render.
 */
import { Children, type ReactNode, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { CardDirection } from '@/analytics/events/clickEvents';
import { theme } from '@/components/theme/theme';
import { SnapScroll } from '@/platform/snapScroll/SnapScroll';

import { EXPLORE_REWARDS_CAROUSEL_SLIDE_WIDTH as SLIDE_WIDTH } from './sizes';

/** On the narrowest phones the cards give way, so that the next one still shows. */
const LEAST_SIGHT = theme.spacing['4xl'];

interface ExploreSnapCarouselProps {
  children: ReactNode;
  accessibilityLabel: string;
  /**
   * Called at most once for each rest, however many slides were passed.
   */
  onSlideChange?: (direction: CardDirection) => void;
  testID: string;
}

/** A row of cards that always rests on the start of one. */
export function ExploreSnapCarousel({ children, accessibilityLabel, onSlideChange, testID }: ExploreSnapCarouselProps) {
  const { width } = useWindowDimensions();
  // The width includes the space before the card. It follows the window, so it is computed anew
  // when that changes, for instance on rotation.
  const slideWidth = Math.min(SLIDE_WIDTH, width - LEAST_SIGHT);
  const lastIndex = useRef(0);
  const reportSlide = (offset: number) => {
    // Rounding absorbs small deviations: with slides of 300, an offset of 590 gives 1.97 and so
    // index 2. Coming from index 0, that is reported as a single step to the right.
    const index = Math.round(offset / slideWidth);
    // Resting on the same slide again, as after a short drag that springs back, reports nothing.
    if (index !== lastIndex.current) onSlideChange?.(index > lastIndex.current ? 'right' : 'left');
    lastIndex.current = index;
  };
  return (
    <View testID={testID}>
      <SnapScroll
        accessibilityLabel={accessibilityLabel}
        contentContainerStyle={styles.row}
        interval={slideWidth}
        isScrollEnabled={Children.count(children) > 1}
        onRest={reportSlide}
        testID={`${testID}-carousel`}
      >
        {Children.map(children, (slide) => (
          <View role="listitem" style={[styles.slide, { maxWidth: slideWidth, width: slideWidth }]}>
            {slide}
          </View>
        ))}
      </SnapScroll>
    </View>
  );
}

const { spacing } = theme;

/**
 * The left padding lies inside the slide's width, so snapping keeps that space in front of the
 * card; the row's right padding gives the last card the same.
 */
const styles = StyleSheet.create({
  row: { paddingRight: spacing.base },
  slide: { flexGrow: 1, paddingLeft: spacing.base },
});
