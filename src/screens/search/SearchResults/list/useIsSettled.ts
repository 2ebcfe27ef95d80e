import { useEffect, useState } from 'react';

/** Two pictures on the screen. Not a transition: scrolling could put that off again and again. */
const MOMENT_MS = 32;

/** False for a moment after the value has changed: what can't be seen yet need not hurry. */
export function useIsSettled(value: unknown): boolean {
  const [settled, setSettled] = useState(() => value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(() => value), MOMENT_MS);
    return () => clearTimeout(timer);
  }, [value]);
  return settled === value;
}
