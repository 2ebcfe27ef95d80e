import { availableParallelism } from 'node:os';

import { defineConfig } from '@playwright/test';

import { launchOptions } from './e2e/browser';

/** These try single components, in a page of their own. */
const galleryTests = /(fields|gallery|payment)\.spec\.ts/;

/**
 * The company's rooms and prices differ from day to day, so the flows always begin on the same Tuesday at ten. To try
 * another day: `FLOWS_DAY=2027-12-31 npx playwright test`. Workers read this file again and inherit what is set here.
 */
const begin = new Date(`${process.env.FLOWS_DAY ?? '2027-05-04'}T10:00`);
process.env.CLOCK_SPAN ??= String(begin.getTime() - Date.now());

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
