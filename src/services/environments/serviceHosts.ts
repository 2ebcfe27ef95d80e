import { settings } from '@/platform/settings/settings';

import type { Environment } from './environments';
import { getAndroidMockBaseUrl } from './mockBaseUrl';

export interface ServiceHosts {
  /** Requests carry the key of the development environments. */
  isDev: boolean;
  /** The web service host. */
  endpoint: string;
  /** The publish host of the content platform. */
  dataEndpoint: string;
}

const { webHosts, contentHosts } = settings;

/** Where the HTTP clients send their requests. */
const serviceHosts: Record<Environment, ServiceHosts> = {
  dev65: { isDev: true, endpoint: webHosts.dev65, dataEndpoint: contentHosts.development },
  prod: { isDev: false, endpoint: webHosts.prod, dataEndpoint: contentHosts.production },
  dev3: { isDev: true, endpoint: webHosts.dev3, dataEndpoint: contentHosts.development },
  fqax: { isDev: true, endpoint: webHosts.fqax, dataEndpoint: contentHosts.fqax },
  fqa: { isDev: true, endpoint: webHosts.fqa, dataEndpoint: contentHosts.fqa },
  preview: { isDev: false, endpoint: webHosts.preview, dataEndpoint: contentHosts.production },
  rqa: { isDev: true, endpoint: webHosts.rqa, dataEndpoint: contentHosts.rqa },
  dev1: { isDev: true, endpoint: webHosts.dev1, dataEndpoint: contentHosts.authoring },
  stage: { isDev: true, endpoint: webHosts.stage, dataEndpoint: contentHosts.stage },
  prod1: { isDev: false, endpoint: webHosts.prod1, dataEndpoint: contentHosts.production },
  // Both are the local hotel company, so that nothing leaves the machine.
  local: { isDev: true, endpoint: getAndroidMockBaseUrl(), dataEndpoint: getAndroidMockBaseUrl() },
};

/** The hosts of one environment; throws for a name that has none. */
export function getServiceHosts(name: string): ServiceHosts {
  if (!Object.hasOwn(serviceHosts, name)) throw new Error(`No configuration found for environment: ${name}`);
  return serviceHosts[name as Environment];
}
