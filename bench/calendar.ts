import { type Browser, chromium } from '@playwright/test';

import unpack, { launchOptions } from '../e2e/browser';
import { openCompany } from '../e2e/openCompany';
import { getMedian } from './median';
import { build } from './start';
import { timePress } from './timePress';

const RUNS = 9;
/** So long a guest looks at the form at least; the app loads its next screens meanwhile. */
const READING_MS = 4000;

/** From the press on the dates to the calendar's first month, beside a plain list of 200 rows in the minimal app. */
export async function measureCalendar() {
  console.log('Building the app and the minimal app …');
  build('.', 'web', 'dist-web', { APP_VARIANT: 'mock' });
  build('bench/minimal', 'web', '../../dist-minimal');
  await unpack();
  const app = await openCompany('dist-web');
  const minimal = await openCompany('dist-minimal');
  const browser = await chromium.launch(launchOptions);
  const calendar: number[] = [];
  const rows: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    calendar.push(await openCalendar(browser, app.address));
    rows.push(await openRows(browser, minimal.address));
  }
  await browser.close();
  app.end();
  minimal.end();

  const [first, plain] = [getMedian(calendar), getMedian(rows)];
  const ratio = (first / plain).toFixed(2);
  console.log(
    `Press to the calendar's first month, ms: ${first.toFixed(0)}, plain list ${plain.toFixed(0)}, ratio ${ratio}`,
  );
}

async function openCalendar(browser: Browser, address: string): Promise<number> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(`${address}/?skipSplash=true`);
  await page.getByRole('tab', { name: 'Book' }).click();
  await page.getByTestId('book-screen-dates-label').waitFor();
  await page.waitForTimeout(READING_MS);
  const time = await timePress(page, 'book-screen-dates-label', 'main-calendar-month');
  await page.close();
  return time;
}

async function openRows(browser: Browser, address: string): Promise<number> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(address);
  await page.getByTestId('open-rows').waitFor();
  await page.waitForTimeout(READING_MS);
  const time = await timePress(page, 'open-rows', 'row');
  await page.close();
  return time;
}
