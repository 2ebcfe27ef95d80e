import { useRef } from 'react';

/** Tells where the carousel came from along with where it is. The first report is from 0 to 0. */
export function useIndexChange(onIndexChange?: (previousIndex: number, index: number) => void) {
  const previous = useRef(0);
  return (index: number) => {
    onIndexChange?.(previous.current, index);
    previous.current = index;
  };
}
