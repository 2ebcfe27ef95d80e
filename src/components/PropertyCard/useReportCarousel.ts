import { CardDirectionType, createCardDirectionDataEvent } from '@/analytics/events/clickEvents';
import { useAnalytics } from '@/analytics/useAnalytics';

/** Tells in which direction the photos of a hotel were turned. */
export function useReportCarousel(componentDescription: string) {
  const { dispatchEvent } = useAnalytics();
  return (previousIndex: number, index: number) => {
    if (previousIndex === index) return;
    const direction = index > previousIndex ? CardDirectionType.Right : CardDirectionType.Left;
    dispatchEvent(createCardDirectionDataEvent(direction, componentDescription));
  };
}
