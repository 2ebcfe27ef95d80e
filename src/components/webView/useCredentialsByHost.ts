import { getHostname } from '@/platform/webView/getHostname';
import { settings } from '@/platform/settings/settings';
import type { BasicAuthCredential } from '@/platform/webView/types';
import { useAppSelector } from '@/store/hooks';

import { buildBarclaysBasicAuthCredential, buildBasicAuthCredential } from './basicAuth';

/** The hosts of the selected environment that ask for a password, each with its own. None in production. */
export function useCredentialsByHost(): BasicAuthCredential[] {
  const { environment, environmentConfig } = useAppSelector(({ app }) => app);
  const webHost = getHostname(environmentConfig.endpoint);
  const forWebHost = buildBasicAuthCredential(Boolean(environment) && environmentConfig.needsBasicAuth);
  const forCardIssuer = buildBarclaysBasicAuthCredential(environment);
  return [
    ...(webHost && forWebHost ? [{ host: webHost, ...forWebHost }] : []),
    ...(forCardIssuer ? [{ host: `.${settings.cardIssuerDomain}`, ...forCardIssuer }] : []),
  ];
}
