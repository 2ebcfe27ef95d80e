import axios, { type AxiosRequestConfig } from 'axios';

import { isMockEnvironment } from '@/services/environments/environments';
import { getServiceHosts } from '@/services/environments/serviceHosts';
import { store } from '@/store/store';

import { getOrigin, isAbsoluteAddress } from './requestAddress';

/** Whether a request goes to a host of the selected environment. All others get no key, token or password. */
export function isOwnAddress({ baseURL, url }: AxiosRequestConfig): boolean {
  const { environment, environmentConfig } = store.getState().app;
  const origin = getOrigin(axios.getUri({ baseURL, url }));
  const ownHosts = [environmentConfig.endpoint, getServiceHosts(environment).dataEndpoint];
  return origin !== null && ownHosts.some((host) => getOrigin(host) === origin);
}

/** In the mock environment the local hotel company stands in for every host, so that nothing leaves the machine. */
export function toReachableAddress(address: string): string {
  const { environment, environmentConfig } = store.getState().app;
  if (!isMockEnvironment(environment) || !isAbsoluteAddress(address)) return address;
  return address.replace(/^https?:\/\/[^/?#]*/i, environmentConfig.endpoint);
}
