import { authorize } from '@/platform/authSession/authSession';
import { exchangeCode } from '@/platform/authSession/tokenRequests';
import { settings } from '@/platform/settings/settings';

import { getIdentityProvider } from '../identityProvider';

/** The tenants' own names, which differ from the domains where members sign in. */
const getAudience = (domain: string): string => {
  const { sandbox, production } = settings.identity;
  return `https://${(domain.includes('sb') ? sandbox : production).tenantHost}/mfa/`;
};

/** Null when the member gives up or anything fails: callers then stop without a word. */
async function fetchMFAToken(): Promise<string | null> {
  const provider = getIdentityProvider();
  if (!provider.domain || !provider.clientId) return null;
  try {
    const authorization = await authorize(provider, {
      returnScheme: 'zandoro',
      scope: 'enroll',
      audience: getAudience(provider.domain),
      getParams: () => ({ ui_locales: 'en' }),
    });
    if (authorization.type === 'refused') console.error('[MFA] Auth callback error:', authorization.reason);
    if (authorization.type === 'mismatch') console.error('[MFA] State mismatch');
    if (authorization.type !== 'granted') return null;
    const { accessToken } = await exchangeCode(provider, authorization.grant);
    return accessToken ?? null;
  } catch (failure) {
    console.error('[MFA] Error:', failure instanceof Error ? failure.message : 'Unknown error');
    return null;
  }
}

/** Lets the member prove who they are, as the change of a telephone number asks for. Call it straight from a press. */
export const useFetchMFAToken = () => ({ fetchMFAToken });
