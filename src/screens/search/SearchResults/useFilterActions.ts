import { useRef } from 'react';

import { useAnalytics } from '@/analytics/useAnalytics';

import { describeRefinement } from './events/describeRefinement';
import type { ResultsFilters } from './filters/useResultsFilters';
import type { ResultsMapHandle } from './map/useMapCamera';
import { useGetSearchFilters } from '@/screens/search/shared/filters/useGetSearchFilters';

/** What Apply and "Clear all" do. The list then begins at its top again, and the map shows the whole town. */
export function useFilterActions(filters: ResultsFilters, showListFromStart: () => void) {
  const { dispatchEvent } = useAnalytics();
  const { data: content } = useGetSearchFilters();
  const map = useRef<ResultsMapHandle>(null);
  const showFromStart = () => {
    showListFromStart();
    map.current?.showRegion();
  };
  return {
    map,
    applyFilters: async () => {
      const refinement = describeRefinement(filters, content); // as chosen now, whatever changes meanwhile
      showFromStart();
      await filters.applyAll();
      dispatchEvent(refinement);
    },
    clearFilters: () => {
      showFromStart();
      filters.clearAll();
    },
  };
}
