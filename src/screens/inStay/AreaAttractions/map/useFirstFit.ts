import { useEffect, useEffectEvent, useRef } from 'react';

import type { Coordinate, MapHandle } from '@/platform/maps/types';

const WAIT_MS = 300;
/** The map tells of its own move a little later. */
const SETTLE_MS = 1000;

export const EDGE_PADDING = { top: 60, right: 40, bottom: 100, left: 40 };

/** Shows the hotel with the first places that come. After that the map is the guest's alone. */
export function useFirstFit(isReady: boolean, hotel: Coordinate, places: readonly Coordinate[]) {
  const map = useRef<MapHandle>(null);
  const progress = useRef<'waiting' | 'fitting' | 'done'>('waiting');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const fit = useEffectEvent(() => {
    map.current?.fitToCoordinates([hotel, ...places], { edgePadding: EDGE_PADDING, animated: false });
    timer.current = setTimeout(() => (progress.current = 'done'), SETTLE_MS);
  });
  const canFit = isReady && places.length > 0;
  useEffect(() => {
    if (!canFit || progress.current !== 'waiting') return;
    progress.current = 'fitting';
    timer.current = setTimeout(() => fit(), WAIT_MS);
  }, [canFit]);

  return { map, isFitting: () => progress.current === 'fitting' };
}
