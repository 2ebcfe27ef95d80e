import type { Page } from '@playwright/test';

import { expectUsable } from './expectUsable';
import { openFirstHotel } from './openHotel';
import { expect, test } from './test';

async function swipeLeft(page: Page) {
  await page.mouse.move(300, 400);
  await page.mouse.down();
  await page.mouse.move(200, 400, { steps: 5 });
  await page.mouse.up();
}

test('a guest looks closely at a photo, by hand and by keyboard', async ({ page }) => {
  await openFirstHotel(page);
  await page.getByTestId('property-overview-screen-counter').click();
  const photo = page.getByTestId('property-gallery-image-container-4');
  await photo.click();

  const viewer = page.getByRole('slider').filter({ has: page.getByTestId('focused-image') });
  const expectPlace = (place: number) => expect(viewer).toHaveAttribute('aria-valuenow', String(place));
  const getWidth = async () => (await page.getByTestId('focused-image-image').boundingBox())?.width;
  await expectPlace(5);
  await expectUsable(page);
  await swipeLeft(page);
  await expectPlace(6);

  await page.mouse.dblclick(200, 400);
  await expect.poll(getWidth).toBe(780);
  await page.keyboard.press('ArrowRight');
  await swipeLeft(page); // looks around now
  await page.keyboard.press('-');
  await page.keyboard.press('-');
  await expect.poll(getWidth).toBe(390);
  await expectPlace(6);
  await page.keyboard.press('ArrowLeft');
  await expectPlace(5);

  await page.keyboard.press('Escape');
  await expect(photo).toBeInViewport({ ratio: 1 });
  await page.getByTestId('property-gallery-dismiss').click();
  await expect(photo).toHaveCount(0);
  await page.getByTestId('property-overview-screen-counter').click();
  await expect(page.getByTestId(/^property-gallery-(image|video)-container-0$/)).toBeInViewport({ ratio: 1 });
});

test('a guest finds the way to the hotel', async ({ page }) => {
  await openFirstHotel(page);
  await page.getByTestId('property-map-preview-touchable').click();
  const opening = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Get Directions' }).click();
  await expect((await opening).getByRole('heading', { name: /^The Way to/ })).toBeVisible();
});

test('a film that is left before it plays is no error', async ({ page }) => {
  const errors: string[] = [];
  page.on('pageerror', ({ message }) => errors.push(message));
  await page.route('**/films/**', () => undefined); // never answers
  await openFirstHotel(page);
  const film = page.locator('video[src]');
  await expect(film).toBeAttached();
  await page.getByTestId('property-overview-screen-header-back-button').click();
  await expect(film).toHaveCount(0);
  expect(errors).toEqual([]);
});
