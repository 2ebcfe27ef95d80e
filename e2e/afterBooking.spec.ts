import { readFile } from 'node:fs/promises';

import type { Page } from '@playwright/test';

import { bookNow, bookTonight, chooseRate, readNumber, tap, typeGuest } from './bookRoom';
import { largestHotel } from './openHotel';
import { expect, test } from './test';

test.describe.configure({ timeout: 120_000 }); // from the first search to what follows the booking
test.beforeEach(({ company }) => company.reset());
test.afterEach(({ page }) => page.request.delete('/mock/trouble'));

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const getNumber = (page: Page) => page.getByTestId('confirmation-screen-confirmation-number-text');
const getAd = (page: Page) => page.getByRole('dialog', { name: 'Ad' });
const makeTrouble = (page: Page, path: string, kind: string) =>
  page.request.post('/mock/trouble', { data: { path, kind } });

test('a held room has its page, and is given up there', async ({ page }) => {
  await chooseRate(page, /^Instant Hold/);
  await typeGuest(page, true);
  await tap(page, 'booking-screen-terms-of-use-and-privacy-checkbox');
  await bookNow(page).click();
  await expect(page.getByRole('heading', { name: /^Your Room Is Being Held/ })).toBeVisible();
  const number = await readNumber(page);
  await press(page, 'Cancel Reservation');
  await press(page, 'Yes');
  await expect(page.getByTestId('cancellation-guest-information-confirmation-number')).toHaveText(number);
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Explore' })).toHaveAttribute('aria-selected', 'true');
  const query = new URLSearchParams({ confirmation: number, firstName: 'Ada', lastName: 'Lovelace' });
  const answer = await page.request.get(`/TQRServices/services/booking/retrieveReservation?${query.toString()}`);
  expect(await answer.json()).toMatchObject({ retrieve: { cancellation: /X$/ } });
});

test('a booked stay goes into the calendar and to friends, and gets a second room', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await bookTonight(page, 'greta');
  const number = await getNumber(page).textContent();
  const download = page.waitForEvent('download');
  await press(page, 'Add to Calendar');
  const entry = await readFile(await (await download).path(), 'utf8');
  expect(entry).toContain(`SUMMARY:Reservation: ${largestHotel.name}`);
  expect(entry).toMatch(/DTSTART:\d{8}T1[56]0000\r/); // on the hotel's clocks
  expect(entry).toContain(number);
  expect(entry).toContain(`UID:${number?.split('#')[1]}@`);
  await press(page, 'Share');
  await expect(page.getByTestId('toast-text')).toHaveText('Copied to the clipboard');
  expect(await page.evaluate(() => navigator.clipboard.readText())).toContain(largestHotel.name);

  await press(page, 'Book Another Room');
  await expect(page.getByTestId('rooms-and-rates-screen-list')).toBeVisible();
  await page.goBack();
  await expect(getNumber(page)).toHaveText(number ?? '');
});

test.describe('the partner’s ad', () => {
  test.use({ showsAds: true });
  test('ends when its guest has answered', async ({ page }) => {
    await bookTonight(page, 'greta');
    const no = page.frameLocator('iframe').getByRole('button', { name: 'No, Thanks' });
    await expect(no).toBeVisible();
    await page.waitForTimeout(2000); // before it can have been read, the ad takes no press
    await no.click();
    await expect(getAd(page)).toBeHidden();
    await press(page, 'Add to Calendar');
  });

  test('leaves the page to a guest who was quicker, with a stay that can’t be canceled at first', async ({ page }) => {
    await makeTrouble(page, '/advertising', 'silent');
    await makeTrouble(page, '/TQRServices/services/booking/cancelReservation', 'httpError');
    await bookTonight(page, 'greta');
    const awaited = page.getByTestId('fluent-ad-modal-container');
    await expect(awaited).toBeAttached();
    await press(page, 'Cancel Reservation');
    await expect(awaited).not.toBeAttached({ timeout: 5000 }); // before the partner's time is over
    await press(page, 'Yes');
    await expect(page.getByTestId('toast-text')).toHaveText('Service Unavailable');
    await page.request.delete('/mock/trouble');
    await press(page, 'Cancel Reservation');
    await press(page, 'Yes');
    await expect(page.getByTestId('cancellation-confirmation-number')).toHaveText(/X$/);
  });
});
