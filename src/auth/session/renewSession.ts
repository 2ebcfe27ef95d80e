import { isTokenExpired } from '../jwtUtils';
import type { AuthTokens } from '../types';
import { isAuthError } from './isAuthError';
import { exchangeRefreshTokenForLoyaltyAccess, readStoredTokens } from './loyaltyCredentials';
import { runExclusiveCredentialsRefresh } from './runExclusiveCredentialsRefresh';
import { clearSession, persistLoyaltyCredentials } from './session';

const AHEAD_MS = 60_000;

/** On a device whose clock runs ahead each new token looks old, and would be renewed at once, again and again. */
const PAUSE_MS = 60_000;
let latest = { accessToken: '', renewedAt: 0 };

/**
 * Renews the stored session. Meanwhile the member may sign out, or somebody else sign in: what then comes back, tokens
 * or refusal, belongs to a session that is gone, and counts for nothing.
 */
async function renew(): Promise<AuthTokens | null> {
  const before = readStoredTokens();
  const isCurrent = () => {
    const { accessToken, refreshToken } = readStoredTokens();
    return accessToken === before.accessToken && refreshToken === before.refreshToken;
  };
  try {
    const tokens = await exchangeRefreshTokenForLoyaltyAccess(before.refreshToken);
    if (!isCurrent()) return null;
    latest = { accessToken: tokens.accessToken, renewedAt: Date.now() };
    persistLoyaltyCredentials(tokens);
    return tokens;
  } catch (failure) {
    if (!isCurrent()) return null;
    throw failure;
  }
}

/** Fails when the identity provider can't be reached or refuses; null when another refresh was running. */
export const refreshLoyaltyCredentials = async (): Promise<AuthTokens | null> =>
  (await runExclusiveCredentialsRefresh(renew)) ?? null;

/** A token is renewed a minute before its end. */
export function isRefreshDue(accessToken: string): boolean {
  const isBrandNew = accessToken === latest.accessToken && Math.abs(Date.now() - latest.renewedAt) < PAUSE_MS;
  return !isBrandNew && (!accessToken || isTokenExpired(accessToken, AHEAD_MS));
}

/** Keeps the session alive. Only the identity provider's own refusal ends it, never a bad network. */
export async function refreshCredentials(): Promise<void> {
  await runExclusiveCredentialsRefresh(async () => {
    try {
      await renew();
    } catch (failure) {
      if (isAuthError(failure)) await clearSession();
      else console.warn('refreshCredentials: refresh failed (transient); next focus will retry');
    }
  });
}
