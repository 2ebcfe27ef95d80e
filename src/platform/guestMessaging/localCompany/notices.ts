import type { ProvisionedKey, ViewEventData } from '../types';

/** What a page of the company tells the view around it. */
export type ViewNotice =
  | { kind: 'dismiss' }
  | { kind: 'complete' }
  | { kind: 'event'; name: string; data: ViewEventData }
  | { kind: 'key'; key: ProvisionedKey };
