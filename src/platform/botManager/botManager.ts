import type { BotManager } from './types';

/**
 * The bot manager has only a closed SDK, which no public registry carries. Bind it here: give the SDK's calls the shape
 * of `BotManager`. Without it requests go out without sensor data, and a challenge can't be shown.
 */
export const botManager: BotManager | null = null as BotManager | null;
