import { fetch } from 'expo/fetch';

import { getOwnConnection } from '../network/getOwnConnection';
import type { CodeGrant, IdentityProvider } from './types';

export interface TokenAnswer {
  accessToken?: string;
  idToken?: string;
  refreshToken?: string;
}

/** The identity provider's own refusal, as in "invalid_grant". A network that fails is never one. */
export class TokenRefusal extends Error {
  override name = 'TokenRefusal';

  constructor(
    readonly code: string,
    readonly status: number,
    description: string,
  ) {
    super(description);
  }
}

const TIME_LIMIT_MS = 30_000;

type Answer = Record<string, unknown> | null;

/**
 * React Native's own `fetch` hands answers over by a timer, and Android runs none while the guest is in another app. Should
 * it end this one meanwhile, the new refresh token would be lost, and the old one is used up.
 */
async function postTokenRequest({ address, clientId }: IdentityProvider, fields: object): Promise<TokenAnswer> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIME_LIMIT_MS);
  try {
    const response = await fetch(`${address}/oauth/token`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', ...getOwnConnection() },
      body: JSON.stringify({ client_id: clientId, ...fields }),
      credentials: 'omit',
      signal: controller.signal,
    });
    return readAnswer(response, (await response.json()) as Answer);
  } finally {
    clearTimeout(timer);
  }
}

const toText = (value: unknown): string | undefined => (typeof value === 'string' && value ? value : undefined);

function readAnswer({ ok, status }: Response, answer: Answer): TokenAnswer {
  const error = toText(answer?.error);
  if (error) throw new TokenRefusal(error, status, toText(answer?.error_description) ?? error);
  // Without the provider's own error this may be any machine on the way.
  if (!ok) throw new Error(`The token request failed (${status})`);
  return {
    accessToken: toText(answer?.access_token),
    idToken: toText(answer?.id_token),
    refreshToken: toText(answer?.refresh_token),
  };
}

export const exchangeCode = (
  provider: IdentityProvider,
  { code, codeVerifier, returnAddress }: CodeGrant,
): Promise<TokenAnswer> =>
  postTokenRequest(provider, {
    grant_type: 'authorization_code',
    code,
    redirect_uri: returnAddress,
    code_verifier: codeVerifier,
  });

export const refresh = (
  provider: IdentityProvider,
  grant: { refreshToken: string; scope: string; audience: string },
): Promise<TokenAnswer> =>
  postTokenRequest(provider, {
    grant_type: 'refresh_token',
    refresh_token: grant.refreshToken,
    scope: grant.scope,
    audience: grant.audience,
  });
