import { useEffect, useRef, useState } from 'react';
import { Easing, useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';

import type { Coordinate } from '@/platform/maps/types';

const FLIGHT_MS = 100;

/** Where the bubble stood that has just been opened; nothing when none was. */
export type GetFlightOrigin = () => Coordinate | null;

/** A marker that appears when a bubble opens flies out of it to its own place. */
export function useFlightCoordinate(coordinate: Coordinate, getFlightOrigin: GetFlightOrigin) {
  const [{ start, destination, isFlying }] = useState(() => {
    const origin = getFlightOrigin();
    return { start: origin ?? coordinate, destination: coordinate, isFlying: origin !== null };
  });
  const progress = useSharedValue(isFlying ? 0 : 1);

  useEffect(() => {
    if (isFlying) progress.set(withTiming(1, { duration: FLIGHT_MS, easing: Easing.linear }));
  }, [isFlying, progress]);

  const animatedProps = useAnimatedProps(() => ({
    coordinate: {
      latitude: start.latitude + (destination.latitude - start.latitude) * progress.get(),
      longitude: start.longitude + (destination.longitude - start.longitude) * progress.get(),
    },
  }));
  return { coordinate: start, animatedProps, isFlying };
}

/** Long enough for the map to move and for the opened bubble's pins to appear. */
const TAKE_OFF_MS = 900;

/** Remembers for a moment which bubble was opened, so that its pins can fly out of it. */
export function useFlightOrigin() {
  const origin = useRef<Coordinate | null>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const startFrom = (coordinate: Coordinate) => {
    clearTimeout(timer.current);
    origin.current = coordinate;
    timer.current = setTimeout(() => {
      origin.current = null;
    }, TAKE_OFF_MS);
  };
  return { getFlightOrigin: () => origin.current, startFrom };
}
