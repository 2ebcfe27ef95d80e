import { useEffect, useLayoutEffect, useState } from 'react';

import { subscribeToAppState } from '@/platform/appState/appState';

import { useSafeIsFocused } from './useSafeIsFocused';

/**
 * Whether something may stand where it pushes away what follows. It was known before that could be pressed (`canPress`), or
 * the guest has been elsewhere since, on another screen or in another app.
 */
export function useIsInTime(isKnown: boolean, canPress: boolean): boolean {
  const isInFront = useSafeIsFocused();
  const [isLate, setIsLate] = useState(false);
  if (isInFront && canPress && !isKnown && !isLate) setIsLate(true);
  // Of screens that were frozen only the layout effects run again.
  useLayoutEffect(() => (isInFront ? () => setIsLate(false) : undefined), [isInFront]);
  useEffect(() => subscribeToAppState((state) => state === 'background' && setIsLate(false)), []);
  return !isLate;
}
