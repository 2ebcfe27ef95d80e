import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

import type { Browser, Response } from '@playwright/test';

import { getMedian } from './median';
import { build, withApps } from './withApps';

const RUNS = 9;

/** What a guest's browser loads until the tabs show, and how long it takes, beside the minimal app; the Android bundle. */
export async function measureStart() {
  const results = { app: [] as Visit[], minimal: [] as Visit[] };
  await withApps(async ({ browser, app, minimal }) => {
    for (let run = 0; run < RUNS; run += 1) {
      results.app.push(await visit(browser, app, 'Wishlist'));
      results.minimal.push(await visit(browser, minimal, 'Stays'));
    }
  });

  report('JavaScript until the tabs show, kB', results, ({ bytes }) => bytes / 1000);
  report('Time until the tabs show, ms', results, ({ milliseconds }) => milliseconds);
  build('.', 'android', 'dist-android');
  console.log(`Hermes bundle for Android: ${(getHermesSize('dist-android') / 1e6).toFixed(2)} MB`);
}

interface Visit {
  bytes: number;
  milliseconds: number;
}

/** Each visit is a first one: a new browser context has nothing kept. */
async function visit(browser: Browser, address: string, tab: string): Promise<Visit> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const sizes: Promise<number>[] = [];
  const weigh = (response: Response) => {
    if (response.url().endsWith('.js')) sizes.push(response.body().then((body) => body.length));
  };
  page.on('response', weigh);
  const start = performance.now();
  await page.goto(address, { waitUntil: 'commit' });
  await page.getByText(tab, { exact: true }).first().waitFor();
  const milliseconds = performance.now() - start;
  page.off('response', weigh); // the app then loads its next screens, until the page closes
  const bytes = (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
  await context.close();
  return { bytes, milliseconds };
}

function report(title: string, results: Record<'app' | 'minimal', Visit[]>, read: (visit: Visit) => number) {
  const app = getMedian(results.app.map(read));
  const minimal = getMedian(results.minimal.map(read));
  const ratio = (app / minimal).toFixed(2);
  console.log(`${title}: app ${app.toFixed(0)}, minimal app ${minimal.toFixed(0)}, ratio ${ratio} (aim: at most 1.20)`);
}

function getHermesSize(folder: string): number {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) => file.endsWith('.hbc'));
  return files.reduce((sum, file) => sum + statSync(join(folder, file)).size, 0);
}
