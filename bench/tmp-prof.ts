import { writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import unpack, { launchOptions } from '../e2e/browser';
import { openCompany } from '../e2e/openCompany';
import { getMedian } from './median';
import { measurePress, measureScroll } from './page';
async function main() {
  const [site = 'dist-prof', runs = '9', profile] = process.argv.slice(2);
  await unpack();
  const app = await openCompany(site);
  const minimal = await openCompany('dist-minimal');
  const browser = await chromium.launch(launchOptions);
  const open = async (address: string) => {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    await page.addInitScript('globalThis.__name = (named) => named');
    await page.goto(address);
    return page;
  };
  const rows = await open(minimal.address);
  await rows.getByTestId('open-rows').click();
  await rows.getByTestId('row').first().waitFor();
  const page = await open(`${app.address}/?skipSplash=true`);
  const tap = (id: string) => page.getByTestId(id).click();
  await page.getByRole('tab', { name: 'Book' }).click();
  await tap('book-screen-where-to-text');
  await page.getByRole('textbox', { name: 'Where to next?' }).fill('Orlando');
  await page.getByRole('button', { name: /^Orlando/ }).first().click();
  await tap('book-screen-search-button');
  await page.getByText('USD/Night').first().waitFor();
  await page.waitForTimeout(3000);
  const row = 'search-results-screen-container';
  const cdp = await page.context().newCDPSession(page);
  if (profile) { await cdp.send('Profiler.enable'); await cdp.send('Profiler.setSamplingInterval', { interval: 100 }); }
  const profiles: unknown[] = [];
  const applyWith = async (choose: () => Promise<void>) => {
    await tap('search-results-header-filter-button');
    await page.waitForTimeout(700);
    await choose();
    if (profile) await cdp.send('Profiler.start');
    const time = await measurePress(page, 'search_results_screen_filter_apply_button', row);
    if (profile) profiles.push((await cdp.send('Profiler.stop')).profile);
    await page.waitForTimeout(700);
    return time;
  };
  const S: number[] = [], F: number[] = [], RS: number[] = [], RF: number[] = [];
  for (let run = 0; run < +runs; run += 1) {
    S.push(await applyWith(() => tap(`filter-sort-filter-option-${run % 2 ? 'priceHighLow' : 'priceLowHigh'}`)));
    RS.push(await measurePress(rows, 'sort', 'row'));
  }
  for (let run = 0; run < +runs; run += 1) {
    F.push(await applyWith(async () => {
      await page.getByRole('button', { name: /^Guest rating/ }).click();
      await tap(`filter-guest-rating-filter-option-${run % 2 ? 'all' : '4.0'}`);
    }));
    RF.push(await measurePress(rows, 'filter', 'row'));
  }
  const L: number[] = [], RL: number[] = [];
  for (let run = 0; run < 5; run += 1) { L.push((await measureScroll(page, 'search-results-screen-list-view', row)).longest); RL.push((await measureScroll(rows, 'list', 'row')).longest); }
  const p = (t: string, a: number[], b: number[]) => console.log(t, getMedian(a).toFixed(1), getMedian(b).toFixed(1), (getMedian(a) / getMedian(b)).toFixed(2), a.map((x) => x.toFixed(0)).join(' '), '|', b.map((x) => x.toFixed(0)).join(' '));
  p('sort', S, RS); p('filter', F, RF); p('scroll', L, RL);
  if (profile) writeFileSync(profile, JSON.stringify(profiles));
  await browser.close(); app.end(); minimal.end();
}
void main();
