/*
 * Draws the row of dots under a carousel and clips it to a window. The state hook turns the styles
 * and the slide count into sizes, and the progress into a sideways shift of the row. Each dot gets
 * the same progress value and works out its own look from it, so a swipe moves row and dots
 * without a render here.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';

import { useLocale } from '@/content/useLocale';

import { HeroCarouselIds } from '../HeroCarouselIds';
import { DOT_SPACING, MAX_VISIBLE_DOTS, type DotStyle } from './dots';
import { PaginationDot } from './PaginationDot';
import { useHeroCarouselPaginationState } from './useHeroCarouselPaginationState';

export type HeroCarouselPaginationProps = {
  length: number;
  /** The carousel's position in slides, written while it moves. */
  progress: SharedValue<number>;
  containerStyle?: StyleProp<ViewStyle>;
  dotStyle?: DotStyle;
  /** What it leaves out is the other dots'. */
  activeDotStyle?: DotStyle;
  /**
   * With fewer slides than this the window shrinks to the slides there are, and the row doesn't
   * shift.
   */
  maxVisibleDots?: number;
  testID?: string;
};

/** One dot for each slide, a few of them visible in a window that moves along with the carousel. */
export function HeroCarouselPagination({
  length,
  progress,
  containerStyle,
  dotStyle,
  activeDotStyle,
  maxVisibleDots = MAX_VISIBLE_DOTS,
  testID,
}: HeroCarouselPaginationProps) {
  const { t } = useLocale();
  const { dots, dotMetrics, containerWidth, containerHeight, trackWidth, trackAnimatedStyle } =
    useHeroCarouselPaginationState({
      length,
      progress,
      dotStyle,
      activeDotStyle,
      maxVisibleDots,
      dotSpacing: DOT_SPACING,
    });
  // A single slide needs no dots. The check follows the hooks, which have to run on every render.
  if (length <= 1) return null;
  // The computed size comes last in the style, so containerStyle can't change it; a different
  // width would cut through dots or show too many.
  return (
    <View
      style={[styles.window, containerStyle, { height: containerHeight, width: containerWidth }]}
      testID={HeroCarouselIds.paginationContainer}
    >
      <Animated.View style={[styles.track, { width: trackWidth }, trackAnimatedStyle]} testID={testID}>
        {dots.map((index) => (
          <PaginationDot
            accessibilityLabel={t('components.heroCarousel.carousel.paginationDot.accessibilityLabel', {
              currentItem: index + 1,
              totalItems: length,
            })}
            index={index}
            key={index}
            length={length}
            metrics={dotMetrics}
            progress={progress}
            testID={testID && `${testID}-dot-${index}`}
          />
        ))}
      </Animated.View>
    </View>
  );
}

/**
 * The window starts its content at the left, so a shift of 0 shows the first dots and negative
 * shifts bring in later ones. The track's gap has to equal the spacing handed to the state hook,
 * which counts the shift in dot widths plus that spacing.
 */
const styles = StyleSheet.create({
  window: { alignItems: 'flex-start', justifyContent: 'center', overflow: 'hidden' },
  track: { alignItems: 'center', flexDirection: 'row', gap: DOT_SPACING },
});
