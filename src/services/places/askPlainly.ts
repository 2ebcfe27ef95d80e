import { dropNulls } from '../http/dropNulls';

const TIME_LIMIT_MS = 30_000;

interface Options {
  headers?: Record<string, string>;
  /** Ends the request. */
  signal?: AbortSignal;
}

export type PlainAnswer<T> = { isOk: true; body: T } | { isOk: false; httpStatus: number };

/** Asks a service that isn't the company's own, without the session, cookies and headers of the company's clients. */
export async function askPlainly<T>(address: string, { headers, signal }: Options = {}): Promise<PlainAnswer<T>> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIME_LIMIT_MS);
  signal?.addEventListener('abort', () => controller.abort());
  try {
    const answer = await fetch(address, { headers, credentials: 'omit', signal: controller.signal });
    if (!answer.ok) return { isOk: false, httpStatus: answer.status };
    return { isOk: true, body: dropNulls(await answer.json()) as T };
  } finally {
    clearTimeout(timer);
  }
}
