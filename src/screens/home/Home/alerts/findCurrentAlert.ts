import type { HomepageAlert } from '@/content/alerts/transformAlerts';
import { HomepageAlertType } from '@/content/constants';

interface HiddenAlerts {
  dismissedIds: readonly string[];
  /** Until the next launch. An outage can't be put off. */
  putOffIds: readonly string[];
}

export const isOutage = ({ type }: HomepageAlert): boolean => type === HomepageAlertType.OUTAGE;

/** Only one alert is shown at a time: an outage before all others, then the one that ends first. */
export function findCurrentAlert(
  alerts: readonly HomepageAlert[],
  { dismissedIds, putOffIds }: HiddenAlerts,
  now: string = new Date().toISOString(),
): HomepageAlert | undefined {
  const open = alerts
    .filter(({ startDateTime, endDateTime }) => startDateTime <= now && now <= endDateTime)
    .filter(({ id }) => !dismissedIds.includes(id))
    .filter((alert) => isOutage(alert) || !putOffIds.includes(alert.id))
    .sort((one, other) => (one.endDateTime < other.endDateTime ? -1 : Number(one.endDateTime > other.endDateTime)));
  return open.find(isOutage) ?? open[0];
}
