import { fetch } from 'expo/fetch';

import { getOwnConnection } from '../network/getOwnConnection';
import type { UnfollowedAnswer } from './types';

/**
 * Asks for an address without going on to where it leads. React Native's own `fetch` always goes on. The app's cookies, a
 * member's tokens among them, are for the company's pages only, not for who counts clicks.
 */
export async function askWithoutFollowing(address: string, signal: AbortSignal): Promise<UnfollowedAnswer> {
  const options = { headers: getOwnConnection(), credentials: 'omit', redirect: 'manual', signal } as const;
  const { status, headers } = await fetch(address, options);
  return { status, location: headers.get('Location') };
}
