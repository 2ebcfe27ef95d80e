import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

export const MOVE_MS = 300;

/** Lets a box move to the new height of what it holds. Between moves it has no height of its own, and costs nothing. */
export function useHeightMove() {
  const natural = useRef(0);
  const [height, setHeight] = useState<number>();
  useEffect(() => {
    if (height === undefined) return undefined;
    const timer = setTimeout(() => setHeight(undefined), MOVE_MS);
    return () => clearTimeout(timer);
  }, [height]);

  return {
    /** Of the box; nothing between moves. */
    height,
    /** Call it just before the content changes. */
    beginMove: () => setHeight(natural.current),
    /** Of the content. */
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      natural.current = nativeEvent.layout.height;
      if (height !== undefined) setHeight(nativeEvent.layout.height);
    },
  };
}
