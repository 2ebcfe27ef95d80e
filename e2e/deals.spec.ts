import type { Page } from '@playwright/test';

import { expectUsable } from './expectUsable';
import { pressUntil } from './pressUntil';
import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

async function openOffers(page: Page, member?: string) {
  await page.goto(`/?skipSplash=true${member ? `&e2eMockEmail=${member}@guests.example` : ''}`);
  await page.getByRole('tab', { name: member ? 'Account' : 'Sign In' }).click();
  await page.getByRole('button', { name: 'Offers For You' }).click();
}

const openOffer = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) }).click();
const getToast = (page: Page) => page.getByTestId('toast-text');
const getNextStep = (page: Page) => page.getByTestId('offer-detail-cta-button');

test('a guest signs in for an offer, registers, sees the progress and goes on to book', async ({ page }) => {
  await openOffers(page);
  await expect(page.getByRole('heading', { name: 'Brand offers' })).toBeVisible();
  await expectUsable(page);
  await openOffer(page, 'Three Weekend Nights');
  await expect(getNextStep(page)).toHaveText('Sign In');
  await expectUsable(page);

  const opening = page.waitForEvent('popup');
  await getNextStep(page).click();
  await (await opening).getByRole('button', { name: 'Greta' }).click();
  await expect(getNextStep(page)).toHaveText('Register');
  await pressUntil(page.getByRole('button', { name: 'Register', exact: true }), getToast(page));
  await expect(getToast(page)).toHaveText('Registered successfully');
  await expect(page.getByRole('progressbar', { name: 'Progress' })).toHaveAttribute('aria-valuemax', '3');
  await expect(getNextStep(page)).toHaveText('Book Now');

  const count = page.getByText("You're currently registered for 2 offers.");
  await pressUntil(page.getByTestId('offer-detail-back-button'), count);
  await openOffer(page, 'Stay Twice');
  await pressUntil(getNextStep(page), page.getByTestId('book-screen-search-button'));
  // The tabs that were there, not others on top of them.
  await expect(page.getByRole('tab', { name: 'Book', includeHidden: true })).toHaveCount(1);
});

test('a refused registration says why', async ({ page }) => {
  await openOffers(page, 'greta');
  await openOffer(page, 'Early Bird');
  await getNextStep(page).click();
  await expect(getToast(page)).toHaveText('This offer has ended.');
  await expect(getNextStep(page)).toHaveText('Register');
});
