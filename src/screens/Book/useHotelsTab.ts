import { useAnalytics } from '@/analytics/useAnalytics';
import { buildRecentSearch } from '@/booking/criteria/recentSearch';
import { useGetGoogleLocation } from '@/booking/criteria/useGetGoogleLocation';
import { useProfileSpecialRateSync } from '@/booking/criteria/useProfileSpecialRateSync';
import { useSetMemberPreferences } from '@/booking/criteria/useSetMemberPreferences';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import type { SearchCriteria } from '@/store/types/search';

import { createHotelSearchEvent } from './searchSubmitEvent';

/** What a search leaves behind: a report, and an entry among the member's recent searches. */
export function useHotelsTab(criteria: SearchCriteria) {
  const language = useAppSelector(selectLanguage);
  const { dispatchEvent } = useAnalytics();
  useProfileSpecialRateSync();
  const { destination } = criteria;
  const { data: position } = useGetGoogleLocation(language, destination.description, destination);
  const { setMemberPreferences } = useSetMemberPreferences(language);
  return {
    addRecentSearch: () => setMemberPreferences(buildRecentSearch(criteria, position)),
    handleSearch: () => dispatchEvent(createHotelSearchEvent(criteria)),
  };
}
