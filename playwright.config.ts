import { availableParallelism } from 'node:os';

import { defineConfig } from '@playwright/test';

import { launchOptions } from './e2e/browser';

/** These try single components, in a page of their own. */
const galleryTests = /(fields|gallery|payment)\.spec\.ts/;

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/browser',
  // A busy machine is no fault.
  timeout: 90_000,
  expect: { timeout: 15_000 },
  retries: process.env.CI ? 2 : 0,
  // Each has a browser and a hotel company of its own, which together keep more than one core busy.
  workers: Math.min(Math.max(Math.floor(availableParallelism() * 0.75), 2), 10),
  fullyParallel: true,
  reporter: 'list',
  use: { viewport: { width: 390, height: 844 }, hasTouch: true, launchOptions },
  projects: [
    { name: 'dist-web', testMatch: 'build.ts' },
    { name: 'dist-gallery', testMatch: 'build.ts' },
    { name: 'app', dependencies: ['dist-web'], testIgnore: galleryTests },
    { name: 'gallery', dependencies: ['dist-gallery'], testMatch: galleryTests },
  ],
});
