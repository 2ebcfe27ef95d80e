import { useEffect, useRef } from 'react';

import { type AnalyticsEvent, useAnalytics } from './useAnalytics';

/** Sends an event the first time that it is due, and never again while the screen lives. */
export function useReportOnce(isDue: boolean, createEvent: () => AnalyticsEvent) {
  const { dispatchEvent } = useAnalytics();
  const isSent = useRef(false);
  useEffect(() => {
    if (!isDue || isSent.current) return;
    isSent.current = true;
    dispatchEvent(createEvent());
  });
}
