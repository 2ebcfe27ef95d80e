import type { KeyGrid } from './types';

/** Phones find the nearest button in the direction of an arrow key by themselves. */
export const keyGrid: KeyGrid = { getGridProps: () => ({}), getCellProps: () => ({}) };
