/*
 * Joins the hotels found with the guest's filters and turns them into what the results screen
 * draws. The hotels are refined first, the counts before and after refining then decide the view,
 * and the view goes both to the reports and to the screen. The list's position is shared with the
 * filter actions, so applying or clearing filters can send it back to the top.
 */
import type { SearchResultProperty } from '@/booking/search/types';
import { brandIdInList } from '@/content/appConfig/brands';
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { useAppSelector } from '@/store/hooks';
import { selectBookWithPoints } from '@/store/slices/bookingSlice';
import { useIsOnline } from '@/store/useIsOnline';

import { useReportResults } from './events/useReportResults';
import { useReportScrollDepth } from './events/useReportScrollDepth';
import { refineProperties } from './filters/refineProperties';
import type { DistanceFilterValue } from './filters/useDistanceFilter';
import { getRefinement, useResultsFilters } from './filters/useResultsFilters';
import type { FoundHotels } from './hotels/useFoundHotels';
import { chooseResultsNotice, chooseResultsView } from './trouble/resultsView';
import { useFilterActions } from './useFilterActions';
import { useListOrMap } from './useListOrMap';
import { useResultFavorites } from './useResultFavorites';
import { useResultsRoute } from './useResultsRoute';

/** Without any, the header doesn't offer points. */
const hasAnyParticipant = (properties: readonly SearchResultProperty[], nonParticipating: readonly string[]) =>
  properties.length === 0 || properties.some(({ brand }) => brand && !brandIdInList(nonParticipating, brand));

/** What the guest's filters leave of the hotels found, and what the screen shows. */
export function useSearchResultsScreen(hotels: FoundHotels, distance: DistanceFilterValue) {
  const { zrNonParticipatingBrands } = useAppConfig();
  const isOffline = !useIsOnline();
  const bookWithPoints = useAppSelector(selectBookWithPoints);
  const { list, listView, toggleListView, showListFromStart } = useListOrMap();
  const favorites = useResultFavorites();

  const { brand: startingBrand } = useResultsRoute();
  // The filters are given previousAllProperties, whereas the refining below works on the current
  // allProperties.
  const filters = useResultsFilters({ properties: hotels.previousAllProperties, distance, startingBrand });
  const { allProperties, search, prices } = hotels;
  const mergedProperties = refineProperties(allProperties, getRefinement(filters), filters.price.currencyCode);
  // Listed is counted before the guest's filters and shown after them. With 9 listed and 0 shown,
  // the view can tell that the filters are to blame.
  const counts = { found: hotels.foundCount, listed: allProperties.length, shown: mergedProperties.length };
  const { minPrice, maxPrice } = filters.price.applied;
  // Compared with undefined because a limit of 0 is still a limit.
  const isPriceLimited = minPrice !== undefined || maxPrice !== undefined;
  const isDistanceLimited = distance.applied.maxDistance !== undefined;
  const situation = { search, prices, counts, isOffline, bookWithPoints, isPriceLimited, isDistanceLimited };
  const view = chooseResultsView(situation);

  // Favourites count too: the report is told that things are settled once neither the search, the
  // prices nor the favourites are loading.
  const isSettled = !search.isLoading && !prices.isLoading && !favorites.isLoading;
  useReportResults({ view, isSettled, resultsCount: counts.listed, listView });
  const reportScrollDepth = useReportScrollDepth();

  // The hotels are spread first, so a later key of the same name would win over theirs.
  return {
    ...hotels,
    ...useFilterActions(filters, showListFromStart),
    view,
    filters,
    favorites,
    mergedProperties,
    list,
    listView,
    toggleListView,
    reportVisible: (indices: readonly number[]) => reportScrollDepth(indices, counts.shown),
    hasAnyZRParticipant: hasAnyParticipant(mergedProperties, zrNonParticipatingBrands),
    notice: chooseResultsNotice(hotels),
  };
}
