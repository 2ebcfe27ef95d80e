import type { TravelBundleContent } from '@/content/types';

export type TravelBundleTabKey =
  | 'hotel_flights'
  | 'all_inclusive'
  | 'cruises'
  | 'flights'
  | 'cars'
  | 'activities'
  | 'transfers';

export interface TravelBundleTab {
  tabId: TravelBundleTabKey;
  label: string;
  order: number;
}

export const FALLBACK_TRAVEL_BUNDLE_TABS: TravelBundleTab[] = [
  { tabId: 'hotel_flights', label: 'Hotels + Flights', order: 1 },
  { tabId: 'all_inclusive', label: 'All Inclusive', order: 2 },
  { tabId: 'cruises', label: 'Cruises', order: 3 },
  { tabId: 'flights', label: 'Flights', order: 4 },
  { tabId: 'cars', label: 'Cars', order: 5 },
  { tabId: 'activities', label: 'Tours & Activities', order: 6 },
  { tabId: 'transfers', label: 'Transfers', order: 7 },
];

/** The content's names of the categories, without the hyphens and capitals in which editors differ. */
const keysByContentId = new Map<string, TravelBundleTabKey>([
  ['hotelsflights', 'hotel_flights'],
  ['allinclusive', 'all_inclusive'],
  ['cruises', 'cruises'],
  ['flights', 'flights'],
  ['cars', 'cars'],
  ['toursactivities', 'activities'],
  ['transfers', 'transfers'],
]);

/** The categories that the content shows, in its order. One that it names twice counts where it comes first. */
export function transformAEMTabs(content: TravelBundleContent | undefined): TravelBundleTab[] {
  const items = content?.data?.travelBundleTabs?.items ?? [];
  const tabs = items.flatMap(({ tabId, label, enabled, order }) => {
    const key = keysByContentId.get(tabId.replaceAll(/[-_]/g, '').toLowerCase());
    return enabled && key ? [{ tabId: key, label, order }] : [];
  });
  const sorted = tabs.sort((a, b) => a.order - b.order);
  return sorted.filter(({ tabId }, index) => sorted.findIndex((tab) => tab.tabId === tabId) === index);
}
