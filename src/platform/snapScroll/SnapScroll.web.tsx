/*
 * Draws a snapping row for browsers and lets `moveRow` add mouse and arrow keys to its element.
 * Places of rest come back through `onRest`.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { swipedRow } from '@/platform/swipe/swipeStyles';

import { moveRow } from './moveRow';
import type { SnapScrollProps } from './types';

export function SnapScroll({ interval, isScrollEnabled, onRest, ...props }: SnapScrollProps) {
  const row = useRef<ScrollView>(null);
  // Calls the newest `onRest` without being a dependency, so a new callback doesn't set the
  // listeners up again in mid-drag.
  const reportRest = useEffectEvent((offset: number) => onRest?.(offset));

  useEffect(() => {
    const element = row.current as unknown as HTMLElement | null;
    if (!element || !isScrollEnabled) return undefined;
    const controller = new AbortController();
    moveRow({ element, interval, onRest: (offset) => reportRest(offset), signal: controller.signal });
    // One abort removes all of the row's listeners, also those on the window.
    return () => controller.abort();
  }, [interval, isScrollEnabled]);

  return (
    <ScrollView
      {...props}
      horizontal
      pagingEnabled // to a browser: comes to rest at the start of any child
      ref={row}
      role="list"
      scrollEnabled={isScrollEnabled}
      showsHorizontalScrollIndicator={false}
      style={styles.row}
    />
  );
}

const styles = StyleSheet.create({ row: { userSelect: 'none', ...swipedRow } });
