/*
 * Builds the address that opens the help centre with the member signed in. Two requests run in a
 * fixed order: the client id and secret buy a bearer token, then that bearer carries the member's
 * access token and brings back a one-time code. Both pass through one helper that returns a single
 * string or throws, so a failure at either step yields no address at all.
 */
import { appPlatform } from '@/platform/appInfo/appInfo';
import { secrets } from '@/platform/settings/secrets';
import { settings } from '@/platform/settings/settings';
import { isProdEnvironment } from '@/services/environments/environments';
import { isRecord } from '@/services/http/isEmpty';
import { store } from '@/store/store';

function getHelpCentre() {
  const tier = isProdEnvironment(store.getState().app.environment) ? 'production' : 'test';
  // The secret joins the settings so that one check over all values finds any gap: an empty client
  // id and an undefined secret both count as no sign-in.
  return { ...settings.helpCentre[tier], clientSecret: secrets.helpCentre[tier] };
}

/** A build without the secrets opens the help centre signed out. */
export const hasHelpCentreSignIn = (): boolean => Object.values(getHelpCentre()).every(Boolean);

/** Asks without the app's own headers and cookies: these systems are no part of the company's services. */
async function post(url: string, init: { headers: Record<string, string>; body: string }, field: string) {
  const response = await fetch(url, { method: 'POST', credentials: 'omit', ...init });
  const answer: unknown = await response.json();
  // False for an error status or an answer that is no record, so the next check turns these, a
  // missing field and an empty string into the same error.
  const value = response.ok && isRecord(answer) && answer[field];
  if (typeof value !== 'string' || !value) throw new Error(`Salesforce response missing ${field}`);
  return value;
}

/** The help centre's address with a code that signs the member in once. */
export async function getHelpCentreAddress(accessToken: string): Promise<string> {
  const { host, pageUrl, clientId, clientSecret } = getHelpCentre();
  const form = { client_id: clientId, client_secret: clientSecret, grant_type: 'client_credentials' };
  const bearer = await post(
    `${host}/services/oauth2/token`,
    {
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: new URLSearchParams(form).toString(),
    },
    'access_token',
  );
  const request = {
    OktaAccessToken: accessToken,
    DestinationLocation: '',
    Language: 'en_US',
    Channel: 'mobile',
    Platform: appPlatform.toLowerCase(),
  };
  const code = await post(
    `${host}/services/apexrest/postOktaToken`,
    {
      headers: { Authorization: `Bearer ${bearer}`, 'Content-Type': 'application/json' },
      body: JSON.stringify(request),
    },
    'code',
  );
  // Encoded because a "+" or "&" in the code would otherwise change the query.
  return `${pageUrl}?language=en_US&destinationLocation=&otc=${encodeURIComponent(code)}`;
}
