import { useEffect, useRef } from 'react';

import type { Coordinate } from '@/platform/maps/types';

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
