import { useEffect, useRef } from 'react';

import { createSearchDisplayDataEvent } from '@/analytics/events/searchResultsEvents';
import { useAnalytics } from '@/analytics/useAnalytics';

/** Tells when the guest changes between list and map, or between money and points; not what the screen opens with. */
export function useReportDisplay(isListView: boolean, bookWithPoints: boolean, isFocused: boolean) {
  const { dispatchEvent } = useAnalytics();
  const view = isListView ? 'List' : 'Map';
  const selection = bookWithPoints ? 'Points' : 'Price';
  const last = useRef({ shown: '', isFocused: false });
  useEffect(() => {
    const shown = view + selection;
    const before = last.current;
    last.current = { shown, isFocused };
    // What has changed behind another screen isn't reported later, though phones may learn of it only with the return.
    if (before.shown === shown || !before.isFocused || !isFocused) return;
    // Two changes in one go are one event.
    const timer = setTimeout(() => dispatchEvent(createSearchDisplayDataEvent(view, selection)), 0);
    return () => clearTimeout(timer);
  }, [dispatchEvent, view, selection, isFocused]);
}
