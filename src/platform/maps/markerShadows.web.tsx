import type { ReactNode } from 'react';

/** Browsers draw the shadows of a marker's views themselves. */
export const FakeShadowCircle = (_props: { size: number }) => null;
export const FakeShadowPill = (_props: { width: number; height: number }) => null;
export const ShadedPill = ({ children }: { children: ReactNode }) => children;
