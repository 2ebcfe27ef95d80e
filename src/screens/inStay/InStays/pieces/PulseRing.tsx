import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { theme } from '@/components/theme/theme';
import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';

/** Of the hub's button and the rings around it. */
export const CIRCLE_SIZE = 199;

const CYCLE_MS = 1600;
const easing = Easing.out(Easing.quad);
/** Thirds of a cycle. */
const KEYFRAME_STOPS = [0, easing(1 / 3), easing(2 / 3), 1];

interface PulseRingProps {
  delayMs: number;
  /** One for each third of a cycle, with the first and the last. */
  scales: readonly [number, number, number, number];
  peakOpacity: number;
  testID?: string;
}

export const PULSE_RING_A = { scales: [1, 1.055, 1.115, 1.17], peakOpacity: 0.2 } as const;
export const PULSE_RING_B = { scales: [1, 1.115, 1.181, 1.241], peakOpacity: 0.1 } as const;

/** Leaves the button's edge again and again, and fades. It rests under other screens, and where no movement is wanted. */
export function PulseRing({ delayMs, scales, peakOpacity, testID }: PulseRingProps) {
  const progress = useSharedValue(0);
  const isFocused = useSafeIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    progress.set(withDelay(delayMs, withRepeat(withTiming(1, { duration: CYCLE_MS, easing }), -1)));
    return () => progress.set(0);
  }, [delayMs, isFocused, progress]);

  const pulse = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), KEYFRAME_STOPS, [0, peakOpacity, peakOpacity, 0]),
    transform: [{ scale: interpolate(progress.get(), KEYFRAME_STOPS, [...scales]) }],
  }));
  return <Animated.View style={[styles.ring, pulse]} testID={testID} />;
}

const styles = StyleSheet.create({
  ring: {
    borderColor: theme.global.white['100%'],
    borderRadius: theme.cornerRadius.xlg,
    borderWidth: 1,
    height: CIRCLE_SIZE,
    left: 0,
    pointerEvents: 'none',
    position: 'absolute',
    top: 0,
    width: CIRCLE_SIZE,
  },
});
