import type { AddressInfo } from 'node:net';

import { serve } from '@hono/node-server';
import { Hono } from 'hono';
import { compress } from 'hono/compress';

import type { RunningCompany } from '../e2e/openCompany';
import { createCompany } from '../mock-server/app';

const PHOTO_BYTES = 100_000;

/** The company as guests far away meet it: its texts come compressed, and its photos weigh what real ones do. */
export function openFarCompany(site: string): Promise<RunningCompany> {
  const company = createCompany({ site });
  const app = new Hono().use(compress()).all('*', async ({ req }) => {
    const answer = await company.fetch(req.raw);
    if (!/^\/pictures\/(hotel|scene)\//.test(req.path) || !answer.ok) return answer;
    const drawing = await answer.text();
    // No compression takes the weight away again.
    return new Response(`${drawing}<!--${'.'.repeat(Math.max(0, PHOTO_BYTES - drawing.length))}-->`, {
      headers: { ...Object.fromEntries(answer.headers), 'Content-Encoding': 'identity' },
    });
  });
  return new Promise((resolve) => {
    const server = serve({ fetch: app.fetch, port: 0 }, ({ port }: AddressInfo) =>
      resolve({ address: `http://localhost:${port}`, end: () => server.close() }),
    );
  });
}
