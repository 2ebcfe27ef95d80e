import { fetch } from 'expo/fetch';

import type { UnfollowedAnswer } from './types';

/** Asks for an address without going on to where it leads. React Native's own `fetch` always goes on. */
export async function askWithoutFollowing(address: string, signal: AbortSignal): Promise<UnfollowedAnswer> {
  const { status, headers } = await fetch(address, { redirect: 'manual', signal });
  return { status, location: headers.get('Location') };
}
