import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Light over a dark hero, and dark as soon as the page below has reached the status bar. */
export function useScrollAwareStatusBarStyle(topInset = 0) {
  const [statusBarStyle, setStatusBarStyle] = useState<'light' | 'dark'>('light');
  const heroHeight = useRef(0);
  return {
    statusBarStyle,
    onHeroLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      heroHeight.current = nativeEvent.layout.height;
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const end = Math.max(heroHeight.current - topInset, 0);
      setStatusBarStyle(heroHeight.current > 0 && nativeEvent.contentOffset.y >= end ? 'dark' : 'light');
    },
  };
}
