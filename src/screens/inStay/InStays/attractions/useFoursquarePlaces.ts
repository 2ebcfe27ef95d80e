import { useQuery } from '@tanstack/react-query';

import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';

import type { PlaceCarouselItem } from '../../shared/places/placeItems';
import { getNearbyPlacesQuery } from '../../shared/places/placesQueries';

const noPlaces: PlaceCarouselItem[] = [];

/** A few places near the hotel. After a failed search the next visit to the screen asks again. */
export function useFoursquarePlaces(...search: Parameters<typeof getNearbyPlacesQuery>) {
  const isFocused = useSafeIsFocused();
  const query = getNearbyPlacesQuery(...search);
  const { data: places = noPlaces, isLoading, error } = useQuery({ ...query, enabled: isFocused && query.enabled });
  return { places, isLoading, error };
}
