import type { Page } from '@playwright/test';

import { searchFor } from './searchFor';
import { swipeSlowly, touchLeft } from './swipe';
import { expect, test } from './test';

async function openForm(page: Page) {
  await page.goto('/?skipSplash=true');
  await page.getByRole('tab', { name: 'Book' }).click();
}

test('the second tap of a double tap presses nothing on the screen below', async ({ page }) => {
  await openForm(page);
  await page.getByTestId('book-screen-dates-label').click();
  await page.getByTestId('calendar-apply').dblclick(); // where the tabs will be
  await expect(page.getByRole('tab', { name: 'Book' })).toHaveAttribute('aria-selected', 'true');
  await page.getByTestId('book-screen-party-composition-label').click();
  await expect(page.getByTestId('party-composition-screen-apply-button')).toBeVisible();
});

test('the keyboard begins at the top of a new screen, and goes on where it was on the old one', async ({ page }) => {
  await openForm(page);
  const dates = page.getByTestId('book-screen-dates-label');
  await dates.press('Enter');
  await expect(page.getByTestId('calendar-header-navigation-button')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(dates).toBeFocused();
});

test('a slow swipe turns the photo', async ({ page }) => {
  await openForm(page);
  await searchFor(page, 'Dublin');
  const photos = page.getByRole('slider', { name: /item \d of \d/ }).first();
  await expect(photos).toHaveAttribute('aria-valuenow', '1');
  // Photos that have only just come don't follow yet.
  await expect(async () => {
    await swipeSlowly(photos);
    await expect(photos).not.toHaveAttribute('aria-valuenow', '1', { timeout: 100 });
  }).toPass();
});

test('a sideways swipe turns the tab, and never leaves the page', async ({ page }) => {
  await page.goto('/?skipSplash=true&e2eMockEmail=maren%40guests.example');
  const findTab = (name: string) => page.getByRole('tab', { name, exact: true });
  await findTab('Book').click();
  await expect(page.getByTestId('book-screen-dates-label')).toBeInViewport();
  expect(await touchLeft(page, 420)).toBe(true);
  await expect(findTab('Hotels + Flights')).toHaveAttribute('aria-selected', 'true');
});
