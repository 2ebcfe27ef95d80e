import { useQuery } from '@tanstack/react-query';

import { getTravelBundleTabsQuery } from '@/content/contentQueries';
import type { TravelBundleContent } from '@/content/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { FALLBACK_TRAVEL_BUNDLE_TABS, transformAEMTabs, type TravelBundleTab } from './travelBundleTabs';

function readTabs(content: TravelBundleContent | undefined): TravelBundleTab[] {
  try {
    return transformAEMTabs(content);
  } catch {
    return []; // content that can't be read is as good as none
  }
}

/** The kinds of trip beside hotels. All are offered until the content chooses among them. */
export function useGetTravelBundleTabs(): { tabs: TravelBundleTab[]; isFallback: boolean } {
  const { data } = useQuery(getTravelBundleTabsQuery(useAppSelector(selectLanguage)));
  const tabs = readTabs(data);
  return tabs.length > 0 ? { tabs, isFallback: false } : { tabs: FALLBACK_TRAVEL_BUNDLE_TABS, isFallback: true };
}
