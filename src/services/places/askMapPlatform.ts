import { settings } from '@/platform/settings/settings';

import { toReachableAddress } from '../http/ownHosts';
import { askPlainly, type PlainAnswer } from './askPlainly';

export const askMapPlatform = <T>(path: string, params: Record<string, string>): Promise<PlainAnswer<T>> =>
  askPlainly(`${toReachableAddress(settings.mapPlatform.host + path)}?${new URLSearchParams(params).toString()}`);
