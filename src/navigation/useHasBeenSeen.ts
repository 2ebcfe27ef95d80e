import { NavigationContext } from '@react-navigation/native';
import { useContext, useLayoutEffect, useState } from 'react';

import { READING_MS } from '@/platform/alert/readingTime';

import { useSafeIsFocused } from './useSafeIsFocused';

/**
 * Turns true when the calling screen, sheet or dialog has been in front for a second, counted from its first frame, and
 * begins anew when the guest comes back to it. The app's first screen counts as seen: nothing was pressed before it.
 */
export function useHasBeenSeen(isShown = true): boolean {
  const navigation = useContext(NavigationContext);
  const isInFront = useSafeIsFocused() && isShown;
  const [hasBeenSeen, setHasBeenSeen] = useState(() => isShown && navigation?.canGoBack() === false);
  // Of screens that were frozen only the layout effects run again.
  useLayoutEffect(() => {
    if (!isInFront) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setHasBeenSeen(true), READING_MS);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
      setHasBeenSeen(false);
    };
  }, [isInFront]);
  return hasBeenSeen;
}
