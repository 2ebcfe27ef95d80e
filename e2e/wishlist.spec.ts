import type { Page } from '@playwright/test';

import { searchFor } from './searchFor';
import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const getCards = (page: Page) => page.getByTestId('wishlist-property-card');
const getHeart = (page: Page, name: string) => getCards(page).first().getByRole('button', { name });

test('a hotel hearted among the results is in the wishlist, until that is left without its heart', async ({ page }) => {
  await page.goto('/?skipSplash=true&e2eMockEmail=nia@guests.example');
  await openTab(page, 'Wishlist');
  await expect(page.getByText('Your Wishlist Is Empty')).toBeVisible();
  await page.getByRole('button', { name: 'Find Hotels' }).click();
  await searchFor(page, 'Miami, FL, USA');
  await page.getByRole('button', { name: 'Add to Favorites' }).first().click();
  await expect(page.getByRole('button', { name: 'Remove from Favorites' })).toBeEnabled();
  await page.getByTestId('search-results-header-back-button').click();

  await openTab(page, 'Wishlist');
  await expect(page.getByTestId('wishlist-count-header')).toHaveText('1 Hotel');
  await getHeart(page, 'Remove from Favorites').click();
  await expect(getCards(page)).toHaveCSS('opacity', '0.5');
  await getHeart(page, 'Add to Favorites').click();
  await expect(getCards(page)).toHaveCSS('opacity', '1');
  await getHeart(page, 'Remove from Favorites').click();
  await expect(getHeart(page, 'Add to Favorites')).toBeEnabled();
  await openTab(page, 'Stays');
  await openTab(page, 'Wishlist');
  await expect(page.getByText('Your Wishlist Is Empty')).toBeVisible();
});

test('an outage is no empty wishlist', async ({ page, company }) => {
  const trouble = `${company.address}/mock/trouble`;
  const path = '/ZORServices/loyalty/V4/member/preferences';
  await page.request.post(trouble, { data: { path, kind: 'httpError' } });
  await page.goto('/?skipSplash=true&e2eMockEmail=greta@guests.example');
  await openTab(page, 'Wishlist');
  await expect(page.getByText("We couldn't load your wishlist")).toBeVisible();
  await page.request.delete(trouble);
  const count = page.getByTestId('wishlist-count-header');
  // Whatever else asks for the member's hotels may be quicker than the guest.
  await page.getByRole('button', { name: 'Retry' }).or(count).first().click();
  await expect(count).toHaveText('4 Hotels');
});
