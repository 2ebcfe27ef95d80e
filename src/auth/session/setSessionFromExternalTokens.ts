/*
 * Turns tokens obtained elsewhere into the stored session. An unexpired access token for the
 * loyalty audience is stored as it came; otherwise the refresh token is first exchanged. New
 * tokens from that exchange are stored, an auth error clears the session, and other failures store
 * the caller's tokens after all.
 */
import { store } from '@/store/store';

import { getIdentityProvider } from '../identityProvider';
import { isTokenExpired } from '../jwtUtils';
import type { AuthTokens } from '../types';
import { isAuthError } from './isAuthError';
import { exchangeRefreshTokenForLoyaltyAccess, tokenHasLoyaltyAudience } from './loyaltyCredentials';
import { clearSession, persistLoyaltyCredentials } from './session';

/** Begins a session with tokens that a web page has obtained. Without all three there is none: the guest signs in. */
export async function setSessionFromExternalTokens(tokens: AuthTokens): Promise<void> {
  if (!tokens.accessToken || !tokens.idToken || !tokens.refreshToken) return;
  const { domain, clientId } = getIdentityProvider();
  const isFit = tokenHasLoyaltyAudience(tokens.accessToken, domain) && !isTokenExpired(tokens.accessToken);
  // Without a domain or client id the tokens are stored whatever `isFit` says, and no exchange is
  // tried.
  if (isFit || !domain || !clientId) persistLoyaltyCredentials(tokens);
  else await exchange(tokens);
}

const getMemberId = () => store.getState().auth.user?.sub;

/** Whoever signs in or out meanwhile has the last word. */
async function exchange(tokens: AuthTokens): Promise<void> {
  const memberBefore = getMemberId();
  try {
    const exchanged = await exchangeRefreshTokenForLoyaltyAccess(tokens.refreshToken);
    if (getMemberId() === memberBefore) persistLoyaltyCredentials(exchanged);
  } catch (failure) {
    // Checked before anything else: a late failure would otherwise clear the session of whoever
    // signed in during the exchange, or overwrite it with the older tokens.
    if (getMemberId() !== memberBefore) return;
    if (isAuthError(failure)) {
      console.warn('setSessionFromExternalTokens: refresh_token invalid; clearing session.');
      await clearSession();
      return;
    }
    console.warn('setSessionFromExternalTokens: exchange failed (non-auth); falling back to caller tokens');
    persistLoyaltyCredentials(tokens);
  }
}
