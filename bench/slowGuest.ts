import type { Browser, Page } from '@playwright/test';

import { bookNow, prepareOrder } from '../e2e/bookRoom';
import { searchFor } from '../e2e/searchFor';
import { openFarCompany } from './farCompany';
import { getMedian } from './median';
import { withApps } from './withApps';

const RUNS = 3;
const SLOWED = 4;
/** 1.6 Mbit/s in bytes, and 300 ms to each answer. */
const connection = { offline: false, latency: 300, downloadThroughput: 200_000, uploadThroughput: 200_000 };
/** By then all answers have come. */
const WATCHED_MS = 12_000;

/** What a guest with an old phone in a train waits for, and what moves under the finger. */
export const measureSlowGuest = () =>
  withApps(async ({ browser }) => {
    const company = await openFarCompany('dist-web');
    await measurePhotos(browser, company.address);
    await measureMoves(browser, company.address);
    company.end();
  });

async function measurePhotos(browser: Browser, address: string) {
  const times = { results: [] as number[], hotel: [] as number[] };
  for (let run = 0; run < RUNS; run += 1) {
    const page = await open(browser, address);
    await slowDown(page);
    await searchFor(page, 'Orlando');
    times.results.push(await timePhoto(page, 'search-results-screen-container'));
    await page
      .getByTestId(/^search-results-property-card-/)
      .first()
      .click();
    times.hotel.push(await timePhoto(page, 'property-overview-screen-photos'));
    await page.context().close();
  }
  const [results, hotel] = [getMedian(times.results), getMedian(times.hotel)];
  console.log(`Slow guest, press to the first photo, ms: results ${results.toFixed(0)}, hotel ${hotel.toFixed(0)}`);
}

interface Way {
  /** While the app is still quick. */
  prepare?: (page: Page) => Promise<void>;
  go: (page: Page) => Promise<void>;
  /** Tells that the page is drawn. */
  drawn: string;
}

const ways: Record<string, Way> = {
  hub: {
    go: (page) => page.getByRole('tab', { name: 'Stays' }).click(),
    drawn: 'in-stay-action-buttons',
  },
  confirmation: {
    prepare: (page) => prepareOrder(page, { member: 'greta' }),
    go: (page) => bookNow(page).click(),
    drawn: 'confirmation-screen-confirmation-number-text',
  },
  'Ways to Earn': {
    prepare: (page) => page.getByRole('tab', { name: 'Account' }).click(),
    go: (page) => page.getByRole('button', { name: 'Earn', exact: true }).click(),
    drawn: 'earn-points-screen-hero',
  },
};

async function measureMoves(browser: Browser, address: string) {
  for (const [name, { prepare, go, drawn }] of Object.entries(ways)) {
    const page = await open(browser, address, '&e2eMockEmail=greta@guests.example');
    await prepare?.(page);
    await page.waitForLoadState('networkidle');
    await slowDown(page);
    const moved = sumMoves(page, drawn);
    await go(page);
    console.log(`Slow guest, moved in view once drawn, ${name}: ${(await moved).toFixed(2)} (aim: none)`);
    await page.context().close();
  }
}

/** The app is on the phone already, and has started. */
async function open(browser: Browser, address: string, member = ''): Promise<Page> {
  const context = await browser.newContext({ baseURL: address, viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  // `tsx` keeps the names of functions with a helper, also of those that are sent into the page.
  await page.addInitScript('globalThis.__name = (named) => named');
  await page.addInitScript(() => addEventListener('click', () => performance.mark('press'), { capture: true }));
  await page.goto(`/?skipSplash=true${member}`);
  await page.waitForLoadState('networkidle');
  return page;
}

async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await session.send('Network.emulateNetworkConditions', connection);
}

/** Milliseconds from the last press until a photo stands there. */
async function timePhoto(page: Page, place: string): Promise<number> {
  const time = await page.waitForFunction((selector) => {
    const photos = [...document.querySelectorAll<HTMLImageElement>(selector)];
    if (!photos.some(({ naturalWidth }) => naturalWidth > 0)) return undefined;
    return performance.now() - (performance.getEntriesByName('press').at(-1)?.startTime ?? 0);
  }, `[data-testid="${place}"] img[src*="/pictures/hotel/"]`);
  return (await time.jsonValue()) ?? Number.NaN;
}

/** The browser's own measure, from the moment that the page is drawn: how much of the screen moves, times how far. */
const sumMoves = (page: Page, drawn: string): Promise<number> =>
  page.evaluate(
    async ([selector, watched]) => {
      const moves: (PerformanceEntry & { value: number })[] = [];
      const watch = new PerformanceObserver((list) => moves.push(...(list.getEntries() as typeof moves)));
      watch.observe({ type: 'layout-shift' });
      // oxlint-disable-next-line no-await-in-loop
      while (!document.querySelector(selector)) await new Promise(requestAnimationFrame);
      const start = performance.now();
      await new Promise((resolve) => setTimeout(resolve, watched));
      return moves.reduce((sum, { startTime, value }) => (startTime > start ? sum + value : sum), 0);
    },
    [`[data-testid="${drawn}"]`, WATCHED_MS] as const,
  );
