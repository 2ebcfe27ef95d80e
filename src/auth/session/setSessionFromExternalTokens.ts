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
  if (isFit || !domain || !clientId) persistLoyaltyCredentials(tokens);
  else await exchange(tokens);
}

async function exchange(tokens: AuthTokens): Promise<void> {
  try {
    persistLoyaltyCredentials(await exchangeRefreshTokenForLoyaltyAccess(tokens.refreshToken));
  } catch (failure) {
    if (isAuthError(failure)) {
      console.warn('setSessionFromExternalTokens: refresh_token invalid; clearing session.');
      await clearSession();
      return;
    }
    console.warn('setSessionFromExternalTokens: exchange failed (non-auth); falling back to caller tokens');
    persistLoyaltyCredentials(tokens);
  }
}
