import type { AnalyticsEvent } from '@/analytics/types';

import { createEvent } from './createEvent';

export const createLanguageSelectionEvent = ({ preferredLanguage }: { preferredLanguage: string }): AnalyticsEvent =>
  createEvent('myAccount', { preferences: { preferredLanguage } });
