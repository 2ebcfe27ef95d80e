import { useLayoutEffect, useState } from 'react';

import { useSafeIsFocused } from './useSafeIsFocused';

/**
 * Whether something may stand where it pushes away what follows. It was known before that could be pressed (`canPress`), or
 * the guest has been elsewhere since.
 */
export function useIsInTime(isKnown: boolean, canPress: boolean): boolean {
  const isInFront = useSafeIsFocused();
  const [isLate, setIsLate] = useState(false);
  if (isInFront && canPress && !isKnown && !isLate) setIsLate(true);
  // Of screens that were frozen only the layout effects run again.
  useLayoutEffect(() => (isInFront ? () => setIsLate(false) : undefined), [isInFront]);
  return !isLate;
}
