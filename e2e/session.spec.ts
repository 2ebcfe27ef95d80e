import type { Page } from '@playwright/test';

import { bookNow, bookTonight, chooseRate, tap } from './bookRoom';
import { listChoices, readRecord } from './readRecord';
import { expect, test } from './test';

test.describe.configure({ timeout: 120_000 });

test.beforeEach(({ company }) => company.reset());

/** Presses after a pause in which the phone slept and the member's token ended. Whatever is pressed meets a refusal first. */
async function pressLater(page: Page, press: () => Promise<void>) {
  await page.clock.setSystemTime(Date.now() + 5 * 60_000); // no timer runs for it
  await page.request.post('/mock/tokens');
  const refusal = page.waitForResponse((answer) => [400, 401].includes(answer.status()));
  await press();
  await refusal;
}

async function openAccount(page: Page) {
  await page.goto('/?skipSplash=true&e2eMockEmail=greta%40guests.example');
  await page.getByRole('tab', { name: 'Account' }).click();
}

test('a member books with points', async ({ page }) => {
  await chooseRate(page, /^Free Nights.* Points/, 'pavel');
  await tap(page, 'booking-screen-terms-of-use-and-privacy-checkbox');
  await pressLater(page, () => bookNow(page).click());
  await expect(page.getByTestId('confirmation-screen-confirmation-number-text')).toBeVisible();
});

test('a member moves', async ({ page }) => {
  await openAccount(page);
  await page.getByRole('button', { name: 'Edit Personal Info' }).click();
  await page.getByRole('textbox', { name: 'City Input' }).fill('Tampa');
  await pressLater(page, () => page.getByRole('button', { name: 'Save Changes' }).click());
  await expect(page.getByRole('alertdialog')).toContainText('The profile was updated successfully.');
  expect(await readRecord(page)).toMatchObject({ addresses: [{ city: 'Tampa' }] });
});

test('a member wants no more text messages', async ({ page }) => {
  await openAccount(page);
  await tap(page, 'account-info-preferences');
  await tap(page, 'marketing-preferences-section-edit-button');
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('checkbox', { name: 'Subscribe to Text Messages' }).click();
  await pressLater(page, () => sheet.getByRole('button', { name: 'Apply' }).click());
  await expect(sheet).toBeHidden();
  expect(listChoices(await readRecord(page))).toMatchObject({ CP_ZR_SMS: 'false' });
});

test('a member changes a stay', async ({ page }) => {
  await bookTonight(page, 'greta');
  const press = (name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true }).first().click();
  await press('View Reservation Details');
  await press('Modify Reservation');
  await tap(page, 'modify-stay-change-reservation');
  await page.waitForTimeout(1000); // within half a second the next press counts as the second of a double press
  await press(/^Zandoro Rewards Member Rate/);
  await pressLater(page, () => tap(page, 'review-changes-complete-reservation'));
  await expect(page.getByText('Reservation Updated!')).toBeVisible();
});
