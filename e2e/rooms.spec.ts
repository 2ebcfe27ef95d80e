import type { Page } from '@playwright/test';

import { openRooms } from './bookRoom';
import { expectUsable } from './expectUsable';
import { expect, test } from './test';

const rooms = '/ZORServices/hotel/availability/detailRetrieve';
const profile = '/ZORServices/loyalty/V4/member/profile';

const getList = (page: Page) => page.getByTestId('rooms-and-rates-screen-list');
const getRate = (page: Page, name: RegExp) => getList(page).getByRole('button', { name }).first();
const getTab = (page: Page, name: string) => page.getByRole('tab', { name }).filter({ visible: true });
const setTrouble = (page: Page, path: string) =>
  page.request.post('/mock/trouble', { data: { path, kind: 'httpError' } });
const endTrouble = (page: Page) => page.request.delete('/mock/trouble');

async function pressAndSignIn(page: Page, rate: RegExp, member: string) {
  const opening = page.waitForEvent('popup');
  await getRate(page, rate).click();
  const provider = await opening;
  await provider.getByRole('button', { name: member }).click();
}

test.beforeEach(({ company }) => company.reset());
test.afterEach(({ page }) => endTrouble(page));

test('a guest compares the rates of a room and takes one, however hastily', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await openRooms(page);
  await expect(getRate(page, /USD/)).toBeVisible();
  await expectUsable(page);

  await getList(page).getByRole('button', { name: 'View all rates' }).first().click();
  await getRate(page, /^Best Available Rate/).dblclick();
  await expect(getList(page)).toBeHidden();
  await page.goBack();
  await expect(getRate(page, /^Best Available Rate/)).toBeVisible(); // the room's rates are still open
});

test('points ask for a sign-in, and then the choice goes on by itself', async ({ page }) => {
  await openRooms(page);
  await getTab(page, 'Points').click();
  await pressAndSignIn(page, /^Free Nights/, 'Dina');
  await expect(getList(page)).toBeHidden();
  await page.goBack();
  await page.waitForTimeout(1000); // within half a second the next press counts as the second of a double press
  await getRate(page, /^Zandoro Rewards Tessaro/).click();
  await expect(getList(page)).toBeHidden();
});

test('points that are too few, or cannot be counted, each have their words', async ({ page }) => {
  await openRooms(page);
  await getTab(page, 'Points').click();
  await setTrouble(page, profile);
  await pressAndSignIn(page, /^Free Nights/, 'Nia');
  await expect(page.getByRole('alertdialog', { name: 'Points Balance Unavailable' })).toBeVisible();
  await endTrouble(page);
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByRole('alertdialog', { name: 'More Points Needed' })).toBeVisible();
  await page.getByRole('button', { name: 'Ok', exact: true }).click();
  await expect(getRate(page, /^Free Nights/)).toBeEnabled();
});

test('rooms that fail to load are asked for again, and a second room ends the rates in points', async ({ page }) => {
  await setTrouble(page, rooms);
  await openRooms(page);
  await expect(page.getByRole('heading', { name: "Rooms couldn't be loaded" })).toBeVisible();
  await endTrouble(page);
  await page.getByRole('button', { name: 'Retry' }).click();
  await getTab(page, 'Points').click();
  await expect(getRate(page, /^Free Nights/)).toBeVisible();

  await page.getByTestId('edit-button').click();
  await page.getByTestId('book-screen-party-composition-label').filter({ visible: true }).click();
  await page.getByTestId('party-composition-screen-rooms-increment-button').click();
  await page.getByTestId('party-composition-screen-apply-button').click();
  // By the keyboard: a second click in the same place would be one too many.
  await page.getByRole('button', { name: 'Update' }).press('Enter');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Ok' }).click();
  await expect(getTab(page, 'Price')).toHaveAttribute('aria-selected', 'true');
  await expect(getRate(page, /USD/)).toBeVisible();
});
