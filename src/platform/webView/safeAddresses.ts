import { getBuildExtras } from '@/platform/appInfo/buildExtras';
import { parseUrl } from '@/platform/links/parseUrl';
import { getLocalCompanyAddress } from '@/platform/localCompany/getLocalCompanyAddress';

/** The one origin that may answer without encryption, and only in the flavour that talks to it. */
const getLocalOrigins = (): string[] =>
  getBuildExtras().appVariant === 'mock' ? [new URL(getLocalCompanyAddress()).origin] : [];

/** Where pages may be loaded from. Frames within a page also have the addresses that hold their own content. */
export const getSafeOrigins = (): string[] => ['https://*', 'about:*', 'blob:*', ...getLocalOrigins()];

/** A page goes over the network encrypted or not at all: sign-in cookies and tokens travel with it. */
export function isSafeAddress(address: string): boolean {
  if (!address || address === 'about:blank') return true;
  const url = parseUrl(address);
  return url !== null && (url.protocol === 'https:' || getLocalOrigins().includes(url.origin));
}
