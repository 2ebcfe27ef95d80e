import L from 'leaflet';

import { getDeviceLocales } from '@/platform/locales/locales';

import type { Coordinate, MapHandle, Region } from '../types';
import { addLand } from './landLayer';
import type { MarkerHost } from './MapContext';
import { addMapStyles } from './mapStyles';

const CLOSEST_ZOOM = 19;
/** Zooms that differ by less look the same: the map then only glides, which is smoother. */
const SAME_ZOOM = 0.05;
const DEFAULT_DURATION_MS = 500;
const LONGEST_WAIT_MS = 800;
const REVEALED_EDGE: L.PointTuple = [60, 40];

const isCalm = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches;
const toPosition = ({ latitude, longitude }: Coordinate): L.LatLngTuple => [latitude, longitude];

function getBounds({ latitude, longitude, latitudeDelta, longitudeDelta }: Region): L.LatLngBounds {
  const [high, wide] = [latitudeDelta / 2, longitudeDelta / 2];
  return L.latLngBounds([latitude - high, longitude - wide], [latitude + high, longitude + wide]);
}

function readRegion(map: L.Map): Region {
  const [centre, bounds] = [map.getCenter(), map.getBounds()];
  return {
    latitude: centre.lat,
    longitude: centre.lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

/** The operations of a map, as phones name them. */
const createHandle = (map: L.Map): MapHandle => ({
  animateToRegion: (region, durationMs = DEFAULT_DURATION_MS) => {
    const zoom = Math.min(map.getBoundsZoom(getBounds(region)), CLOSEST_ZOOM);
    const isZoomed = Math.abs(zoom - map.getZoom()) > SAME_ZOOM;
    map.setView(toPosition(region), isZoomed ? zoom : map.getZoom(), {
      animate: durationMs > 0 && !isCalm(),
      duration: durationMs / 1000,
    });
  },
  fitToCoordinates: (coordinates, { edgePadding, animated = true } = {}) => {
    if (coordinates.length === 0) return;
    const { top = 0, right = 0, bottom = 0, left = 0 } = edgePadding ?? {};
    map.fitBounds(L.latLngBounds(coordinates.map(toPosition)), {
      paddingTopLeft: [left, top],
      paddingBottomRight: [right, bottom],
      animate: animated && !isCalm(),
    });
  },
});

function addMarker(map: L.Map, element: HTMLElement, coordinate: Coordinate, press?: () => void): L.Marker {
  const icon = L.divIcon({ html: element, className: 'map-marker', iconSize: [0, 0] });
  const marker = L.marker(toPosition(coordinate), { icon, interactive: Boolean(press), keyboard: false }).addTo(map);
  if (press) marker.on('click', press);
  return marker;
}

function createOnce(act: () => void) {
  let isDone = false;
  return () => {
    if (!isDone) act();
    isDone = true;
  };
}

interface Listeners {
  onSettle: (view: { region: Region; width: number }) => void;
  onEvent: (event: 'onMapReady' | 'onMapLoaded' | 'onPress' | 'onPanDrag') => void;
}

export interface OpenMap {
  handle: MapHandle;
  addMarker: MarkerHost['addMarker'];
  reveal: MarkerHost['reveal'];
  /** Also tells at once what the map shows from the start. */
  listen: (listeners: Listeners) => void;
  close: () => void;
}

/**
 * A map that was opened out of sight has no size to fit its region into until it appears. One that another screen covers
 * for a while keeps its size, and so its place.
 */
function followSize(map: L.Map, frame: HTMLElement, region: Region): ResizeObserver {
  const observer = new ResizeObserver(() => {
    if (frame.clientWidth === 0) return;
    const wasOutOfSight = map.getSize().x === 0;
    map.invalidateSize({ animate: false });
    if (wasOutOfSight) map.fitBounds(getBounds(region), { animate: false });
  });
  observer.observe(frame);
  return observer;
}

/** In miles where the app's distances are. */
function addScale(map: L.Map) {
  const isMetric = !getDeviceLocales()[0]?.languageTag.toLowerCase().endsWith('-us');
  L.control.scale({ metric: isMetric, imperial: !isMetric, maxWidth: 90 }).addTo(map);
}

export function createMap(frame: HTMLElement, { region, isStill }: { region: Region; isStill: boolean }): OpenMap {
  addMapStyles();
  const map = L.map(frame, {
    attributionControl: false,
    zoomControl: false,
    // A region is shown as it was asked for, not at the next whole zoom.
    zoomSnap: 0,
    minZoom: 2,
    maxZoom: CLOSEST_ZOOM,
    worldCopyJump: true,
    keyboard: !isStill,
  });
  map.fitBounds(getBounds(region), { animate: false });
  if (!isStill) addScale(map);
  const size = followSize(map, frame, region);
  let loading: ReturnType<typeof setTimeout> | undefined;

  return {
    handle: createHandle(map),
    addMarker: (...marker) => addMarker(map, ...marker),
    reveal: (marker) => void map.panInside(marker.getLatLng(), { padding: REVEALED_EDGE, animate: !isCalm() }),
    listen: ({ onSettle, onEvent }) => {
      const settle = () => onSettle({ region: readRegion(map), width: map.getSize().x });
      map.on('moveend', settle);
      map.on('click', () => onEvent('onPress'));
      map.on('drag', () => onEvent('onPanDrag'));
      settle();
      onEvent('onMapReady');
      // Prices don't wait for a slow land.
      const load = createOnce(() => onEvent('onMapLoaded'));
      loading = setTimeout(load, LONGEST_WAIT_MS);
      addLand(map, load);
    },
    close: () => {
      clearTimeout(loading);
      size.disconnect();
      // Else the library ends a zoom that is under way on the map that has gone, and fails.
      Object.assign(map, { _animatingZoom: false });
      map.remove();
    },
  };
}
