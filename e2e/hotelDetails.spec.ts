import type { Page } from '@playwright/test';

import { expectUsable } from './expectUsable';
import { openFirstHotel } from './openHotel';
import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

const find = (page: Page, name: string | RegExp) =>
  page.getByText(name, { exact: true }).filter({ visible: true }).first();

test("a hotel's story, its rules and all that it offers, with pictures", async ({ page }) => {
  await openFirstHotel(page);
  await find(page, 'Read More').click();
  await expect(find(page, /open since \d+$/)).toBeVisible();
  await page.goBack();

  await page.getByTestId('hotel-amenities-hotel-and-pet-policies-button').click();
  await expect(find(page, 'Cancellation Policy')).toBeVisible();
  await page.goBack();

  await page.getByTestId('hotel-amenities-all-amenities-button').click();
  await expect(find(page, 'Accessible Amenities')).toBeVisible();
  await expectUsable(page);
  await page.getByTestId('amenities-screen-image-carousel').click({ position: { x: 100, y: 100 } });
  await page.getByTestId('property-gallery-image-container-1').click();
  await page.getByRole('button', { name: 'Back to gallery' }).click();
  await expect(page.getByTestId('property-gallery-image-container-1')).toBeInViewport();
});

test('rooms to meet and to eat in, on a width of 320 points', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await openFirstHotel(page);
  await find(page, 'Meetings & Events').click();
  await expect(page.getByTestId('meetings-screen-intro')).toBeVisible();
  await page.goBack();

  await find(page, 'On-Site Dining').click();
  await find(page, 'Call Restaurant').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'No' }).click();
  await expectUsable(page);
  await find(page, 'Visit Website').click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Menu' })).toBeVisible();
});
