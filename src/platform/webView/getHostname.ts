/** The host name of an address, or null for a text that is none. */
export function getHostname(url: string): string | null {
  return URL.canParse(url) ? new URL(url).hostname : null;
}
