const names = { 'User-Agent': 'X-App-User-Agent', Cookie: 'X-App-Cookie' };

/** Browsers refuse to set these headers, so they travel under names that the local hotel company understands too. */
export function nameRequestHeaders(headers: { [name: string]: unknown }): void {
  for (const [refused, allowed] of Object.entries(names)) {
    if (headers[refused] === undefined) continue;
    headers[allowed] = headers[refused];
    delete headers[refused];
  }
}

export const readSetCookie = (headers: { [name: string]: unknown }): unknown => headers['x-app-set-cookie'];
