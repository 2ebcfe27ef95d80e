import type { PushMessage } from './types';

/** The local hotel company's messages reach browsers only: phones get theirs from their makers' services. */
export const receivePushesFor = (_memberNumber: string | null): void => undefined;
export const subscribeToTappedMessages =
  (_onTap: (message: PushMessage) => void): (() => void) =>
  () =>
    undefined;
