/** Named blocks of data, as the event's receiver knows them. */
export type ExperienceData = Readonly<Record<string, unknown>>;

/** What a screen reports. It is built by the functions in `events/` and sent by `useAnalytics`. */
export interface AnalyticsEvent {
  readonly eventType?: string;
  /** A second name that some events carry beside their type. */
  readonly event?: string;
  readonly xdmData?: ExperienceData;
}
