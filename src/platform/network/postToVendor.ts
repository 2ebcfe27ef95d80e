const TIME_LIMIT_MS = 10_000;

async function post<Answer>(
  address: string,
  body: unknown,
  headers: Record<string, string> | undefined,
  read: (response: Response) => Answer | Promise<Answer>,
): Promise<Answer> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIME_LIMIT_MS);
  try {
    const response = await fetch(address, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', ...headers },
      body: JSON.stringify(body),
      credentials: 'omit',
      signal: controller.signal,
    });
    if (!response.ok) throw new Error(`The service answered ${response.status}`);
    return await read(response);
  } finally {
    clearTimeout(timer);
  }
}

/** Posts to a service that the app can do without. Fails when the service does, or is slow; carries no cookies. */
export const postToVendor = (address: string, body: unknown, headers?: Record<string, string>): Promise<void> =>
  post(address, body, headers, () => undefined);

/** The same for a question: its answer is wanted too. */
export const askVendor = (address: string, body: unknown): Promise<unknown> =>
  post(address, body, undefined, (response) => response.json() as Promise<unknown>);
