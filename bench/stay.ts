import type { Page } from '@playwright/test';

import { openAllStays } from '../e2e/openAllStays';
import { leave } from './hotel';
import { getMedian } from './median';
import { timePress } from './timePress';
import { withApps } from './withApps';

const RUNS = 15;
/** So many cards stand at the top of the list, after that of the stay under way, which opens elsewhere. */
const CARDS = 2;

/** From the press on a stay's card to the stay itself, beside a screen with only a title. */
export async function measureStay() {
  const { stays, titles } = await withApps(async ({ app, minimal, open }) =>
    openInTurns(await open(`${app}&e2eMockEmail=greta@guests.example`), await open(minimal)),
  );
  const [stay, title] = [getMedian(stays), getMedian(titles)];
  const ratio = (stay / title).toFixed(2);
  console.log(
    `Press to a stay, ms: ${stay.toFixed(0)}, plain title ${title.toFixed(0)}, ratio ${ratio} (aim: at most 2)`,
  );
}

/** One after the other, so that whatever else the machine does slows down both. */
async function openInTurns(page: Page, minimal: Page) {
  await openAllStays(page);

  const stays: number[] = [];
  const titles: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    await page.bringToFront();
    const card = page.getByTestId(/^upcoming-stay-card-/).nth(1 + (run % CARDS));
    await card.waitFor();
    await page.waitForTimeout(1000); // its photo is there
    stays.push(await timePress(page, (await card.getAttribute('data-testid')) ?? '', 'stay-details-property-name'));
    await leave(page, 'go-back-button');

    await minimal.bringToFront();
    await minimal.waitForTimeout(500);
    titles.push(await timePress(minimal, 'open-title', 'title'));
    await leave(minimal, 'title');
  }
  return { stays, titles };
}
