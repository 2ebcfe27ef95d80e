import type { Page } from '@playwright/test';

import { bookNow, bookTonight, chooseRate, readNumber, tap } from './bookRoom';
import { openAllStays } from './openAllStays';
import { largestHotel } from './openHotel';
import { expect, test } from './test';

test.describe.configure({ timeout: 90_000 }); // from the first search to the canceled stay
test.beforeEach(({ company }) => company.reset());

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first().click();

const readPoints = async (page: Page) => {
  const answer = await page.request.get('/mock/members');
  const { members } = (await answer.json()) as { members: { email: string; points: number }[] };
  return members.find(({ email }) => email.startsWith('pavel'))?.points;
};

test('a stay tells how it can be canceled, and canceled it gives its points back at once', async ({ page }) => {
  await chooseRate(page, /^Free Nights.* Points/, 'pavel');
  await tap(page, 'booking-screen-terms-of-use-and-privacy-checkbox');
  await bookNow(page).click();
  const number = await readNumber(page);
  await press(page, 'View Reservation Details');
  expect(await readPoints(page)).toBe(31_750);
  await press(page, 'Cancellation Policy');
  await expect(page.getByText(/^Cancel .* or one night/)).toBeVisible();
  await tap(page, 'go-back-button');

  // Nobody can be asked: the stay stays, and its guest learns why.
  await page.context().setOffline(true);
  await press(page, 'Cancel Reservation');
  await press(page, 'Yes');
  await expect(page.getByTestId('toast-text')).toContainText('internet connection');
  await page.context().setOffline(false);

  const profile = page.waitForResponse(async (answer) => (await answer.text().catch(() => '')).includes('61750'));
  await press(page, 'Cancel Reservation');
  await press(page, 'Yes');
  await expect(page.getByText('Your reservation has been canceled.')).toBeVisible();
  await profile;
  expect(await readPoints(page)).toBe(61_750);

  await tap(page, 'close-button');
  await openAllStays(page);
  await expect(page.getByTestId(/^upcoming-stay-card-/).first()).toBeVisible();
  await expect(page.getByTestId(`upcoming-stay-card-${number}`)).toBeHidden();
  await tap(page, 'my-stays-top-tab-canceled');
  await expect(page.getByRole('button', { name: largestHotel.name })).toBeVisible();
});

test('a guest without a list of stays comes from the booking to the stay, and can give it up', async ({ page }) => {
  const number = await bookTonight(page);
  await press(page, 'View Reservation Details');
  await expect(page.getByTestId('stay-details-property-name')).toHaveText(largestHotel.name);

  // Somebody at the hotel is quicker: the guest still learns that the stay is canceled, and its number.
  const stay = { confirmation: number, firstName: 'Ada', lastName: 'Lovelace' };
  await expect(page.getByRole('button', { name: 'Cancel Reservation' })).toBeVisible();
  await page.request.post('/TQRServices/services/booking/cancelReservation', { form: stay });
  await press(page, 'Cancel Reservation');
  await press(page, 'Yes');
  await expect(page.getByTestId('cancellation-confirmation-number')).toHaveText(/^8\w+X$/);
});
