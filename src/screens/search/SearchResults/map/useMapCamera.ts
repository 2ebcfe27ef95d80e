import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';

import type { Coordinate, MapHandle, Region } from '@/platform/maps/types';

const FOLLOW_MS = 400;
const SHOW_PIN_MS = 300;
/** How far above the middle a pressed pin comes to stand, as a share of the map's height: its card covers the rest. */
const PIN_RISE = 0.22;

export interface ResultsMapHandle {
  /** Goes back to what the screen wants shown: the hotels that filters leave may lie out of sight. */
  showRegion: () => void;
}

/** Moves the map: to what the screen wants shown, and so that a pressed pin stays in sight. */
export function useMapCamera(region: Region, isLoaded: boolean, handle?: Ref<ResultsMapHandle>) {
  const map = useRef<MapHandle>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const shown = useRef(region);
  const [latitudeDelta, setLatitudeDelta] = useState(region.latitudeDelta);
  useEffect(() => () => clearTimeout(timer.current), []);

  useImperativeHandle(handle, () => ({ showRegion: () => map.current?.animateToRegion(region, FOLLOW_MS) }));

  const { latitude, longitude, latitudeDelta: high, longitudeDelta: wide } = region;
  useEffect(() => {
    if (!isLoaded) return;
    map.current?.animateToRegion({ latitude, longitude, latitudeDelta: high, longitudeDelta: wide }, FOLLOW_MS);
  }, [isLoaded, latitude, longitude, high, wide]);

  return {
    map,
    latitudeDelta,
    settle: (settled: Region) => {
      shown.current = settled;
      setLatitudeDelta(settled.latitudeDelta);
    },
    showPin: (pin: Coordinate) => {
      const { latitudeDelta: height, longitudeDelta: width } = shown.current;
      clearTimeout(timer.current);
      // After the press: the map platform answers it with a move of its own.
      timer.current = setTimeout(() => {
        const target = { ...pin, latitude: pin.latitude - PIN_RISE * height };
        map.current?.animateToRegion({ ...target, latitudeDelta: height, longitudeDelta: width }, SHOW_PIN_MS);
      }, 0);
    },
  };
}
