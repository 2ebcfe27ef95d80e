import { useLayoutEffect, useRef, useState } from 'react';

const nothing: never[] = [];

/** The list, and while it is empty or incomplete the one before. */
export function useLastFilled<Item>(list: readonly Item[], isComplete: boolean): readonly Item[] {
  const latest = useRef<readonly Item[]>(nothing);
  const [kept, setKept] = useState<readonly Item[]>(nothing);
  const isFilled = isComplete && list.length > 0;
  useLayoutEffect(() => {
    if (isFilled) latest.current = list;
    else setKept(latest.current);
  }, [list, isFilled]);
  return isFilled ? list : kept;
}
