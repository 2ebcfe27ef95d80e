import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync } from 'expo-crypto';

/** The verifier's fingerprint: it may be seen in an address, and the verifier can't be told from it. */
export async function makeChallenge(verifier: string): Promise<string> {
  const digest = await digestStringAsync(CryptoDigestAlgorithm.SHA256, verifier, { encoding: CryptoEncoding.BASE64 });
  return digest.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
}
