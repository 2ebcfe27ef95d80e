import { queryOptions } from '@tanstack/react-query';

import { foursquareService, MAP_FETCH_LIMIT } from '@/services/places/foursquareService';
import { failOffline } from '@/store/failOffline';
import { QueryKeys } from '@/store/queryKeys';

import { mapPlacesToCarouselItems, mapPlacesToMapItems } from './placeItems';

const MINUTE_MS = 60_000;

/** A search that fails says so at once: each screen offers another try in its own way. */
const lifetime = { staleTime: 30 * MINUTE_MS, gcTime: 60 * MINUTE_MS, retry: false, ...failOffline };

type Degrees = number | string;
type Options = Parameters<typeof foursquareService.searchNearbyPlaces>[2];

/** Without a position there is nothing to ask. */
const hasPosition = (latitude: Degrees, longitude: Degrees): boolean => Boolean(latitude && longitude);

/** A few places near the hotel. */
export const getNearbyPlacesQuery = (latitude: Degrees, longitude: Degrees, options?: Options) =>
  queryOptions({
    queryKey: [QueryKeys.GET_FOURSQUARE_PLACES, latitude, longitude, options],
    queryFn: async () =>
      mapPlacesToCarouselItems(await foursquareService.searchNearbyPlaces(latitude, longitude, options)),
    enabled: hasPosition(latitude, longitude),
    ...lifetime,
  });

/** As many as a list can bear, always around the hotel. */
export const getListedPlacesQuery = (latitude: Degrees, longitude: Degrees) =>
  queryOptions({
    queryKey: [QueryKeys.GET_FOURSQUARE_PLACES, 'list', latitude, longitude],
    queryFn: async () =>
      mapPlacesToCarouselItems(
        await foursquareService.searchNearbyPlaces(latitude, longitude, { limit: MAP_FETCH_LIMIT }),
      ),
    enabled: hasPosition(latitude, longitude),
    ...lifetime,
  });

/** What a part of the map has to show. The radius is in metres. */
export const getRegionPlacesQuery = (latitude: number, longitude: number, radius: number) =>
  queryOptions({
    queryKey: [QueryKeys.GET_FOURSQUARE_PLACES, 'region', latitude, longitude, radius],
    queryFn: async () =>
      mapPlacesToMapItems(await foursquareService.searchByRegion(String(latitude), String(longitude), radius)),
    enabled: Number.isFinite(latitude) && Number.isFinite(longitude),
    ...lifetime,
  });
