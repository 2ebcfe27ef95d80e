import { useRef } from 'react';

/** Gives a handler that passes on the first picture of each list of slides only. */
export function useFirstImageLoad(items: readonly unknown[], onFirstImageLoad?: (hasFailed: boolean) => void) {
  const reported = useRef<readonly unknown[]>(undefined);
  return (hasFailed: boolean) => {
    if (reported.current === items) return;
    reported.current = items;
    onFirstImageLoad?.(hasFailed);
  };
}
