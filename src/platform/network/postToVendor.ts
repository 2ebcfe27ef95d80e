const TIME_LIMIT_MS = 10_000;

/** Posts to a service that the app can do without. Fails when the service does, or is slow; carries no cookies. */
export async function postToVendor(address: string, body: unknown, headers?: Record<string, string>): Promise<void> {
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
  } finally {
    clearTimeout(timer);
  }
}
