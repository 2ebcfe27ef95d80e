import type { Page } from '@playwright/test';

import { bookNow, payments, prepareOrder } from './bookRoom';
import { expect, test } from './test';

test.describe.configure({ timeout: 120_000 });

const path = '/TQRServices/services/booking/confirmReservation';
const getConfirmation = (page: Page) => page.getByTestId('confirmation-screen-confirmation-number-text');
const getToast = (page: Page) => page.getByTestId('toast-text');
const makeTrouble = (page: Page, trouble: object) =>
  page.request.post('/mock/trouble', { data: { path, times: 1, ...trouble } });

/** How many stays the company holds. A guest who joins while booking is a member like the others. */
async function countStays(page: Page) {
  const answer = await page.request.get('/mock/members');
  const { members } = (await answer.json()) as { members: { stays: string[] }[] };
  return members.flatMap(({ stays }) => stays).length;
}

test.beforeEach(({ company }) => company.reset());

test("a member's answer is lost, but not the room: it is found and confirmed", async ({ page }) => {
  await prepareOrder(page, { member: 'greta' });
  const before = await countStays(page);
  await makeTrouble(page, { kind: 'lost' });
  await bookNow(page).click();
  await expect(getConfirmation(page)).toBeVisible();
  expect(await countStays(page)).toBe(before + 1);
});

test('a guest whose answer is lost reads that the room may be booked, and gets it by trying again', async ({
  page,
}) => {
  await prepareOrder(page);
  const before = await countStays(page);
  await makeTrouble(page, { kind: 'lost' });
  await bookNow(page).click();
  await expect(getToast(page)).toContainText('Its confirmation would come to ada@guests.example.');
  expect(await countStays(page)).toBe(before + 1);
  await bookNow(page).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Book Now' }).click();
  await expect(getConfirmation(page)).toBeVisible();
  expect(await countStays(page)).toBe(before + 1);
});

test('the app ends while the order is out: the same order again brings its confirmation', async ({ page }) => {
  await prepareOrder(page);
  const before = await countStays(page);
  await makeTrouble(page, { kind: 'slow', delayMs: 3000 });
  await bookNow(page).click();
  await page.waitForTimeout(500);
  await prepareOrder(page); // begins with a new page
  await expect.poll(() => countStays(page)).toBe(before + 1);
  await bookNow(page).click();
  const question = page.getByRole('alertdialog');
  await expect(question).toContainText('Trying again usually brings its confirmation');
  await question.getByRole('button', { name: 'Book Now' }).click();
  await expect(getConfirmation(page)).toBeVisible();
  expect(await countStays(page)).toBe(before + 1);
});

test('a declined card books nothing, and another one pays for what was typed before', async ({ page }) => {
  await prepareOrder(page, { card: '4000 0000 0000 0002' });
  const before = await countStays(page);
  await bookNow(page).click();
  await expect(getToast(page)).toContainText('declined');
  expect(await countStays(page)).toBe(before);
  await payments.newCard(page);
  await page.waitForTimeout(600); // two presses in one place are a double press
  await bookNow(page).click();
  await expect(getConfirmation(page)).toBeVisible();
  expect(await countStays(page)).toBe(before + 1);
});

test('whoever goes back in the middle of it is kept until the answer is there', async ({ page }) => {
  await prepareOrder(page);
  const before = await countStays(page);
  await makeTrouble(page, { kind: 'slow', delayMs: 5000 });
  await bookNow(page).click();
  await page.waitForTimeout(500);
  await page.goBack();
  await expect(getConfirmation(page)).toBeVisible();
  expect(await countStays(page)).toBe(before + 1);
});

test('without a network nothing is booked, not even later, and the next press books once', async ({
  page,
  context,
}) => {
  await prepareOrder(page);
  const before = await countStays(page);
  await context.setOffline(true);
  await bookNow(page).click();
  await expect(getToast(page)).toContainText('Please check your internet connection.');
  await context.setOffline(false);
  await page.waitForTimeout(2000); // nothing may be sent by itself
  expect(await countStays(page)).toBe(before);
  await bookNow(page).click();
  await expect(getConfirmation(page)).toBeVisible();
  expect(await countStays(page)).toBe(before + 1);
});
