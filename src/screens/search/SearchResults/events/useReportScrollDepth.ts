/*
 * Turns the indices of the list items in view into a percentage of the whole list and passes it to
 * the scroll-depth hook, which reports depths to analytics.
 */
import { createScrollDataEvent } from '@/analytics/events/searchResultsEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useScrollDepth } from '@/analytics/useScrollDepth';

export function useReportScrollDepth() {
  const { dispatchEvent } = useAnalytics();
  const { reach } = useScrollDepth((depth) => dispatchEvent(createScrollDataEvent(depth)));
  return (visibleIndices: readonly number[], count: number) => {
    // Indices start at 0, hence the + 1: index 4 as the furthest of 10 gives 50. Without the
    // guard, no indices would give -Infinity and a count of 0 a division by zero.
    if (visibleIndices.length > 0 && count > 0) reach(((Math.max(...visibleIndices) + 1) / count) * 100);
  };
}
