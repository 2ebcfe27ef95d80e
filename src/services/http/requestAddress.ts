import { parseUrl } from '@/platform/links/parseUrl';

const absoluteAddress = /^https?:\/\//i;

export const isAbsoluteAddress = (url: string): boolean => absoluteAddress.test(url);

/** The path that a request names itself, without its query and without the client's base address. */
export function getRequestPath(url = ''): string {
  const beforeQuery = url.split('?')[0] ?? '';
  if (!isAbsoluteAddress(beforeQuery)) return beforeQuery.startsWith('/') ? beforeQuery : `/${beforeQuery}`;
  return URL.canParse(beforeQuery) ? new URL(beforeQuery).pathname : beforeQuery;
}

export const getOrigin = (address: string): string | null => parseUrl(address)?.origin ?? null;
