import type { AnalyticsEvent } from '@/analytics/types';

export const createLanguageSelectionEvent = ({ preferredLanguage }: { preferredLanguage: string }): AnalyticsEvent => ({
  eventType: 'myAccount',
  xdmData: { myAccount: { preferences: { preferredLanguage } } },
});
