import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { moveScreenReaderTo } from '@/platform/screenReader/moveScreenReaderTo';

/** The screen must have come back before a screen reader can go anywhere. */
const DELAY_MS = 300;

/** Puts a screen reader back onto the link through which the guest left. */
export function useScreenReaderReturn() {
  const navigation = useNavigation();
  const ref = useRef<View>(null);
  const hasLeft = useRef(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stopListening = navigation.addListener('focus', () => {
      if (!hasLeft.current) return;
      clearTimeout(timer);
      timer = setTimeout(() => {
        if (ref.current) moveScreenReaderTo(ref.current);
        hasLeft.current = false;
      }, DELAY_MS);
    });
    return () => {
      stopListening();
      clearTimeout(timer);
    };
  }, [navigation]);

  return { ref, markLeft: () => (hasLeft.current = true) };
}
