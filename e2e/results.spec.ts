import type { Page } from '@playwright/test';

import { expectUsable } from './expectUsable';
import { searchFor } from './searchFor';
import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

const prices = '/ZORServices/hotel/availability/summaryRetrieve';

const tap = (page: Page, id: string) => page.getByTestId(id).click();
const getCards = (page: Page) => page.getByTestId('search-results-screen-container');

async function openForm(page: Page) {
  await page.goto('/?skipSplash=true');
  await page.getByRole('tab', { name: 'Book' }).click();
}

async function setTrouble(address: string, trouble?: { path: string; kind: string }) {
  await fetch(`${address}/mock/trouble`, {
    method: trouble ? 'POST' : 'DELETE',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(trouble),
  });
}

/** "$123" and "45", as the cards in view write it, from top to bottom. A hotel that is full for tonight has none. */
const readPrices = async (page: Page) => {
  const texts = await getCards(page).evaluateAll((cards) =>
    cards
      .toSorted((a, b) => a.getBoundingClientRect().top - b.getBoundingClientRect().top)
      .map((card) => card.textContent ?? ''),
  );
  return texts.flatMap((text) => {
    const [, whole, cents] = /\$(\d+)(\d\d)/.exec(text) ?? [];
    return whole ? [Number(`${whole}.${cents}`)] : [];
  });
};

test('hotels are sorted and filtered, and their pins carry the prices of their cards', async ({ page }) => {
  await openForm(page);
  await searchFor(page, 'Orlando');
  await expect(page.getByText('Showing 200 results')).toBeVisible();
  await expect(getCards(page).first()).toContainText('USD/Night');

  await tap(page, 'search-results-header-filter-button');
  await tap(page, 'filter-sort-filter-option-priceLowHigh');
  await page.getByRole('button', { name: /^Brands/ }).click();
  await page.getByRole('checkbox', { name: /^Brookpace/ }).click();
  await tap(page, 'search_results_screen_filter_apply_button');
  await expect(page.getByText(/^Showing \d results$/)).toBeVisible();
  await expect(getCards(page).filter({ hasNotText: 'Brookpace' })).toHaveCount(0);
  const [cheapest = 0, next = cheapest] = await readPrices(page);
  expect(cheapest).toBeGreaterThan(0);
  expect(next).toBeGreaterThanOrEqual(cheapest);

  await tap(page, 'search-results-screen-toggle-view-button');
  await expect(page.getByTestId('map-pin-marker-price').getByText(`$${Math.floor(cheapest)}`)).toBeVisible();
});

test('a town without a hotel nearby leads to those further away', async ({ page }) => {
  await openForm(page);
  await searchFor(page, 'Buffalo, NY');
  await expect(page.getByText('No results found')).toBeVisible();
  const choose = async (distance: string) => {
    await tap(page, 'search-results-header-filter-button');
    const option = page.getByRole('radio', { name: `${distance} Miles` });
    if (!(await option.isVisible())) await page.getByRole('button', { name: /^Distance/ }).click();
    await option.click();
    await tap(page, 'search_results_screen_filter_apply_button');
  };
  await choose('25');
  const trouble = page.getByTestId('search-results-screen-empty-screen');
  await expect(trouble.getByRole('button', { name: 'Clear all' })).toBeVisible();
  await choose('100');
  await expect(page.getByText(/^Showing \d+ results$/)).toBeVisible();
});

test('whoever comes back from a hotel or the map finds the list where it was', async ({ page }) => {
  await openForm(page);
  await searchFor(page, 'Orlando');
  await expect(getCards(page).first()).toContainText('USD/Night');
  const hotel = page.getByRole('button', { name: /^Pressfield Orlando Center/ });
  const scrollToHotel = async () => {
    await getCards(page).first().hover();
    await page.mouse.wheel(0, 3300);
    await expect(hotel).toBeInViewport();
  };
  await scrollToHotel();
  await hotel.click();
  await expect(page.getByTestId('search-results-header')).toBeHidden();
  await page.goBack();
  await expect(hotel).toBeInViewport();
  expect(await getCards(page).count()).toBeLessThan(20);

  const lookAtMap = async (meanwhile?: () => Promise<void>) => {
    await page.getByRole('button', { name: 'Map', exact: true }).click();
    await expect(hotel).toBeHidden();
    await meanwhile?.();
    await page.getByRole('button', { name: 'List', exact: true }).click();
  };
  await lookAtMap();
  await expect(hotel).toBeInViewport();

  // What the guest applies begins at the top, and so do other hotels.
  const count = page.getByText(/^Showing \d+ results$/);
  await lookAtMap(async () => {
    await tap(page, 'search-results-header-filter-button');
    await tap(page, 'search_results_screen_filter_apply_button');
  });
  await expect(count).toBeInViewport();
  await scrollToHotel();
  await lookAtMap(() => page.getByRole('tab', { name: 'Points' }).click());
  await expect(count).toBeInViewport();
});

test('points pay for one room, so the guest is asked before rooms are given up', async ({ page }) => {
  await openForm(page);
  await tap(page, 'book-screen-party-composition-label');
  await tap(page, 'party-composition-screen-rooms-increment-button');
  await tap(page, 'party-composition-screen-apply-button');
  await searchFor(page, 'Orlando');
  const pointsTab = page.getByRole('tab', { name: 'Points' });
  const search = page.getByTestId('search-results-header-details');
  await expect(search).toContainText('2 Rooms');

  await pointsTab.click();
  await page.getByRole('button', { name: 'Book 2 rooms' }).click();
  await expect(pointsTab).toHaveAttribute('aria-selected', 'false');

  await tap(page, 'search-results-header-filter-button');
  await tap(page, 'filter-view-by-filter-option-points');
  await tap(page, 'search_results_screen_filter_apply_button');
  await page.getByRole('button', { name: 'Book with points' }).click();
  await expect(pointsTab).toHaveAttribute('aria-selected', 'true');
  await expect(search).toContainText('1 Room,');
  await expect(getCards(page).first()).toContainText('Points / Night');
});

test.describe('trouble is told apart, and each kind has its way on', () => {
  test.afterEach(({ company }) => setTrouble(company.address));

  for (const [path, kind, title] of [
    ['/TQRServices', 'httpError', 'Please try again'],
    ['/TQRServices', 'refused', 'No connection'],
  ] as const) {
    test(`a search that meets "${kind}"`, async ({ page, company }) => {
      await openForm(page);
      await setTrouble(company.address, { path, kind });
      await searchFor(page, 'Orlando');
      await expect(page.getByRole('heading', { name: title })).toBeVisible();
      await setTrouble(company.address);
      await page.getByRole('button', { name: 'Retry' }).click();
      await expect(page.getByText('Showing 200 results')).toBeVisible();
    });
  }

  test('prices that fail are neither sold out nor missing hotels', async ({ page, company }) => {
    await openForm(page);
    await setTrouble(company.address, { path: prices, kind: 'httpError' });
    await searchFor(page, 'Orlando');
    const retry = page.getByRole('button', { name: 'Retry' });
    await expect(retry).toBeVisible();
    await expect(getCards(page).first()).toContainText("Prices couldn't be loaded");
    await page.getByRole('button', { name: 'Map', exact: true }).click();
    await expect(retry).toBeVisible();
    await page.getByRole('button', { name: 'List', exact: true }).click();
    await page.getByRole('tab', { name: 'Points' }).click();
    await expect(page.getByRole('heading', { name: "Prices couldn't be loaded" })).toBeVisible();

    await setTrouble(company.address);
    await retry.click();
    await expect(getCards(page).first()).toContainText('Points / Night');
  });

  test('a device without a network goes on by itself when it is back', async ({ page, context }) => {
    await openForm(page);
    await searchFor(page, 'Orlando');
    await expect(getCards(page).first()).toContainText('USD/Night');
    await context.setOffline(true);
    await tap(page, 'search-results-header-filter-button');
    await page.getByRole('button', { name: /^Distance/ }).click();
    await page.getByRole('radio', { name: 'Radio button 5 Miles' }).click();
    await tap(page, 'search_results_screen_filter_apply_button');
    await expect(page.getByRole('heading', { name: 'No connection' })).toBeVisible();
    await context.setOffline(false);
    await expect(getCards(page).first()).toContainText('USD/Night');
  });
});

test('everyone can use the results and their filters, on a width of 320 points too', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await openForm(page);
  await searchFor(page, 'Orlando');
  await expect(getCards(page).first()).toContainText('USD/Night');
  await expectUsable(page);

  await page.getByRole('button', { name: 'Filter' }).press('Enter');
  const sheet = page.getByRole('dialog', { name: /^Filters/ });
  await expect(sheet).toBeFocused();
  await page.getByRole('button', { name: /^Amenities/ }).press('Enter');
  await page.getByRole('checkbox', { name: /^Pools/ }).press('Space');
  await expect(page.getByRole('button', { name: /^Amenities, 1 selected/ })).toBeVisible();
  await page.waitForTimeout(500); // colours are judged once the sheet has come
  await expectUsable(page);
  await page.keyboard.press('Escape');
  await expect(sheet).toHaveCount(0);
});
