import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { createPropertyOverviewScrollDepthDataEvent } from '@/analytics/events/propertyEvents';
import { useAnalytics } from '@/analytics/useAnalytics';

const DEPTHS = [25, 50, 75, 90];

/** Tells once for each depth, in percent of the page, that the guest has come so far. */
export function useReportScrollDepth(hotelName: string) {
  const { dispatchEvent } = useAnalytics();
  const reported = useRef(0);
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const depth = Math.round((contentOffset.y / (contentSize.height - layoutMeasurement.height)) * 100);
    const reached = DEPTHS.filter((step) => step <= depth);
    for (const step of reached.slice(reported.current)) {
      dispatchEvent(createPropertyOverviewScrollDepthDataEvent(step, hotelName));
    }
    reported.current = Math.max(reported.current, reached.length);
  };
}
