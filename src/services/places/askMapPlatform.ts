import { settings } from '@/platform/settings/settings';

import { toReachableAddress } from '../http/ownHosts';

const TIME_LIMIT_MS = 30_000;

export type MapAnswer<T> = { isOk: true; body: T } | { isOk: false; httpStatus: number };

/** Asks the map platform directly, without the session and headers of the company's clients. */
export async function askMapPlatform<T>(path: string, params: Record<string, string>): Promise<MapAnswer<T>> {
  const address = toReachableAddress(settings.mapPlatform.host + path);
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIME_LIMIT_MS);
  try {
    const answer = await fetch(`${address}?${new URLSearchParams(params).toString()}`, { signal: controller.signal });
    if (!answer.ok) return { isOk: false, httpStatus: answer.status };
    return { isOk: true, body: (await answer.json()) as T };
  } finally {
    clearTimeout(timer);
  }
}
