import { Portal } from '@gorhom/portal';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useAnalytics } from '@/analytics/useAnalytics';
import type { HomepageAlert } from '@/content/alerts/transformAlerts';
import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';

import { createHomeAlertEvent } from '../homeEvents';
import { OutageNotificationOverlay } from '../outage/OutageNotificationOverlay';
import { AlertModal } from './AlertModal';
import { isOutage } from './findCurrentAlert';
import { useGetHomepageAlerts } from './useGetHomepageAlerts';

/**
 * What the company has to say right now. An outage covers the whole app, also a page above the tabs; any other alert waits
 * until the guest is on the home page. While another tab is open, or several pages lie above, neither comes: this page rests.
 */
export function HomeNotices() {
  const { currentAlert, onRemindMeLater, onDismiss } = useGetHomepageAlerts();
  const isAtHome = useSafeIsFocused();
  const alert = currentAlert && (isAtHome || isOutage(currentAlert)) ? currentAlert : undefined;
  useReportAlert(alert);
  if (!alert) return null;

  const dismiss = () => onDismiss(alert.id);
  return (
    <Portal hostName="app-overlay">
      {isOutage(alert) ? (
        <OutageNotificationOverlay alert={alert} key={alert.id} onDismiss={dismiss} />
      ) : (
        <AlertModal alert={alert} onDismiss={dismiss} onRemindMeLater={() => onRemindMeLater(alert.id)} />
      )}
    </Portal>
  );
}

/** Once for each alert, also when the guest leaves the page and comes back to it. */
function useReportAlert(alert: HomepageAlert | undefined) {
  const { dispatchEvent } = useAnalytics();
  const reportedId = useRef<string>(undefined);
  const report = useEffectEvent((id: string) => {
    if (id !== reportedId.current) dispatchEvent(createHomeAlertEvent(alert?.message ?? ''));
    reportedId.current = id;
  });
  const id = alert?.id;
  useEffect(() => {
    if (id) report(id);
  }, [id]);
}
