/*
 * Draws one dot whose size, corners and colour blend between the base and the active look. The
 * blend follows the distance between the carousel's position and the dot's nearest turn of the
 * loop, and is computed in a worklet.
 */
import { View } from 'react-native';
import Animated, { interpolate, interpolateColor, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { getEffectiveDotIndex, type DotMetrics } from './dots';

type PaginationDotProps = {
  index: number;
  length: number;
  progress: SharedValue<number>;
  metrics: { base: DotMetrics; active: DotMetrics };
  accessibilityLabel: string;
  testID?: string;
};

/** Grows into the active dot as its slide comes to the middle. */
export function PaginationDot({ index, length, progress, metrics, accessibilityLabel, testID }: PaginationDotProps) {
  const { base, active } = metrics;
  const animatedStyle = useAnimatedStyle(() => {
    const position = progress.get();
    // Capped at 1, so dots further away keep the base look. For dot 0 of five at position 4.7 the
    // nearest turn is 5 and the distance 0.3; widths of 8 active and 6 base then give 7.4.
    const distance = Math.min(1, Math.abs(position - getEffectiveDotIndex(index, position, length)));
    return {
      width: interpolate(distance, [0, 1], [active.width, base.width]),
      height: interpolate(distance, [0, 1], [active.height, base.height]),
      borderRadius: interpolate(distance, [0, 1], [active.borderRadius, base.borderRadius]),
      backgroundColor: interpolateColor(distance, [0, 1], [active.backgroundColor, base.backgroundColor]),
    };
  });
  return (
    <View accessibilityLabel={accessibilityLabel} accessibilityRole="image" accessible testID={testID}>
      <Animated.View style={[base, animatedStyle]} />
    </View>
  );
}
