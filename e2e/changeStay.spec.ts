import type { Locator, Page } from '@playwright/test';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';

import { bookTonight, tap } from './bookRoom';
import { expect, test } from './test';

test.describe.configure({ timeout: 120_000 }); // from the first search to the changed stay
test.beforeEach(({ company }) => company.reset());

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first().click();
/** Within half a second the next press counts as the second of a double press. */
const waitOutDoublePress = (page: Page) => page.waitForTimeout(1000);
const getDay = (daysFromToday: number) => format(addDays(new Date(), daysFromToday), 'yyyy-MM-dd');
const chooseDay = (page: Page, day: string) => page.locator(`[data-testid^="pricing-calendar-day-${day}"]`).click();

interface HeldRoom {
  CheckInDate: string;
  CheckOutDate: string;
  nAdults: number;
  RatePlanCode: string;
  TotalAfterTax: string;
}

/** What the company holds under the number. */
async function lookUp(page: Page, confirmation: string, name: string): Promise<HeldRoom | undefined> {
  const [firstName = '', lastName = ''] = name.split(' ');
  const query = new URLSearchParams({ confirmation, firstName, lastName });
  const answer = await page.request.get(`/TQRServices/services/booking/retrieveReservation?${query.toString()}`);
  return ((await answer.json()) as { retrieve: { rooms: HeldRoom[] } }).retrieve.rooms[0];
}

/** "$1,234.50 USD". The last price on a card is its total. */
async function readCents(place: Locator): Promise<number> {
  const prices = (await place.textContent())?.match(/[\d,]+\.\d\d(?=\sUSD)/g);
  return Math.round(Number(prices?.at(-1)?.replace(',', '')) * 100);
}

test('dates, party, room and rate of a stay change once, at the price that was shown', async ({ page }) => {
  const number = await bookTonight(page, 'greta');
  await press(page, 'View Reservation Details');
  await press(page, 'Modify Reservation');

  await tap(page, 'modify-reservation-dates-edit');
  await chooseDay(page, getDay(20));
  await chooseDay(page, getDay(23));
  await tap(page, 'calendar-apply');
  await tap(page, 'modify-stay-change-reservation');
  await press(page, 'Room Details');
  await expect(page.getByRole('heading', { name: 'Room Details' })).toBeVisible();
  await page.goBack();
  await waitOutDoublePress(page);
  await press(page, 'Edit');
  await tap(page, 'book-screen-party-composition-label');
  await tap(page, 'party-composition-screen-adults-increment-button');
  await tap(page, 'party-composition-screen-apply-button');
  // By the keyboard: a second click in the same place would be one too many.
  await page.getByRole('button', { name: 'Update' }).press('Enter');
  await waitOutDoublePress(page);
  await press(page, /^Zandoro Rewards Member Rate/);

  const [before, after] = [0, 1].map((place) => page.getByTestId('compare-reservation-card').nth(place));
  const total = await readCents(after!);
  const difference = Math.abs(total - (await readCents(before!)));
  expect(await readCents(page.getByTestId('review-changes-price-alert'))).toBe(difference);
  await page.getByTestId('review-changes-complete-reservation').dblclick();
  await expect(page.getByText('Reservation Updated!')).toBeVisible();
  const changed = { CheckInDate: getDay(20), CheckOutDate: getDay(23), nAdults: 2, RatePlanCode: 'SZR1' };
  const held = await lookUp(page, number, 'Greta Oduya');
  expect(held).toMatchObject(changed);
  expect(Math.round(Number(held?.TotalAfterTax) * 100)).toBe(total);

  await press(page, 'View Reservation Details');
  const summary = page.getByTestId('stay-details-summary-card');
  await expect(summary).toContainText(number);
  await expect(summary).toContainText('3 Nights');
});

test('a guest whose answer is lost sees the changed stay all the same, under its new number', async ({ page }) => {
  await page.request.post('/mock/changes', { data: { oldNumber: 'canceled' } });
  const oldNumber = await bookTonight(page);
  await press(page, 'Modify Reservation');
  await tap(page, 'modify-stay-change-reservation');
  await press(page, /^App Only Rate/);
  const path = '/TQRServices/services/booking/modifyReservation';
  await page.request.post('/mock/trouble', { data: { path, kind: 'lost', times: 1 } });
  const total = await readCents(page.getByTestId('compare-reservation-card').nth(1));
  await tap(page, 'review-changes-complete-reservation');
  await press(page, 'View Reservation Details');
  const summary = await page.getByTestId('stay-details-summary-card').textContent();
  const [number = ''] = /\d{5}ZA\d{6}/.exec(summary ?? '') ?? [];
  expect(number).not.toBe(oldNumber);
  const held = await lookUp(page, number, 'Ada Lovelace');
  expect(Math.round(Number(held?.TotalAfterTax) * 100)).toBe(total);
});
