import { isAxiosError } from 'axios';

import { getRequestPath } from './requestAddress';

/** A failed request holds tokens, cookies and guests' data: only method, path, status and code may reach a log. */
export function logFailure(text: string, failure: unknown): void {
  console.error(text, describeFailure(failure));
}

export function describeFailure(failure: unknown): string {
  if (!isAxiosError(failure)) return failure instanceof Error ? failure.name : 'unknown failure';
  const { config, response, code } = failure;
  const path = config?.url && getRequestPath(config.url);
  return [config?.method?.toUpperCase(), path, response?.status, code].filter(Boolean).join(' ');
}

/** Whatever logs a failure as it is gets nothing of the request. Code reads it as before. */
export function hideRequest(failure: unknown): unknown {
  if (!isAxiosError(failure)) return failure;
  for (const name of ['config', 'request', 'response', 'event']) {
    if (Object.hasOwn(failure, name)) Object.defineProperty(failure, name, { enumerable: false });
  }
  const { name, message, code, status } = failure;
  return Object.defineProperty(failure, 'toJSON', {
    value: () => ({ name, message, code, status }),
    configurable: true,
  });
}
