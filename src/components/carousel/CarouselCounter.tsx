/*
 * Shows an image icon and a text such as 3/12 in a blurred pill that can be pressed. The numbers
 * are printed as they are given, so the caller counts from 1. The translated label is for
 * accessibility only and doesn't change the text.
 */
import { BlurView } from 'expo-blur';
import type { RefObject } from 'react';
import { Pressable, StyleSheet, type View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

/**
 * The bottom row also sets this width aside when it sizes the dots, so a change here moves both.
 */
export const DEFAULT_IMAGE_COUNTER_WIDTH = 70;

export type CarouselCounterProps = {
  /** The number to show, counted from 1. */
  currentIndex: number;
  totalImages: number;
  counterAccessibilityLabelKey?: string;
  /**
   * Spread after the two numbers, so a `currentItem` or `totalItems` in here replaces them in the
   * label.
   */
  interpolationParams?: Record<string, string | number>;
  testID?: string;
  /**
   * Left out, the pressable is disabled but still drawn.
   */
  onPress?: () => void;
  /** What lies behind, for Android to blur. */
  blurTarget?: RefObject<View | null>;
};

/** The pill that says which picture of how many is shown. */
export function CarouselCounter({
  currentIndex,
  totalImages,
  counterAccessibilityLabelKey,
  interpolationParams,
  testID = 'image-counter',
  onPress,
  blurTarget,
}: CarouselCounterProps) {
  const { t } = useLocale();
  // Without a key nothing is translated, and the pressable gets no label of its own.
  const label =
    counterAccessibilityLabelKey &&
    t(counterAccessibilityLabelKey, { currentItem: currentIndex, totalItems: totalImages, ...interpolationParams });
  return (
    <Pressable
      accessibilityLabel={label}
      accessibilityRole="button"
      disabled={!onPress}
      hitSlop={theme.spacing.md}
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
      testID={testID}
    >
      <BlurView
        blurMethod={blurTarget ? 'dimezisBlurViewSdk31Plus' : 'none'}
        blurTarget={blurTarget}
        intensity={30}
        style={styles.pill}
        tint="light"
      >
        <ZANDIcons height={16} icon="image" width={16} />
        <ZANDText style={styles.text} testID={`${testID}-text`}>
          {`${currentIndex}/${totalImages}`}
        </ZANDText>
      </BlurView>
    </Pressable>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

/**
 * `overflow: 'hidden'` clips the blur to the rounded corners. The fixed width keeps the pill from
 * changing size as the digits do.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
  pill: {
    alignItems: 'center',
    borderRadius: cornerRadius.sm,
    flexDirection: 'row',
    gap: spacing.sm,
    height: 22,
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: spacing.sm,
    width: DEFAULT_IMAGE_COUNTER_WIDTH,
  },
  text: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes.md,
    textAlign: 'center',
  },
});
