import type { Page } from '@playwright/test';
import { format } from 'date-fns/format';

import { bookNow, prepareOrder, readNumber } from './bookRoom';
import { largestHotel } from './openHotel';
import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

const web = 'https://www.zandoro.example';
const hotel = `${web}/hotels/87041?checkin=2031-02-10&checkout=2031-02-13&adults=2`;

/** How many pages a message has reached. */
async function send(page: Page, member: string, title: string, url = hotel): Promise<number> {
  const data = { member: `${member}@guests.example`, title, text: 'Three nights in Orlando', data: { url } };
  const answer = await page.request.post('/mock/push', { data });
  return ((await answer.json()) as { reached: number }).reached;
}

const findMessage = (page: Page, title: string) => page.getByRole('button', { name: title }).first();

test('a message leads whoever is signed in to a hotel, and nobody who was before', async ({ page }) => {
  await page.goto('/?skipSplash=true&e2eMockEmail=greta%40guests.example');
  await expect.poll(() => send(page, 'greta', 'For Greta')).toBe(1);
  await findMessage(page, 'For Greta').click();
  await expect(page.getByText('Feb 10, 2031 - Feb 13, 2031').filter({ visible: true })).toBeVisible();

  await send(page, 'greta', 'Your Points', `${web}/my-account`);
  await findMessage(page, 'Your Points').click();
  await page.getByRole('button', { name: 'Sign Out' }).click();
  await expect.poll(() => send(page, 'greta', 'Too Late')).toBe(0);

  await page.getByTestId('mock-login-email-input').getByRole('textbox').fill('theo@guests.example');
  await page.getByRole('button', { name: 'Log In' }).press('Enter'); // a click here so soon would be Sign Out's second
  await expect.poll(() => send(page, 'theo', 'For Theo')).toBe(1);
  await expect(findMessage(page, 'For Theo')).toBeVisible();
  expect(await send(page, 'greta', 'Too Late')).toBe(0);
  await expect(findMessage(page, 'Too Late')).toBeHidden();
});

test('a message pressed over an open sheet shows its page, and the way back ends where the guest was', async ({
  page,
}) => {
  await page.goto('/?skipSplash=true&e2eMockEmail=pavel%40guests.example');
  await page.getByRole('tab', { name: 'Account' }).click();
  const sheet = page.getByText('What is a rollover night?');
  await page.getByRole('button', { name: '2 Rollover Nights' }).click();
  await expect(sheet).toBeInViewport();
  await expect.poll(() => send(page, 'pavel', 'Your Offers', `${web}/zandoro-rewards/hotel-deals/nothing`)).toBe(1);
  await findMessage(page, 'Your Offers').click();
  await expect(page.getByRole('heading', { name: 'Deals & Offers' })).toBeInViewport();
  await expect(sheet).toBeHidden();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Account' })).toHaveAttribute('aria-selected', 'true');
});

test('messages change nothing of what is booked, and the last one opens once the confirmation is read', async ({
  page,
}) => {
  test.setTimeout(120_000);
  const follow = async (title: string, url: string) => {
    await expect.poll(() => send(page, 'greta', title, url)).toBe(1);
    await findMessage(page, title).click();
  };
  const rooms = page.getByText('02/10/31 - 02/13/31').filter({ visible: true });
  const order = page.getByTestId('booking-screen-order-summary-card');
  const roomsElsewhere = hotel.replace('?', '/rooms-rates?');
  await prepareOrder(page, { member: 'greta' });
  const chosen = (await order.textContent()) ?? '';
  await follow('Another Hotel', roomsElsewhere);
  await expect(rooms).toBeVisible();
  await follow('Your Booking', `${web}/zandoro-rewards/book`);
  await expect(order).toHaveText(chosen);

  const path = '/TQRServices/services/booking/confirmReservation';
  await page.request.post('/mock/trouble', { data: { path, kind: 'slow', delayMs: 4000, times: 1 } });
  await bookNow(page).click();
  await follow('Another Hotel Again', roomsElsewhere);
  const number = await readNumber(page);
  await expect(rooms).toBeVisible();
  const members = await (await page.request.get('/mock/members')).text();
  expect(members).toContain(`${number} at ${largestHotel.code} from ${format(new Date(), 'yyyy-MM-dd')}`);
});
