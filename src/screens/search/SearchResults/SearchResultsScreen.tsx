/*
 * Searches for hotels around the destination and shows the outcome under a header, with a filter
 * sheet on top. The outer component owns the search and the distance filter, since the radius
 * decides what is asked for; the inner one receives both and derives the view, filters and prices.
 * That view picks the loader, the results or the empty state, while header and filter sheet stay
 * mounted throughout.
 */
import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { usePrefetchHotelLists } from '@/booking/property/usePrefetchHotelLists';
import { theme } from '@/components/theme/theme';
import { useHasBeenInFront } from '@/navigation/useHasBeenInFront';
import { useHeaderFocus } from '@/navigation/useHeaderFocus';

import { usePrefetchBanners } from './banners/useGetBanners';
import { FilterBottomSheet } from './filterSheet/FilterBottomSheet';
import { type DistanceFilterValue, useDistanceFilter } from './filters/useDistanceFilter';
import { SearchResultsHeader } from './header/SearchResultsHeader';
import { type FoundHotels, useFoundHotels } from './hotels/useFoundHotels';
import { Results } from './Results';
import { ResultsLoader } from './ResultsLoader';
import { EmptySearchResults } from './trouble/EmptySearchResults';
import { isWorthWidening } from './trouble/resultsView';
import { useResultsRoute } from './useResultsRoute';
import { useSearchResultsScreen } from './useSearchResultsScreen';

/** The hotels around the destination, listed or on a map. */
export function SearchResultsScreen() {
  const { searchTerm } = useResultsRoute();
  usePrefetchBanners();
  usePrefetchHotelLists();
  const distance = useDistanceFilter();
  // isPaused below calls its hook before it looks at isChanging. The other way round, a true
  // isChanging would skip the hook and break React's rule that hooks run in the same order on each
  // render.
  const { applied, isChanging } = distance;
  // Below a linked hotel, 200 others would hold up its page.
  const isPaused = !useHasBeenInFront() || isChanging;
  // Only the applied distance reaches the search.
  const hotels = useFoundHotels({ searchTerm, radius: applied.maxDistance, isPaused });
  return <HotelsFound distance={distance} hotels={hotels} />;
}

/** Apart from the search, which has no part in all the other filters: a press on them has its answer sooner. */
function HotelsFound({ hotels, distance }: { hotels: FoundHotels; distance: DistanceFilterValue }) {
  // The header's filter button opens the sheet through this ref, so opening it needs no state and
  // no render here.
  const filterSheet = useRef<BottomSheetModal>(null);
  const results = useSearchResultsScreen(hotels, distance);
  const searchBox = useHeaderFocus(useResultsRoute().focusHeader);
  const { view, filters, previousAllProperties, search, prices } = results;
  // One set of ways out, shared by the notice over the results and the empty state. The void drops
  // the promise, so the retries return nothing to the press.
  const remedies = {
    retrySearch: () => void search.retry(),
    retryPrices: () => void prices.retry(),
    clearFilters: results.clearFilters,
  };
  // The three view conditions exclude each other, so exactly one block is drawn. The filter button
  // stays usable without hotels when isWorthWidening holds for the view.
  return (
    <View style={styles.screen}>
      <SearchResultsHeader
        searchBoxRef={searchBox}
        handleFilterPress={() => filterSheet.current?.present()}
        hasAnyZRParticipant={results.hasAnyZRParticipant}
        isFilterDisabled={previousAllProperties.length === 0 && !isWorthWidening(view)}
      />
      {view === 'loading' && <ResultsLoader isListView={results.listView} />}
      {view === 'results' && <Results remedies={remedies} results={results} />}
      {view !== 'loading' && view !== 'results' && <EmptySearchResults remedies={remedies} view={view} />}
      <FilterBottomSheet
        filters={filters}
        onApply={() => void results.applyFilters()}
        onClearAll={results.clearFilters}
        properties={previousAllProperties}
        ref={filterSheet}
        searchedRadius={search.radius}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: theme.color.background.default.subtle, flex: 1 } });
