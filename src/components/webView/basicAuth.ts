import { secrets } from '@/platform/settings/secrets';
import { Environments } from '@/services/environments/environments';
import { store } from '@/store/store';

export interface Credential {
  username: string;
  password: string;
}

const withoutTestSite: string[] = [Environments.PROD, Environments.PROD1, Environments.STAGE];

/** What the environment's web host asks for, if it asks. */
export const buildBasicAuthCredential = (needed: boolean): Credential | undefined =>
  needed ? secrets.basicAuth : undefined;

/** What the card issuer's test site asks for, in the environments that use that site. */
export const buildBarclaysBasicAuthCredential = (
  environment: string = store.getState().app.environment,
): Credential | undefined => (withoutTestSite.includes(environment) ? undefined : secrets.cardIssuerBasicAuth);
