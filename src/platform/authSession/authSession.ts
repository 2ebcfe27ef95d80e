import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync } from 'expo-crypto';

import { randomBytes } from '@/platform/random/random';

import { getReturnAddress, openAuthPage } from './authPage';
import type { AuthPageResult, CodeGrant, IdentityProvider, RequestSecrets, ReturnScheme } from './types';

export interface AuthorizationRequest {
  returnScheme: ReturnScheme;
  scope: string;
  audience: string;
  /** Further parameters, for which the page may have to wait. */
  getParams: () => Promise<Record<string, string>> | Record<string, string>;
  /** Hears them before the page opens. A phone may end the app behind it: the answer then starts another run. */
  keepSecrets?: (secrets: RequestSecrets) => void;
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
  const secrets = { state, codeVerifier, returnAddress };
  request.keepSecrets?.(secrets);
  const result = await openAuthPage(makeAddress, returnAddress);
  return result.type === 'returned' ? readAnswer(result.address, secrets) : result;
}

const readQuery = (address: string): URLSearchParams => new URLSearchParams(/\?([^#]*)/.exec(address)?.[1] ?? '');

/** Whether an address is the answer to this request, and not to another one or made up by somebody. */
export const isAnswerTo = ({ state }: RequestSecrets, address: string): boolean =>
  readQuery(address).get('state') === state;

/** What the address says by which the identity provider has led the guest back. */
export function readAnswer(address: string, secrets: RequestSecrets): Authorization {
  const answer = readQuery(address);
  const code = answer.get('code');
  if (!code) {
    const error = answer.get('error');
    return {
      type: 'refused',
      error,
      reason: answer.get('error_description') || error || 'No authorization code received',
    };
  }
  if (!isAnswerTo(secrets, address)) return { type: 'mismatch' };
  return { type: 'granted', grant: { code, ...secrets } };
}

/** The verifier's fingerprint: it may be seen in an address, and the verifier can't be told from it. */
async function makeChallenge(verifier: string): Promise<string> {
  const digest = await digestStringAsync(CryptoDigestAlgorithm.SHA256, verifier, { encoding: CryptoEncoding.BASE64 });
  return digest.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
}
