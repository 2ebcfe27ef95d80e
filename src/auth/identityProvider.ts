import type { IdentityProvider } from '@/platform/authSession/types';
import { isMockEnvironment } from '@/services/environments/environments';
import { store } from '@/store/store';

export const AUTH0_DEFAULT_SCOPE = 'openid profile offline_access';

/** The company's services take access tokens for this audience only. */
export const getLoyaltyAudience = (domain: string): string => `https://${domain}/api/v2/loyalty`;

/** The identity provider of the selected environment. In the mock environment the local hotel company is its own. */
export function getIdentityProvider(): IdentityProvider {
  const { environment, environmentConfig } = store.getState().app;
  const { auth0Domain: domain, auth0ClientId: clientId, endpoint } = environmentConfig;
  return { domain, clientId, address: isMockEnvironment(environment) ? endpoint : `https://${domain}` };
}
