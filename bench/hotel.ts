import type { Page } from '@playwright/test';

import { searchFor } from '../e2e/searchFor';
import { getMedian } from './median';
import { timePress } from './timePress';
import { withApps } from './withApps';

const RUNS = 9;
/** So many cards stand at the top of the list. */
const CARDS = 3;

/** From the press on a hotel's card to its name and photo, and to its whole page; beside a screen with only a title. */
export async function measureHotel() {
  const { hotels, titles } = await withApps(async ({ app, minimal, open }) => ({
    hotels: await openHotels(await open(app)),
    titles: await openTitles(await open(minimal)),
  }));
  const title = getMedian(titles);

  const report = (what: string, time: number) =>
    console.log(
      `Press to ${what}, ms: ${time.toFixed(0)}, plain title ${title.toFixed(0)}, ratio ${(time / title).toFixed(2)}`,
    );
  report("the hotel's name and photo (aim: at most 2)", getMedian(hotels.first));
  report('its whole page, seen before', getMedian(hotels.whole));
}

async function openHotels(page: Page) {
  await searchFor(page, 'Orlando');
  await page.getByText('USD/Night').first().waitFor();

  const first: number[] = [];
  const whole: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    const card = page.locator('[data-testid^="search-results-property-card-"]').nth(run % CARDS);
    await card.scrollIntoViewIfNeeded();
    await page.waitForTimeout(1000); // its photos are there
    const id = (await card.getAttribute('data-testid')) ?? '';
    first.push(await timePress(page, id, 'property-overview-screen-photos', 'img'));
    await page.getByTestId('property-section-link-policies').waitFor();
    await leave(page, 'property-overview-screen-header-back-button');
    whole.push(await timePress(page, id, 'property-section-link-policies'));
    await leave(page, 'property-overview-screen-header-back-button');
  }
  return { first, whole };
}

async function openTitles(page: Page): Promise<number[]> {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    await page.waitForTimeout(500);
    times.push(await timePress(page, 'open-title', 'title'));
    await leave(page, 'title');
  }
  return times;
}

export async function leave(page: Page, backButton: string) {
  await page.getByTestId(backButton).click();
  await page.getByTestId(backButton).waitFor({ state: 'detached' });
  await page.waitForTimeout(500);
}
