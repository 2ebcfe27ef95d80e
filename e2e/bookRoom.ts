import type { Page } from '@playwright/test';

import { largestHotel, openHotel } from './openHotel';
import { expect } from './test';

export const tap = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true }).click();
export const getField = (page: Page, id: string) => page.getByTestId(`booking-screen-${id}-text-field`).first();
const getWallet = (page: Page) => page.frameLocator('iframe:not([inert])');
export const bookNow = (page: Page) => page.getByTestId('booking-screen-complete-booking-button');
const getPayment = (page: Page) => page.getByTestId('booking-screen-payment-method-card');

async function start(page: Page, member: string, link = '') {
  await page.goto(
    `/?skipSplash=true${member && `&e2eMockEmail=${member}@guests.example`}${link && `&link=${encodeURIComponent(link)}`}`,
  );
}

/** Starts the app by a link to the largest hotel's rooms, for tonight. */
export const openRooms = (page: Page, member = '') =>
  start(page, member, `https://www.zandoro.example/hotels/${largestHotel.code}/rooms-rates`);

/** The whole way to the same rooms, from the search form. */
export async function searchRooms(page: Page, member = '') {
  await start(page, member);
  await openHotel(page);
  await page.getByRole('button', { name: 'Select Room' }).click();
}

export async function chooseRate(page: Page, rate: RegExp, member = '', open = openRooms) {
  await open(page, member);
  if (/Points/.test(rate.source)) await tap(page, 'price-toggle-points-tab');
  else await page.getByTestId('rooms-and-rates-screen-view-all-rates-button').first().click();
  // By the keyboard: the list may still move, and a click that ends beside its rate takes none.
  await page.getByRole('button', { name: rate }).first().press('Enter');
}

export async function typeGuest(page: Page, isHold = false) {
  const type = (id: string, text: string) => getField(page, id).getByRole('textbox').fill(text);
  await type('first-name', 'Ada');
  await type('last-name', 'Lovelace');
  if (!isHold) {
    await type('address', '12 Maple Avenue');
    await type('city', 'Orlando');
    await getField(page, 'country').getByRole('combobox').selectOption('US');
    await getField(page, 'state').getByRole('combobox').selectOption('FL');
    await type('zip-code', '32801');
    await type('email', 'ada@guests.example');
  }
  await type('phone', '4075550123');
}

export async function payByCard(page: Page, number: string) {
  await getPayment(page).getByRole('button').click();
  const wallet = getWallet(page);
  await wallet.getByLabel('Card number').fill(number);
  await wallet.getByLabel('Expires').fill('08/35');
  await wallet.getByLabel('Security code').fill('123');
  await wallet.getByLabel('Name on card').fill('Ada Lovelace');
  await wallet.getByRole('button', { name: 'Use This Card' }).click();
  await page.getByRole('button', { name: 'Update' }).click();
}

export const payments = {
  newCard: (page: Page) => payByCard(page, '4242 4242 4242 4242'),
  async directBill(page: Page) {
    await getPayment(page).getByRole('button').click();
    await tap(page, 'payment-method-screen-zandoro-direct-radio');
    await page.getByRole('textbox', { name: /^Zandoro Direct Number/ }).fill('ZD123456');
    await page.getByRole('button', { name: 'Update' }).click();
  },
  savedCard: (page: Page) => expect(getPayment(page)).toContainText('Card ending in'),
  nothing: (page: Page) => expect(getPayment(page)).toBeHidden(),
};

/** The number of the stay that has just been booked. */
export async function readNumber(page: Page) {
  const line = await page.getByTestId('confirmation-screen-confirmation-number-text').textContent();
  return /\w+$/.exec(line ?? '')?.[0] ?? '';
}

/** Everything up to the press on Book Now: members pay by their saved card. */
export async function prepareOrder(page: Page, { member = '', card = '4242 4242 4242 4242' } = {}) {
  await chooseRate(page, /^Best Available Rate/, member);
  if (member) await payments.savedCard(page);
  else {
    await typeGuest(page);
    await payByCard(page, card);
  }
  await tap(page, 'booking-screen-terms-of-use-and-privacy-checkbox');
}

/** Books a night from today, and returns its confirmation number. */
export async function bookTonight(page: Page, member = '') {
  await prepareOrder(page, { member });
  await bookNow(page).click();
  return readNumber(page);
}
