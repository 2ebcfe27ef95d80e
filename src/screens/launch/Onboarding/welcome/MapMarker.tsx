/*
 * Draws a pin over two rings, all driven by shared values that the caller animates. Opacity and
 * top act on the whole marker, rings included. The rings share one value for their width,
 * multiplied differently for each, and have an opacity of their own.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';

import type { MarkerValues } from './mapAnimations';

/** How often the rings are as wide as the value that makes them grow. */
const MARKER_SPLASH_OUTER_DIAMETER_MULTIPLIER = 6;
/**
 * While the value goes from 8 to 10, the outer ring grows from 48 to 60 points and the inner one
 * from 42 to 52.5.
 */
const MARKER_SPLASH_INNER_DIAMETER_MULTIPLIER = 5.25;
/** In the marker's own points: just above the pin's tip. */
const RING_CENTER = { x: 14, y: 30 };

interface MapMarkerProps {
  size: { width: number; height: number };
  values: MarkerValues;
  style?: StyleProp<ViewStyle>;
}

/** A pin, and rings around its tip. */
export function MapMarker({ size, values, style }: MapMarkerProps) {
  // Here borderWidth is not the thickness of a line, which the styles fix at 2 and 1.5, but the
  // value that the diameters come from.
  const { opacity, top, borderWidth } = values;
  const drop = useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ translateY: top.get() }] }));
  const outer = useRing(borderWidth, MARKER_SPLASH_OUTER_DIAMETER_MULTIPLIER, values.borderOpacityOuter);
  const inner = useRing(borderWidth, MARKER_SPLASH_INNER_DIAMETER_MULTIPLIER, values.borderOpacityInner);
  return (
    <Animated.View style={[size, style, drop]}>
      <Animated.View style={[styles.ring, styles.outer, outer]} />
      <Animated.View style={[styles.ring, styles.inner, inner]} />
      <ZANDIcons {...size} icon="pinInverted" />
    </Animated.View>
  );
}

/**
 * Left and top follow the diameter, so the ring grows around RING_CENTER and not from its corner.
 * At a diameter of 48 it lies at left 14 - 24 = -10 and top 30 - 24 = 6.
 */
function useRing(width: SharedValue<number>, multiplier: number, opacity: SharedValue<number>) {
  return useAnimatedStyle(() => {
    const diameter = width.get() * multiplier;
    return {
      borderRadius: diameter / 2,
      height: diameter,
      left: RING_CENTER.x - diameter / 2,
      opacity: opacity.get(),
      top: RING_CENTER.y - diameter / 2,
      width: diameter,
    };
  });
}

const styles = StyleSheet.create({
  ring: { borderColor: theme.onboarding.welcomeMapAccent, position: 'absolute' },
  outer: { borderWidth: 2 },
  inner: { borderWidth: 1.5 },
});
