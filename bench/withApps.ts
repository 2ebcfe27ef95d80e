import { spawnSync } from 'node:child_process';

import { type Browser, chromium, type Page } from '@playwright/test';

import prepareBrowser, { launchOptions } from '../e2e/browser';
import { openCompany } from '../e2e/openCompany';

const quiet = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

interface Apps {
  browser: Browser;
  /** Where the app opens, behind its splash. */
  app: string;
  /** Where the yardstick opens. */
  minimal: string;
  open: (address: string) => Promise<Page>;
}

/** Builds the app and the minimal app, measures them in one browser, and leaves nothing running. */
export async function withApps<Result>(measure: (apps: Apps) => Promise<Result>): Promise<Result> {
  console.log('Building the app and the minimal app …');
  build('.', 'web', 'dist-web', { APP_VARIANT: 'mock' });
  build('bench/minimal', 'web', '../../dist-minimal');
  await prepareBrowser();
  const app = await openCompany('dist-web');
  const minimal = await openCompany('dist-minimal');
  const browser = await chromium.launch(launchOptions);
  const open = async (address: string) => {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    // `tsx` keeps the names of functions with a helper, also of those that are sent into the page.
    await page.addInitScript('globalThis.__name = (named) => named');
    await page.goto(address);
    return page;
  };
  const result = await measure({ browser, app: `${app.address}/?skipSplash=true`, minimal: minimal.address, open });
  await browser.close();
  app.end();
  minimal.end();
  return result;
}

export function build(folder: string, platform: string, output: string, env: Record<string, string> = {}) {
  const args = ['expo', 'export', '--platform', platform, '--output-dir', output];
  const { status, stderr } = spawnSync('npx', args, { cwd: folder, env: { ...process.env, ...quiet, ...env } });
  if (status !== 0) throw new Error(`The build of ${folder} for ${platform} failed:\n${stderr.toString()}`);
}
