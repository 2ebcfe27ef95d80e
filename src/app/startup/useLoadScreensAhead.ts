import { useEffect } from 'react';

import { loadScreensAhead } from '@/navigation/lazyScreen';

/** By then the first screen has what it needs. */
const DELAY_MS = 2000;

export function useLoadScreensAhead() {
  useEffect(() => {
    const timer = setTimeout(() => void loadScreensAhead(), DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
}
