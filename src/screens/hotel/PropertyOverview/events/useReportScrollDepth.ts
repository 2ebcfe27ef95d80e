import { createPropertyOverviewScrollDepthDataEvent } from '@/analytics/events/propertyEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useScrollDepth } from '@/analytics/useScrollDepth';

export function useReportScrollDepth(hotelName: string) {
  const { dispatchEvent } = useAnalytics();
  return useScrollDepth((depth) => dispatchEvent(createPropertyOverviewScrollDepthDataEvent(depth, hotelName)))
    .handleScroll;
}
