import { useEffect, useState } from 'react';

/** Whether so much time has gone by, of which only that counts in which somebody waits. */
export function useHasPassed(milliseconds: number, isWaiting = true): boolean {
  const [hasPassed, setHasPassed] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setHasPassed(true), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds, isWaiting]);
  return hasPassed;
}
