import type { Locator, Page } from '@playwright/test';

import { openHotel } from '../e2e/openHotel';
import { getMedian } from './median';
import { timePress } from './timePress';
import { withApps } from './withApps';

const RUNS = 9;
const SLOWED = 4;
const RATE = 'rooms-and-rates-screen-rate-item';

/** How soon a chosen rate leads to the form, beside a plain list, and how soon a key shows in it. */
export async function measureBooking() {
  await withApps(async ({ app, minimal, open }) => {
    const page = await open(app);
    const plain = await open(minimal);
    await openHotel(page);
    await page.getByRole('button', { name: 'Select Room', disabled: false }).click();
    await page.getByTestId(RATE).first().waitFor();
    const times = { form: [] as number[], plain: [] as number[] };
    for (let run = 0; run <= RUNS; run += 1) {
      const form = await timePress(page, RATE, 'booking-screen-guest-info-form');
      const rows = await timePress(plain, 'open-rows', 'row');
      if (run > 0) {
        times.form.push(form);
        times.plain.push(rows);
      }
      await page.waitForTimeout(1000); // nothing is loading any more
      if (run < RUNS) await page.getByTestId('booking-screen-back-button').click();
      await plain.getByRole('link', { name: /back/ }).click();
      await page.waitForTimeout(1000);
    }
    const [form, rows] = [getMedian(times.form), getMedian(times.plain)];
    console.log(`Press on a rate to the form, ms: ${form.toFixed(0)}, plain list ${rows.toFixed(0)}`);
    const key = getMedian(await timeKeys(page, page.getByRole('textbox', { name: /^Address/ })));
    await page.evaluate(() => document.body.append(Object.assign(document.createElement('input'), { id: 'bare' })));
    const bare = getMedian(await timeKeys(page, page.locator('#bare')));
    const title = `A key in the form until it is drawn, ${SLOWED} times slower`;
    console.log(`${title}, ms: ${key.toFixed(0)}, in a bare field ${bare.toFixed(0)}`);
  });
}

/** The work that each key brings, before the browser can draw the letter. */
async function timeKeys(page: Page, field: Locator): Promise<number[]> {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await field.focus();
  const times: number[] = [];
  for (const key of 'Maple Avenue') {
    await page.evaluate(() => {
      addEventListener('keydown', () => performance.mark('key'), { capture: true, once: true });
      addEventListener('input', () => setTimeout(() => performance.measure('typed', 'key')), { once: true });
    });
    await page.keyboard.press(key === ' ' ? 'Space' : key);
    await page.waitForFunction(() => performance.getEntriesByName('typed').length > 0);
    times.push(
      await page.evaluate(() => {
        const [typed] = performance.getEntriesByName('typed');
        performance.clearMeasures();
        return typed?.duration ?? 0;
      }),
    );
  }
  return times;
}
