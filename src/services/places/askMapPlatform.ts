/*
 * Joins a path and the encoded parameters, the caller's key among them, into a map platform
 * address and passes on askPlainly's answer unjudged.
 */
import { settings } from '@/platform/settings/settings';

import { toReachableAddress } from '../http/ownHosts';
import { askPlainly, type PlainAnswer } from './askPlainly';

export const askMapPlatform = <T>(
  path: string,
  params: Record<string, string>,
  signal?: AbortSignal,
): Promise<PlainAnswer<T>> => {
  const query = new URLSearchParams(params).toString();
  return askPlainly(`${toReachableAddress(settings.mapPlatform.host + path)}?${query}`, { signal });
};
