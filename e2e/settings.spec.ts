import type { Page } from '@playwright/test';

import { tap } from './bookRoom';
import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

async function openAppInfo(page: Page, member = '') {
  await page.goto(`/?skipSplash=true${member && `&e2eMockEmail=${member}%40guests.example`}`);
  await page.getByRole('tab', { name: /^(Account|Sign In)$/ }).click();
  await tap(page, 'help-support-app-info');
}

test('the app speaks another language as soon as it is saved, and keeps it', async ({ page }) => {
  await openAppInfo(page);
  await tap(page, 'app-info-language-settings-button');
  const language = page.getByTestId('language-preference-dropdown').getByRole('combobox');
  await language.selectOption('Deutsch');
  await page.goBack();
  await tap(page, 'app-info-language-settings-button');
  await expect(language).toHaveValue('en-us'); // it wasn't saved

  await language.selectOption('Deutsch');
  await tap(page, 'language-settings-save-button');
  await expect(page.getByRole('heading', { name: 'Bevorzugte Sprache' })).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Buchen' })).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Nutzungsbedingungen')).toBeVisible();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Buchen' })).toBeVisible();
});

test('a request to delete the account survives a refusal and arrives whole, once', async ({ page }) => {
  await openAppInfo(page, 'greta');
  await page.getByTestId('app-info-delete-account').press('Enter'); // a click here so soon would be the last one's second
  await page.getByRole('textbox', { name: /^City/ }).fill('Tampa');
  await page.getByTestId('delete-account-reason-input').getByRole('textbox').fill('I moved.\nFar away.');
  const path = '/ZORServices/loyalty/V4/member/sendMessage';
  const body = { Status: 'Error', ErrorMessage: 'Not now' };
  await page.request.post('/mock/trouble', { data: { path, kind: 'serviceError', times: 1, body } });
  const send = page.getByTestId('delete-account-request-button');
  await send.dblclick();
  await page.getByRole('alertdialog', { name: 'Request Failed' }).getByRole('button', { name: 'Cancel' }).click();

  await send.dblclick();
  await expect(page.getByRole('heading', { name: 'Your Request Has Been Submitted' })).toBeVisible();
  const { messages } = (await (await page.request.get('/mock/messages')).json()) as { messages: { body: string }[] };
  expect(messages).toHaveLength(1);
  expect(messages[0]?.body).toMatch(
    /^Greta Oduya\n\nAddress:\n.* Tampa FL [^]*\nReason for leaving:\nI moved.\nFar away.$/,
  );
  await page.getByRole('button', { name: 'Return Home' }).click();
  await expect(page.getByRole('tab', { name: 'Explore' })).toHaveAttribute('aria-selected', 'true');
});
