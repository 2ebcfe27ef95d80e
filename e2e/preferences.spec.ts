import type { Page } from '@playwright/test';

import { tap } from './bookRoom';
import { expectUsable } from './expectUsable';
import { listChoices, readRecord } from './readRecord';
import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

async function openPreferences(page: Page) {
  await page.goto('/?skipSplash=true&e2eMockEmail=greta%40guests.example');
  await page.getByRole('tab', { name: /^(Account|Konto)$/ }).click();
  await tap(page, 'account-info-preferences');
}

const editMarketing = (page: Page) => tap(page, 'marketing-preferences-section-edit-button');
const getRow = (page: Page) => page.getByTestId('marketing-text-and-emails-preference-item');
const getLanguage = (page: Page) => page.getByTestId('language-preference-dropdown').getByRole('combobox');
const readChoices = async (page: Page) => listChoices(await readRecord(page));

test('a member who wants no more text messages and another language finds both after a reload', async ({ page }) => {
  const before = await readChoices(page);
  await openPreferences(page);
  await editMarketing(page);
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('checkbox', { name: 'Subscribe to Text Messages' }).click();
  await expectUsable(page);
  // Reading what one agrees to costs no choice.
  await sheet.getByRole('link', { name: 'Privacy Notice' }).click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Privacy Notice' })).toBeVisible();
  await expect(sheet).toBeHidden();
  await page.goBack();
  await expect(sheet.getByRole('checkbox', { name: 'Subscribe to Text Messages' })).not.toBeChecked();
  await sheet.getByRole('button', { name: 'Apply' }).click();
  await expect(sheet).toBeHidden();
  await expect(getRow(page)).toContainText('Email Notifications On, Text Notifications Off');

  await getLanguage(page).selectOption('Deutsch');
  await expect(page.getByRole('heading', { name: 'Sprache' })).toBeVisible();
  await openPreferences(page);
  await expect(getLanguage(page)).toHaveValue('de-de');
  await expect(getRow(page)).toContainText('E-Mail-Benachrichtigungen ein, SMS-Benachrichtigungen aus');
  expect(await readChoices(page)).toEqual({ ...before, CP_ZR_SMS: 'false', CP_LANG_PREF: 'de-de' });
});

test('a refused choice is said to be refused, and not shown as made', async ({ page }) => {
  const before = await readChoices(page);
  await openPreferences(page);
  const path = '/ZORServices/loyalty/V4/member/update';
  await page.request.post('/mock/trouble', { data: { path, kind: 'serviceError' } });
  const refusal = page.getByRole('alertdialog', { name: 'Error' });
  await getLanguage(page).selectOption('Deutsch');
  await refusal.getByRole('button', { name: 'OK' }).click();
  await expect(getLanguage(page)).toHaveValue('en-us');

  await editMarketing(page);
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('button', { name: 'Clear All' }).click();
  await sheet.getByRole('button', { name: 'Apply' }).click();
  await refusal.getByRole('button', { name: 'OK' }).click();
  await expect(sheet.getByRole('button', { name: 'Apply' })).toBeEnabled();
  await sheet.getByRole('button', { name: 'Cancel' }).click();
  await expect(getRow(page)).toContainText('Email Notifications On, Text Notifications On');
  expect(await readChoices(page)).toEqual(before);
});
