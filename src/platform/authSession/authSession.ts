import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync } from 'expo-crypto';

import { randomBytes } from '@/platform/random/random';

import { getReturnAddress, openAuthPage } from './authPage';
import type { AuthPageResult, CodeGrant, IdentityProvider, ReturnScheme } from './types';

export interface AuthorizationRequest {
  returnScheme: ReturnScheme;
  scope: string;
  audience: string;
  /** Further parameters, for which the page may have to wait. */
  getParams: () => Promise<Record<string, string>> | Record<string, string>;
}

export type Authorization =
  | { type: 'granted'; grant: CodeGrant }
  | Exclude<AuthPageResult, { type: 'returned' }>
  /** The identity provider sent the guest back without a code. */
  | { type: 'refused'; error: string | null; reason: string }
  /** The answer belongs to another request than this one. */
  | { type: 'mismatch' };

const letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

/** 64 letters take each byte evenly. */
const makeRandomText = (length: number): string =>
  Array.from(randomBytes(length), (byte) => letters[byte % letters.length]).join('');

/** Lets the guest sign in on the identity provider's own page. */
export async function authorize(provider: IdentityProvider, request: AuthorizationRequest): Promise<Authorization> {
  const codeVerifier = makeRandomText(43);
  const state = makeRandomText(32);
  const returnAddress = getReturnAddress(request.returnScheme, provider.domain);
  const makeAddress = async () => {
    const [params, challenge] = await Promise.all([request.getParams(), makeChallenge(codeVerifier)]);
    const query = new URLSearchParams({
      client_id: provider.clientId,
      redirect_uri: returnAddress,
      response_type: 'code',
      scope: request.scope,
      audience: request.audience,
      code_challenge: challenge,
      code_challenge_method: 'S256',
      state,
      ...params,
    });
    return `${provider.address}/authorize?${query.toString()}`;
  };
  const result = await openAuthPage(makeAddress, returnAddress);
  if (result.type !== 'returned') return result;
  const answer = readQuery(result.address);
  const code = answer.get('code');
  if (!code) {
    const error = answer.get('error');
    return {
      type: 'refused',
      error,
      reason: answer.get('error_description') || error || 'No authorization code received',
    };
  }
  if (answer.get('state') !== state) return { type: 'mismatch' };
  return { type: 'granted', grant: { code, codeVerifier, returnAddress } };
}

const readQuery = (address: string): URLSearchParams => new URLSearchParams(/\?([^#]*)/.exec(address)?.[1] ?? '');

/** The verifier's fingerprint: it may be seen in an address, and the verifier can't be told from it. */
async function makeChallenge(verifier: string): Promise<string> {
  const digest = await digestStringAsync(CryptoDigestAlgorithm.SHA256, verifier, { encoding: CryptoEncoding.BASE64 });
  return digest.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
}
