import type { AxiosRequestConfig, AxiosResponse } from 'axios';

import { MOCK_RESPONSES } from './mockResponses';

/** The sample answer to a request, or null when no row of the table knows its path. */
export function getMockData<T extends AxiosRequestConfig>(
  config: T,
): (Omit<AxiosResponse, 'config'> & { config: T }) | null {
  const path = config.url || '';
  const address = (config.baseURL ?? '') + path;
  for (const [service, { pattern, mockData, status, statusText }] of Object.entries(MOCK_RESPONSES)) {
    if (!pattern.test(path) && !pattern.test(address)) continue;
    console.log(`Mock response matched for service: ${service}`);
    return { data: mockData, status, statusText, headers: { 'content-type': 'application/json' }, config };
  }
  console.log(` No mock response found for URL: ${path}`);
  return null;
}
