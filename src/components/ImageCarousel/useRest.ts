import { startTransition, useEffect, useState } from 'react';

/** Turns true when the same thing has been shown for a while: what scrolls past never gets so far. */
export function useRest(shown: string, delayMs: number): boolean {
  const [rested, setRested] = useState<string>();
  const hasRested = delayMs === 0 || rested === shown;
  useEffect(() => {
    if (hasRested) return;
    const timer = setTimeout(() => startTransition(() => setRested(shown)), delayMs);
    return () => clearTimeout(timer);
  }, [hasRested, shown, delayMs]);
  return hasRested;
}
