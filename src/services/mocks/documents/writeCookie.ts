interface Session {
  refreshToken: string;
  accessToken: string;
  language: string;
  seed: string;
}

/** The session as the web site's requests for a member carry it. */
export function writeCookie({ refreshToken, accessToken, language, seed }: Session): string {
  const logLocale = { language, channel: 'responsive', timestamp: Date.now(), seed, serviceVersion: '1.0' };
  return `refresh_token=${refreshToken};access_token=${accessToken};loglocale=${JSON.stringify(logLocale)};`;
}
