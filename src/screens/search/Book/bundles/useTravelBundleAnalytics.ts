import { createSubNavigationClickData } from '@/analytics/events/navigationEvents';
import { createBundleSearchSubmitData } from '@/analytics/events/searchEvents';
import { useAnalytics } from '@/analytics/useAnalytics';

import type { SearchRecord } from './parseWidgetSearchUrl';
import type { TravelBundleTabKey } from './travelBundleTabs';

export type BookCategory = 'hotels' | TravelBundleTabKey;

/** Reports know the categories by these names, the misspelt one included. */
export const TAB_ANALYTICS_LABELS: Readonly<Record<BookCategory, string>> = {
  hotels: 'Hotels',
  hotel_flights: 'Hotels + Flights',
  cruises: 'Cruises',
  all_inclusive: 'All Inclusive',
  flights: 'Flights',
  cars: 'Cars',
  activities: 'Tours & Activites',
  transfers: 'Transfers',
};

/** Reports which category the guest turns to, and what is searched for in the partner's form. */
export function useTravelBundleAnalytics() {
  const { dispatchEvent } = useAnalytics();
  return {
    onTabChange: (category: BookCategory) =>
      dispatchEvent(createSubNavigationClickData(TAB_ANALYTICS_LABELS[category])),
    onSearchSubmit: (search: SearchRecord) => dispatchEvent(createBundleSearchSubmitData(search)),
  };
}
