import type { Page } from '@playwright/test';

import { openHotel } from './openHotel';
import { expect } from './test';

export const tap = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true }).click();
export const getField = (page: Page, id: string) => page.getByTestId(`booking-screen-${id}-text-field`).first();
const getWallet = (page: Page) => page.frameLocator('iframe:not([inert])');
export const bookNow = (page: Page) => page.getByTestId('booking-screen-complete-booking-button');
const getPayment = (page: Page) => page.getByTestId('booking-screen-payment-method-card');

export async function chooseRate(page: Page, rate: RegExp, member = '') {
  await page.goto(`/?skipSplash=true${member && `&e2eMockEmail=${member}@guests.example`}`);
  await openHotel(page);
  await page.getByRole('button', { name: 'Select Room' }).click();
  if (/Points/.test(rate.source)) await tap(page, 'price-toggle-points-tab');
  else await page.getByTestId('rooms-and-rates-screen-view-all-rates-button').first().click();
  await page.getByRole('button', { name: rate }).first().click();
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

/** A member's night from today, paid by a saved card. Returns its confirmation number. */
export async function bookTonight(page: Page, member: string) {
  await chooseRate(page, /^Best Available Rate/, member);
  await payments.savedCard(page);
  await tap(page, 'booking-screen-terms-of-use-and-privacy-checkbox');
  await bookNow(page).click();
  const line = await page.getByTestId('confirmation-screen-confirmation-number-text').textContent();
  return /\w+$/.exec(line ?? '')?.[0] ?? '';
}
