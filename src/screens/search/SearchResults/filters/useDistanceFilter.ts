import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { pruneMemory } from '@/store/useMemoryPressureRelief';
import { QueryKeys } from '@/store/queryKeys';

import { DEFAULT_DISTANCE_FILTER, type DistanceFilter } from './options';

export const DISTANCE_FILTER_APPLY_COOLDOWN_MS = 500;

const families = [
  [QueryKeys.GET_MULTI_PROPERTY_SEARCH],
  [QueryKeys.GET_SEARCH_IMAGES],
  [QueryKeys.GET_SUMMARY_RETRIEVE],
] as const;

/** Another distance is another search. What belongs to the old one is dropped first, so that both never fill the memory. */
async function dropSearch(client: QueryClient): Promise<void> {
  await Promise.all(families.map((queryKey) => client.cancelQueries({ queryKey })));
  await pruneMemory(client, families);
}

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Unlike the other filters it begins a new search, so applying it takes a while. */
export function useDistanceFilter() {
  const client = useQueryClient();
  const [applied, setApplied] = useState(DEFAULT_DISTANCE_FILTER);
  const [pending, setPending] = useState(DEFAULT_DISTANCE_FILTER);
  const [isChanging, setIsChanging] = useState(false);
  const [isApplying, setIsApplying] = useState(false);

  /** Never fails. */
  const apply = async (): Promise<void> => {
    if (pending.maxDistance === applied.maxDistance) return;
    setIsApplying(true);
    setIsChanging(true); // or the screen would fetch the old search again as soon as it is dropped
    await dropSearch(client).catch(() => undefined);
    setApplied(pending);
    setIsChanging(false);
    await wait(DISTANCE_FILTER_APPLY_COOLDOWN_MS);
    setIsApplying(false);
  };
  const clear = () => {
    setApplied(DEFAULT_DISTANCE_FILTER);
    setPending(DEFAULT_DISTANCE_FILTER);
  };
  return {
    applied,
    pending,
    setPending: (value: DistanceFilter) => setPending(value),
    apply,
    clear,
    /** Until the new search may begin. */
    isChanging,
    /** A little longer. */
    isApplying,
  };
}

export type DistanceFilterValue = ReturnType<typeof useDistanceFilter>;
