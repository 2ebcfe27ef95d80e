import type { Locator, Page } from '@playwright/test';

import { expectUsable } from './expectUsable';
import { openFirstHotel } from './openHotel';
import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

async function openRooms(page: Page) {
  await openFirstHotel(page);
  await page.getByRole('button', { name: 'Select Room' }).click();
}

const readCents = async (row: Locator) =>
  Number((await row.textContent())?.match(/\$([\d,.]+) USD/)?.[1]?.replace(/\D/g, ''));

test('a guest looks at a room, reads what a rate comes to, and takes it', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await openRooms(page);
  await page.getByTestId('rooms-and-rates-screen-room-details-link').first().click();
  await page
    .getByTestId('property-card-carousel')
    .filter({ visible: true })
    .click({ position: { x: 100, y: 100 } });
  await expect(page.getByTestId('property-gallery-image-container-0')).toBeInViewport();
  await page.getByTestId('property-gallery-dismiss').click();
  await expect(page.getByTestId('property-gallery-dismiss')).toBeHidden(); // a leaving sheet still takes the next Back
  await expectUsable(page);
  await page.goBack();

  const rate = page.getByTestId('rooms-and-rates-screen-rate-item').first();
  const price = /\$[\d.]+/.exec((await rate.getAttribute('aria-label')) ?? '')?.[0] ?? '';
  await page.getByRole('button', { name: 'Total for Stay' }).first().click();
  await expect(page.getByLabel(/^Date, .+, Price Per Night, /)).toContainText(price);
  const [rooms, taxes, total] = await Promise.all(
    [/^Total Before Taxes and Fees/, /^Total Taxes & Service Charges/, /^Total for Stay\$/].map((text) =>
      readCents(page.getByText(text).filter({ visible: true }).last().locator('xpath=..')),
    ),
  );
  expect((rooms ?? 0) + (taxes ?? 0)).toBe(total);
  await expectUsable(page);

  const select = page.getByRole('button', { name: 'Select this room and rate' });
  await page.waitForTimeout(600); // within half a second of the last press both would count as its double
  await select.dblclick();
  await expect(select).toBeHidden();
  await page.goBack();
  await expect(select).toBeEnabled();
});
