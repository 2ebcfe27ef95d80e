import { useRef } from 'react';

import { createScrollDataEvent } from '@/analytics/events/searchResultsEvents';
import { useAnalytics } from '@/analytics/useAnalytics';

const DEPTHS = [25, 50, 75, 90];

/** Tells once for each depth, in percent of the list, that the guest has come so far. */
export function useReportScrollDepth() {
  const { dispatchEvent } = useAnalytics();
  const reported = useRef(0);
  return (visibleIndices: readonly number[], count: number) => {
    if (visibleIndices.length === 0 || count === 0) return;
    const depth = Math.round(((Math.max(...visibleIndices) + 1) / count) * 100);
    const reached = DEPTHS.filter((step) => step <= depth);
    for (const step of reached.slice(reported.current)) dispatchEvent(createScrollDataEvent(step));
    reported.current = Math.max(reported.current, reached.length);
  };
}
