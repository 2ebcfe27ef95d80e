import axios, { type AxiosRequestConfig } from 'axios';

const absoluteAddress = /^https?:\/\//i;

/** The path that a request names itself, without its query and without the client's base address. */
export function getRequestPath(url = ''): string {
  const beforeQuery = url.split('?')[0] ?? '';
  if (!absoluteAddress.test(beforeQuery)) return beforeQuery.startsWith('/') ? beforeQuery : `/${beforeQuery}`;
  return URL.canParse(beforeQuery) ? new URL(beforeQuery).pathname : beforeQuery;
}

/** Whether a request goes to its client's own host. Others get no key, token or password. */
export function isOwnAddress({ baseURL = '', url }: AxiosRequestConfig): boolean {
  const address = axios.getUri({ baseURL, url });
  return URL.canParse(address) && URL.canParse(baseURL) && new URL(address).origin === new URL(baseURL).origin;
}
