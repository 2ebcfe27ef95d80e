import type { UnfollowedAnswer } from './types';

/** Browsers hide where a redirect leads. The local hotel company tells it in headers of its own when it is asked to. */
export async function askWithoutFollowing(address: string, signal: AbortSignal): Promise<UnfollowedAnswer> {
  const { status, headers } = await fetch(address, { headers: { 'X-App-Redirect': 'tell' }, signal });
  return { status: Number(headers.get('X-App-Status') ?? status), location: headers.get('X-App-Location') };
}
