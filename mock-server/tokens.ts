import { settings } from '@/platform/settings/settings';

import type { Member } from './world/members';

/**
 * Tokens in the identity provider's form. They never run out and carry the loyalty audience, so the app has no reason
 * to ask the real provider. Nobody checks the signature: this company gives away nothing of worth.
 */

export type Claims = {
  sub: string;
  membership_number: string;
  email: string;
  given_name: string;
  family_name: string;
  name: string;
  iss: string;
  aud: string[];
  iat: number;
  exp: number;
};

const FAR_AWAY = Date.UTC(2100, 0, 1) / 1000;

const { sandbox, production } = settings.identity;
const audiences = [sandbox, production].map(({ domain }) => `https://${domain}/api/v2/loyalty`);

const encode = (value: object): string => Buffer.from(JSON.stringify(value)).toString('base64url');

function makeToken(member: Member, audience: string[], use: string): string {
  const claims: Claims & { token_use: string } = {
    sub: `local|${member.number}`,
    membership_number: member.number,
    email: member.emails[0]?.email ?? '',
    given_name: member.firstName,
    family_name: member.lastName,
    name: `${member.firstName} ${member.lastName}`,
    iss: `https://${sandbox.domain}/`,
    aud: audience,
    iat: Math.floor(Date.now() / 1000),
    exp: FAR_AWAY,
    token_use: use,
  };
  return `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}.${encode({ local: true })}`;
}

const REFRESH = 'refresh-';

export const makeTokens = (member: Member) => ({
  access_token: makeToken(member, audiences, 'access'),
  id_token: makeToken(member, [sandbox.clientId, production.clientId], 'id'),
  refresh_token: `${REFRESH}${member.number}`,
});

export const readRefreshToken = (token: string): string | undefined =>
  token.startsWith(REFRESH) ? token.slice(REFRESH.length) : undefined;

/** Nothing for a token that has run out, or is none. */
export function decodeToken(token: string): Claims | undefined {
  const [, payload, signature] = token.split('.');
  if (!payload || signature === undefined) return undefined;
  try {
    const claims = JSON.parse(Buffer.from(payload, 'base64url').toString('utf8')) as Partial<Claims> | null;
    const isValid = typeof claims?.membership_number === 'string' && Number(claims.exp) * 1000 > Date.now();
    return isValid ? (claims as Claims) : undefined;
  } catch {
    return undefined;
  }
}
