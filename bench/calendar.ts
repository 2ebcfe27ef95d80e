import type { Page } from '@playwright/test';

import { getMedian } from './median';
import { timePress } from './timePress';
import { withApps } from './withApps';

const RUNS = 9;
/** So long a guest looks at the form at least; the app loads its next screens meanwhile. */
const READING_MS = 4000;

/** From the press on the dates to the calendar's first month, beside a plain list of 200 rows in the minimal app. */
export async function measureCalendar() {
  const calendar: number[] = [];
  const rows: number[] = [];
  await withApps(async ({ app, minimal, open }) => {
    for (let run = 0; run < RUNS; run += 1) {
      calendar.push(await openCalendar(await open(app)));
      rows.push(await openRows(await open(minimal)));
    }
  });

  const [first, plain] = [getMedian(calendar), getMedian(rows)];
  const ratio = (first / plain).toFixed(2);
  console.log(
    `Press to the calendar's first month, ms: ${first.toFixed(0)}, plain list ${plain.toFixed(0)}, ratio ${ratio}`,
  );
}

async function openCalendar(page: Page): Promise<number> {
  await page.getByRole('tab', { name: 'Book' }).click();
  await page.getByTestId('book-screen-dates-label').waitFor();
  await page.waitForTimeout(READING_MS);
  const time = await timePress(page, 'book-screen-dates-label', 'main-calendar-month');
  await page.close();
  return time;
}

async function openRows(page: Page): Promise<number> {
  await page.getByTestId('open-rows').waitFor();
  await page.waitForTimeout(READING_MS);
  const time = await timePress(page, 'open-rows', 'row');
  await page.close();
  return time;
}
