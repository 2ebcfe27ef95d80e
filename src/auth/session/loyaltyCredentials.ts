import { refresh, type TokenAnswer } from '@/platform/authSession/tokenRequests';
import { store } from '@/store/store';

import { AUTH0_DEFAULT_SCOPE, getIdentityProvider, getLoyaltyAudience } from '../identityProvider';
import { jwtUtils } from '../jwtUtils';
import type { AuthTokens } from '../types';

/** Trades a refresh token for tokens that the company's services take. */
export async function exchangeRefreshTokenForLoyaltyAccess(refreshToken: string): Promise<AuthTokens> {
  const provider = getIdentityProvider();
  if (!provider.domain || !provider.clientId) throw new Error('Auth0 config not ready');
  const audience = getLoyaltyAudience(provider.domain);
  return completeTokens(await refresh(provider, { refreshToken, scope: AUTH0_DEFAULT_SCOPE, audience }), refreshToken);
}

/** An identity provider that doesn't change the refresh token leaves it out of its answer. */
function completeTokens({ accessToken, idToken, refreshToken }: TokenAnswer, sent: string): AuthTokens {
  if (!accessToken || !idToken) throw new Error('Token exchange returned an incomplete credential set');
  return { accessToken, idToken, refreshToken: refreshToken ?? sent };
}

/** A token's audience is one text or a list of them. */
export function tokenHasLoyaltyAudience(token: string, domain: string): boolean {
  const audience = jwtUtils.decode(token)?.aud;
  const expected = getLoyaltyAudience(domain);
  return Array.isArray(audience) ? audience.includes(expected) : audience === expected;
}

export function readStoredTokens(): AuthTokens {
  const { accessToken, idToken, refreshToken } = store.getState().auth;
  return { accessToken, idToken, refreshToken };
}
