import { settings } from '@/platform/settings/settings';

import { type Environment, Environments } from './environments';
import { getAndroidMockBaseUrl } from './mockBaseUrl';

/** What the app itself needs to know of an environment; the selected one is held in the store. */
export interface EnvironmentConfig {
  name: string;
  /** The web service host, also the base of web pages that the app opens. */
  endpoint: string;
  /** The host that image paths are appended to. */
  aemEndpoint: string;
  auth0Domain: string;
  auth0ClientId: string;
  adobeAppId: string;
  isDev: boolean;
  needsBasicAuth: boolean;
}

const { webHosts, identity, experiencePlatform } = settings;
const adobe = experiencePlatform.environmentIds;

function makeRow(
  name: string,
  host: string,
  tenant: keyof typeof identity,
  adobeAppId: string,
  { isDev = true, needsBasicAuth = false } = {},
): EnvironmentConfig {
  const { domain, clientId } = identity[tenant];
  return {
    name,
    endpoint: host,
    aemEndpoint: host,
    auth0Domain: domain,
    auth0ClientId: clientId,
    adobeAppId,
    isDev,
    needsBasicAuth,
  };
}

export const ENVIRONMENT_CONFIG: Record<Environment, EnvironmentConfig> = {
  dev65: makeRow('DEV65', webHosts.dev65, 'sandbox', adobe.development),
  dev3: makeRow('DEV3', webHosts.dev3, 'sandbox', adobe.development),
  dev1: makeRow('DEV1', webHosts.dev1, 'sandbox', adobe.development),
  fqax: makeRow('FQAX', webHosts.fqax, 'sandbox', adobe.development),
  fqa: makeRow('FQA', webHosts.fqa, 'sandbox', adobe.development),
  preview: makeRow('PREVIEW', webHosts.preview, 'production', adobe.development),
  rqa: makeRow('RQA', webHosts.rqa, 'sandbox', adobe.staging),
  local: makeRow('MOCK', getAndroidMockBaseUrl(), 'sandbox', adobe.staging),
  stage: makeRow('STAGE', webHosts.stage, 'production', adobe.development, { needsBasicAuth: true }),
  prod1: makeRow('PROD1', webHosts.prod1, 'production', adobe.production, { isDev: false, needsBasicAuth: true }),
  prod: makeRow('PROD', webHosts.prod, 'production', adobe.production, { isDev: false }),
};

/** The app's settings of one environment; those of production for a name that has none. */
export function getEnvironmentConfig(name: string): EnvironmentConfig {
  if (Object.hasOwn(ENVIRONMENT_CONFIG, name)) return ENVIRONMENT_CONFIG[name as Environment];
  console.error(`Environment configuration not found for: ${name}`);
  return ENVIRONMENT_CONFIG[Environments.PROD];
}

/** False for a row that an older build stored and that lacks a value by now. */
export const isEnvironmentConfigValid = (row: Partial<EnvironmentConfig> | null | undefined): boolean =>
  Boolean(row) &&
  Object.keys(ENVIRONMENT_CONFIG.prod).every((field) => isFilled(row?.[field as keyof EnvironmentConfig]));

const isFilled = (value: string | boolean | undefined): boolean => typeof value === 'boolean' || Boolean(value);
