import type { Page } from '@playwright/test';

import { expect, test } from './test';

async function openMenu(page: Page) {
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByTestId('help-support-app-info').click();
  await page.getByTestId('app-info-version-text').click({ clickCount: 5 });
}

test('what a tester sets counts at once: a flag on the home page, an overdue update everywhere', async ({ page }) => {
  await page.goto('/?skipSplash=true&e2eMockEmail=amos%40guests.example');
  const offer = page.getByTestId('home-screen-credit-card-promo-banner');
  // What comes late waits for the next look.
  await expect(async () => {
    await page.getByRole('tab', { name: 'Account' }).click();
    await page.getByRole('tab', { name: 'Explore' }).click();
    await expect(offer).toBeAttached({ timeout: 1000 });
  }).toPass();
  await openMenu(page);
  await page.getByTestId('feature-flags-debug-showCanadaCoBrandCCOffers-off').click();
  await page.getByRole('tab', { name: 'Explore' }).click();
  await expect(offer).not.toBeAttached();
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByTestId('feature-flags-debug-reset').click();
  await page.getByRole('tab', { name: 'Explore' }).click();
  await expect(offer).toBeAttached();

  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('radio', { name: 'Past → blocked' }).click();
  await page.getByTestId('force-update-debug-mock-version').getByRole('textbox').fill('0.9.0');
  await page.getByTestId('force-update-debug-trigger').click();
  const block = page.getByRole('dialog').filter({ hasText: 'required to continue' });
  await page.keyboard.press('Escape');
  await expect(block).toBeVisible();
  await block.getByRole('button', { name: 'Reset All' }).click();
  await expect(block).toBeHidden();
  await expect(page.getByTestId('force-update-debug-panel')).toContainText('Status: idle');
});
