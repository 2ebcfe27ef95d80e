import type { QueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { subscribeToMemoryWarning } from '@/platform/appState/memoryWarning';

import { pruneMemory } from './pruneMemory';

/** Gives memory back when the system warns that it runs low. */
export function useMemoryPressureRelief(client: QueryClient): void {
  useEffect(() => subscribeToMemoryWarning(() => void pruneMemory(client)), [client]);
}
