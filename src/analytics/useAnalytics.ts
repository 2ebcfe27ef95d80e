export interface AnalyticsEvent {
  eventType?: string;
  event?: string;
  xdmData: Record<string, unknown>;
}

/** Stands in until the experience platform is connected: events go nowhere. */
export const useAnalytics = () => ({ dispatchEvent: (_event: AnalyticsEvent): void => undefined });
