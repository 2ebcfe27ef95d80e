import { parseUrl } from '@/platform/links/parseUrl';
import { secrets } from '@/platform/settings/secrets';
import type { EnvironmentConfig } from '@/services/environments/environmentConfig';
import { store } from '@/store/store';

import { isAEMImage, isExternalAsset, isLocalAsset } from './imageAddresses';

export interface RemoteImage {
  uri: string;
  headers?: Record<string, string>;
}

/** A built-in image's number, a remote image, or a bare address. */
export type ImageSource = number | string | RemoteImage;

const getHost = (address: string): string | undefined => parseUrl(address)?.host;

/** Some test environments ask for a password, which goes to their own hosts only, and never unencrypted. */
const getAuthorization = (address: string, config: EnvironmentConfig): Pick<RemoteImage, 'headers'> => {
  if (!config.needsBasicAuth || !secrets.basicAuth || !address.startsWith('https://')) return {};
  const host = getHost(address);
  const isOwnHost = host !== undefined && [config.endpoint, config.aemEndpoint].map(getHost).includes(host);
  const { username, password } = secrets.basicAuth;
  return isOwnHost ? { headers: { Authorization: `Basic ${btoa(`${username}:${password}`)}` } } : {};
};

const getTextSource = (text: string): RemoteImage | string => {
  const config = store.getState().app.environmentConfig;
  if (isLocalAsset(text)) return { uri: `file://${text}` };
  if (isAEMImage(text)) return { uri: config.aemEndpoint + text };
  return isExternalAsset(text) ? { uri: text, ...getAuthorization(text, config) } : text;
};

/** What the image component can load, made of whatever form content and services give. */
export const getImageSource = <T>(value: T): RemoteImage | string | Exclude<T, string | null | undefined> => {
  if (value === undefined || value === null || value === '') return { uri: '' };
  return typeof value === 'string' ? getTextSource(value) : (value as Exclude<T, string | null | undefined>);
};
