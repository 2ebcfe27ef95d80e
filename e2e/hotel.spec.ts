import type { Page } from '@playwright/test';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';

import { expectUsable } from './expectUsable';
import { searchFor } from './searchFor';
import { expect, test } from './test';

const prices = '/ZORServices/hotel/availability/summaryRetrieve';

const tap = (page: Page, id: string) => page.getByTestId(id).click();
const getCards = (page: Page) => page.getByTestId('search-results-screen-container');
const getPrice = (page: Page) => page.getByTestId('sticky-footer-left-column').filter({ visible: true });
const selectRoom = (page: Page) => page.getByRole('button', { name: 'Select Room' });

async function searchOrlando(page: Page, nights?: [first: number, last: number]) {
  await page.goto('/?skipSplash=true');
  if (nights) {
    await page.getByRole('tab', { name: 'Book' }).click();
    await tap(page, 'book-screen-dates-label');
    for (const day of nights) await tap(page, `main-calendar-day-${format(addDays(new Date(), day), 'yyyy-MM-dd')}`);
    await tap(page, 'calendar-apply');
  }
  await searchFor(page, 'Orlando');
  await expect(getCards(page).filter({ hasText: 'USD/Night' }).first()).toBeVisible();
}

const setTrouble = (page: Page, path: string) =>
  page.request.post('/mock/trouble', { data: { path, kind: 'httpError' } });

/** Which nights are free differs from day to day. */
async function chooseOtherNights(page: Page) {
  const days = page.locator('[data-testid^="pricing-calendar-day-20"]:not([aria-disabled="true"])');
  await days.nth(8).click();
  await expect(page.getByTestId('calendar-header-check-out-value')).toHaveText('Select');
  await days.nth(1).click();
  await tap(page, 'calendar-apply');
}

test.beforeEach(({ company }) => company.reset());
test.afterEach(({ page }) => page.request.delete('/mock/trouble'));

test('a card leads to its hotel at its price, and other nights chosen there count in the list too', async ({
  page,
}) => {
  await searchOrlando(page);
  const [, dollars] = /\$(\d+)\d\d/.exec((await getCards(page).first().textContent()) ?? '') ?? [];
  await getCards(page).first().getByRole('button').first().click();
  const stay = page.getByTestId('hotel-info-card-stay-dates');
  const firstStay = (await stay.textContent()) ?? '';
  await expect(getPrice(page)).toContainText(`$${dollars}`);

  await tap(page, 'hotel-info-card-edit-dates');
  await chooseOtherNights(page);
  await expect(stay).not.toHaveText(firstStay);
  await page.waitForTimeout(600); // two presses in one place are a double press
  await selectRoom(page).click();
  await page.getByTestId('rooms-and-rates-screen-rate-item').first().waitFor();
  await expect(stay).toBeHidden();
  await page.goBack();
  await expect(stay).toBeVisible();
  const price = (await getPrice(page).textContent()) ?? '';

  await tap(page, 'property-overview-screen-header-back-button');
  const hotel = getCards(page).first();
  await expect(hotel).toContainText(price.replace('From', ''));
});

test('a hotel without a room says so and offers its other nights', async ({ page }) => {
  await searchOrlando(page, [3, 17]);
  const soldOut = getCards(page).filter({ hasText: 'No Availability' });
  const list = page.getByTestId('search-results-screen-list-view');
  await expect(async () => {
    await list.evaluate((element) => {
      for (const part of [element, ...element.querySelectorAll('*')]) part.scrollTop = part.scrollHeight;
    });
    await expect(soldOut.first()).toBeVisible({ timeout: 500 });
  }).toPass();
  // Rows change their hotels while the list moves.
  const name = (await soldOut.last().getByRole('button').first().getAttribute('aria-label')) ?? '';
  await page.getByRole('button', { name, exact: true }).click();
  await expect(getPrice(page)).toContainText('No Availability');
  await expect(selectRoom(page)).toBeDisabled();
  await getPrice(page).getByRole('button', { name: 'Price Calendar' }).click();
  await chooseOtherNights(page);
  await expect(getPrice(page)).toContainText('USD/Night');
  await expect(selectRoom(page)).toBeEnabled();
});

test('what fails to load says so in its place, and comes with another try', async ({ page }) => {
  await searchOrlando(page);
  await setTrouble(page, '/api/v1/property');
  await setTrouble(page, prices);
  await getCards(page).first().getByRole('button').first().click();
  await expect(page.getByText("Some details of this hotel couldn't be loaded.")).toBeVisible();
  await expect(getPrice(page)).toContainText("Prices couldn't be loaded");
  // The list has told that there are rooms, and they ask for their own prices.
  await expect(selectRoom(page)).toBeEnabled();
  await expect(page.getByRole('button', { name: 'Reviews', exact: true })).toBeVisible();

  await page.request.delete('/mock/trouble');
  await getPrice(page).getByRole('button', { name: 'Retry' }).click();
  await expect(getPrice(page)).toContainText('USD/Night');
  await page.getByRole('button', { name: 'Retry' }).filter({ visible: true }).click();
  await expect(page.getByText("Some details of this hotel couldn't be loaded.")).toHaveCount(0);
});

test("everyone can use a hotel's page, on a width of 320 points too", async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await searchOrlando(page);
  await getCards(page).first().getByRole('button').first().press('Enter');
  await expect(page.getByTestId('property-section-link-policies')).toBeVisible();
  await expect(page.getByTestId('hotel-info-card-hotel-name')).toBeInViewport();
  await expectUsable(page);
});
