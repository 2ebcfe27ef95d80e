/*
 * Asks for places near the hotel in two ways, for a map and for a list. The map's search follows a
 * region held in state: a settled move changes it after a pause, and the new centre and radius
 * make a new query. The list's search depends on the hotel's position alone.
 */
import { useQuery, type UseQueryResult } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';

import type { Coordinate, Region } from '@/platform/maps/types';
import { MAX_RADIUS } from '@/services/places/foursquareService';

import type { PlaceCarouselItem, PlaceMapItem } from '../shared/places/placeItems';
import { getListedPlacesQuery, getRegionPlacesQuery } from '../shared/places/placesQueries';

const METERS_PER_DEGREE = 111_111;
/**
 * In degrees of latitude: half of 0.18 is 0.09, which times 111,111 rounds to a first radius of
 * 10,000 metres.
 */
const FIRST_SPAN = 0.18;
const REGION_DEBOUNCE_MS = 500;

/**
 * One shared array keeps the same identity from render to render while there is no data.
 */
const noMapItems: PlaceMapItem[] = [];
const noListItems: PlaceCarouselItem[] = [];

const getHalfHeight = ({ latitudeDelta }: Region): number => (latitudeDelta / 2) * METERS_PER_DEGREE;

const getArea = (centre: Coordinate, span: number): Region => ({
  ...centre,
  latitudeDelta: span,
  longitudeDelta: span,
});

/** Places of the part of the world that the map shows. A wider look shows those around the hotel. */
export function useFoursquareByRegion(latitude: number, longitude: number) {
  const hotel = { latitude, longitude };
  const [region, setRegion] = useState(() => getArea(hotel, FIRST_SPAN));
  const radius = Math.round(getHalfHeight(region));
  const query = useQuery(getRegionPlacesQuery(region.latitude, region.longitude, radius));

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const onRegionChange = (settled: Region) => {
    const isTooWide = getHalfHeight(settled) > MAX_RADIUS;
    // This span is chosen so that half its height is MAX_RADIUS again.
    const next = isTooWide ? getArea(hotel, (2 * MAX_RADIUS) / METERS_PER_DEGREE) : settled;
    // Only the last move within the pause counts.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setRegion(next), REGION_DEBOUNCE_MS);
  };
  return { ...readQuery(query), places: query.data ?? noMapItems, onRegionChange };
}

/** Places around the hotel, wherever the map is. */
export function useFoursquareList(latitude: number | string, longitude: number | string) {
  const query = useQuery(getListedPlacesQuery(latitude, longitude));
  return { ...readQuery(query), places: query.data ?? noListItems };
}

const readQuery = ({ isLoading, error, refetch }: UseQueryResult) => ({
  isLoading,
  error,
  retry: () => void refetch(),
});
