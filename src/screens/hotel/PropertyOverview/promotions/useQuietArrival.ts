import { useEffect, useRef, useState } from 'react';
import { Dimensions, type View } from 'react-native';

/**
 * For what may come late into the middle of a page: it must not push away what the guest is reading. So it appears if it
 * is there from the start, or while its place is still below the screen's edge.
 */
export function useQuietArrival(isReady: boolean) {
  const place = useRef<View>(null);
  const [isShown, setIsShown] = useState(isReady);
  useEffect(() => {
    if (!isReady) return;
    place.current?.measureInWindow((_x, y) => {
      if (y >= Dimensions.get('window').height) setIsShown(true);
    });
  }, [isReady]);
  return { place, isShown: isShown && isReady };
}
