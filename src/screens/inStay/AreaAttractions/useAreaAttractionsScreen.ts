/*
 * Joins the map and the list of nearby places into the state and handlers of one screen. The
 * hotel's position comes from the route as text: the map search gets it as numbers, the list
 * search gets it as it came. A press on the map is kept with its place and number, and the number
 * shown is worked out again at each render from the map's current places. Switching the mode drops
 * the selection.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import {
  attractionAnalyticsLabel,
  createInStayCardClickEvent,
  createInStayMapInteractionEvent,
  inStayAnalyticsHeaders,
} from '@/analytics/events/inStayEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';

import type { PlaceCarouselItem, PlaceMapItem } from '../shared/places/placeItems';
import { useFoursquareByRegion, useFoursquareList } from './usePlaces';

export type AttractionsMode = 'map' | 'list';

/** The same place may carry another number on the map than in the list: each counts its own places. */
export function useAreaAttractionsScreen() {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.AreaAttractions>>();
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();
  const [mode, setMode] = useState<AttractionsMode>('map');
  const [pressed, setPressed] = useState<{ place: PlaceMapItem; number: number }>();

  // Text that doesn't begin with a number gives NaN, which the check of mode below turns into
  // undefined.
  const latitude = Number.parseFloat(params.hotelLatitude);
  const longitude = Number.parseFloat(params.hotelLongitude);
  const onMap = useFoursquareByRegion(latitude, longitude);
  const inList = useFoursquareList(params.hotelLatitude, params.hotelLongitude);

  // A place that the map has left behind keeps the number under which it was pressed.
  const position = onMap.places.findIndex(({ id }) => id === pressed?.place.id);
  // Numbers count from 1. A place pressed as number 4 that a new search puts at index 1 is shown
  // as 2; if it is missing from the new places, it stays 4.
  const selected = pressed && { place: pressed.place, number: position < 0 ? pressed.number : position + 1 };

  return {
    ...params,
    hotel: { latitude, longitude },
    // Without the hotel's position there is no map to show.
    mode: Number.isFinite(latitude) && Number.isFinite(longitude) ? mode : undefined,
    onMap,
    inList,
    selected,
    clearSelection: () => setPressed(undefined),
    toggleMode: () => {
      setPressed(undefined);
      setMode(mode === 'map' ? 'list' : 'map');
    },
    selectPlace: (place: PlaceMapItem, number: number) => {
      dispatchEvent(createInStayMapInteractionEvent(attractionAnalyticsLabel(number, place.title)));
      setPressed({ place, number });
    },
    openPlace: ({ title, actionUrl }: PlaceCarouselItem, number: number) => {
      const { areaAttractions: headerText } = inStayAnalyticsHeaders;
      const cardText = attractionAnalyticsLabel(number, title);
      // An empty address is reported as null, and the line below then opens nothing.
      dispatchEvent(createInStayCardClickEvent({ headerText, cardText, cardUrl: actionUrl || null }));
      if (actionUrl) void openLink(actionUrl);
    },
  };
}
