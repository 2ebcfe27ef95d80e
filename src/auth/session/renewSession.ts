import { onlineManager } from '@tanstack/react-query';

import type { SessionRenewal } from '@/services/http/interceptors';
import { TIMED_OUT, waitAtMost } from '@/services/waitAtMost';

import { getTokenLifeMs, getTokenRestMs, hasJustArrived } from '../jwtUtils';
import type { AuthTokens } from '../types';
import { isAuthError } from './isAuthError';
import { exchangeRefreshTokenForLoyaltyAccess, readStoredTokens } from './loyaltyCredentials';
import { runExclusiveCredentialsRefresh } from './runExclusiveCredentialsRefresh';
import { clearSession, persistLoyaltyCredentials } from './session';

const MINUTE_MS = 60_000;
const REQUEST_LIMIT_MS = 8000;

/** When a renewal last failed, or took longer than a request waits. */
let failedAt = -Infinity;

/** Without a network a renewal fails at once, and nobody has waited. */
function noteFailure(): void {
  if (onlineManager.isOnline()) failedAt = Date.now();
}

// A phone that wakes asks before it has a network, and may not know it yet.
onlineManager.subscribe((isOnline) => {
  if (isOnline) failedAt = -Infinity;
});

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
    persistLoyaltyCredentials(tokens);
    return tokens;
  } catch (failure) {
    if (!isCurrent()) return null;
    noteFailure();
    throw failure;
  }
}

/** Fails when the identity provider can't be reached or refuses; null when another refresh was running. */
export const refreshLoyaltyCredentials = async (): Promise<AuthTokens | null> =>
  (await runExclusiveCredentialsRefresh(renew)) ?? null;

/** A token is renewed a minute before its end, or at half its life if that is short. */
export const getTimeToRefresh = (accessToken: string): number =>
  accessToken ? getTokenRestMs(accessToken) - Math.min(MINUTE_MS, getTokenLifeMs(accessToken) / 2) : 0;

export const isRefreshDue = (accessToken: string): boolean => getTimeToRefresh(accessToken) <= 0;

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

/** While the identity provider is in trouble, only one request in a minute waits for it. */
async function waitForRenewal(): Promise<void> {
  if (Math.abs(Date.now() - failedAt) < MINUTE_MS) return;
  if ((await waitAtMost(REQUEST_LIMIT_MS, refreshCredentials())) === TIMED_OUT) failedAt = Date.now();
}

/** How requests renew the session. A failure here is never theirs: they go with the token that is there. */
export const sessionRenewal: SessionRenewal = {
  async renewIfDue() {
    const { accessToken, refreshToken } = readStoredTokens();
    if (refreshToken && isRefreshDue(accessToken)) await waitForRenewal();
  },

  async replace(refusedToken) {
    const isReplaced = () => readStoredTokens().accessToken !== refusedToken;
    // A service that refuses a new token means something else by it.
    const canRenew = readStoredTokens().refreshToken && !hasJustArrived(refusedToken, MINUTE_MS);
    if (!isReplaced() && canRenew) await waitForRenewal();
    return isReplaced();
  },
};
