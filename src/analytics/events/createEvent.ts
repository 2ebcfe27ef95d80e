import type { AnalyticsEvent, ExperienceData } from '@/analytics/types';

import type { AnalyticsAction } from './AnalyticsActionsEnum';

/** An event whose data stands in one block, named like the event unless told otherwise. */
export const createEvent = (eventType: AnalyticsAction, data: object, block: string = eventType): AnalyticsEvent => ({
  eventType,
  xdmData: { [block]: data },
});

/** The same for events that also carry their type as their name. */
export const createNamedEvent = (type: AnalyticsAction, data: object, block?: string): AnalyticsEvent => ({
  ...createEvent(type, data, block),
  event: type,
});

/** For events that the receiver knows under a more general type than the app does. */
export const createEventAs = (
  sentType: string,
  eventType: AnalyticsAction | undefined,
  data: ExperienceData,
): AnalyticsEvent => ({ eventType, xdmData: { eventType: sentType, [sentType]: data } });
