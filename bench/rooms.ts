import type { Page } from '@playwright/test';

import { openHotel } from '../e2e/openHotel';
import { getMedian } from './median';
import { measurePress, measureScroll } from './page';
import { timePress } from './timePress';
import { withApps } from './withApps';

const RUNS = 9;
const SLOWED = 4;
const ROOM = 'rooms-and-rates-screen-room-card-name';
const RATE = 'rooms-and-rates-screen-rate-name-text';
const LIST = 'rooms-and-rates-screen-list';

/** How soon a hotel with 30 rooms at a dozen rates each shows them, and how it answers, beside a plain list. */
export async function measureRooms() {
  await withApps(async ({ app, minimal, open }) => {
    const page = await open(app);
    const plain = await open(minimal);
    await openHotel(page);
    await page.getByRole('button', { name: 'Select Room', disabled: false }).waitFor();
    await measureOpening(page, plain);
    await measureAnswers(page);
    await measureFrames(page, plain);
  });
}

/** From the press to the first row; the rooms' answer is in the cache, and both lists have been open before. */
async function measureOpening(page: Page, plain: Page) {
  const times = { rooms: [] as number[], plain: [] as number[] };
  for (let run = 0; run <= RUNS; run += 1) {
    const rooms = await timePress(page, 'sticky-footer-action-button', ROOM);
    const rows = await timePress(plain, 'open-rows', 'row');
    if (run > 0) {
      times.rooms.push(rooms);
      times.plain.push(rows);
    }
    await page.waitForTimeout(1000); // nothing is loading any more
    await page.goBack();
    await plain.getByRole('link', { name: /back/ }).click();
    await page.waitForTimeout(1000);
  }
  report('Press to the first room, ms', times.rooms, times.plain);
  await page.getByTestId('sticky-footer-action-button').click();
  await plain.getByTestId('open-rows').click();
}

/** On a slower browser: from a press to other rooms or rates. */
async function measureAnswers(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  const times = { tabs: [] as number[], chips: [] as number[] };
  const press = async (button: string, row: string) => {
    const time = await measurePress(page, button, row);
    await page.waitForTimeout(700);
    return time;
  };
  for (let run = 0; run < RUNS; run += 1) {
    times.tabs.push(await press('price-toggle-points-tab', RATE), await press('price-toggle-price-tab', RATE));
    times.chips.push(await press('room-filter-twoPlusBeds', ROOM), await press('room-filter-twoPlusBeds', ROOM));
  }
  await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  report(`Press on Price or Points to other rates, ${SLOWED} times slower, ms`, times.tabs);
  report(`Press on a chip to other rooms, ${SLOWED} times slower, ms`, times.chips);
}

async function measureFrames(page: Page, plain: Page) {
  const frames = { rooms: [] as number[], plain: [] as number[] };
  for (let run = 0; run < RUNS; run += 1) {
    frames.rooms.push((await measureScroll(page, LIST, ROOM)).longest);
    frames.plain.push((await measureScroll(plain, 'list', 'row')).longest);
  }
  report('Longest frame from end to end, ms', frames.rooms, frames.plain);
}

function report(title: string, rooms: number[], plain?: number[]) {
  const beside = plain ? `, plain list ${getMedian(plain).toFixed(0)}` : '';
  console.log(`${title}: ${getMedian(rooms).toFixed(0)}${beside}`);
}
