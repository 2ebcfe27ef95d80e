import type { Marker } from 'leaflet';
import { createContext } from 'react';

import type { Coordinate } from '../types';

export interface MarkerHost {
  /** Puts an element on the map. Only the map's own code loads the map library. */
  addMarker: (element: HTMLElement, coordinate: Coordinate, press?: () => void) => Marker;
  /** Moves the map until a marker that the keyboard has reached is in sight. */
  reveal: (marker: Marker) => void;
  /** Neither readers nor the keyboard reach the markers. */
  isHiddenFromReaders: boolean;
}

export const MapContext = createContext<MarkerHost | null>(null);
