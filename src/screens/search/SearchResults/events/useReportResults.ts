import { createNoResultsEvent } from '@/analytics/events/searchResultsEvents';
import { useReportOnce } from '@/analytics/useReportOnce';
import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';
import { useSearchCriteria } from '@/booking/criteria/useSearchCriteria';
import { useAppSelector } from '@/store/hooks';
import { selectSearchType, selectUsedCurrentLocationForSearch } from '@/store/slices/bookingSlice';

import type { ResultsView } from '../trouble/resultsView';
import { describeSearch } from './describeSearch';
import { useReportDisplay } from './useReportDisplay';

interface Results {
  view: ResultsView;
  /** Nothing is loading any more. */
  isSettled: boolean;
  resultsCount: number;
  listView: boolean;
}

/** Tells once what a search has led to, and each time how its results are looked at. */
export function useReportResults({ view, isSettled, resultsCount, listView }: Results) {
  const isFocused = useSafeIsFocused();
  const search = useSearchCriteria();
  const searchType = useAppSelector(selectSearchType);
  const usedCurrentLocationForSearch = useAppSelector(selectUsedCurrentLocationForSearch);
  const isDue = isSettled && isFocused;
  useReportOnce(isDue && view === 'results', () =>
    describeSearch({ ...search, searchType, usedCurrentLocationForSearch, resultsCount }),
  );
  // Filters that leave nothing are no empty search, and neither is a failed one.
  useReportOnce(isDue && (view === 'noHotels' || view === 'noPointsRooms'), createNoResultsEvent);
  useReportDisplay(listView, search.bookWithPoints, isFocused);
}
