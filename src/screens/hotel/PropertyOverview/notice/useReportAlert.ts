/*
 * Sends an analytics event from an effect, so a render with the same message doesn't repeat it; an
 * empty or missing message sends nothing.
 */
import { useEffect } from 'react';

import { createPropertyOverviewAlertDataEvent } from '@/analytics/events/propertyEvents';
import { useAnalytics } from '@/analytics/useAnalytics';

/** Tells which notice the guest has met. */
export function useReportAlert(message: string | undefined) {
  const { dispatchEvent } = useAnalytics();
  useEffect(() => {
    if (message) dispatchEvent(createPropertyOverviewAlertDataEvent(message));
  }, [dispatchEvent, message]);
}
