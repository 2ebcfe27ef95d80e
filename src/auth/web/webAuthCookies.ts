import { clearAllCookies, removeCookie, setCookie } from '@/platform/cookies/cookies';
import { settings } from '@/platform/settings/settings';

import type { AuthTokens } from '../types';

export interface WebAuthCookie {
  /** With a dot in front it holds for all hosts below the domain too. */
  domain: string;
  name: string;
  value: string;
}

export const ZANDORO_HOTELS_COOKIE_DOMAIN = `.${settings.companyDomain}`;

const managedNames = ['access_token', 'refresh_token', 'id_token', 'ZRAuthenticated'];

/** By these the company's web pages know the member. */
export const buildWebAuthCookies = (
  { accessToken, refreshToken, idToken }: AuthTokens,
  domain: string,
): WebAuthCookie[] => [
  { domain, name: 'access_token', value: accessToken },
  { domain, name: 'refresh_token', value: refreshToken },
  { domain, name: 'id_token', value: idToken },
  { domain, name: 'ZRAuthenticated', value: 'true' },
];

export const buildZandoroWebAuthCookies = (tokens: AuthTokens): WebAuthCookie[] =>
  buildWebAuthCookies(tokens, ZANDORO_HOTELS_COOKIE_DOMAIN);

/** The cookies that the web views share. */
export class NativeCookieInjector {
  async inject(cookies: readonly WebAuthCookie[]): Promise<void> {
    await Promise.all(
      cookies.map(({ domain, name, value }) =>
        setCookie(`https://${domain.replace(/^\./, '')}`, { name, value, domain, path: '/', secure: true }),
      ),
    );
  }

  clear(): Promise<void> {
    return clearAllCookies();
  }

  /** Old phones can't remove single cookies. A sign-out removes them all anyway, so the page may open. */
  async clearManagedCookies(url: string): Promise<void> {
    await Promise.all(managedNames.map((name) => removeCookie(url, name).catch(() => undefined)));
  }
}
