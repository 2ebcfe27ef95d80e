import { useEffect, useRef } from 'react';

import { createSearchDisplayDataEvent } from '@/analytics/events/searchResultsEvents';
import { useAnalytics } from '@/analytics/useAnalytics';

/** Tells when the guest changes between list and map, or between money and points; not what the screen opens with. */
export function useReportDisplay(isListView: boolean, bookWithPoints: boolean, isFocused: boolean) {
  const { dispatchEvent } = useAnalytics();
  const view = isListView ? 'List' : 'Map';
  const selection = bookWithPoints ? 'Points' : 'Price';
  const seen = useRef<string>(undefined);
  useEffect(() => {
    const shown = view + selection;
    const hasChanged = seen.current !== undefined && seen.current !== shown;
    seen.current = shown; // also behind another screen: that change isn't reported later
    if (!hasChanged || !isFocused) return;
    // Two changes in one go are one event.
    const timer = setTimeout(() => dispatchEvent(createSearchDisplayDataEvent(view, selection)), 0);
    return () => clearTimeout(timer);
  }, [dispatchEvent, view, selection, isFocused]);
}
