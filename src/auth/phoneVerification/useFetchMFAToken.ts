import { authorize } from '@/platform/authSession/authSession';
import { exchangeCode } from '@/platform/authSession/tokenRequests';
import { settings } from '@/platform/settings/settings';
import { store } from '@/store/store';

import { getIdentityProvider } from '../identityProvider';
import { jwtUtils } from '../jwtUtils';
import { noteAuthPage } from '../session/authPages';

/** The tenants' own names, which differ from the domains where members sign in. */
const getAudience = (domain: string): string => {
  const { sandbox, production } = settings.identity;
  return `https://${(domain.includes('sb') ? sandbox : production).tenantHost}/mfa/`;
};

/** Null when the member gives up. Anything else that brings no token fails. */
async function proveMember(): Promise<string | null> {
  const provider = getIdentityProvider();
  if (!provider.domain || !provider.clientId) throw new Error('No identity provider');
  const authorization = await authorize(provider, {
    returnScheme: 'zandoro',
    scope: 'enroll',
    audience: getAudience(provider.domain),
    getParams: () => ({ ui_locales: 'en' }),
  });
  if (authorization.type === 'closed') return null;
  if (authorization.type === 'refused' && authorization.error === 'access_denied') return null;
  if (authorization.type === 'refused') throw new Error(authorization.reason);
  if (authorization.type !== 'granted') throw new Error(`Page ${authorization.type}`);
  const { accessToken } = await exchangeCode(provider, authorization.grant);
  if (!accessToken) throw new Error('No token');
  // The page takes anybody who signs in there. A token may be one that only the provider can read.
  const { sub } = jwtUtils.decode(accessToken) ?? {};
  if (sub && sub !== store.getState().auth.user?.sub) throw new Error('Another account');
  return accessToken;
}

/** Null when there is no token. Whoever gave up needs no word of it; `onFailure` hears of all other reasons. */
async function fetchMFAToken(onFailure?: (failure: unknown) => void): Promise<string | null> {
  try {
    return await noteAuthPage(proveMember());
  } catch (failure) {
    console.error('[MFA] Error:', failure instanceof Error ? failure.message : 'Unknown error');
    onFailure?.(failure);
    return null;
  }
}

/** Lets the member prove who they are, as the change of a telephone number asks for. Call it straight from a press. */
export const useFetchMFAToken = () => ({ fetchMFAToken });
