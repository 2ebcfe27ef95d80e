import { createSearchResultsEvent } from '@/analytics/events/searchEvents';
import type { AnalyticsEvent } from '@/analytics/types';
import { extractCityName, parseDestinationRegion } from '@/booking/criteria/destinationTexts';
import { DateUtils } from '@/content/dates/DateUtils';
import { describeCriteria } from '@/screens/search/shared/searchForm/describeCriteria';
import type { SearchCriteria } from '@/store/types/search';

interface CompletedSearch extends SearchCriteria {
  searchType: string | null;
  usedCurrentLocationForSearch: boolean;
  resultsCount: number;
}

/** The results that a search has led to, with the search itself. */
export function describeSearch(completed: CompletedSearch): AnalyticsEvent {
  const { destination, startDate: checkIn, endDate: checkOut, searchType } = completed;
  const nights = DateUtils.diff(checkIn, checkOut).days || 1;
  const { state = '', country = '' } = parseDestinationRegion(destination.secondaryText);
  const { search, pageUrl } = describeCriteria(completed);
  return createSearchResultsEvent({
    searchResultsCount: completed.resultsCount,
    usedCurrentLocation: completed.usedCurrentLocationForSearch,
    searchWindowDays: nights,
    originalCheckIn: checkIn,
    originalCheckout: checkOut,
    city: extractCityName(destination.mainText),
    state,
    country,
    pageUrl,
    searchSubmit: { ...search, searchType, checkIn, checkOut, nights },
  });
}
