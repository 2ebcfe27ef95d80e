import { defineConfig } from '@playwright/test';

import { launchOptions } from './e2e/browser';

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/browser',
  workers: 4,
  fullyParallel: true,
  reporter: 'list',
  use: { viewport: { width: 390, height: 844 }, hasTouch: true, launchOptions },
});
