import type { Page } from '@playwright/test';

import { expect, test } from './test';

async function openSearch(page: Page, member = '') {
  await page.goto(`/?skipSplash=true${member}`);
  await page.getByRole('tab', { name: 'Book' }).click();
  await page.getByRole('button', { name: /Where to next/ }).click();
  await expect(page.getByRole('textbox')).toBeFocused();
}

test('a city is found and chosen with the keyboard alone', async ({ page }) => {
  await openSearch(page);
  await page.keyboard.type('mün');
  const munich = page.getByRole('button', { name: 'Munich, Germany' });
  await munich.waitFor();
  for (const name of ['Clear', 'Current Location', 'Munich, Germany']) {
    // oxlint-disable-next-line no-await-in-loop
    await page.keyboard.press('Tab');
    // oxlint-disable-next-line no-await-in-loop
    await expect(page.getByRole('button', { name })).toBeFocused();
  }
  await page.keyboard.press('Enter');
  await expect(page.getByRole('button', { name: /Munich, Germany/ })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Search', exact: true })).toBeEnabled();
});

test('without a network the guest hears of it, and the places come once it is back', async ({ page, context }) => {
  await openSearch(page);
  await context.setOffline(true);
  await page.keyboard.type('Lisb');
  await expect(page.getByRole('heading', { name: 'No connection' })).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByRole('button', { name: 'Lisbon, Portugal' }).first()).toBeVisible();
});

test('a position that the browser refuses is told as such; one that it gives becomes the destination', async ({
  page,
  context,
}) => {
  await openSearch(page);
  const here = page.getByRole('button', { name: 'Current Location' });
  await here.click();
  await expect(page.getByRole('alertdialog')).toContainText('enable location access');
  await page.getByRole('button', { name: 'OK' }).click();

  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 52.52, longitude: 13.4 });
  await here.click();
  await expect(page.getByRole('button', { name: /Berlin, Germany/ })).toBeVisible();
});

test('a member takes up an earlier search with its dates', async ({ page }) => {
  await openSearch(page, '&e2eMockEmail=greta%40guests.example');
  const earlier = page.getByRole('button', { name: /^Orlando.*2 Nights/ });
  await earlier.click();
  await expect(page.getByTestId('book-screen-nights-label')).toContainText('2 Nights');
  await expect(page.getByRole('button', { name: /Orlando, FL, USA/ })).toBeVisible();
});
