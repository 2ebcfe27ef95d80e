import type { Page } from '@playwright/test';

import {
  bookNow,
  chooseRate,
  getField,
  openRooms,
  payments,
  readNumber,
  searchRooms,
  tap,
  typeGuest,
} from './bookRoom';
import { expect, test } from './test';

test.describe.configure({ timeout: 90_000 }); // from the first search to the confirmation
test.beforeEach(({ company }) => company.reset());

interface Retrieved {
  retrieve: { rooms: { TotalAfterTax: string; points: number; RatePlanCode: string }[] };
}

async function findStay(page: Page, [firstName, lastName]: string[]): Promise<Retrieved['retrieve']['rooms']> {
  const query = new URLSearchParams({
    confirmation: await readNumber(page),
    firstName: firstName ?? '',
    lastName: lastName ?? '',
  });
  const answer = await page.request.get(`/TQRServices/services/booking/retrieveReservation?${query.toString()}`);
  return ((await answer.json()) as Retrieved).retrieve.rooms;
}

const readTotal = async (page: Page) =>
  /\$([\d,]+\.\d\d) USD(?!.*\$)/.exec(
    (await page.getByTestId('booking-screen-order-summary-card').textContent()) ?? '',
  )?.[1];

test.describe('the hotel expects exactly who booked, at the price that was shown', () => {
  const cash = /^Best Available Rate/;
  // Some go the whole way from the search, the others begin at the rooms.
  const roads: [way: string, open: typeof openRooms, rate: RegExp, pay: keyof typeof payments, member: string][] = [
    ['a guest with a new card', searchRooms, cash, 'newCard', ''],
    ["a guest on a company's account", openRooms, cash, 'directBill', ''],
    ['a guest who has the room held', openRooms, /^Instant Hold/, 'nothing', ''],
    ['a member with the card from before', searchRooms, cash, 'savedCard', 'greta'],
    ['a member with points', searchRooms, /^Free Nights.* Points/, 'nothing', 'pavel'],
    ['a member with points and cash', openRooms, /^Zandoro Rewards Tessaro, .* Points/, 'savedCard', 'pavel'],
  ];
  for (const [way, open, rate, pay, member] of roads) {
    test(way, async ({ page }) => {
      await chooseRate(page, rate, member, open);
      if (!member) await typeGuest(page, way.includes('held'));
      await payments[pay](page);
      await expect(bookNow(page)).toBeDisabled();
      await tap(page, 'booking-screen-terms-of-use-and-privacy-checkbox');
      const total = await readTotal(page);
      await bookNow(page).dblclick();
      const name = { greta: 'Greta Oduya', pavel: 'Pavel Moreno' }[member] ?? 'Ada Lovelace';
      const [room, ...others] = await findStay(page, name.split(' '));
      expect(others).toEqual([]);
      if (total) expect(room?.TotalAfterTax).toBe(total.replace(',', ''));
      else expect(room?.points).toBe(30_000);
    });
  }
});

/** Goes on to each of the fields, which the button must not cover then. */
async function tabThrough(page: Page, names: readonly RegExp[]) {
  const button = await bookNow(page).boundingBox();
  for (const name of names) {
    await page.keyboard.press('Tab');
    const field = page.getByLabel(name).and(page.locator(':focus'));
    await expect(field).toBeInViewport();
    const { y = 0, height = 0 } = (await field.boundingBox()) ?? {};
    expect(y + height).toBeLessThanOrEqual(button?.y ?? 0);
  }
}

test('what is wrong is said at its field, and another country asks for what it needs', async ({ page }) => {
  await chooseRate(page, /^Best Available Rate/);
  await getField(page, 'first-name').getByRole('textbox').click();
  await tabThrough(page, [/^Last/, /^Address/, /^City/, /^Country/, /^Zip/, /^Email/]);
  await typeGuest(page);
  await getField(page, 'email').getByRole('textbox').fill('ada@');
  await getField(page, 'phone').getByRole('textbox').fill('123');
  // Pressed as slowly as by hand: the message that comes meanwhile must not push the box away.
  const joining = page.getByRole('checkbox', { name: 'Enroll in Zandoro Rewards' });
  await joining.click({ delay: 300 });
  await expect(joining).not.toBeChecked();
  await expect(getField(page, 'email')).toContainText('Email Address is invalid');
  await expect(getField(page, 'phone')).toContainText('Mobile Phone Number is invalid');

  await getField(page, 'country').getByRole('combobox').selectOption('CA');
  await expect(getField(page, 'zip-code').getByRole('textbox')).toHaveValue('');
  await expect(page.getByTestId('booking-screen-state-selected-value')).toHaveText('State/Province');
  await getField(page, 'country').getByRole('combobox').selectOption('GB');
  await expect(getField(page, 'zip-code')).toBeHidden();
  await expect(page.getByTestId('booking-screen-state-selected-value')).toHaveText('Not Applicable');
});
