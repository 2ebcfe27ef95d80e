import { startTransition, useEffect, useState } from 'react';

/** Turns true when a screen's first frame is there: what lies below it can wait until then. */
export function useHasPainted(delayMs = 0): boolean {
  const [hasPainted, setHasPainted] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => startTransition(() => setHasPainted(true)), delayMs);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [delayMs]);
  return hasPainted;
}
