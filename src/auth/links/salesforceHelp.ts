import { isRecord } from '@/content/records';
import { appPlatform } from '@/platform/appInfo/appInfo';
import { secrets } from '@/platform/settings/secrets';
import { settings } from '@/platform/settings/settings';

/** The help centre and the system behind it, which signs members in. */
export interface SalesforceHelpConfig {
  tokenUrl: string;
  otcUrl: string;
  pageUrl: string;
  clientId: string;
  clientSecret: string;
}

/** Fails in a build without the secrets, which opens the help centre signed out. */
export function getSalesforceHelpConfig(isProd: boolean): SalesforceHelpConfig {
  const tier = isProd ? 'production' : 'test';
  const { host, pageUrl, clientId } = settings.helpCentre[tier];
  const clientSecret = secrets.helpCentre[tier];
  if (![host, pageUrl, clientId, clientSecret].every(Boolean)) {
    const name = isProd ? 'prod' : 'non-prod';
    throw new Error(`Salesforce Help SSO config is missing or incomplete for this environment (${name})`);
  }
  const [tokenUrl, otcUrl] = [`${host}/services/oauth2/token`, `${host}/services/apexrest/postOktaToken`];
  return { tokenUrl, otcUrl, pageUrl, clientId, clientSecret };
}

/** Asks without the app's own headers and cookies: these systems are no part of the company's services. */
async function post(url: string, init: { headers: Record<string, string>; body: string }, field: string) {
  const response = await fetch(url, { method: 'POST', credentials: 'omit', ...init });
  const answer: unknown = await response.json();
  const value = response.ok && isRecord(answer) && answer[field];
  if (typeof value !== 'string' || !value) throw new Error(`Salesforce response missing ${field}`);
  return value;
}

/** Gets a code that signs the member in once. */
export async function fetchSalesforceOtc(config: SalesforceHelpConfig, accessToken: string): Promise<{ code: string }> {
  const { tokenUrl, otcUrl, clientId, clientSecret } = config;
  const form = { client_id: clientId, client_secret: clientSecret, grant_type: 'client_credentials' };
  const bearer = await post(
    tokenUrl,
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
    otcUrl,
    {
      headers: { Authorization: `Bearer ${bearer}`, 'Content-Type': 'application/json' },
      body: JSON.stringify(request),
    },
    'code',
  );
  return { code };
}
