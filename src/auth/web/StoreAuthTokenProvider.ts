import { isTokenExpired } from '../jwtUtils';
import { readStoredTokens } from '../session/loyaltyCredentials';
import { refreshLoyaltyCredentials } from '../session/renewSession';
import type { AuthTokens } from '../types';
import { waitAtMost } from '@/services/waitAtMost';

/** Web pages can't renew tokens, so they get some that last as long as a visit. */
export const MIN_WEBVIEW_TOKEN_VALIDITY_MS = 30 * 60_000;
export const PRE_OPEN_REFRESH_TIMEOUT_MS = 8000;
const ATTEMPT_LIFETIME_MS = 60_000;

const readCompleteTokens = (): AuthTokens | null => {
  const tokens = readStoredTokens();
  return tokens.accessToken && tokens.idToken && tokens.refreshToken ? tokens : null;
};

/** Hands the member's tokens to web pages. One instance serves one opening, and tries one refresh a minute. */
export class StoreAuthTokenProvider {
  private attempt: { startedAt: number; done: Promise<unknown> } | null = null;

  /** Null when nobody is signed in, or when the tokens run out and can't be renewed in time. */
  async getValidTokens(): Promise<AuthTokens | null> {
    const tokens = readCompleteTokens();
    if (!tokens || !isTokenExpired(tokens.accessToken, MIN_WEBVIEW_TOKEN_VALIDITY_MS)) return tokens;
    await this.refreshBeforeOpen();
    const renewed = readCompleteTokens();
    return renewed && !isTokenExpired(renewed.accessToken) ? renewed : null;
  }

  async isAuthenticated(): Promise<boolean> {
    return (await this.getValidTokens()) !== null;
  }

  private async refreshBeforeOpen(): Promise<void> {
    if (!this.attempt || Date.now() - this.attempt.startedAt > ATTEMPT_LIFETIME_MS) {
      // Whatever becomes of it, the tokens in the store then decide.
      const refresh = refreshLoyaltyCredentials().catch(() => undefined);
      this.attempt = { startedAt: Date.now(), done: waitAtMost(PRE_OPEN_REFRESH_TIMEOUT_MS, refresh) };
    }
    await this.attempt.done;
  }
}
