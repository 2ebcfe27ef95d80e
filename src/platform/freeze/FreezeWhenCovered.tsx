import type { ReactNode } from 'react';

/** Phones freeze covered screens by themselves. */
export const FreezeWhenCovered = ({ children }: { children: ReactNode }) => children;
