import type { Page } from '@playwright/test';

import { expectUsable } from './expectUsable';
import { openAllStays } from './openAllStays';
import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

async function openFirstStay(page: Page, list: 'past' | 'canceled'): Promise<void> {
  await page.goto('/?skipSplash=true&e2eMockEmail=greta@guests.example');
  await openAllStays(page);
  await page.getByTestId(`my-stays-top-tab-${list}`).click();
  await page
    .getByTestId(new RegExp(`^${list}-stay-card-8`))
    .first()
    .click();
}

const getHotel = (page: Page) => page.getByTestId('stay-details-property-name').filter({ visible: true });

async function expectRooms(page: Page, hotel: string) {
  await expect(page.getByRole('tab', { name: 'Price' })).toBeVisible(); // the hotel has answered
  await expect(page.getByText(hotel).filter({ visible: true }).first()).toBeVisible();
}

test('the hotel of a past stay can be booked again', async ({ page }) => {
  await openFirstStay(page, 'past');
  const hotel = (await getHotel(page).textContent()) ?? '';
  await expectUsable(page);
  await page.getByRole('button', { name: 'Book Again' }).filter({ visible: true }).click();
  await expectRooms(page, hotel);
});

test('a canceled stay names its numbers, and what it would have cost', async ({ page }) => {
  await openFirstStay(page, 'canceled');
  await expect(page.getByTestId('stay-details-summary-card')).toContainText(/Cancellation #8\w+X.*Canceled on/);
  await expectUsable(page);
  const price = (await page.getByTestId('stay-details-room-rate-section').textContent()) ?? '';
  const [nights = 0, fees = 0, total] = [...price.matchAll(/\$([\d.,]+) USD/g)].map(([, amount = '']) =>
    Math.round(Number(amount.replace(',', '')) * 100),
  );
  expect(fees).toBeGreaterThan(0);
  expect(total).toBe(nights + fees);
  const hotel = (await getHotel(page).textContent()) ?? '';
  await page.getByRole('button', { name: 'Book Again' }).filter({ visible: true }).click();
  await expectRooms(page, hotel);
});
