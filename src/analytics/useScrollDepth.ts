import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

const DEPTHS = [25, 50, 75, 90];

/**
 * Tells once for each depth, in percent of a page or list, that the guest has come so far. A screen that tells whether it is
 * `isInFront` begins anew with each visit.
 */
export function useScrollDepth(report: (depth: number) => void, isInFront = true) {
  const reported = useRef(0);
  useEffect(() => {
    if (isInFront) reported.current = 0;
  }, [isInFront]);
  const reach = (percent: number) => {
    const reached = DEPTHS.filter((depth) => depth <= Math.round(percent));
    reached.slice(reported.current).forEach(report);
    reported.current = Math.max(reported.current, reached.length);
  };
  return {
    reach,
    handleScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const room = contentSize.height - layoutMeasurement.height;
      if (room > 0) reach((contentOffset.y / room) * 100);
    },
  };
}
