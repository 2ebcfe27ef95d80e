import { botManager, type ChallengeOutcome } from '@/platform/botManager/botManager';

/** How long a request waits for the bot manager before it leaves without sensor data. */
export const SENSOR_DATA_LIMIT_MS = 3000;

/** Proves to the company's hosts that a request comes from a real device. Never kept: each request asks anew. */
export async function getFreshSensorData(): Promise<string> {
  const data = await withinLimit(botManager?.getSensorData());
  if (!data) throw new Error('Failed to get sensor data');
  return data;
}

async function withinLimit<T>(answer: Promise<T> | undefined): Promise<T | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), SENSOR_DATA_LIMIT_MS);
  });
  try {
    return await Promise.race([answer, limit]);
  } finally {
    clearTimeout(timer);
  }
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
