import { useHasPassed } from '@/content/dates/useHasPassed';

const LONGEST_WAIT_MS = 1500;

/** Turns true when one source has kept all others waiting for too long. */
export const useHasWaited = (): boolean => useHasPassed(LONGEST_WAIT_MS);
