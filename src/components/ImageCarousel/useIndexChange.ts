import { useRef } from 'react';

type Handler = (previousIndex: number, index: number) => void;

/** Tells where the carousel came from along with where it is. The first report on each strip is from 0 to 0. */
export function useIndexChange(strip: string, onIndexChange?: Handler) {
  const last = useRef({ strip, index: 0 });
  return (index: number) => {
    onIndexChange?.(last.current.strip === strip ? last.current.index : 0, index);
    last.current = { strip, index };
  };
}
