/*
 * Animates a number towards a share and re-renders its caller as it moves, or hands over the share
 * at once when the system asks for reduced motion.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

const FILL_MS = 850;
const easing = Easing.bezier(0.25, 0.1, 0.25, 1);

/** Runs from nothing to the share at first, and later from one share to the next. */
export function useFill(share: number): number {
  const isStill = useReducedMotion();
  // Kept across renders, so a new share that arrives halfway starts from where the last run
  // stopped, say 0.3, and not from 0.
  const [value] = useState(() => new Animated.Value(0));
  const [shown, setShown] = useState(0);
  useEffect(() => {
    const listener = value.addListener((step) => setShown(step.value));
    const filling = Animated.timing(value, { toValue: share, duration: FILL_MS, easing, useNativeDriver: false });
    if (!isStill) filling.start();
    return () => {
      filling.stop();
      value.removeListener(listener);
    };
  }, [isStill, share, value]);
  return isStill ? share : shown;
}
