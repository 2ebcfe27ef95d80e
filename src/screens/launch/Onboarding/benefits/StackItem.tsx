/*
 * Renders one card at the bottom edge of its container and animates it between the offsets that
 * belong to its role. The shared values take the start of the role at mounting only; after that an
 * effect runs them to the end of whatever role comes. So a card that keeps its key and turns from
 * bottom to top glides from 0 to -56.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { theme } from '@/components/theme/theme';

/**
 * Offsets are points from the resting place at the bottom, negative ones upwards. Exiting has to
 * start where top ends, since the leaving card is mounted anew under another key and would jump
 * otherwise.
 */
const roles = {
  bottom: { start: { offset: 40, opacity: 0 }, end: { offset: 0, opacity: 1 }, duration: 400 },
  top: { start: { offset: -56, opacity: 0.6 }, end: { offset: -56, opacity: 0.6 }, duration: 380 },
  exiting: { start: { offset: -56, opacity: 0.6 }, end: { offset: -112, opacity: 0 }, duration: 350 },
};

interface StackItemProps {
  /** The newest card lies at the bottom, the one before it above, and the one before that leaves upwards. */
  role: keyof typeof roles;
  onExitComplete?: () => void;
  children: ReactNode;
}

/** A card that moves to where its role wants it. */
export function StackItem({ role, onExitComplete, children }: StackItemProps) {
  const offset = useSharedValue(roles[role].start.offset);
  const opacity = useSharedValue(roles[role].start.opacity);
  // Calls the latest callback without being a dependency of the effect: a parent that passes a new
  // function at each render does not restart the exit.
  const completeExit = useEffectEvent(() => onExitComplete?.());

  useEffect(() => {
    const { end, duration } = roles[role];
    const timing = { duration, easing: Easing.inOut(Easing.ease) };
    offset.set(withTiming(end.offset, timing));
    opacity.set(withTiming(end.opacity, timing));
    if (role !== 'exiting') return;
    const timer = setTimeout(completeExit, duration);
    return () => clearTimeout(timer);
  }, [offset, opacity, role]);

  const motion = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }));
  return <Animated.View style={[styles.card, motion]}>{children}</Animated.View>;
}

const { color, cornerRadius, shadows, spacing } = theme;

const styles = StyleSheet.create({
  card: {
    ...shadows.sm,
    backgroundColor: color.background.default.subtle,
    borderRadius: cornerRadius.md,
    bottom: 0,
    height: 52, // less than cards lie apart
    justifyContent: 'center',
    left: 0,
    paddingHorizontal: spacing.base,
    position: 'absolute',
    right: 0,
  },
});
