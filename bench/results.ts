import type { Page } from '@playwright/test';

import { searchFor } from '../e2e/searchFor';
import { getMedian } from './median';
import { measurePress, measureScroll } from './page';
import { withApps } from './withApps';

const RUNS = 9;

/** How soon the results of a search with 200 hotels answer a press, beside a plain list of 200 rows. */
export async function measureResults() {
  const { hotels, rows } = await withApps(async ({ app, minimal, open }) => ({
    hotels: await measureHotels(await open(app)),
    rows: await measureRows(await open(minimal)),
  }));

  report('Press to new first row, sorted, ms', hotels.sort, rows.sort);
  report('Press to new first row, filtered, ms', hotels.filter, rows.filter);
  report('Longest frame from end to end, ms', hotels.frame, rows.frame);
  console.log(`Rows mounted: results ${getMedian(hotels.mounted)}, plain list ${getMedian(rows.mounted)}`);
}

async function measureHotels(page: Page) {
  const tap = (id: string) => page.getByTestId(id).click();
  await searchFor(page, 'Orlando');
  await page.getByText('USD/Night').first().waitFor();
  await page.waitForTimeout(3000); // all prices and pictures

  const row = 'search-results-screen-container';
  const applyWith = async (choose: () => Promise<void>) => {
    await tap('search-results-header-filter-button');
    await page.waitForTimeout(700); // the sheet has come
    await choose();
    const time = await measurePress(page, 'search_results_screen_filter_apply_button', row);
    await page.waitForTimeout(700);
    return time;
  };
  const sort = await repeat((run) =>
    applyWith(() => tap(`filter-sort-filter-option-${run % 2 ? 'priceHighLow' : 'priceLowHigh'}`)),
  );
  const filter = await repeat((run) =>
    applyWith(async () => {
      await page.getByRole('button', { name: /^Guest rating/ }).click();
      await tap(`filter-guest-rating-filter-option-${run % 2 ? 'all' : '4.0'}`);
    }),
  );
  return { sort, filter, ...(await measureScrolls(page, 'search-results-screen-list-view', row)) };
}

async function measureRows(page: Page) {
  await page.getByTestId('open-rows').click();
  await page.getByTestId('row').first().waitFor();
  const sort = await repeat(() => measurePress(page, 'sort', 'row'));
  const filter = await repeat(() => measurePress(page, 'filter', 'row'));
  return { sort, filter, ...(await measureScrolls(page, 'list', 'row')) };
}

async function measureScrolls(page: Page, list: string, row: string) {
  const scrolls = await repeat(() => measureScroll(page, list, row));
  return { frame: scrolls.map(({ longest }) => longest), mounted: scrolls.map(({ mounted }) => mounted) };
}

async function repeat<T>(measure: (run: number) => Promise<T>): Promise<T[]> {
  const results: T[] = [];
  // oxlint-disable-next-line no-await-in-loop -- one after the other, or they would slow each other down
  for (let run = 0; run < RUNS; run += 1) results.push(await measure(run));
  return results;
}

function report(title: string, results: number[], plain: number[]) {
  const [ours, theirs] = [getMedian(results), getMedian(plain)];
  const ratio = (ours / theirs).toFixed(2);
  console.log(`${title}: results ${ours.toFixed(0)}, plain list ${theirs.toFixed(0)}, ratio ${ratio} (aim: at most 2)`);
}
