/** The company's page on which a new member proves the telephone number. */
export function buildMfaWebViewUrl(endpoint: string, language: string): string {
  const query = new URLSearchParams({ locale: language, platform: 'android' });
  return `${endpoint}/${language.toLowerCase().replace('_', '-')}/zandoro-rewards/mfa-confirmation?${query.toString()}`;
}
