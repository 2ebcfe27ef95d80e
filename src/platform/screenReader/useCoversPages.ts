import { useEffect, useRef, useSyncExternalStore } from 'react';
import type { View } from 'react-native';

import { moveScreenReaderTo } from './moveScreenReaderTo';

const OPENING_MS = 300;

/** One can lie over another. */
let covers = 0;
const listeners = new Set<() => void>();

function count(change: number) {
  covers += change;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Whether something lies over all pages. Android's screen reader would go on among them. */
export const useArePagesCovered = () => useSyncExternalStore(subscribe, () => covers > 0);

/** For whatever covers all pages while it is there: a screen reader moves to the view that gets the reference. */
export function useCoversPages() {
  const ref = useRef<View>(null);
  useEffect(() => {
    count(1);
    const timer = setTimeout(() => ref.current && moveScreenReaderTo(ref.current), OPENING_MS);
    return () => {
      clearTimeout(timer);
      count(-1);
    };
  }, []);
  return ref;
}
