import { useEffect, useState } from 'react';

interface Options<Value> {
  /** What counts until the first value has come. */
  first?: Value;
  delayMs?: number;
}

/**
 * The value once the screen has shown what was pressed for it. Not React's own deferred value: the list would mix up its
 * rows when a drawing that was begun for one value is given up for another. The value must stay the same between renders.
 */
export function useAfterPaint<Value>(value: Value, { first = value, delayMs = 0 }: Options<Value> = {}): Value {
  const [painted, setPainted] = useState(() => first);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setPainted(() => value), delayMs);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [value, delayMs]);
  return painted;
}
