import { useRef, useState } from 'react';

import type { HeroCarouselItem } from './types';

const nothing: ReadonlySet<HeroCarouselItem> = new Set();

/**
 * Slides that nobody sees leave the network to the current one: they may load once that is there, on cards only once the
 * strip moves too. Until then a card isn't drawn again for it.
 */
export function useLoadingAhead(current: HeroCarouselItem | undefined, isCard: boolean) {
  const arrived = useRef(new Set<HeroCarouselItem>());
  const isAwaited = useRef(!isCard);
  const [known, setKnown] = useState(nothing);
  const update = () => setKnown(new Set(arrived.current));
  return {
    canLoadAhead: current !== undefined && known.has(current),
    markAsArrived: (item: HeroCarouselItem) => {
      arrived.current.add(item);
      if (isAwaited.current) update();
    },
    beginToMove: () => {
      if (isAwaited.current) return;
      isAwaited.current = true;
      update();
    },
  };
}
