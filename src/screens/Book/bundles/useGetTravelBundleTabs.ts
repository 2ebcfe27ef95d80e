import { useQuery } from '@tanstack/react-query';

import { contentService } from '@/content/contentService';
import type { TravelBundleContent } from '@/content/types';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

import { FALLBACK_TRAVEL_BUNDLE_TABS, transformAEMTabs, type TravelBundleTab } from './travelBundleTabs';

const MINUTE_MS = 60_000;

function readTabs(content: TravelBundleContent | undefined): TravelBundleTab[] {
  try {
    return transformAEMTabs(content);
  } catch {
    return []; // content that can't be read is as good as none
  }
}

/** The kinds of trip beside hotels. All are offered until the content chooses among them. */
export function useGetTravelBundleTabs(): { tabs: TravelBundleTab[]; isFallback: boolean } {
  const language = useAppSelector(selectLanguage).toLowerCase();
  const { data } = useQuery({
    queryKey: [QueryKeys.GET_TRAVEL_BUNDLE_TABS, language],
    queryFn: () => contentService.getTravelBundleTabs(language),
    staleTime: 5 * MINUTE_MS,
    gcTime: 10 * MINUTE_MS,
    retry: 1,
    retryDelay: 1000,
  });
  const tabs = readTabs(data);
  return tabs.length > 0 ? { tabs, isFallback: false } : { tabs: FALLBACK_TRAVEL_BUNDLE_TABS, isFallback: true };
}
