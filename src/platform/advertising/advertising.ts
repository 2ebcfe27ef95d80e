import type { Advertising } from './types';

/**
 * The advertising partner has only a closed SDK, which no public registry carries. Bind it here, in place of `null`, and
 * its view in `AdWidget.tsx`.
 */
export const advertising = null as Advertising | null;
