import { settings } from '@/platform/settings/settings';

import type { Member } from './world/members';

/**
 * Tokens in the identity provider's form, for the loyalty audience. Nobody checks the signature: this company gives away
 * nothing of worth.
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
  /** Which of the company's series of tokens it belongs to. */
  series: number;
};

const HOUR_S = 3600;

const { sandbox, production } = settings.identity;
const audiences = [sandbox, production].map(({ domain }) => `https://${domain}/api/v2/loyalty`);

const encode = (value: object): string => Buffer.from(JSON.stringify(value)).toString('base64url');

const REFRESH = 'refresh-';

/** Whose it is. It names the address too, for a company that has begun anew. */
export function readRefreshToken(token: string) {
  const [number = '', email = ''] = token.startsWith(REFRESH) ? token.slice(REFRESH.length).split('.') : [];
  return { number, email: Buffer.from(email, 'base64url').toString() };
}

function decode(token: string): Claims | undefined {
  const [, payload, signature] = token.split('.');
  if (!payload || signature === undefined) return undefined;
  try {
    const claims = JSON.parse(Buffer.from(payload, 'base64url').toString('utf8')) as Partial<Claims> | null;
    return typeof claims?.membership_number === 'string' ? (claims as Claims) : undefined;
  } catch {
    return undefined;
  }
}

export type Tokens = ReturnType<typeof createTokens>;

export function createTokens() {
  let life = HOUR_S;
  let series = 0;

  const makeToken = (member: Member, audience: string[], use: string): string => {
    const now = Math.floor(Date.now() / 1000);
    const claims: Claims & { token_use: string } = {
      sub: `local|${member.number}`,
      membership_number: member.number,
      email: member.emails[0]?.email ?? '',
      given_name: member.firstName,
      family_name: member.lastName,
      name: `${member.firstName} ${member.lastName}`,
      iss: `https://${sandbox.domain}/`,
      aud: audience,
      iat: now,
      exp: now + life,
      series,
      token_use: use,
    };
    return `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}.${encode({ local: true })}`;
  };

  const isCurrent = (claims: Claims): boolean => claims.series === series && claims.exp * 1000 > Date.now();

  return {
    make: (member: Member) => ({
      access_token: makeToken(member, audiences, 'access'),
      id_token: makeToken(member, [sandbox.clientId, production.clientId], 'id'),
      refresh_token: `${REFRESH}${member.number}.${Buffer.from(member.emails[0]?.email ?? '').toString('base64url')}`,
    }),

    /** Nothing for a token that has ended, or is none. */
    read(token: string): Claims | undefined {
      const claims = decode(token);
      return claims && isCurrent(claims) ? claims : undefined;
    },

    hasEnded(token: string): boolean {
      const claims = decode(token);
      return claims !== undefined && !isCurrent(claims);
    },

    /** Ends all tokens that are out. */
    end: (): void => {
      series += 1;
    },

    getLife: (): number => life,
    /** How many seconds the next tokens live. */
    setLife: (seconds = HOUR_S): void => {
      life = seconds;
    },
  };
}
