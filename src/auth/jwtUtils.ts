const DEFAULT_SKEW_MS = 30_000;

/** Names may hold any letter, so the bytes are read as UTF-8. */
function decodeBase64Url(text: string): string {
  const base64 = text.replaceAll('-', '+').replaceAll('_', '/');
  const bytes = atob(base64.padEnd(Math.ceil(base64.length / 4) * 4, '='));
  return decodeURIComponent(
    Array.from(bytes, (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`).join(''),
  );
}

/** Reads what a token says. Nothing is checked here: that is for the services that the token is shown to. */
function decode(token: string): Record<string, unknown> | null {
  const [, payload, signature, ...others] = token.split('.');
  if (payload === undefined || signature === undefined || others.length > 0) return null;
  try {
    return JSON.parse(decodeBase64Url(payload)) as Record<string, unknown> | null;
  } catch (failure) {
    // The message of a failed parse quotes the text, which is personal.
    console.error('Error decoding JWT:', failure instanceof Error ? failure.name : 'unknown');
    return null;
  }
}

export const jwtUtils = { decode };

let latest: { token: string; iat: unknown; exp: unknown } | undefined;

/** Many screens ask about the same token after every change of the store, so the last answer is kept. */
function readTimes(token: string) {
  if (latest?.token !== token) {
    const { iat, exp } = jwtUtils.decode(token) ?? {};
    latest = { token, iat, exp };
  }
  return latest;
}

let arrival = { token: '', at: 0 };

/**
 * Tells that a token has come just now; one that comes again is no younger for it. It isn't kept: a token from an earlier
 * launch goes by the device's clock.
 */
export function noteTokenArrival(token: string): void {
  if (token !== arrival.token) arrival = { token, at: Date.now() };
}

/** Also after somebody has set the clock back. */
export const hasJustArrived = (token: string, withinMs: number): boolean =>
  token === arrival.token && Math.abs(Date.now() - arrival.at) < withinMs;

/** From a token's making to its end. */
export function getTokenLifeMs(token: string): number {
  const { iat, exp } = readTimes(token);
  return typeof iat === 'number' && typeof exp === 'number' ? (exp - iat) * 1000 : Infinity;
}

/**
 * How much of a token's life is left. One that doesn't say when it ends counts as valid. A device's clock may be hours off,
 * but what it has measured since the token came is right.
 */
export function getTokenRestMs(token: string): number {
  const { exp } = readTimes(token);
  if (typeof exp !== 'number') return Infinity;
  const end = token === arrival.token ? arrival.at + getTokenLifeMs(token) : exp * 1000;
  return end - Date.now();
}

export const isTokenExpired = (token: string, skewMs = DEFAULT_SKEW_MS): boolean => getTokenRestMs(token) < skewMs;
