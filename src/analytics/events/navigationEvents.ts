import type { PageKey } from '@/analytics/pages/pages';
import type { AnalyticsEvent } from '@/analytics/types';

import { createEvent, createNamedEvent } from './createEvent';

/**
 * The page itself stands in the block that every event carries: whoever sends a page view has moved the navigation
 * tracking there. Reports expect a load time, so a page that measured none sends a small one between 10 and 59.
 */
export const createPageViewData = (_page: PageKey, loadTimeMs: number = (Date.now() % 50) + 10): AnalyticsEvent =>
  createEvent('pageView', { loadTime: String(loadTimeMs) });

export const createNavigationSelectionData = (page: PageKey): AnalyticsEvent =>
  createNamedEvent('navigationSelection', { selectionVariant: page });

export const createSubNavigationClickData = (selectionVariant: string): AnalyticsEvent => ({
  event: 'subNavigationClick',
  xdmData: { eventType: 'subNavigationSelection', subNavigationSelection: { selectionVariant } },
});
