import type { Page } from '@playwright/test';

import { readRecord } from './readRecord';
import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

async function openProfile(page: Page) {
  await page.goto('/?skipSplash=true&e2eMockEmail=greta%40guests.example');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Edit Personal Info' }).click();
}

const getField = (page: Page, name: string) => page.getByRole('textbox', { name: `${name} Input` });
const save = (page: Page) => page.getByRole('button', { name: 'Save Changes' }).click();

/** Who changes a telephone number proves first who they are. */
async function askForCode(page: Page) {
  const opening = page.waitForEvent('popup');
  await save(page);
  await (await opening).getByRole('button', { name: 'Greta' }).click();
}

test('a member who moves changes address and number, and finds both everywhere', async ({ page }) => {
  const addresses: string[] = [];
  page.on('request', (request) => addresses.push(request.url()));
  await openProfile(page);
  await getField(page, 'City').fill('Tampa');
  await getField(page, 'Phone Number').fill('813 555 0199');
  await page.getByRole('combobox', { name: 'Phone Type' }).selectOption('Home');

  const code = getField(page, 'Enter 6-digit code');
  await askForCode(page);
  await code.press('Escape');
  await expect(code).toBeHidden();
  await askForCode(page);
  await code.fill('123456');
  await page.getByRole('button', { name: 'Verify' }).click();
  const answer = page.getByRole('alertdialog');
  await expect(answer).toContainText('The profile and the phone number were updated successfully.');
  await answer.getByRole('button', { name: 'OK' }).click();

  expect(await readRecord(page)).toMatchObject({
    addresses: [{ address1: '12 Orchard Road', city: 'Tampa' }],
    phones: [{ phoneNumber: '+18135550199', typeCode: 'Home' }],
  });
  expect(addresses.join()).not.toContain('123456');
  expect(await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]))).not.toContain('123456');

  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'App Info' }).click();
  await page.getByRole('button', { name: 'Delete Account' }).press('Enter'); // a click so soon may count as a double one
  await expect(getField(page, 'City')).toHaveValue('Tampa');
  await expect(getField(page, 'Phone Number')).toHaveValue('(813) 555-0199');
});

test('an address that belongs to somebody else is refused, and stays to be corrected', async ({ page }) => {
  await openProfile(page);
  await getField(page, 'Email Address').fill('theo@guests.example');
  await save(page);
  const answer = page.getByRole('alertdialog');
  await expect(answer).toContainText('This email address is already in use.');
  await answer.getByRole('button', { name: 'OK' }).click();

  await getField(page, 'Email Address').fill('greta.oduya@guests.example');
  await save(page);
  await expect(answer).toContainText('The profile was updated successfully.');
});
