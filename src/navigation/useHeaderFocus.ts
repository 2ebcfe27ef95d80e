import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { moveScreenReaderTo } from '@/platform/screenReader/moveScreenReaderTo';

const APPEARING_MS = 200;

/** Lets a screen reader begin at the view that gets the reference, when the screen was opened so. */
export function useHeaderFocus(isWanted: boolean) {
  const ref = useRef<View>(null);
  const navigation = useNavigation();
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => {
      if (ref.current) moveScreenReaderTo(ref.current);
      navigation.setParams({ focusHeader: undefined });
    }, APPEARING_MS);
    return () => clearTimeout(timer);
  }, [isWanted, navigation]);
  return ref;
}
