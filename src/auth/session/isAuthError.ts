import { isRecord } from '@/content/records';

const signs = ['invalid_grant', 'invalid_token', 'unauthorized'];

/** Whether a failure means that the session is over. A network that fails means nothing of the kind. */
export function isAuthError(failure: unknown): boolean {
  if (!isRecord(failure)) return false;
  const { name, code, message, status } = failure;
  const text = [name, code, message].map((part) => (typeof part === 'string' ? part : '')).join(' ');
  return signs.some((sign) => text.toLowerCase().includes(sign)) || status === 401 || status === 403;
}
