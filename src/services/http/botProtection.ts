import { botManager, type ChallengeOutcome } from '@/platform/botManager/botManager';

import { TIMED_OUT, waitAtMost } from '../waitAtMost';

/** How long a request waits for the bot manager before it leaves without sensor data. */
export const SENSOR_DATA_LIMIT_MS = 3000;

/** Proves to the company's hosts that a request comes from a real device. Never kept: each request asks anew. */
export async function getFreshSensorData(): Promise<string> {
  const data = await waitAtMost(SENSOR_DATA_LIMIT_MS, Promise.resolve(botManager?.getSensorData()));
  if (!data || data === TIMED_OUT) throw new Error('Failed to get sensor data');
  return data;
}

export async function showChallengeAction(
  context: string,
  title = 'Automated Requests?',
  message = 'Dialog Message',
  cancelLabel = 'Cancel',
): Promise<ChallengeOutcome> {
  if (!botManager) throw new Error('No bot manager to show the challenge');
  return botManager.showChallenge({ context, title, message, cancelLabel });
}
