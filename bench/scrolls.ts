import type { Page } from '@playwright/test';

import { getMedian } from './median';
import { measureScroll } from './page';
import { withApps } from './withApps';

const RUNS = 9;

interface Scroll {
  title: string;
  /** Of the member who scrolls. */
  email: string;
  /** Goes from the start to the list. */
  goThere?: (page: Page) => Promise<void>;
  list: string;
  row: string;
}

/** Whether 200 past stays scroll without a halt. */
export const measurePastStays = () =>
  measureLongestFrame({
    title: 'over 200 past stays',
    email: 'maren@guests.example',
    goThere: async (page) => {
      await page.getByRole('tab', { name: 'Stays' }).click();
      await page.getByRole('tab', { name: 'Past' }).click();
    },
    list: 'past-stays-list',
    row: 'past-stay-card',
  });

/** Whether a year of the same member's activity does. */
export const measureActivity = () =>
  measureLongestFrame({
    title: 'over a year of activity',
    email: 'maren@guests.example',
    goThere: async (page) => {
      await page.getByRole('tab', { name: 'Account' }).click();
      await page.getByTestId('account-info-my-activity').click();
      await page.getByRole('combobox', { name: 'Date Range' }).selectOption('Show last year');
    },
    list: 'my-activity-list',
    row: 'activity-day',
  });

/** Whether the home page does, with all that it shows to a member with a stay. */
export const measureHome = () =>
  measureLongestFrame({
    title: 'over the home page',
    email: 'greta@guests.example',
    goThere: (page) => page.getByTestId('home-screen-property-card').waitFor(),
    list: 'home-screen-scroll-view',
    row: 'home-screen-property-card',
  });

async function measureLongestFrame({ title, email, goThere, list, row }: Scroll) {
  const frames: number[] = [];
  await withApps(async ({ app, open }) => {
    const page = await open(`${app}&e2eMockEmail=${email}`);
    await goThere?.(page);
    await page.getByTestId(list).waitFor();

    for (let run = 0; run < RUNS; run += 1) frames.push((await measureScroll(page, list, row)).longest);
  });
  console.log(`Longest frame ${title}, ms: ${getMedian(frames).toFixed(0)} (aim: at most 50)`);
}
