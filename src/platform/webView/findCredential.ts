import { getHostname } from './getHostname';
import type { BasicAuthCredential } from './types';

/** The credential that belongs to the host of an address. One for a domain (".cards.example") serves the hosts under it. */
export function findCredential(credentials: BasicAuthCredential[], address: string): BasicAuthCredential | undefined {
  const hostname = getHostname(address);
  if (!hostname || new URL(address).protocol !== 'https:') return undefined;
  return credentials.find(({ host }) => (host.startsWith('.') ? hostname.endsWith(host) : hostname === host));
}
