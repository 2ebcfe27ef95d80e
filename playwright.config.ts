import { defineConfig } from '@playwright/test';

import { launchOptions } from './e2e/browser';

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/browser',
  workers: 4,
  fullyParallel: true,
  reporter: 'list',
  use: {
    baseURL: 'http://127.0.0.1:8090',
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    launchOptions,
  },
  webServer: { command: 'npx tsx server/main.ts', url: 'http://127.0.0.1:8090/health', reuseExistingServer: false },
});
