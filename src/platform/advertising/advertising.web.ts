import type { Advertising } from './types';

/** In browsers the local hotel company plays the partner's part, and is there already. */
export const advertising = { start: async () => undefined } as Advertising | null;
