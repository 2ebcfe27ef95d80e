/*
 * Lays out one row at the bottom of a carousel: an optional caption, then the dots, then the
 * counter. The index and count feed the counter, while the shared progress goes straight to the
 * dots. Widths are worked out from the carousel's width, so that dots and counter fit beside each
 * other.
 */
import type { ComponentProps, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';

import { cardDescriptionToPlainText } from '@/components/richText/plainText';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { CarouselCounter, DEFAULT_IMAGE_COUNTER_WIDTH } from './CarouselCounter';
import { HeroCarouselIds } from './HeroCarouselIds';
import { HeroCarouselPagination } from './pagination/HeroCarouselPagination';
import type { CarouselAccessibilityKeys, HeroCarouselItem } from './types';

/**
 * Goes through `theme` because the `spacing` constant is set further down; reading that here would
 * throw while the module loads.
 */
export const DEFAULT_BOTTOM_SPACING = theme.spacing['3xl'];

export type BottomRowProps = {
  paginationTestID?: string;
  /**
   * Shown by default, but drawn only when there is more than one item.
   */
  showCounter?: boolean;
  /**
   * Without it the counter is still drawn, but can't be pressed.
   */
  onCounterPress?: () => void;
  /** Centres the dots in the free width. */
  centerPagination?: boolean;
  /** Keeps no extra gap between dots and counter. */
  dotsAdjacentToCounter?: boolean;
  showCaption?: boolean;
  bottomSpacing?: number;
  /**
   * Taken off the row's width, which leaves this gap on the right as the row starts at 0; the
   * caption gets the same gap on its left.
   */
  horizontalSpacing?: number;
  /**
   * Brings in the whole row, caption and counter included, not the dots alone.
   */
  paginationEntering?: ComponentProps<typeof Animated.View>['entering'];
};

type CarouselBottomRowProps = BottomRowProps & {
  item?: HeroCarouselItem;
  /**
   * Counted from 0; the counter is given one more.
   */
  currentIndex: number;
  count: number;
  width: number;
  progress: SharedValue<number>;
  testID: string;
  accessibilityKeys: CarouselAccessibilityKeys;
  blurTarget: RefObject<View | null>;
};

/** Caption, dots and counter, laid over the slides. */
export function CarouselBottomRow({
  paginationTestID,
  showCounter = true,
  onCounterPress,
  centerPagination = false,
  dotsAdjacentToCounter = false,
  showCaption = false,
  bottomSpacing = DEFAULT_BOTTOM_SPACING,
  horizontalSpacing = theme.spacing.base,
  paginationEntering,
  item,
  currentIndex,
  count,
  width,
  progress,
  testID,
  accessibilityKeys,
  blurTarget,
}: CarouselBottomRowProps) {
  // An empty text leaves the caption out altogether, so the dots and counter sit at the right end
  // unless the dots are centred.
  const caption = showCaption ? cardDescriptionToPlainText(item?.caption) : '';
  // The limit takes off the side gaps, the gap between the row's children and the counter's width.
  // With a width of 400 and, for example, 16 for both spacings, it is 400 - 48 - 70 = 282.
  const dotsWindow = {
    marginRight: showCounter && !dotsAdjacentToCounter ? DEFAULT_IMAGE_COUNTER_WIDTH + spacing.xs : 0,
    maxWidth: width - (2 * horizontalSpacing + spacing.base) - DEFAULT_IMAGE_COUNTER_WIDTH,
  };
  return (
    <Animated.View
      entering={paginationEntering}
      style={[styles.row, { bottom: bottomSpacing, width: width - horizontalSpacing }]}
    >
      {caption ? (
        <ZANDText
          ellipsizeMode="tail"
          numberOfLines={1}
          style={[styles.caption, { marginLeft: horizontalSpacing }]}
          testID={HeroCarouselIds.caption}
        >
          {caption}
        </ZANDText>
      ) : null}
      <View style={centerPagination && styles.centered}>
        <HeroCarouselPagination
          activeDotStyle={styles.activeDot}
          containerStyle={dotsWindow}
          dotStyle={styles.dot}
          length={count}
          progress={progress}
          testID={paginationTestID}
        />
      </View>
      {showCounter && count > 1 ? (
        <CarouselCounter
          blurTarget={blurTarget}
          counterAccessibilityLabelKey={accessibilityKeys.counterAccessibilityLabelKey}
          currentIndex={currentIndex + 1}
          interpolationParams={accessibilityKeys.interpolationParams}
          onPress={onCounterPress}
          testID={`${testID}-counter`}
          totalImages={count}
        />
      ) : null}
    </Animated.View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;
const WHITE = color.background.default.lightest;

/**
 * `box-none` on the row lets touches between its children reach the slides beneath, while the
 * counter can still be pressed.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.base,
    justifyContent: 'flex-end',
    left: 0,
    pointerEvents: 'box-none',
    position: 'absolute',
  },
  caption: { ...typography.fonts.medium.normal, color: WHITE, flex: 1, fontSize: typography.fontSizes.sm },
  centered: { alignItems: 'center', flex: 1 },
  dot: { backgroundColor: WHITE, borderRadius: cornerRadius.lg },
  activeDot: { backgroundColor: WHITE, height: 8, width: 8 },
});
