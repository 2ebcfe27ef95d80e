import { useEffect, useState } from 'react';

const LONGEST_WAIT_MS = 1500;

/** Turns true when one source has kept all others waiting for too long. */
export function useHasWaited(): boolean {
  const [hasWaited, setHasWaited] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasWaited(true), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
  return hasWaited;
}
