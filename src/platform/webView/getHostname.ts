import { parseUrl } from '@/platform/links/parseUrl';

/** The host name of an address, or null for a text that is none. */
export function getHostname(url: string): string | null {
  return parseUrl(url)?.hostname ?? null;
}
