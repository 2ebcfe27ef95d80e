import { type Query, type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { useAppSelector } from '@/store/hooks';
import { selectIsHomeEntranceActive } from '@/store/slices/homeEntranceSlice';

import { SECTION_REVEAL_MAX_WAIT_MS } from './sectionReveal';

/** An answer may lead to the next question. */
const QUIET_MS = 50;

const isFirstAnswerMissing = ({ state }: Query) => state.status === 'pending';

/**
 * Listens only as long as it must. Every screen that is being drawn stirs the cache; if the covered home page still heard of
 * that, React would begin the new screen again and again.
 */
function waitForAnswers(client: QueryClient, onSettled: () => void): () => void {
  let quiet: ReturnType<typeof setTimeout> | undefined;
  const check = () => {
    if (client.isFetching({ predicate: isFirstAnswerMissing }) === 0) {
      quiet ??= setTimeout(settle, QUIET_MS);
      return;
    }
    clearTimeout(quiet);
    quiet = undefined;
  };
  const unsubscribe = client.getQueryCache().subscribe(check);
  const longest = setTimeout(settle, SECTION_REVEAL_MAX_WAIT_MS);
  const end = () => {
    unsubscribe();
    clearTimeout(quiet);
    clearTimeout(longest);
  };
  function settle() {
    end();
    onSettled();
  }
  check();
  return end;
}

/**
 * Whether all that comes first is known. Until then the sections wait for each other, but not for long: each would push
 * away those below. After the splash their entrance takes care of that.
 */
export function useHasSettled(): boolean {
  const isEntering = useAppSelector(selectIsHomeEntranceActive);
  const client = useQueryClient();
  const [hasSettled, setHasSettled] = useState(false);
  useEffect(() => waitForAnswers(client, () => setHasSettled(true)), [client]);
  return hasSettled || isEntering;
}
