import type { Page } from '@playwright/test';

import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

async function openAccount(page: Page, member?: string) {
  await page.goto(`/?skipSplash=true${member ? `&e2eMockEmail=${member}%40guests.example` : ''}`);
  await page.getByRole('tab', { name: member ? 'Account' : 'Sign In' }).click();
}

test('a member opens the card, learns what rollover nights are and finds where the subscription is explained', async ({
  page,
}) => {
  await openAccount(page, 'pavel');
  await expect(page.getByTestId('rewards-card-points-value')).toHaveText('61,750');
  await expect(page.getByText('You have stayed 5 of 8 nights needed to retain PLATINUM status')).toBeVisible();

  await page.getByRole('button', { name: 'View Card' }).click();
  const card = page.getByRole('dialog');
  await expect(card).toContainText(/Pavel MorenoMember #: \d{9}ZMember Since: \w+ \d+, \d{4}Platinum Perks/);
  await card.getByRole('button', { name: 'Close' }).click();
  await expect(card).toBeHidden();

  await page.getByRole('button', { name: '2 rollover nights' }).click();
  await expect(page.getByRole('dialog')).toContainText('carry over to the next year');
  await page.waitForTimeout(500); // the sheet comes up first
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();

  await page.getByRole('button', { name: 'Corvia Member' }).click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'ZR Corvia' })).toBeVisible();
});

test('an outage is told as one, and over with the next try', async ({ page }) => {
  const path = '/ZORServices/loyalty/V4/member/profile';
  await page.request.post('/mock/trouble', { data: { path, kind: 'httpError' } });
  await openAccount(page, 'greta');
  const retry = page.getByRole('button', { name: 'Retry' });
  await expect(retry).toBeVisible();
  await expect(page.getByRole('button', { name: 'Sign Out' })).toBeVisible();
  await page.request.delete('/mock/trouble');
  // Whatever else asks for the member may be quicker than the guest.
  await retry
    .or(page.getByRole('heading', { name: 'Hi, Greta!' }))
    .first()
    .click();
  await expect(page.getByTestId('rewards-card-points-value')).toHaveText('26,400');
});

test('an address alone signs in beside the local company, and signing out brings the invitation back', async ({
  page,
}) => {
  await openAccount(page);
  const login = page.getByRole('button', { name: 'Log In' });
  await expect(login).toBeDisabled();
  await page.getByTestId('mock-login-email-input').getByRole('textbox').fill('theo@guests.example');
  await login.click();
  await expect(page.getByRole('heading', { name: 'Hi, Theo!' })).toBeVisible();
  await page.getByRole('button', { name: 'Sign Out' }).press('Enter'); // a click here so soon would be Log In's second
  await expect(page.getByRole('button', { name: 'Join For Free' })).toBeVisible();
  await expect(page.getByText('Theo')).toBeHidden();
});
