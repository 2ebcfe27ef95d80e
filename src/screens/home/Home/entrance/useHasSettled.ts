import { useIsFetching } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { useAppSelector } from '@/store/hooks';
import { selectIsHomeEntranceActive } from '@/store/slices/homeEntranceSlice';

import { SECTION_REVEAL_MAX_WAIT_MS } from './sectionReveal';

/** An answer may lead to the next question. */
const QUIET_MS = 50;

/**
 * Whether all that comes first is known. Until then the sections wait for each other, but not for long: each would push
 * away those below. After the splash their entrance takes care of that.
 */
export function useHasSettled(): boolean {
  const isEntering = useAppSelector(selectIsHomeEntranceActive);
  const isLoading = useIsFetching({ predicate: ({ state }) => state.status === 'pending' }) > 0;
  const [hasSettled, setHasSettled] = useState(false);
  useEffect(() => {
    if (isLoading) return;
    const timer = setTimeout(() => setHasSettled(true), QUIET_MS);
    return () => clearTimeout(timer);
  }, [isLoading]);
  useEffect(() => {
    const timer = setTimeout(() => setHasSettled(true), SECTION_REVEAL_MAX_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
  return hasSettled || isEntering;
}
