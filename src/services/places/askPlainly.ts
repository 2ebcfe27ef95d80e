import { dropNulls } from '../http/dropNulls';

const TIME_LIMIT_MS = 30_000;

export type PlainAnswer<T> = { isOk: true; body: T } | { isOk: false; httpStatus: number };

/** Asks a service that isn't the company's own, without the session, cookies and headers of the company's clients. */
export async function askPlainly<T>(address: string, headers?: Record<string, string>): Promise<PlainAnswer<T>> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIME_LIMIT_MS);
  try {
    const answer = await fetch(address, { headers, credentials: 'omit', signal: controller.signal });
    if (!answer.ok) return { isOk: false, httpStatus: answer.status };
    return { isOk: true, body: dropNulls(await answer.json()) as T };
  } finally {
    clearTimeout(timer);
  }
}
