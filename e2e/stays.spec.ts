import type { Page } from '@playwright/test';

import { bookNow, chooseRate, readNumber, tap, typeGuest } from './bookRoom';
import { openAllStays } from './openAllStays';
import { largestHotel } from './openHotel';
import { pressUntil } from './pressUntil';
import { expect, test } from './test';

test.describe.configure({ timeout: 90_000 }); // from the first search to the stay that is found again
test.beforeEach(({ company }) => company.reset());

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first().click();

test('a member finds each stay in its list, and the way back to a hotel', async ({ page }) => {
  await page.goto('/?skipSplash=true&e2eMockEmail=greta@guests.example');
  await openAllStays(page);
  for (const [tab, list, title] of [
    ['Upcoming', 'upcoming', 'Upcoming Stay Details'],
    ['Past', 'past', 'Past Stay Details'],
    ['Canceled', 'canceled', 'Canceled Stay Details'],
  ] as const) {
    /* oxlint-disable no-await-in-loop */
    await page.getByRole('tab', { name: tab }).click();
    await page
      .getByTestId(new RegExp(`^${list}-stay-card-\\w+$`))
      .last() // the first upcoming one has begun, and opens elsewhere
      .click();
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await pressUntil(page.getByTestId('go-back-button'), page.getByRole('tab', { name: tab }));
    /* oxlint-enable no-await-in-loop */
  }
  await page.getByRole('tab', { name: 'Past' }).click();
  const card = page.getByTestId(/^past-stay-card-\w+$/).first();
  const [hotel = ''] = ((await card.getAttribute('aria-label')) ?? '').split(', ');
  const rates = page.getByTestId('rooms-and-rates-screen-view-all-rates-button');
  await pressUntil(page.getByRole('button', { name: 'Book Again' }), rates);
  await expect(page.getByText(hotel).filter({ visible: true }).first()).toBeVisible();
});

/** The number of a room that is held for Ada Lovelace. */
async function holdRoom(page: Page): Promise<string> {
  await chooseRate(page, /^Instant Hold/);
  await typeGuest(page, true);
  await tap(page, 'booking-screen-terms-of-use-and-privacy-checkbox');
  await bookNow(page).click();
  return readNumber(page);
}

test('a guest finds a stay by its number and name, however they are typed', async ({ page }) => {
  const number = await holdRoom(page);
  await page.goto('/?skipSplash=true');
  await page.getByRole('tab', { name: 'Stays' }).click();
  await page.getByRole('textbox', { name: /^First Name/ }).fill('ada ');
  await page.getByRole('textbox', { name: /^Last Name/ }).fill(' LOVELACE');
  // Key by key: a field that came anew with its first letter would take no other.
  await page.getByRole('textbox', { name: /^Confirmation Number/ }).pressSequentially(` #${number.toLowerCase()} `);

  // Nobody can be asked: that isn't to say that there is no such stay.
  await page.context().setOffline(true);
  await press(page, 'Next');
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  await page.context().setOffline(false);
  await press(page, 'Retry');
  await expect(page.getByText(`Confirmation #${number}`)).toBeVisible();
  await expect(page.getByRole('heading', { name: largestHotel.name })).toBeVisible();
});
