/*
 * Reads the route's params and fills the gaps, taking the search term from the stored destination
 * where the route gives none.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import { resolveBrandIdBySlugOrId } from '@/content/appConfig/brands';
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { useAppSelector } from '@/store/hooks';
import { selectDestination } from '@/store/slices/bookingSlice';

/** What the screen was opened for. */
export function useResultsRoute() {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.SearchResults>>();
  const { description } = useAppSelector(selectDestination);
  const { brandInfo } = useAppConfig();
  // A term of blanks is trimmed to nothing and gives way to the description as well, which is why
  // || stands there and not ??.
  return {
    searchTerm: params?.searchTerm?.trim() || description.trim(),
    brand: resolveBrandIdBySlugOrId(brandInfo, params?.brand),
    focusHeader: params?.focusHeader ?? false,
  };
}
