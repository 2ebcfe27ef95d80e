/*
 * Keeps the first reading of a set of animated values and moves them back to it, over a time or at
 * once. Restoring captures first, so without an earlier capture the values count as started where
 * they stand then.
 */
import { cancelAnimation, type SharedValue } from 'react-native-reanimated';

import { waitForTiming } from './timing';
import type { AnimatedValue, AnimatedValues } from './types';

/** Remembers where the values of a screen began, and brings them back there. */
export function createStartValues() {
  let starts: [AnimatedValue, number | string][] | undefined;

  const capture = (values: AnimatedValues) => {
    // Only the first call reads anything; later ones return that same list, whatever values they
    // are given.
    starts ??= Object.values(values).map((value) => [value, value.get()]);
    return starts;
  };

  return {
    capture,
    restore: async (values: AnimatedValues, duration: number) => {
      const captured = capture(values);
      if (duration > 0) {
        await Promise.all(captured.map(([value, start]) => waitForTiming(value, start, { duration })));
        return;
      }
      for (const [value, start] of captured) {
        cancelAnimation(value as SharedValue<number | string>);
        (value as SharedValue<number | string>).set(start);
      }
    },
  };
}
