import { setCredentials } from '@/store/slices/authSlice';
import { store } from '@/store/store';

import { jwtUtils } from '../jwtUtils';
import type { AuthTokens } from '../types';

const encode = (value: object): string => Buffer.from(JSON.stringify(value)).toString('base64url');

export const makeToken = (claims: object): string => `${encode({ alg: 'none' })}.${encode(claims)}.signature`;

/** The tokens of a member. The access token was made for an hour, and lasts for so many minutes from now. */
export function makeTokens(memberNumber: string, minutes = 60): AuthTokens {
  const exp = Math.floor(Date.now() / 1000) + minutes * 60;
  return {
    accessToken: makeToken({ membership_number: memberNumber, iat: exp - 3600, exp, use: 'access' }),
    idToken: makeToken({ membership_number: memberNumber, sub: `id-${memberNumber}` }),
    refreshToken: `refresh-${memberNumber}-${exp}`,
  };
}

/** Puts a member into the store as an earlier run would have left them there. */
export function storeSession(tokens: AuthTokens): AuthTokens {
  store.dispatch(setCredentials({ ...tokens, user: jwtUtils.decode(tokens.idToken) }));
  return tokens;
}

/** The identity provider's answer to a token request. */
export const answerWith = ({ accessToken, idToken, refreshToken }: Partial<AuthTokens>): Response =>
  Response.json({ access_token: accessToken, id_token: idToken, refresh_token: refreshToken });
