/*
 * Gathers what the results screen draws and the actions it offers. The route and the applied
 * distance feed the hotel search, and the hotels it gives are then narrowed and sorted by the
 * applied filters. That refined list goes to the screen, while the region and the fully booked
 * check look at the hotels before refinement. Applying or clearing filters also moves the list
 * back to its start.
 */
import { useRef, useState } from 'react';

import { useAnalytics } from '@/analytics/useAnalytics';
import { isBookableAvailability } from '@/booking/search/availability';
import { brandIdInList } from '@/content/appConfig/brands';
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { useAppSelector } from '@/store/hooks';
import { selectBookWithPoints } from '@/store/slices/bookingSlice';

import type { ListViewHandle } from './components/ListView';
import { describeRefinement } from './events/describeRefinement';
import { useReportResults } from './events/useReportResults';
import { useReportScrollDepth } from './events/useReportScrollDepth';
import { refineProperties } from './filters/refineProperties';
import { useResultsFilters } from './filters/useResultsFilters';
import { getResultsRegion } from './getResultsRegion';
import { useFoundHotels } from './hotels/useFoundHotels';
import { chooseResultsView } from './resultsView';
import { useGetSearchFilters } from './shared/useGetSearchFilters';
import { useIsOnline } from './useIsOnline';
import { useResultFavorites } from './useResultFavorites';
import { useResultsRoute } from './useResultsRoute';

/** The hotels of the search, what the guest's filters leave of them, and what the screen shows. */
export function useSearchResultsScreen() {
  const route = useResultsRoute();
  const { zrNonParticipatingBrands } = useAppConfig();
  const isOnline = useIsOnline();
  const bookWithPoints = useAppSelector(selectBookWithPoints);
  const [listView, setListView] = useState(true);
  const filters = useResultsFilters(route.brand);
  const { distance } = filters;
  // The search gets the applied distance as its radius and is told to pause while the distance is
  // changing. The same distance is used once more below, when the hotels are refined.
  const hotels = useFoundHotels({
    searchTerm: route.searchTerm,
    radius: distance.applied.maxDistance,
    isPaused: distance.isChanging,
  });
  const { allProperties, foundCount, search, prices } = hotels;
  // Takes the applied values only, so a choice that isn't applied yet leaves the list as it is.
  // This is worked out anew at each render.
  const mergedProperties = refineProperties(allProperties, {
    bookWithPoints,
    priceFilter: filters.price.applied,
    amenities: filters.amenities.applied,
    brands: filters.brands.applied,
    distanceFilter: distance.applied,
    guestRatingOption: filters.guestRating.applied,
    sortOption: filters.sort.applied,
  });

  const view = chooseResultsView({
    isSearching: search.isLoading,
    searchError: search.error,
    isOffline: !isOnline,
    foundCount,
    listedCount: allProperties.length,
    shownCount: mergedProperties.length,
    arePricesLoading: prices.isLoading,
    havePricesFailed: prices.hasFailed,
    bookWithPoints,
  });

  const favorites = useResultFavorites();
  const isSettled = !search.isLoading && !prices.isLoading && !favorites.isLoading;
  useReportResults({ view, isSettled, foundCount: allProperties.length, listView });
  const reportScrollDepth = useReportScrollDepth();

  const list = useRef<ListViewHandle>(null);
  // Does nothing when no list is attached to the ref.
  const showFromStart = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  const { dispatchEvent } = useAnalytics();
  const { data: filterContent } = useGetSearchFilters();
  // The event goes out after the filters have been applied, and not at all if applying them fails.
  const applyFilters = async () => {
    const refinement = describeRefinement(filters, filterContent); // as chosen now, whatever changes meanwhile
    showFromStart();
    await filters.applyAll();
    dispatchEvent(refinement);
  };
  const clearFilters = () => {
    showFromStart();
    filters.clearAll();
  };

  // The fields of `hotels` are spread first, so a field of the same name below wins. An empty
  // refined list counts as having a participant, whereas a hotel without a brand doesn't.
  // `isFullyBooked` stays false until the prices have come without failure.
  return {
    ...hotels,
    view,
    filters,
    applyFilters,
    clearFilters,
    favorites,
    mergedProperties,
    list,
    listView,
    toggleListView: () => setListView(!listView),
    // The indices must be positions in the refined list, since its length is the total they are
    // measured against.
    reportVisible: (indices: readonly number[]) => reportScrollDepth(indices, mergedProperties.length),
    region: getResultsRegion(allProperties),
    /** Without any, the header doesn't offer points. */
    hasAnyZRParticipant:
      mergedProperties.length === 0 ||
      mergedProperties.some(({ brand }) => brand && !brandIdInList(zrNonParticipatingBrands, brand)),
    isFullyBooked:
      !prices.isLoading &&
      !prices.hasFailed &&
      allProperties.every(({ availabilityStatus }) => !isBookableAvailability(availabilityStatus)),
  };
}
