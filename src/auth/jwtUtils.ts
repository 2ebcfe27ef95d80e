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

let latest: { token: string; exp: unknown } | undefined;

/** Many screens ask about the same token after every change of the store, so the last answer is kept. */
function readExpiry(token: string): unknown {
  if (latest?.token !== token) latest = { token, exp: jwtUtils.decode(token)?.exp };
  return latest.exp;
}

/** A token that doesn't say when it ends counts as valid. */
export function isTokenExpired(token: string, skewMs = DEFAULT_SKEW_MS): boolean {
  const exp = readExpiry(token);
  return typeof exp === 'number' && exp * 1000 - skewMs < Date.now();
}
