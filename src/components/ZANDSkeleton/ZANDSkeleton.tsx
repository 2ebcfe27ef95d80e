import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type DimensionValue, type ViewStyle } from 'react-native';
import Animated, { css, useReducedMotion, type CSSAnimationKeyframes } from 'react-native-reanimated';

import { theme } from '@/components/theme/theme';

export type ZANDSkeletonProps = {
  height?: DimensionValue;
  width?: DimensionValue;
  radius?: number | 'square' | 'round';
  show?: boolean;
  /** The gradient's colours; the first one also fills the box. */
  colors?: readonly [string, string, ...string[]];
  testID?: string;
};

/** How many box widths the shimmer layer is wide. */
const BACKGROUND_SIZE = 6;
const SHIMMER_DURATION_MS = 3000;
const SHIMMER_DELAY_MS = 200;
const FADE_MS = 200;
const RADII = { square: 0, round: 99_999 };
const COLORS = [theme.color.foreground.default.primaryInverted, theme.color.border.default.subtle] as const;

/** Stands in for a text, a picture or a button while it loads. Touches pass through it. */
export function ZANDSkeleton({
  height = 32,
  width = 32,
  radius = 8,
  show = true,
  colors = COLORS,
  testID,
}: ZANDSkeletonProps) {
  const isStill = useReducedMotion();
  const borderRadius = typeof radius === 'number' ? radius : RADII[radius];
  return (
    <View style={[styles.box, { borderRadius, height, width }, show && { backgroundColor: colors[0] }]} testID={testID}>
      <Animated.View style={[styles.layer, show && (isStill ? styles.still : motion.sweeping), !show && styles.hidden]}>
        <LinearGradient colors={colors} end={{ x: 1, y: 1 }} start={{ x: 0.1, y: 1 }} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </View>
  );
}

// Percentages are of the layer's own width, so the box need not be measured, and no script runs while it shimmers.
const sweep: CSSAnimationKeyframes<ViewStyle> = {
  from: { transform: [{ translateX: '0%' }] },
  to: { transform: [{ translateX: `${(-100 * (BACKGROUND_SIZE - 1)) / BACKGROUND_SIZE}%` }] },
};

const styles = StyleSheet.create({
  box: { overflow: 'hidden', pointerEvents: 'none' },
  layer: {
    height: '100%',
    transitionDuration: `${FADE_MS}ms`,
    transitionProperty: 'opacity',
    width: `${100 * BACKGROUND_SIZE}%`,
  },
  hidden: { opacity: 0 },
  // Without motion the box shows the gradient's middle, where it stands out from a white screen.
  still: { transform: [{ translateX: '-45%' }] },
});

// React Native's own style sheets don't know keyframes, and say so in browsers.
const motion = css.create({
  sweeping: {
    animationDelay: `${SHIMMER_DELAY_MS}ms`,
    animationDirection: 'alternate',
    animationDuration: `${SHIMMER_DURATION_MS}ms`,
    animationIterationCount: 'infinite',
    animationName: sweep,
  },
});
