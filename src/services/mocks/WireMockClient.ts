/*
 * Sends JSON requests with fetch to the endpoint held in the store and gives back data, status and
 * status text. Both get and post go through request, which puts the payload in the query or the
 * body according to the method. A refused answer leaves as an AxiosError, an exchange that ran out
 * of time as a plain Error, and other failures pass unchanged.
 */
import { AxiosError, AxiosHeaders } from 'axios';

import { store } from '@/store/store';

interface RequestOptions {
  method?: string;
  headers?: Record<string, string>;
  /** For the whole exchange, the body included. */
  timeoutMs?: number;
}

interface WireMockResult<T> {
  data: T;
  status: number;
  statusText: string;
}

const DEFAULT_TIMEOUT_MS = 30_000;
const methodsWithBody = ['POST', 'PUT', 'PATCH', 'DELETE'];

/** Asks the local hotel company. The address is read anew for each request, so a change of environment shows at once. */
export class WireMockClient {
  getBaseUrl(): string {
    return store.getState().app.environmentConfig.endpoint;
  }

  async request<T>(path: string, payload?: object | null, options: RequestOptions = {}): Promise<WireMockResult<T>> {
    const { method = 'GET', headers = {}, timeoutMs = DEFAULT_TIMEOUT_MS } = options;
    const query = method === 'GET' && payload ? toQuery(payload) : '';
    // Methods are compared in capitals as written. An empty object still counts as a payload, so a
    // POST of {} sends the body '{}'.
    const body = payload && methodsWithBody.includes(method) ? JSON.stringify(payload) : undefined;
    const controller = new AbortController();
    const timer = setTimeout(() => controller.abort(), timeoutMs);
    try {
      const answer = await fetch(this.getBaseUrl() + path + query, {
        method,
        body,
        headers: body ? { ...headers, 'Content-Type': 'application/json' } : headers,
        signal: controller.signal,
      });
      const { status, statusText } = answer;
      if (!answer.ok) throw await describeRefusal(answer);
      // The await keeps the reading of the body inside the try, so the timer still runs and a
      // stalled body is cut off too.
      return { data: (await answer.json()) as T, status, statusText };
    } catch (failure) {
      throw controller.signal.aborted ? new Error(`WireMock request timeout after ${timeoutMs}ms`) : failure;
    } finally {
      clearTimeout(timer);
    }
  }

  get<T>(path: string, query?: object | null, options?: RequestOptions): Promise<WireMockResult<T>> {
    return this.request<T>(path, query, { ...options, method: 'GET' });
  }

  post<T>(path: string, body?: object | null, options?: RequestOptions): Promise<WireMockResult<T>> {
    return this.request<T>(path, body, { ...options, method: 'POST' });
  }
}

/** As the live clients tell it, so that callers find the company's reason in the same place. */
async function describeRefusal(answer: Response): Promise<AxiosError> {
  const { status, statusText } = answer;
  const config = { headers: new AxiosHeaders() };
  const data: unknown = await answer.json().catch(() => undefined);
  const message = `WireMock request failed: ${status} ${statusText}`;
  return new AxiosError(message, undefined, config, undefined, { data, status, statusText, headers: {}, config });
}

function toQuery(fields: object): string {
  // Null and undefined are dropped, while 0, false and '' stay: { a: 0, b: null } becomes '?a=0'.
  // With nothing left the result is '', without a lone question mark.
  const given = Object.entries(fields).filter(([, value]) => value !== undefined && value !== null);
  const query = new URLSearchParams(given.map(([name, value]) => [name, String(value)])).toString();
  return query && `?${query}`;
}

export const wireMockClient = new WireMockClient();
