/*
 * Prepares the two actions that follow a hotel search, both from the criteria of the current
 * render. Neither runs by itself: useSearchSubmit calls them when a search starts, and skips
 * addRecentSearch for guests who aren't signed in.
 */
import { createSearchSubmitData } from '@/analytics/events/searchEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { buildRecentSearch } from '@/booking/criteria/recentSearch';
import { useGetGoogleLocation } from '@/booking/criteria/useGetGoogleLocation';
import { useProfileSpecialRateSync } from '@/booking/criteria/useProfileSpecialRateSync';
import { useSetMemberPreferences } from '@/booking/criteria/useSetMemberPreferences';
import { getDaysBetween } from '@/booking/dates/useDates';
import { DateUtils } from '@/content/dates/DateUtils';
import { describeCriteria } from '@/screens/search/shared/searchForm/describeCriteria';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import type { SearchCriteria } from '@/store/types/search';

/** "March 14th, 2025". */
const writeDay = (day: string): string => DateUtils.formatDate(day, 'MMMM do, yyyy');

/**
 * The fields after the spread win over any of the same name in search. A check-in of 2026-05-10 is
 * reported as "May 10th, 2026".
 */
function createHotelSearchEvent(criteria: SearchCriteria) {
  const { startDate, endDate } = criteria;
  const { search, pageUrl } = describeCriteria(criteria);
  return createSearchSubmitData({
    ...search,
    checkIn: writeDay(startDate),
    checkOut: writeDay(endDate),
    nights: getDaysBetween(startDate, endDate),
    pageUrl,
  });
}

/** What a search leaves behind: a report, and an entry among the member's recent searches. */
export function useHotelsTab(criteria: SearchCriteria) {
  const language = useAppSelector(selectLanguage);
  const { dispatchEvent } = useAnalytics();
  useProfileSpecialRateSync();
  const { destination } = criteria;
  // The position is undefined until the lookup has answered. A search sent before that is still
  // saved, just without it.
  const { data: position } = useGetGoogleLocation(language, destination.description, destination);
  const { setMemberPreferences } = useSetMemberPreferences();
  return {
    // Hands the promise back, so a failure to save is the caller's to handle.
    addRecentSearch: () => setMemberPreferences(buildRecentSearch(criteria, position)),
    handleSearch: () => dispatchEvent(createHotelSearchEvent(criteria)),
  };
}
