import { useRef, useState } from 'react';

type Address = string | null | undefined;

const nothing: ReadonlySet<Address> = new Set();

/**
 * Slides that nobody sees leave the network to the current one: they may load once that is there, on cards only once the
 * strip moves too. Until then a card isn't drawn again for it. Slides go by the address of their picture.
 */
export function useLoadingAhead(current: Address, isCard: boolean) {
  const arrived = useRef(new Set<Address>());
  const isAwaited = useRef(!isCard);
  const [known, setKnown] = useState(nothing);
  const update = () => setKnown(new Set(arrived.current));
  return {
    canLoadAhead: known.has(current),
    markAsArrived: (address: Address) => {
      arrived.current.add(address);
      if (isAwaited.current) update();
    },
    beginToMove: () => {
      if (isAwaited.current) return;
      isAwaited.current = true;
      update();
    },
  };
}
