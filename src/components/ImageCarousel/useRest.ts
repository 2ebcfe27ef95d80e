import { startTransition, useEffect, useState } from 'react';

/** Turns true when the component has been there for a while: rows that scroll past never get so far. */
export function useRest(delayMs: number): boolean {
  const [hasRested, setHasRested] = useState(delayMs === 0);
  useEffect(() => {
    if (hasRested) return;
    const timer = setTimeout(() => startTransition(() => setHasRested(true)), delayMs);
    return () => clearTimeout(timer);
  }, [hasRested, delayMs]);
  return hasRested;
}
